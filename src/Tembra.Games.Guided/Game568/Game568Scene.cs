using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game568;

/// <summary>In the cave, the child finishes patterns, and each one sets a gem in the bracelet.</summary>
public sealed class Game568Scene() : GuidedScene(568, Setting.Cave, new Patterns(level: 3))
{
    private static readonly Vector2 Place = new(0, 1.3f);

    /// <summary>At both ends of every plate.</summary>
    private static readonly float[] Sockets = [-5.5f, -1.83f, 1.83f, 5.5f];

    private static readonly Sprite Bracelet = Composed.Drawn(
        "bracelet of plates on velvet",
        980,
        200,
        s =>
        {
            s.Bold(Box(-480, -92, 960, 184, 46), Paints.Lilac.Dark(0.55f), 10);
            s.Bold(Tube("M-440 0H440", 20), Paints.Lemon, 3);
            foreach (var x in Sockets)
                s.Bold(Disc(x * Screen.PixelsPerUnit, 0, 21), Paints.Lemon.Dark(0.3f), 3);
        }
    );

    private static readonly Holder Plate = new(
        "golden plate",
        330,
        130,
        Composed.Around(0, 0, 262, 92),
        s =>
        {
            s.Bold(Box(-150, -60, 300, 120, 30), Paints.Lemon, 5);
            s.Flat(Box(-139, -49, 278, 98, 20), Paints.Linen);
        }
    );

    protected override Line Story => new("This bracelet has lost its gems!", "¡Esta pulsera perdió sus gemas!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        (stage.ClearsForEnding, stage.Rounds[^1].Stays) = (false, true);
        var game = stage.Controller(new Override_GP_Game_568_ChallengeController());
        stage.FinishesPatterns(
            stage.Subjects(new() { On = Plate, Area = Bounds.Around(Place, new Vector2(10.8f, 2)) })
        );
        stage.FramedOptions(game, Holders.Gem, new() { Size = new(2.5f), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        stage.Prop(Bracelet, Place, order: -13).HeldUp(stage);
        stage.Earns(
            round =>
                stage.Prop(Holders.Gem(Hue.At(round.Index)), Place + Sockets[round.Index] * Vector2.UnitX, size: 0.62f),
            Sounds.Coin
        );
    }
}
