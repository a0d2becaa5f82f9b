using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Dr Plimbo's workshop and the moon outside it.</summary>
internal static class MoonPlaces
{
    private static readonly Ink Dust = 0xCFCBEE;

    public static Place Workshop =>
        new(
            PaintWorkshop,
            [
                Life.Turning(s => s.Cog(0, 0, 0.95f, Tangerine), 110, 190),
                Life.Turning(s => s.Cog(0, 0, 0.62f, Mint), 176, 230, -1),
            ]
        );

    public static Place Surface => new(PaintSurface, Life.Stars);

    public static Place Station =>
        new(
            PaintStation,
            [
                Life.Bobbing(s => s.RingedPlanet(0, 0, 0.7f, Tangerine), 1140, 250),
                Life.Lamp(290, 40, Cobalt),
                Life.Lamp(990, 40, Cobalt),
            ]
        );

    private static void Space(Sketch s) => s.NightSky(0x262A73, 0x44409E, 0x7560C4);

    private static void PaintWorkshop(Sketch s)
    {
        s.Bulkhead(0xC6CDF7);
        s.Opening(
            Box(330, 70, 620, 330, 110),
            Machines.Hull,
            view =>
            {
                view.NightSky(0x4F55B5, 0x7B78D6, 0xA79BE8);
                view.Earth(850, 160, 0.55f);
                view.Hills(366, 12, 2, Dust);
                view.Crater(520, 384, 0.6f, Dust);
            }
        );
        s.Paving(Terrain.Horizon, 0xA9B4EA);
        s.Rug(0x8F9BE0);
        s.Pipe("M-10 110H210Q250 110 250 70V-10", Rose);
        s.Pipe("M1290 120H1070Q1030 120 1030 80V-10", Lemon);
        s.Console(118, 520, Cobalt);
        s.Shelf(1160, 260, Steel);
        s.Flask(1104, 260, 1, Rose);
        s.Flask(1160, 260, 0.8f, Grass);
        s.Jar(1216, 260, 1, Tangerine);
        s.Cupboard(1160, 520, Lilac);
        s.Dish(1200, 388, 0.45f);
        s.Books(1076, 388, 3, 2);
    }

    private static void PaintSurface(Sketch s)
    {
        Space(s);
        s.Earth(210, 190, 1);
        s.RingedPlanet(1060, 150, 0.75f, Rose);
        s.Hills(430, 26, 1, 0x8F86D0);
        s.Hills(464, 16, 4, 0xAAA3E0);
        s.Dunes(Dust);
        foreach (
            var (x, y, size) in new[]
            {
                (400, 514, 0.6f),
                (860, 520, 0.7f),
                (60, 770, 1.3f),
                (250, 742, 0.7f),
                (1200, 764, 1.4f),
            }
        )
            s.Crater(x, y, size, Dust);
        s.Dome(1160, 520, 1.05f);
        s.Dish(90, 516, -1.05f);
        s.Crystals(214, 530, 0.55f, Mint);
    }

    private static void PaintStation(Sketch s)
    {
        s.Bulkhead(0xD5F1F5);
        s.Opening(
            Disc(130, 250, 92),
            Tangerine,
            view =>
            {
                Space(view);
                view.Earth(124, 258, 0.85f);
            }
        );
        s.Opening(Disc(1150, 250, 92), Tangerine, Space);
        s.Paving(Terrain.Horizon, 0xB5DDEE, chequered: true);
        s.Pipe("M-10 16H1290", Lilac);
        s.PottedPlant(50, 526, 1, Lilac);
        s.Cupboard(1170, 524, Mint);
        s.Flask(1090, 392, 0.8f, Lilac);
        s.Crystals(1236, 392, 0.45f, Rose);
    }
}
