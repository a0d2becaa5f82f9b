using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Rooms that belong to no one world.</summary>
internal static class Rooms
{
    public static Place Kitchen => new(PaintKitchen, [Life.Lamp(330, 50, Cherry), Life.Lamp(950, 50, Cherry)]);

    public static Place Classroom => new(PaintClassroom, [Life.Swaying(Mobile, 1010, -4)]);

    private static void PaintKitchen(Sketch s)
    {
        s.Wall(0xFFF0C2, 0xA8E8D8);
        s.Paving(Terrain.Horizon, 0xF5CDB0, chequered: true);
        s.Window(130, 232, Cherry.Light(0.15f));
        s.Cupboard(116, 516, Mint);
        s.Solid(Box(150, 346, 64, 38, 10) + Box(140, 352, 84, 8, 4), Cobalt);
        s.Solid(Arch(182, 346, 66, 12) + Disc(182, 331, 6), Cobalt.Light());
        s.Jar(60, 384, 0.8f, Tangerine);
        s.Shadow(1190, 520, 100);
        s.Solid(Box(1110, 190, 160, 330, 22), 0xEAF6FF, 12);
        s.Line("M1112 306H1268", Stone, 4);
        s.Line("M1132 250V284M1132 328V384", Steel, 8);
        s.Put(note => note.Flat(Box(-24, -28, 48, 56, 3), Lemon.Light(0.4f)), 1206, 372, 1, 7);
        s.Flat(Disc(1208, 348, 6), Cherry);
        s.Flat(Star(1216, 244, 14).Rounded(2), Rose);
        s.PottedPlant(1160, 190, 0.55f, Tangerine);
        s.WallClock(1046, 230, Mint);
        s.Crate(1056, 524, 0.7f, Cherry);
    }

    private static void PaintClassroom(Sketch s)
    {
        s.Wall(0xD9F0FF, 0xFFDF94);
        s.Floorboards(0xEBBB80);
        s.Rug(Cobalt.Light(0.15f));
        s.Opening(Box(300, 100, 680, 262, 10), Timber, board => board.Fade(Page, 0xFFFFFF, 0xEAF3F8));
        s.Solid(Box(320, 364, 640, 13, 6), Timber.Dark(0.1f));
        for (var pen = 0; pen < 3; pen++)
            s.Flat(Box(826 + pen * 40, 355, 32, 9, 4), Bright(pen));
        s.Bunting(250, 980, 8, 20);
        s.Window(130, 240, Lemon);
        s.PottedPlant(56, 520, 1, Cherry);
        s.WallClock(1160, 190, Cherry);
        s.Cupboard(1160, 512, Rose);
        s.Books(1062, 380, 4);
        s.Solid(Box(1186, 370, 52, 10, 4) + Box(1208, 350, 8, 22), Bark);
        s.Earth(1212, 318, 0.62f);
    }

    private static void Mobile(Sketch s)
    {
        s.Line("M0 0V50M-36 50H36M-36 50V84M36 50V110", Stone, 2.5f);
        s.Solid(Star(-36, 98, 17).Rounded(2), Lemon);
        s.Solid(Disc(36, 124, 15), Rose);
    }
}
