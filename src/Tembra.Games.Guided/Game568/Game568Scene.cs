using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game568;

/// <summary>In the cave, the child finishes patterns, and each one sets a gem in a golden bracelet.</summary>
public sealed class Game568Scene() : GuidedScene(568, Setting.Cave, new Patterns(level: 3))
{
    private static readonly Vector2 Place = new(0, 0.25f);
    private static readonly Vector2[] Sockets =
    [
        new(-0.95f, -0.2f),
        new(-0.38f, -0.52f),
        new(0.38f, -0.52f),
        new(0.95f, -0.2f),
    ];

    private static readonly Sprite Bracelet = Drawn.Sprite(
        "bracelet on a cushion",
        s =>
        {
            s.Shadow(0, 116, 190);
            s.Bold(Curve("M-168 50V82A168 42 0 0 0 168 82V50Z") + Oval(0, 50, 168, 42), Paints.Stone, 8);
            s.Flat(Oval(0, 50, 168, 42), Paints.Stone.Light(0.35f));
            s.Bold((Disc(122, -54, 10) + Disc(142, 66, 12)).Paired, Paints.Lemon, 3);
            s.Bold(
                Curve(
                    "M-108-56Q0-78 108-56Q132-52 126-24Q128 10 144 44Q148 72 112 74Q0 94-112 74Q-148 72-144 44Q-128 10-126-24Q-132-52-108-56Z"
                ),
                Paints.Cherry,
                16
            );
            s.Bold(Oval(0, 0, 92, 50) - Oval(0, -3, 74, 34), Paints.Lemon, 3);
            foreach (var socket in Sockets)
                s.Bold(
                    Disc(socket.X * Screen.PixelsPerUnit, -socket.Y * Screen.PixelsPerUnit, 15),
                    Paints.Lemon.Dark(0.3f),
                    0
                );
        }
    );

    protected override Line Story => new("This bracelet has lost its gems!", "¡Esta pulsera perdió sus gemas!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_568_ChallengeController());
        stage.FinishesPatterns(stage.Subjects(new() { Area = new(new(-5.2f, 1.6f), new(5.2f, 3.5f)), OnLine = true }));
        stage.FramedOptions(game, Holders.Gem, new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        stage.Prop(Bracelet, Place);
        stage.Earns(
            round => stage.Prop(Holders.Gem(Hue.At(round.Index)), Place + Sockets[round.Index], size: 0.6f, order: 1),
            Sounds.Coin
        );
    }
}
