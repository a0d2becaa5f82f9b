/*
 * Draws the map of the journey and the small islands that stand for its worlds. Worlds pairs each
 * drawing method with its position, and PaintMap reads the same list to lay the stepping stones,
 * so moving a world moves its path too. PaintMap does not draw the worlds themselves; callers put
 * them on top through the Draw entries. Most of the islands start with Land and set their props on
 * it, back to front.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Journey;

/// <summary>The map of the journey, and each world as an island on it, centred on its origin.</summary>
public static class Islands
{
    /// <summary>Where the worlds lie on the map, in stage pixels and in the order of the journey.</summary>
    public static readonly IReadOnlyList<(Action<Sketch> Draw, float X, float Y)> Worlds =
    [
        (TreeHouse, 170, 410),
        (Beach, 370, 640),
        (Farm, 560, 400),
        (City, 780, 640),
        (Forest, 1070, 490),
        (Moon, 1040, 156),
    ];

    public static Place Map =>
        new(
            PaintMap,
            [
                Life.Cloud(300, 160, 0.55f),
                Life.Bobbing(s => s.Sailboat(0, 0, 0.45f, Cherry), 1010, 724),
                .. Life.Twinkles(860, 1240, 150),
            ]
        );

    public static void Padlock(Sketch s)
    {
        s.Flat(Disc(0, 0, 50), Ink.Dusk.Alpha(0.45f));
        // Painted before the body, which hides the ends of the shackle: they reach down to -4 and
        // the body starts at -9.
        s.Bold(Tube("M-16-4V-16C-16-38 16-38 16-16V-4", 9), Machines.Hull, 2);
        s.Bold(Box(-27, -9, 54, 42, 10), Lemon);
        s.Flat(Disc(0, 8, 6) + Box(-2.5f, 8, 5, 15, 2), Bark.Dark(0.3f));
    }

    private static void PaintMap(Sketch s)
    {
        s.Fade(Box(0, 0, 1280, 280), 0x62C3FA, 0xDDF6FF);
        // Two glows deepen the sky towards the upper right, where the moon lies. They come before
        // the sea, which covers whatever spills below 270.
        s.Glow(1110, 40, 460, 0x3B3494);
        s.Glow(1110, 60, 330, 0x3B3494);
        s.CloudBank(274, Ink.White.Alpha(0.8f));
        // Starts 10 above the sky's lower end, so no gap can show between them.
        s.Fade(Box(0, 270, 1280, 530), 0x7FE0EE, 0x42BDF0, 0x2F9FE8);
        // Waves shrink with distance: the factor y / 700 is about 0.42 at the top of the sea and
        // 1.13 at the bottom.
        foreach (var (x, y, size) in Scatter.Over(44, 0, 296, 1280, 790))
            s.Put(wave => wave.Line("M-20 0q10 9 20 0q10 9 20 0", Ink.White.Alpha(0.35f), 3.5f), x, y, size * y / 700);
        // Pairs each world with the next, but leaves out the last, which hangs in the sky and gets
        // no path. Six worlds give four paths, so the moon must stay at the end of the list.
        foreach (var (from, to) in Worlds.SkipLast(1).Zip(Worlds.Skip(1).SkipLast(1)))
            for (var step = 0f; step < 1; step += 0.075f)
            {
                // Zero at the start and 26 halfway, which bends the path down and to the left.
                // Between the first two worlds, a step of 0.45 lies at 260, 513.5 on the straight
                // line; the stone lands near 234, 563, including the fixed 24 downwards.
                var bend = 26 * MathF.Sin(step * MathF.PI);
                s.Solid(
                    Oval(float.Lerp(from.X, to.X, step) - bend, float.Lerp(from.Y, to.Y, step) + 24 + bend, 9, 6),
                    Linen
                );
            }
        // Three bare islets, made from the same ground as the worlds at about half size.
        s.Put(islet => Land(islet, Grass), 826, 392, 0.5f);
        s.Put(islet => Land(islet, Sand.Light(0.2f)), 92, 702, 0.55f);
        s.Put(islet => Land(islet, Sand.Light(0.2f)), 1188, 712, 0.55f);
        s.Gull(520, 176, 0.7f);
        s.Gull(590, 150, 0.5f);
    }

    private static void Land(Sketch s, Ink top)
    {
        // Four ovals, each higher and smaller than the one before: foam, beach, the shaded side
        // and the surface. The surface spans -126 to 126 across and -14 to 58 down, so props need
        // their feet within it.
        s.Flat(Oval(0, 52, 158, 50), Ink.White.Alpha(0.4f));
        s.Solid(Oval(0, 44, 142, 46), Sand, 7);
        s.Solid(Oval(0, 30, 128, 40), top.Dark(0.12f), 5);
        s.Flat(Oval(0, 22, 126, 36), top);
    }

    private static void TreeHouse(Sketch s)
    {
        Land(s, Grass);
        s.Tree(0, 36, 0.78f, Leaves);
        // After the tree, so that it sits in front of the crown; the ladder then leads from just
        // below it to the ground.
        s.Cabin(0, -52, 0.5f, Timber, Cherry);
        s.Line("M-40-46L-48 36M-22-46L-30 38M-42-28h18M-44-10h18M-45 8h18M-47 26h18", Linen, 3.5f);
        s.Bush(72, 36, 0.4f, Evergreen, Rose);
        s.Flower(-86, 32, 0.55f, Lemon);
    }

    private static void Beach(Sketch s)
    {
        Land(s, Sand.Light(0.2f));
        s.Palm(-66, 24, 0.46f);
        s.Parasol(66, 24, 0.48f, Cherry);
        s.Sandcastle(-4, 44, 0.58f);
        s.Starfish(78, 42, 0.5f, Tangerine);
    }

    private static void Farm(Sketch s)
    {
        Land(s, 0xB5E061);
        s.Silo(-62, 18, 0.46f);
        s.Tree(88, 22, 0.3f, Leaves, Cherry);
        s.Barn(8, 28, 0.52f);
        s.Fence(-112, -30, 42, Ink.White, 0.42f);
        s.HayBale(66, 46, 0.36f);
    }

    private static void City(Sketch s)
    {
        Land(s, 0xE2DEEE);
        // Each house is drawn at its own origin and placed by Put, which also scales it. The
        // middle one comes first, as the other two stand 10 lower and so nearer.
        s.Put(house => house.Townhouse(0, 0, 3, Cobalt.Light(0.15f)), 0, 22, 0.42f);
        s.Put(house => house.Townhouse(0, 0, 2, Cherry.Light(0.2f)), -66, 32, 0.38f);
        s.Put(house => house.Townhouse(0, 0, 1, Lemon), 66, 32, 0.4f);
        s.StreetLamp(20, 50, 0.3f);
    }

    private static void Forest(Sketch s)
    {
        Land(s, 0x6AD8A8);
        s.Tree(-56, 22, 0.46f, Mint.Dark(0.1f));
        s.Tree(36, 20, 0.56f, Lilac, Lemon);
        // Props with their feet lower down come after the trees, to stand in front of them.
        s.Mushroom(-16, 48, 0.8f, Cherry);
        s.Crystals(84, 38, 0.45f, Rose);
        s.Mushroom(-88, 38, 0.4f, Cobalt);
    }

    private static void Moon(Sketch s)
    {
        Ink dust = 0xE6E2FA;
        s.Glow(0, 10, 150, Linen.Alpha(0.5f));
        // Takes the place of Land, as this world is a globe and not an island. The dish and the
        // dome have their origins just inside its upper edge, so they seem to stand on it.
        s.Solid(Disc(0, 22, 88), dust);
        s.Flat(Puffs(-42, 34, 17, 22, 66, 13, 46, 16, 11, -8, 8, 7, -24, 76, 7), dust.Dark(0.13f));
        s.Dish(56, -34, 0.3f);
        s.Dome(-10, -40, 0.44f);
    }
}
