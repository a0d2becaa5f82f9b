/*
 * Stages three rounds in which two framed options are tapped in order. Only the first is marked
 * right at the start; the controller makes the other right during play, so each round gets an
 * extra prompt section, a second turn and numbered badges. RightAt must agree with the
 * controller's Steps: option 1 comes first in rounds 1 and 2, option 0 in round 3.
 */
namespace Tembra.Games.Guided.Game035;

/// <summary>In the barn, the child taps what comes first and then what comes next.</summary>
public sealed class Game035Scene() : GuidedScene(35, Setting.Barn, new FirstAndNext(level: 1))
{
    private const double SwapTime = 0.7;
    private const float TableTop = -2.5f;

    protected override Line Story => new("Things grow and change on the farm.", "En la granja todo crece y cambia.");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.Prop(Clocks.Analog(9), new Vector2(0, 2.9f), size: 1.7f);
        var sparkle = Fx.Sparkle.CreateHidden().Owner;
        var game = stage.Controller(
            new GP_Game_035_ChallengeController
            {
                middleObjSparkle = sparkle,
                correctAnsJumpTime = stage.Each(round => round.Correct.Start),
                nextPromptTime = stage.Each(round =>
                {
                    // The controller is still being constructed here, so the section receives it
                    // as a parameter instead of using the outer variable.
                    var next = round.Section("prompt for the next one", game => game.PromptFinished);
                    next.Speech.Say(new("What comes next?", "¿Qué sigue?"));
                    return next.Start;
                }),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Frame,
                Size = new(3.4f),
                Layout = Layout.Table(TableTop),
                RightAt = round => round == 3 ? 0 : 1,
                FreshEachRound = true,
            }
        );
        (stage.Rules.overrideCorrectIncorrectOptionCount, stage.Rules.totalCorrectOptionsInEachChallenge) = (false, 2);
        stage.HowToPlay = new Line("Tap it, and then tap what comes next.", "Toca tu respuesta y luego lo que sigue.");

        foreach (var round in stage.Rounds)
        {
            // Single insists on exactly one unmarked option, which holds at build time because the
            // second becomes right only in play.
            var next = round.Options.Single(option => !option.IsRight);
            var badges = ((StagedOption[])[round.Right, next])
                .Select((option, step) => Badge(stage, option, step + 1))
                .ToList();
            round.Turns.Add(new Turn(Move.Tap(next.Object)));
            // The demonstration makes one tap, for which PlayFeedback would bring up one badge, so
            // the timeline shows both.
            if (round.Number == 1)
                round.Correct.Before.Show(badges[0]).Show(badges[1]);
            // When the first thing stands to the right of the next, they trade homes so that the
            // pair reads from left to right. The wait lasts as long as both moves.
            if (round.Right.Home.X > next.Home.X)
                round
                    .Solved.Before.Move(round.Right.Object, next.Home, SwapTime, hop: 1.2f)
                    .Move(next.Object, round.Right.Home, SwapTime)
                    .Wait(SwapTime);
            round.Question.Before.Hide(sparkle);
            // The position is read when the signal runs, and is set before the sparkle is switched
            // on.
            round
                .Correct.Before.Signal(() => sparkle.Position = next.Object.Position, "celebrate what was found last")
                .Signal(game.MiddleObjSparkle);
        }
        stage.Reunites(
            round => Groups.Line([.. round.Options.OrderByDescending(option => option.IsRight).Select(Framed)]),
            TableTop,
            step: 3.3f,
            size: 3
        );
    }

    private static Sprite Framed(StagedOption option) => option.Look!.Whole;

    private static SceneObject Badge(Stage stage, StagedOption option, int step)
    {
        var badge = stage.Prop(
            Holders.Star.With(step),
            option.Object.Position + new Vector2(-1.25f, 1.35f),
            size: 1.3f,
            option.Object,
            order: 3
        );
        badge.Add(new FadesWith { Leader = option.Object.Picture() });
        // The controller finds the badge through Part by this very name.
        return badge.Named(GP_Game_035_ChallengeController.Badge).Hidden();
    }
}
