/*
 * Stages three wishes that share one bubble. Each round overwrites the sprite of that bubble with
 * its own right shape, while a smaller copy gathers in a row under a common parent. The ending
 * then moves and enlarges that parent, which carries the whole row along. Frames and controller
 * are both made before LeadsByHand ties them together.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game582;

/// <summary>In the magical forest, a fairy wishes for a shape, and the child finds it in a crystal ball.</summary>
public sealed class Game582Scene()
    : GuidedScene(582, Setting.MagicalForest, new AllOfAShape(level: 3, oneAtATime: true))
{
    private const float Larger = 1.5f;
    private const float WishSize = 3.4f;

    /// <summary>The middle of the row in which her granted wishes float.</summary>
    private static readonly Vector2 Granted = new(4.75f, 2.4f);

    public override Sprite Icon => Actor.Fairy.Portrait;

    protected override Line Story => new("The fairy is wishing for three shapes!", "¡El hada desea tres figuras!");
    /// <summary>
    /// The story promises three shapes, so the two must change together.
    /// </summary>
    protected override int RoundCount => 3;

    /// <summary>Crystal balls and bubbles are all circles themselves.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Right[0].Value.Equals(Shapes.Circle);

    protected override void Build(Stage stage)
    {
        // Only the first shared subject is taken, since the rounds all write to the same wish.
        var (wish, _) = stage.SharedSubjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new Vector2(0.6f, 2.2f), new Vector2(WishSize)),
                Motion = Motions.Bob,
            }
        )[0];
        var frames = new Frames(stage, FrameProps.Globe, new() { Count = 4, Layout = Layout.Ground(-3.6f) });
        var game = stage.Controller(new Override_GP_Game_582_ChallengeController { });
        foreach (var round in stage.Rounds)
        {
            // Fitted to the same square as the subject's area. Each pass captures its own sprite
            // for the callback below.
            var granted = Holders.Bubble.With(round.Right.Choice.Picture).Fitted(WishSize, WishSize);
            round.FillsGap(() => wish.Sprite = granted, at: wish.Owner);
        }
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);

        // Parent of the gathered bubbles. Scaling by 1.5 also pushes its children outwards, so the
        // move subtracts 1.5 times Granted: (1.9 - 7.125, 1.7 - 3.6) = (-5.225, -1.9), which
        // brings the middle of the row to (1.9, 1.7).
        var wishes = new SceneObject("Wishes", stage.Play);
        // They float beside her, larger than there was room for before.
        stage
            .Ending.Before.Move(wishes, new Vector2(1.9f, 1.7f) - Larger * Granted, seconds: 0.7)
            .Scale(wishes, Larger, seconds: 0.7);
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Holders.Bubble.With(round.Right.Choice.Picture),
                        Granted + Vector2.UnitX * stage.InRow(round, step: 1.5f),
                        size: 1.4f,
                        wishes,
                        order: 30
                    )
                    .Animated(Motions.Bob),
            Sounds.Sparkle
        );
        var fairy = stage.Prop(Actor.Fairy.Portrait, new Vector2(-2.8f, 1.6f), size: 2.2f).Animated(Motions.Bob);
        stage
            .Every(round => round.Correct.Before)
            .Play(fairy, Motions.Spin)
            .Effect(Fx.StarBurst, wish.Owner)
            .Sound(Sounds.Magic);
    }
}
