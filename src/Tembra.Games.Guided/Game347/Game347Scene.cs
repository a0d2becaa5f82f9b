/*
 * Stages three rounds in which the child picks the card that shows where the bear is hiding. Build
 * hangs the cards on a washing line, ties the controller's sparkle and wiggles to the steps, and
 * then gives each round its hideout and a hidden bear, who appears with the right answer.
 * Hideout.PlaceOf supplies both his offset and whether he is in front.
 */
using Tembra.Games.Sets.HideAndSeek;
using static Tembra.Games.Guided.Game347.GP_Game_347_ChallengeController;

namespace Tembra.Games.Guided.Game347;

/// <summary>
/// In the glade, a teddy bear plays hide-and-seek, and is found where the child taps the picture of him.
/// </summary>
public sealed class Game347Scene()
    : GuidedScene(347, Setting.MushroomGlade, new PositionWords(level: 3, Pictures.TeddyBear))
{
    private const double JumpTime = 0.7;
    private const float RopeHeight = 2.9f;
    private const float PegStep = 3.6f;

    private const int InFront = 8;
    private const int Behind = -3;
    private static readonly Vector2 Hideaway = new(0, -3.2f);
    private static readonly Vector2 Lawn = new(2.9f, -3.2f);

    public override Sprite Icon => Pictures.TeddyBear;
    protected override Line Story => new("Teddy is playing hide-and-seek!", "¡El osito juega a las escondidas!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var game = stage.Controller(new GP_Game_347_ChallengeController());
        // In the hinted challenge the right card is fixed at RockedOption, the one that the
        // controller keeps wiggling. Elsewhere null leaves its place open.
        stage.Options(
            new()
            {
                Size = new(3.6f),
                Layout = Layout.WashingLine(RopeHeight) with
                {
                    Places = Layout.Row(RopeHeight, width: 3 * PegStep).Places,
                },
                RightAt = round => round == GuidedController.HintedChallenge ? RockedOption : null,
            }
        );
        stage.Reunites(stage.Found().Select(Hanging), level: -0.05f, PegStep, size: 3.3f);
        stage.PointsAtOptionsWith(game.WiggleRightOption);
        var shown = stage.Rounds[0];
        shown.Correct.Before.Signal(() => game.PlaySparkle(shown.Options.IndexOf(shown.Right)));
        // This call starts the hint. The controller then repeats it by itself until the first tap.
        stage
            .Rounds[GuidedController.HintedChallenge - 1]
            .Question.After.Signal(() => game.WiggleRightOption(RockedOption));
        stage.Ending.Before.Signal(game.ChangeQaroMouthSprite);

        var last = stage.Rounds[ChallengeWithOwnPrompt - 1];
        // After a wrong answer in this challenge, the controller takes promptTime as the time of
        // its prompt, so it has to be the start of these spoken words.
        last.FailedPrompt.Before.Say(Patter.TryAgain + last.Lesson.Question);
        game.promptTime = last.FailedPrompt.Start;

        foreach (var round in stage.Rounds)
        {
            Hideout.Of(stage, round, Hideaway);
            var (place, isInFront) = Hideout.PlaceOf(round);
            var teddy = stage
                .Prop(
                    Pictures.TeddyBear,
                    Hideaway + place,
                    size: 1.25f,
                    round.Group,
                    order: isInFront ? InFront : Behind
                )
                .Hidden();
            // Sets him visible without the pop-in that a right answer plays.
            round.FillsGap(() => teddy.Active = true);
            round.Correct.Before.Play(teddy, Motions.PopIn);
            // The last time he stays where his picture shows him.
            if (round != stage.Rounds[^1])
                round
                    .Solved.After.Sound(Sounds.Boing)
                    .Move(teddy, Lawn + Vector2.UnitY * 0.62f, JumpTime, hop: 1.5f)
                    .Wait(JumpTime);
            // Follows the pop-in, while he is still at his hideout; the hop onto the lawn waits
            // for the Solved steps.
            round.Correct.After.Effect(Fx.Hearts, teddy).Sound(Sounds.Giggle).Play(teddy, Motions.Wobble).Wait(0.8);
        }

        static Sprite Hanging(Sprite card) => card.Resting(Posture.Floats);
    }
}
