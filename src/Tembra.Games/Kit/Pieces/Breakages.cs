/*
 * Holds the damage that is laid over things to be fixed, and makes the pictures of them once
 * fixed. The overlays are drawn for things of ThingSize, and Mended uses the same size to turn
 * Leak and PlugSize into the measure of its canvas. Hole and Plug stand apart from the list of
 * overlays; Mended paints the plug into the bucket's own picture.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit.Pieces;

/// <summary>What is the matter with each thing that needs fixing, to be laid over the middle of its picture.</summary>
public static class Breakages
{
    /// <summary>How large the things are for which these are drawn.</summary>
    public const float ThingSize = 3.6f;

    /// <summary>From the middle of the bucket.</summary>
    public static readonly Vector2 Leak = new(0.2f, -0.7f);

    /// <summary>
    /// In the same measure as ThingSize, so the plug takes up 0.55 of 3.6, about 15 percent of the
    /// thing's width.
    /// </summary>
    public const float PlugSize = 0.55f;

    public static readonly Sprite Hole = Drawn.Sprite(
        "hole in a bucket",
        s =>
        {
            var hole = Polygon(-17, -2, -11, -13, -2, -11, 7, -16, 12, -7, 17, 1, 10, 8, 7, 16, -3, 12, -12, 13)
                .Rounded(2);
            s.Edge(hole, Ink.White.Alpha(0.5f), 6);
            s.Flat(hole, Ink.Dusk);
        }
    );

    /// <summary>The end of a cork that sits in the hole.</summary>
    public static readonly Sprite Plug = Drawn.Sprite(
        "cork in a hole",
        s =>
        {
            s.Bold(Disc(0, 0, 19), Paints.Timber, 4);
            s.Flat(Disc(-3, -3, 13), Paints.Timber.Light(0.4f));
            s.Flat(Disc(-7, -5, 1.5f) + Disc(2, 1, 1.5f), Paints.Bark);
        }
    );

    /// <summary>In the order of <see cref="FixingThings"/>.</summary>
    public static readonly IReadOnlyList<Sprite> All =
    [
        Drawn.Sprite("loose nail", s => s.Bold(Box(6, -34, 7, 30) + Box(-1, -40, 21, 8, 3), Paints.Stone, 2)),
        Drawn.Sprite(
            "leaking water",
            s =>
            {
                // The puddle comes first, so that the stream, which ends at 134, falls onto it and
                // not behind it.
                s.Bold(Oval(18, 136, 92, 15), Paints.Water.Light(0.3f), 4);
                s.Line("M16 56V134", Paints.Water.Light(0.3f), 20);
                s.Line("M12 60V130", Ink.White.Alpha(0.7f), 4);
            }
        ),
        Pictures.Lamp.Sprite.Silhouette(Color.Hex("#3B3560").WithAlpha(0.65f)).Fitted(ThingSize, ThingSize),
        Drawn.Sprite(
            "mud on a window",
            s =>
                s.Flat(
                    Puffs(-52, -50, 30, -22, -34, 20, -72, -14, 10, 50, 40, 32, 22, 66, 18, 62, -56, 15, -50, 60, 14),
                    Paints.Bark
                )
        ),
        Drawn.Sprite(
            "tear in a cloth",
            s =>
            {
                var hole = Curve(
                    "M-64-54L-30-57L-16-42L10-44L22-20L45-11L46 14L64 52L34 45L16 52L2 26L-26 24L-34 0L-55-12Z"
                );
                s.Edge(hole, Paints.Cherry.Dark(0.4f), 7);
                // The sky and the hedge behind it.
                s.Fade(hole, 0xCDEBFA, 0xA5DFB0, 0x93D5A0);
                // The flap of torn cloth. Its upper edge runs through the hole's own corners from
                // -55, -12 to 2, 26, so a change to one outline needs the same change in the
                // other.
                s.Bold(
                    Curve("M-55-12L-34 0L-26 24L2 26Q4 48-12 62Q-26 44-44 42Q-40 14-55-12Z"),
                    Paints.Cherry.Light(0.2f),
                    3
                );
                // Loose threads, each starting on a corner of the hole and pointing inwards.
                s.Line(
                    "M-30-57l4 13M10-44l-5 12M45-11l-13 5M46 14l-12-2M34 45l-5-12M16 52l1-14",
                    Paints.Cherry.Light(0.45f),
                    3
                );
            }
        ),
    ];

    /// <summary>How a round's thing looks once it has been fixed, where that leaves something to be seen.</summary>
    public static Sprite Mended(Round round)
    {
        // The round has to show at least one picture, and its first right answer has to hold a
        // Thing, or this throws.
        var (thing, fix) = (round.Shown[0], (Thing)round.Right[0].Value);
        // Only the cork and the bulb leave something to be seen; after any other fix the plain
        // picture will do.
        if (fix != FixingThings.Cork && fix != Pictures.LightBulb)
            return thing;
        // The name holds both the thing and the fix, which tells the painted pictures apart.
        return Composed.Painted(
            $"{thing.Name} mended with {fix}",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                // How much of the canvas one unit of the scene takes up.
                var (s, unit) = (new Sketch(canvas), Thing.Size / ThingSize);
                if (fix == Pictures.LightBulb)
                {
                    // Glow and rays are painted before the lamp, so that they lie behind it.
                    s.Glow(0, -18, 46, Paints.Lemon.Light(0.5f));
                    s.Line("M-40-44L-57-54M40-44L57-54M-46-22H-60M46-22H60", Paints.Lemon.Light(0.4f), 6);
                }
                canvas.DrawFitted(thing, Composed.Around(0, 0, Thing.Size, Thing.Size));
                // Painted last, to sit on top of the bucket. Leak counts upwards and the canvas
                // downwards, hence the minus: -0.7 becomes 0.7 units below the middle, about 19
                // percent of the picture's height.
                if (fix == FixingThings.Cork)
                    canvas.DrawFitted(
                        Plug,
                        Composed.Around(unit * Leak.X, -unit * Leak.Y, PlugSize * unit, PlugSize * unit)
                    );
            }
        );
    }
}
