using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game312;

/// <summary>
/// In the park, the child finds the word with the right last sound, and its picture is tied to a kite's tail.
/// </summary>
public sealed class Game312Scene() : GuidedScene(312, Setting.Park.Without("balloon"), new LastSounds(level: 3))
{
    private static readonly Vector2 Knot = new(4, 2.3f);
    private static readonly Sprite Tail = Drawn.Sprite(
        "kite tail",
        s => s.Line("M0 0Q-42 52-130 8T-260 8T-390 8T-520 8T-680 8", new Ink(Palette.Purple), 6)
    );

    /// <summary>It has no tail yet, and is held at its lower tip.</summary>
    private static readonly Sprite Kite = Drawn.Sprite(
        "kite without a tail",
        s =>
        {
            using var _ = s.At(0, 0, degrees: 34);
            s.Bold(Forms.Polygon(0, 0, 66, -116, 0, -176, -66, -116).Rounded(4), Paints.Tangerine, 6);
            s.Flat(Forms.Polygon(0, -10, 0, -113, -58, -113) + Forms.Polygon(0, -119, 0, -166, 56, -119), Paints.Lemon);
            s.Line("M0-8V-168M-58-116H58", Paints.Bark, 4);
        }
    );

    public override Sprite Icon => Pictures.Kite;

    /// <summary>The park's own host is a dog, and that is one of the answers.</summary>
    protected override Character Host => Character.Zuvo;

    protected override Line Story =>
        new("Our kite needs pictures for its tail!", "¡A la cola del papalote le faltan dibujos!");

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_312_ChallangeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Frame,
                Size = new(3.4f, 3.1f),
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );
        stage.PointsAtOptionsWith(game.OptionWiggle);

        stage.Prop(Tail, Knot, order: -2);
        var kite = stage.Prop(Kite, Knot).Animated(Motions.Sway);
        foreach (var round in stage.Rounds)
        {
            var bow = Knot - new Vector2(1.625f * round.Number, 0.1f);
            stage.Prop(Holders.Bubble, bow, size: 1.5f, order: -1);
            delivery.Keeps(round, game.DeactivateCorrectOption, bow, size: 1.05f).Play(kite, Motions.Wobble);
        }
    }
}
