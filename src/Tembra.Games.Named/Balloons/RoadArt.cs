using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Travelling;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Balloons;

/// <summary>The country road, its cars and its balloons.</summary>
internal static class RoadArt
{
    private static readonly Ink Tarmac = 0x7C86B0;

    /// <summary>Its pivot is at its far edge.</summary>
    public static readonly Sprite Road = Drawn.Sprite(
        "road",
        s =>
        {
            s.Flat(Box(-4, -6, Wayside.Stretch + 8, 140), Linen);
            s.Flat(Box(-4, 0, Wayside.Stretch + 8, 128), Tarmac);
            for (var x = 20; x < Wayside.Stretch; x += 160)
                s.Flat(Box(x, 62, 84, 8, 4), Linen);
        }
    );

    public static readonly Sprite CarShadow = Drawn.Sprite("shadow", s => s.Shadow(0, -2, 122));

    public static readonly Sprite[] Sights =
    [
        Drawn.Sprite("fence", s => s.Fence(-90, 90, 0, Ink.White, 0.7f)),
        Drawn.Sprite("tree", s => s.Tree(0, 0, 0.33f, Leaves, Cherry)),
        Drawn.Sprite("bush", s => s.Bush(0, 0, 0.6f, Evergreen, Lemon)),
        Drawn.Sprite("cottage", s => s.Cabin(0, 0, 0.42f, Linen, Cherry)),
        Drawn.Sprite("pine", s => s.Pine(0, 0, 0.4f, Evergreen)),
        Drawn.Sprite("hay", s => s.HayBale(0, 0, 0.6f)),
        Drawn.Sprite("sunflower", s => s.Sunflower(0, 0, 0.45f)),
    ];

    /// <summary>The balloons of the bunch, in pixels from its knot.</summary>
    public static readonly (int X, int Y)[] Bulbs = [(-40, -330), (45, -335), (-85, -255), (85, -260), (0, -265)];

    /// <summary>What lifts the host's car away, with its pivot at the knot.</summary>
    public static readonly Sprite Bunch = Drawn.Sprite(
        "bunch of balloons",
        s =>
        {
            foreach (var (colour, (x, y)) in Bulbs.Index())
            {
                s.Line($"M0 0L{x} {y}", Linen, 3);
                s.Balloon(x, y, 0.66f, Bright(colour));
            }
        }
    );

    /// <summary>Light enough for a letter, with its pivot in the middle of the bulb.</summary>
    public static Sprite Balloon(int colour) =>
        Drawn.Sprite(
            $"letter balloon {colour}",
            s =>
            {
                s.Line("M0 88Q-12 104 0 118T-2 146", Ink.Dusk.Light(0.35f), 3);
                s.Balloon(0, 0, 1, Bright(colour).Light(0.35f));
            }
        );

    /// <summary>An open car that faces right, with its pivot on the road.</summary>
    public static Sprite Car(string name, Ink ink) => Drawn.Sprite(name, s => s.OpenCar(0, 0, 1, ink));
}
