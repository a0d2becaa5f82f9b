/*
 * Stages a pattern game in which each round earned sets a gem into a belt that hangs in a cave.
 * The belt and the pattern plates are both centred on Place. Sockets serves twice, for the discs
 * drawn on the belt and for the spots where the gems land, so the two stay in line. Build makes
 * the controller first, since the framed options and the demonstration are handed it.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game568;

/// <summary>In the cave, the child finishes patterns, and each one sets a gem in the belt.</summary>
public sealed class Game568Scene() : GuidedScene(568, Setting.Cave, new Patterns(level: 3))
{
    private static readonly Vector2 Place = new(0, 1.3f);

    /// <summary>At both ends of every plate.</summary>
    private static readonly float[] Sockets = [-5.5f, -1.83f, 1.83f, 5.5f];

    /// <summary>It hangs from the roof of the cave.</summary>
    private static readonly Sprite Belt = Composed.Drawn(
        "belt",
        1120,
        640,
        s =>
        {
            // The straps run down to y 0 and are drawn first, so the leather covers their lower
            // ends.
            s.Line("M-250-320V0M250-320V0", Paints.Lemon.Dark(0.3f), 8);
            s.Bold(Polygon(-484, 0, -456, -72, 500, -72, 500, 72, -456, 72).Rounded(12), Paints.Bark, 8);
            s.Line("M-440-58H490M-440 58H490", Paints.Bark.Light(0.4f), 4);
            s.Bold(Box(470, -98, 78, 196, 22) - Box(492, -74, 34, 148, 10), Paints.Lemon, 6);
            s.Bold(Box(484, -9, 58, 18, 8), Paints.Lemon.Dark(0.15f), 4);
            // Sockets is in stage units, while the belt is drawn in pixels.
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

    protected override Line Story => new("This belt has lost its gems!", "¡Este cinturón perdió sus gemas!");

    /// <summary>
    /// Gems are placed by round index, so there may be no more rounds than the four sockets.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var game = stage.Controller(new Override_GP_Game_568_ChallengeController());
        stage.FinishesPatterns(
            stage.Subjects(new() { On = Plate, Area = Bounds.Around(Place, new Vector2(10.8f, 2)) })
        );
        stage.FramedOptions(game, Holders.Gem, new() { Size = new(2.5f), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        stage.Prop(Belt, Place, order: -13);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.1f);
        // Round index 0 puts its gem at (-5.5, 1.3), and index 3 at (5.5, 1.3).
        stage.Earns(
            round =>
                stage.Prop(
                    Holders.Gem(Frames.HueOf(stage, round)),
                    Place + Sockets[round.Index] * Vector2.UnitX,
                    size: 0.62f
                ),
            Sounds.Coin
        );
    }
}
