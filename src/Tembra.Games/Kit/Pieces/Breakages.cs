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

    public static readonly Sprite Hole = Drawn.Sprite("hole in a bucket", s => s.Flat(Disc(0, 0, 17), Ink.Dusk));

    /// <summary>In the order of <see cref="FixingThings"/>.</summary>
    public static readonly IReadOnlyList<Sprite> All =
    [
        Drawn.Sprite("loose nail", s => s.Bold(Box(6, -34, 7, 30) + Box(-1, -40, 21, 8, 3), Paints.Stone, 2)),
        Drawn.Sprite(
            "leaking water",
            s =>
            {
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
                s.Flat(Curve("M-60-58L-22-49L-10-25L20-20L26 9L48 23L60 58L26 45L12 23L-20 20L-26-9L-50-21Z"), Ink.Dusk)
        ),
    ];
}
