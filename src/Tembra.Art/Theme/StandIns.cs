using Tembra.Art.Sketching;

namespace Tembra.Art.Theme;

/// <summary>Square pictures for a child, a class or a school whose own has not arrived.</summary>
public static class StandIns
{
    private const float Side = 160;

    private static readonly Ink Ground = 0xE3F1E6;
    private static readonly Ink Figure = 0x8DBF9F;

    public static readonly Sprite Child = Square("child without a photo", s => Bust(s, 80, 1, Figure));

    public static readonly Sprite Class = Square(
        "class without a picture",
        s =>
        {
            // The outer two stand 44 to either side of the middle, 80, and are drawn first so that
            // the larger one in front overlaps them.
            Bust(s, 36, 0.6f, Figure.Light());
            Bust(s, 124, 0.6f, Figure.Light());
            Bust(s, 80, 0.8f, Figure);
        }
    );

    /// <summary>
    /// The arch and the disc are subtracted from the house, so the ground shows through them.
    /// </summary>
    public static readonly Sprite School = Square(
        "school without a picture",
        s =>
            s.Flat(
                Forms.Polygon(30, 128, 30, 76, 80, 34, 130, 76, 130, 128).Rounded(5)
                    - Forms.Arch(80, 140, 30, 46)
                    - Forms.Disc(80, 70, 9),
                Figure
            )
    );

    private static void Bust(Sketch s, float x, float size, Ink ink)
    {
        // Puts the origin on the bottom edge, so busts of any size stand on it. At size 0.6 the
        // head's centre lies 57.6 above the edge, and at size 1 it lies 96 above.
        using var _ = s.At(x, Side, size);
        s.Flat(Forms.Disc(0, -96, 32) + Forms.Arch(0, 0, 112, 56), ink);
    }

    private static Sprite Square(string name, Action<Sketch> draw) =>
        Sprite.Painted(
            name,
            Side,
            Side,
            canvas =>
            {
                var sketch = new Sketch(canvas);
                sketch.Flat(Forms.Box(0, 0, Side, Side), Ground);
                draw(sketch);
            }
        );
}
