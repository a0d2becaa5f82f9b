using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.RotatePuzzle;

/// <summary>A picture cut into four pieces, numbered clockwise from the upper left, of which one is missing.</summary>
internal sealed class Jigsaw(Sprite picture, Ink ground, int missing)
{
    private const float Side = 180;
    private const float KnobRadius = 25;
    private const float KnobReach = 18;
    private const float PieceSide = Side + 2 * (KnobRadius + KnobReach) + 8;
    private const float BoardSide = 2 * Side + 8;

    /// <summary>It holds a board, in whose middle its pivot is.</summary>
    public static readonly Sprite Easel = Drawn.Sprite(
        "easel",
        s =>
        {
            s.Shadow(0, 344, 210);
            s.Bold(Tube("M-20-232L-156 336M20-232L156 336", 22), Bark, 5);
            s.Bold(Box(-Side - 20, -Side - 20, 2 * Side + 40, 2 * Side + 40, 16), Timber, 7);
            s.Bold(Box(-Side - 34, Side + 12, 2 * Side + 68, 22, 10), Bark, 4);
        }
    );

    /// <summary>The enchanted disc on which a piece waits.</summary>
    public static readonly Sprite Turntable = Drawn.Sprite(
        "turntable",
        s =>
        {
            s.Glow(0, 0, 215, Linen.Alpha(0.8f));
            s.Bold(Disc(0, 0, 162), Lilac, 6);
            s.Flat(Disc(0, 0, 147), Linen);
            for (var star = 0; star < 12; star++)
                s.Put(rim => rim.Flat(Star(0, -155, 10).Rounded(1), Lemon), 0, 0, degrees: 30 * star);
        }
    );

    /// <summary>An arrow that curls to the right. Mirrored, it curls to the left.</summary>
    public static readonly Sprite TurnButton = Controls.Button(
        "turn the piece",
        Palette.Purple,
        s =>
        {
            s.Line("M-6 23A24 24 0 1 1 23-4", Ink.White, 11);
            s.Flat(Polygon(8, -3, 38, -5, 24, 16).Rounded(2), Ink.White);
        }
    );

    /// <summary>The side of a piece without its knob, in units.</summary>
    public static float PieceSize => Side / Screen.PixelsPerUnit;

    /// <summary>From the middle of the board to the middle of the hole, in units.</summary>
    public Vector2 Hole => Drawn.Step(MiddleOf(missing).X, MiddleOf(missing).Y);

    public Sprite Board =>
        Composed.Painted(
            $"{picture.Name} puzzle without piece {missing}",
            BoardSide,
            BoardSide,
            canvas =>
            {
                new Sketch(canvas).Flat(Box(-Side, -Side, 2 * Side, 2 * Side), Steel.Dark(0.3f));
                foreach (var piece in Enumerable.Range(0, 4).Except([missing]))
                    Paint(canvas, piece);
            }
        );

    public Sprite Piece =>
        Composed.Painted(
            $"{picture.Name} puzzle piece {missing}",
            PieceSide,
            PieceSide,
            canvas =>
            {
                canvas.Translate(-MiddleOf(missing).X, -MiddleOf(missing).Y);
                Paint(canvas, missing);
            }
        );

    private static Vector2 MiddleOf(int piece) => Turned(new Vector2(-Side / 2), piece);

    private static Vector2 Turned(Vector2 point, int quarters) =>
        quarters == 0 ? point : Turned(new Vector2(-point.Y, point.X), quarters - 1);

    /// <summary>Each piece pokes a knob into the next, so it fits in one way only.</summary>
    private static Form Cut(int piece)
    {
        var (middle, knob) = (MiddleOf(piece), new Vector2(KnobReach, -Side / 2));
        var (own, other) = (Turned(knob, piece), Turned(knob, piece + 3));
        return Box(middle.X - Side / 2, middle.Y - Side / 2, Side, Side)
            + Disc(own.X, own.Y, KnobRadius)
            - Disc(other.X, other.Y, KnobRadius);
    }

    private void Paint(SKCanvas canvas, int piece)
    {
        var (s, cut) = (new Sketch(canvas), Cut(piece));
        using (s.Within(cut))
        {
            s.Flat(cut, Water.Light(0.6f));
            s.Flat(Oval(0, Side + 20, 2 * Side, 90), ground);
            canvas.DrawFitted(picture, Composed.Around(0, 0, 1.85f * Side, 1.85f * Side));
        }
        s.Edge(cut, Ink.Dusk.Light(0.2f), 3);
    }
}
