/*
 * Builds a workshop, the open surface of the moon and a station, each a new Place on every read.
 * The two rooms have a worktop and a wall and no ornaments of their own, so what moves there
 * belongs to a landmark through Moving. The surface has banks instead, and stars as ornaments.
 * Space paints the night sky both as a backdrop and as the view through a porthole, and Dust ties
 * the ground outside to the one seen from the workshop window.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Indoors;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Dr Plimbo's workshop and the moon outside it.</summary>
internal static class MoonPlaces
{
    private static readonly Ink Dust = 0xCFCBEE;

    /// <summary>
    /// The cogs have an empty still picture because both parts turn. The -1 sends the small cog the
    /// other way round, as fits two cogs side by side, and their centres must keep their distance
    /// if either is moved.
    /// </summary>
    public static Place Workshop =>
        new(PaintWorkshop, [])
        {
            Landmarks =
            [
                new("cogs", _ => { }, Pictures.Wheel)
                {
                    Moving =
                    [
                        Life.Turning(s => s.Cog(0, 0, 0.95f, Tangerine), 100, 200),
                        Life.Turning(s => s.Cog(0, 0, 0.62f, Mint), 166, 240, -1),
                    ],
                },
                new("screen", PaintScreen, Pictures.Television),
                new("window", PaintMoonWindow, Pictures.Window, Pictures.Globe, Pictures.Planet),
                new("flasks", PaintFlasks, Pictures.Jar),
            ],
            Worktop = Indoors.WorktopLevel,
            Wall = Place.Band(0, 380),
            Behind = 0xB5BFF0,
        };

    public static Place Surface =>
        new(PaintSurface, Life.Stars)
        {
            Landmarks =
            [
                new("earth", s => s.Earth(96, 186, 0.86f), Pictures.Globe, Pictures.Planet),
                new("planet", s => s.RingedPlanet(1130, 160, 0.66f, Rose), Pictures.Planet),
                new("dish", s => s.Dish(1196, 412, 0.84f)),
                new("crystals", s => s.Crystals(1100, 420, 0.46f, Mint), Pictures.Gem),
                new("dome", s => s.Dome(112, 414, 0.82f), Pictures.House),
            ],
            HasBanks = true,
            Behind = Dust,
        };

    /// <summary>
    /// The planet's porthole shows only sky in its still picture. The planet itself is an ornament
    /// put at the same centre, (1160, 207), so that it can bob, and the two must be moved together.
    /// </summary>
    public static Place Station =>
        new(PaintStation, [])
        {
            Landmarks =
            [
                new("earth", PaintEarthPorthole, Pictures.Window, Pictures.Planet, Pictures.Globe),
                new(
                    "planet",
                    s => s.Opening(Disc(1160, 207, 72), Tangerine, Space),
                    Pictures.Window,
                    Pictures.Planet,
                    Pictures.Globe
                )
                {
                    Moving = [Life.Bobbing(s => s.RingedPlanet(0, 0, 0.62f, Tangerine), 1160, 207)],
                },
                new("plant", s => s.PottedPlant(58, Worktop - 4, 0.62f, Lilac), Pictures.Plant),
                new("samples", PaintSamples, Pictures.Gem),
            ],
            Worktop = Indoors.WorktopLevel,
            Wall = Place.Band(30, 380),
            Behind = 0xCBE7F2,
        };

    private static void Space(Sketch s) => s.NightSky(0x262A73, 0x44409E, 0x7560C4);

    private static void PaintWorkshop(Sketch s)
    {
        s.Bulkhead(0xC9CBF8);
        s.Glow(640, 60, 620, Ink.White.Alpha(0.4f));
        s.Worktops(0xBFB2F0, Linen);
        // The floor is painted after the worktops and before the rug, so it covers whatever of
        // them reaches below the horizon and the rug lies on top.
        s.Paving(Terrain.Horizon, 0xA9B4EA);
        s.Rug(0x8F9BE0);
        s.Pipe("M-10 6H1290", Rose);
        // Three clamps, 320 pixels apart, are painted over the pipe. Each runs from -8 to 24 and
        // so crosses it at 6, with its upper end off the stage.
        foreach (var x in new[] { 420, 740, 1060 })
            s.Solid(Box(x, -8, 22, 32, 5), Lemon, 4);
    }

    private static void PaintScreen(Sketch s)
    {
        s.Solid(Box(46, 302, 128, 86, 14), Machines.Hull, 6);
        s.Flat(Box(56, 312, 108, 60, 8), 0x27336E);
        // The trace stays between 66 and 154, inside the dark glass that runs from 56 to 164, so a
        // new shape for the glass needs a new line.
        s.Line("M66 344H82L92 324L104 362L116 334L124 344H154", Mint, 4);
    }

    private static void PaintMoonWindow(Sketch s) =>
        s.Opening(
            Box(1080, 138, 170, 130, 54),
            Machines.Hull,
            view =>
            {
                // Inside the opening positions are still stage pixels: the hills at 248 lie low in
                // a window that spans 138 to 268.
                view.NightSky(0x4F55B5, 0x7B78D6, 0xA79BE8);
                view.Earth(1196, 188, 0.4f);
                view.Hills(248, 6, 2, Dust);
            }
        );

    private static void PaintFlasks(Sketch s)
    {
        s.Flask(1092, Worktop - 4, 0.95f, Rose);
        s.Flask(1148, Worktop - 4, 0.78f, Grass);
        s.Jar(1200, Worktop - 4, 0.95f, Tangerine);
    }

    private static void PaintSurface(Sketch s)
    {
        Space(s);
        s.Hills(430, 26, 1, 0x8F86D0);
        s.Hills(464, 16, 4, 0xAAA3E0);
        s.Dunes(Dust, banks: true);
        // The craters come after the dunes they lie in, and keep to the lower corners so that the
        // middle stays calm.
        foreach (var (x, y, size) in new[] { (60, 778, 1.2f), (250, 752, 0.7f), (1200, 774, 1.3f) })
            s.Crater(x, y, size, Dust);
    }

    private static void PaintStation(Sketch s)
    {
        s.Bulkhead(0xD5F1F5);
        s.Glow(640, 60, 620, Ink.White.Alpha(0.55f));
        s.Worktops(0xBFE6EC, Mint.Light(0.45f));
        s.Paving(Terrain.Horizon, 0xB5DDEE, chequered: true);
        s.Pipe("M-10 10H1290", Lilac);
    }

    private static void PaintEarthPorthole(Sketch s) =>
        s.Opening(
            Disc(118, 212, 74),
            Tangerine,
            view =>
            {
                // The sky has to come first here, or it would cover the earth.
                Space(view);
                view.Earth(112, 218, 0.7f);
            }
        );

    private static void PaintSamples(Sketch s)
    {
        s.Flask(1100, Worktop - 4, 0.85f, Lilac);
        s.Crystals(1216, Worktop - 4, 0.5f, Rose);
    }
}
