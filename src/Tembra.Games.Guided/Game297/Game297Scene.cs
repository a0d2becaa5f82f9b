using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game297;

/// <summary>In the playroom, the child answers three questions about the seasons, and each adds a tier to a cake.</summary>
public sealed class Game297Scene() : GuidedScene(297, Setting.Playroom, new Seasons(level: 2))
{
    private const double FallTime = 0.6;

    private static readonly Vector2 Foot = new(0, -0.75f);

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story =>
        new("Every answer makes our cake taller!", "¡Cada respuesta hace más alto nuestro pastel!");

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
        (stage.RevealOptions, stage.ClearsForEnding) = (game.FadeInOptions, false);
        stage.Prop(TieredCake.Table, Foot, order: -14);
        foreach (var round in stage.Rounds)
        {
            var tier = stage.Prop(Tier(round.Index), Foot + Vector2.UnitY * 7, order: round.Index - 10);
            Steps
                .Together([round.Correct.After, round.Skip.After])
                .Move(tier, Foot, FallTime)
                .Wait(FallTime)
                .Sound(Sounds.Thud)
                .Play(tier, Motions.Squash)
                .Wait(0.4);
        }
        stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage
            .Every(round => round.Skip.After)
            .Signal(() => game.FadeAllOptions(FallTime), "clear the options")
            .Wait(FallTime);
    }

    private static Sprite Tier(int index) => Drawn.Sprite($"cake tier {index + 1}", s => s.Tier(index));
}
