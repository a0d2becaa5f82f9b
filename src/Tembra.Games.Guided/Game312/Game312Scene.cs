using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game312;

/// <summary>In the park, the child finds the word with the right last sound, and its picture is tied to a kite's tail.</summary>
public sealed class Game312Scene() : GuidedScene(312, Setting.Park.Without("balloon"), new LastSounds(level: 3))
{
    private static readonly Vector2 Knot = new(4, 2.3f);
    private static readonly Sprite Tail = Drawn.Sprite(
        "kite tail",
        s => s.Line("M52 16Q32 34 0 0Q-65 40-130 8T-260 8T-390 8T-520 8T-680 8", new Ink(Palette.Purple), 6)
    );

    public override Sprite Icon => Pictures.Kite;
    protected override Line Story =>
        new("Our kite needs pictures for its tail!", "¡A la cola del papalote le faltan dibujos!");

    protected override void Build(Stage stage)
    {
        stage.ClearsForEnding = false;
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
        var kite = stage.Prop(Pictures.Kite, Knot + new Vector2(0.7f, 0.7f), size: 2.8f).Animated(Motions.Sway);
        foreach (var round in stage.Rounds)
        {
            var bow = Knot - new Vector2(1.625f * round.Number, 0.1f);
            stage.Prop(Holders.Bubble, bow, size: 1.5f, order: -1);
            delivery.Keeps(round, game.DeactivateCorrectOption, bow, size: 1.05f).Play(kite, Motions.Wobble);
        }
    }
}
