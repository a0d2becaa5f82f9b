using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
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

    /// <summary>What lifts the host's car away, with its pivot at the knot.</summary>
    public static readonly Sprite Bunch = Drawn.Sprite(
        "bunch of balloons",
        s =>
        {
            (int, int)[] places = [(-40, -330), (45, -335), (-85, -255), (85, -260), (0, -265)];
            foreach (var (colour, (x, y)) in places.Index())
            {
                s.Line($"M0 0L{x} {y}", Linen, 3);
                s.Put(part => Skin(part, Bright(colour)), x, y, 0.66f);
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
                Skin(s, Bright(colour).Light(0.35f));
            }
        );

    /// <summary>An open car that faces right, with its pivot on the road.</summary>
    public static Sprite Car(string name, Ink ink) =>
        Drawn.Sprite(
            name,
            s =>
            {
                s.Flat(Polygon(42, -86, 34, -128, 68, -86), Ink.White.Alpha(0.6f));
                s.Line("M68-86L34-128", Steel, 5);
                s.Bold(Box(-124, -40, 20, 10, 4), Stone, 2);
                s.Bold(Curve("M-112-26V-72Q-112-100-80-100H-62Q-56-86-40-86H62Q112-82 114-50V-26Z").Rounded(3), ink, 9);
                s.Line("M-104-66H88", ink.Light(0.6f), 6);
                s.Bold(Oval(106, -60, 8, 11), Lemon, 2);
                s.Bold(Box(96, -36, 26, 13, 6), Stone, 2);
            }
        );

    private static void Skin(Sketch s, Ink ink)
    {
        s.Bold(Polygon(0, 76, 9, 92, -9, 92).Rounded(2), ink.Dark(0.1f), 2);
        s.Bold(Curve("M0-76C48-76 72-42 72-6C72 38 34 80 0 80Z").Paired, ink, 9);
        s.Line("M-54-20Q-50-46-30-58", Ink.White.Alpha(0.8f), 8);
    }
}
