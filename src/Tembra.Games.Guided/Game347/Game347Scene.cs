using Tembra.Games.Sets.HideAndSeek;
using static Tembra.Games.Guided.Game347.GP_Game_347_ChallengeController;

namespace Tembra.Games.Guided.Game347;

/// <summary>In the glade, a teddy bear plays hide-and-seek, and jumps out when the child taps the picture of where he is.</summary>
public sealed class Game347Scene()
    : GuidedScene(347, Setting.MushroomGlade, new PositionWords(level: 3, Pictures.TeddyBear))
{
    private const double JumpTime = 0.7;
    private const float RopeHeight = 2.9f;

    private static readonly Vector2 Lawn = new(2.3f, -3.2f);

    public override Sprite Icon => Pictures.TeddyBear;
    protected override Line Story => new("Teddy is playing hide-and-seek!", "¡El osito juega a las escondidas!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_347_ChallengeController());
        stage.Options(
            new()
            {
                Size = new(3.6f),
                Layout = Layout.WashingLine(RopeHeight) with { Places = Layout.Row(RopeHeight, width: 10.8f).Places },
                RightAt = round => round == GuidedController.HintedChallenge ? RockedOption : null,
            }
        );
        stage.PointsAtOptionsWith(game.WiggleRightOption);
        var shown = stage.Rounds[0];
        shown.Correct.Before.Signal(() => game.PlaySparkle(shown.Options.IndexOf(shown.Right)));
        stage
            .Rounds[GuidedController.HintedChallenge - 1]
            .Question.After.Signal(() => game.WiggleRightOption(RockedOption));
        stage.Ending.Before.Signal(game.ChangeQaroMouthSprite);

        var last = stage.Rounds[ChallengeWithOwnPrompt - 1];
        last.FailedPrompt.Before.Say(Patter.TryAgain + last.Lesson.Question);
        game.promptTime = last.FailedPrompt.Start;

        foreach (var round in stage.Rounds)
        {
            Hideout.Of(stage, round, Lawn with { X = 0 });
            var teddy = stage
                .Standing(Pictures.TeddyBear, round.Right.Home, size: 1.7f, round.Group, order: 20)
                .Hidden();
            round
                .Correct.After.Show(teddy)
                .Sound(Sounds.Boing)
                .Move(teddy, Lawn, JumpTime, hop: 1.5f)
                .Wait(JumpTime)
                .Effect(Fx.Hearts, Lawn + Vector2.UnitY)
                .Sound(Sounds.Giggle)
                .Play(teddy, Motions.Wobble)
                .Wait(0.8);
        }
    }
}
