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
        new(-0.38f, -0.6f),
        new(0.38f, -0.6f),
        new(0.95f, -0.2f),
    ];

    private static readonly Sprite Bracelet = Drawn.Sprite(
        "bracelet on a cushion",
        s =>
        {
            s.Shadow(0, 132, 150);
            s.Bold(Box(-140, 84, 280, 48, 16), Paints.Stone, 8);
            s.Bold(Box(-112, -72, 224, 164, 44), Paints.Cherry, 12);
            s.Bold(Oval(0, 0, 88, 58) - Oval(0, -4, 70, 40), Paints.Lemon, 3);
            foreach (var socket in Sockets)
                s.Bold(
                    Disc(socket.X * Screen.PixelsPerUnit, -socket.Y * Screen.PixelsPerUnit, 17),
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
        stage.Earns(round => stage.Prop(Pictures.Gem, Place + Sockets[round.Index], size: 0.7f, order: 1), Sounds.Coin);
    }
}
