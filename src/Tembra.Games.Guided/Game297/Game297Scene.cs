using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game297;

/// <summary>In the playroom, the child answers three questions about the seasons, and each adds a ball to the snowman in a snow globe.</summary>
public sealed class Game297Scene() : GuidedScene(297, Setting.Playroom, new Seasons(level: 2))
{
    private const double FallTime = 0.6;

    private const float Size = 0.74f;

    private static readonly Vector2 Foot = new(0, -0.75f);

    public override Sprite Icon => Pictures.Snowman;

    protected override Line Story =>
        new("Every answer adds to our snowman!", "¡Cada respuesta hace crecer el muñeco de nieve!");

    protected override int RoundCount => GP_Game_297_ChallengeController.FullMarks;

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Layout = Layout.Ground(y: -3.85f),
                Size = new(2.2f),
            }
        );
        var game = stage.Controller(
            new GP_Game_297_ChallengeController
            {
                sparkles = Fx.Sparkle.Create(),
                highlight = stage.Each(round =>
                    stage
                        .Prop(
                            Marks.Around(round.Right.Look!.Whole.Size),
                            round.Right.Home,
                            parent: round.Group,
                            order: 20
                        )
                        .Hidden()
                ),
                sparklePosition = stage.Each(round =>
                    round.Right.Home
                    + (round.Number == GP_Game_297_ChallengeController.ShiftedChallenge ? Vector2.UnitX : Vector2.Zero)
                ),
            }
        );
        // The controller counts all three rounds, so the first is scored although the hand helps with it.
        (stage.Rules.isFirstOppTutorial, stage.Rules.tutorialHandObject) = (
            false,
            DemoHand.Repeating(stage.Rounds[0].Turns[0].Right)
        );
        (stage.RevealOptions, stage.OpensOnCover, stage.ClearsForEnding) = (game.FadeInOptions, true, false);
        stage.Prop(Mounting.Resized(Snowmen.Globe, Size), Foot, order: -14);
        foreach (var round in stage.Rounds)
        {
            var ball = stage.Prop(Ball(round.Index), Foot + Vector2.UnitY * 7, order: round.Index - 10);
            round.Skip.Before.Signal(game.FadeOutOptions);
            Steps
                .Together([round.Correct.After, round.Skip.After])
                .Move(ball, Foot, FallTime)
                .Wait(FallTime)
                .Sound(Sounds.Thud)
                .Play(ball, Motions.Squash)
                .Wait(0.4);
        }
        stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage
            .Every(round => round.Skip.After)
            .Signal(() => game.FadeAllOptions(FallTime), "clear the options")
            .Wait(FallTime);
    }

    /// <summary>Drawn about the snowman's foot.</summary>
    private static Sprite Ball(int index) =>
        Drawn.Sprite($"snowman ball {index}", s => s.SnowBall(1.25f * Size, index));
}
