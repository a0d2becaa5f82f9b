using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Far views with nothing near in them, for games whose camera travels.</summary>
internal static class Distances
{
    public static Place Coast =>
        new(PaintCoast, [.. Life.Clouds, .. Life.Gulls])
        {
            Landmarks = [new("sun", s => s.Sun(1112, 150, 0.72f), Pictures.Sun)],
            Water = Place.Band(350, 466),
            Sky = Place.Band(0, 330),
            Behind = Grass,
        };

    public static Place Hills =>
        new(PaintHills, [Life.Cloud(420, 150, 0.6f), Life.Cloud(960, 110, 0.7f)])
        {
            Sky = Place.Band(0, 380),
            Behind = Grass,
        };

    private static void PaintCoast(Sketch s)
    {
        s.DaySky();
        s.Sea(350, 0x7ADCF5, Water);
        s.Island(300, 352, 0.9f, 0x8FD8A8);
        s.Island(900, 352, 0.5f, 0xA5E0C0);
        s.Lawn(Grass);
    }

    private static void PaintHills(Sketch s)
    {
        s.DaySky();
        s.Mountain(200, 450, 0.75f, 0xB9CDF2);
        s.Mountain(380, 450, 0.5f, 0xC7D8F7);
        s.Hills(404, 26, 5.2f, 0xD3EFC0);
        s.Hills(432, 22, 1.4f, 0xBDE8A0);
        s.Hills(460, 14, 4, 0xA9E07F);
        s.Lawn(Grass);
    }
}
