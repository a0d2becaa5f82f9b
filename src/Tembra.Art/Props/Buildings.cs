/*
 * Paints buildings by stacking simple shapes, with roofs and ledges put over the joins beneath
 * them. All but CuckooHouse stand on the origin, with the ground at y 0; CuckooHouse runs down to
 * y 70 and so lies around it. MushroomHouse and Stable use their hue for both name and paint, and
 * ask for a sprite on each call.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Houses and towers.</summary>
public static class Buildings
{
    public static readonly Sprite ClockTower = Drawn.Sprite(
        "clock tower",
        s =>
        {
            s.Shadow(0, 0, 170);
            s.Bold(Box(-70, -540, 140, 130), 0xF2CDA0, 6);
            s.Flat(Arch(0, -436, 92, 88), 0x5A3E6B);
            s.Bold(Polygon(0, -622, 96, -536, -96, -536).Rounded(6), 0xD9534F, 7);
            s.Bold(Box(-140, -420, 280, 420, 8), 0xF2CDA0, 10);
            s.Bold(Box(-154, -436, 308, 26, 10), 0xD9534F, 5);
            // The face is a bare disc of radius 112, with neither hands nor numerals.
            s.Bold(Disc(0, -268, 112), Linen, 5);
            s.Bold(Arch(0, 0, 80, 116), new Ink(Palette.Brown), 5);
        }
    );

    public static readonly Sprite Cottage = Drawn.Sprite(
        "neighbours' cottage",
        s =>
        {
            s.Shadow(0, 0, 260);
            // The chimney goes before the roof, which hides its foot.
            s.Bold(Box(120, -410, 44, 90, 4), Cherry.Dark(0.2f), 4);
            s.Bold(Box(-220, -290, 440, 290, 6), 0xFFE3B3, 10);
            s.Bold(Polygon(-256, -284, -170, -384, 170, -384, 256, -284).Rounded(6), Cherry, 10);
            s.Bold(Arch(140, 0, 96, 200), Cobalt, 6);
            s.Flat(Disc(110, -92, 7), Lemon);
            s.Bold(Box(-166, -260, 220, 190, 14), Ink.White, 0);
            // The pane leaves 12 of the frame showing at the sides and top; its foot at -78 lies
            // under the sill, which starts at -80.
            s.Fade(Box(-154, -248, 196, 170, 8), 0xFFF8D6, 0xFFEFA8);
            s.Bold(Box(-180, -80, 248, 18, 6), Timber, 3);
        }
    );

    public static readonly Sprite CuckooHouse = Drawn.Sprite(
        "cuckoo house",
        s =>
        {
            s.Bold(Polygon(-74, 70, -74, -50, 0, -110, 74, -50, 74, 70), Bark, 8);
            s.Bold(Tube("M-98-38L0-118L98-38", 20), Cherry, 4);
            s.Flat(Arch(0, 46, 84, 100), Ink.Dusk);
            s.Bold(Box(-60, 44, 120, 12, 5), Timber, 2);
        }
    );

    public static Sprite MushroomHouse(Hue hue) =>
        Drawn.Sprite(
            $"{hue} mushroom house",
            s =>
            {
                s.Shadow(0, 0, 110);
                s.Bold(Box(-88, -220, 176, 220, 26), 0xFFF3DC, 8);
                s.Flat(Arch(0, 0, 112, 158), 0xD9C7F0);
                // The brim dips to -183 in the middle, low enough to hide the stem's top at -220
                // and high enough to clear the door's top at -158.
                s.Bold(Curve("M-128-196C-128-340 128-340 128-196Q0-170-128-196Z"), new Ink(hue.Color), 10);
                s.Flat(Disc(68, -228, 17).Paired + Disc(0, -266, 21), Ink.White);
            }
        );

    public static Sprite Stable(Hue paint) =>
        Drawn.Sprite(
            $"{paint} stall",
            s =>
            {
                s.Bold(Box(-150, -280, 300, 280, 6), new Ink(paint.Color), 8);
                s.Flat(Box(-126, -250, 252, 250, 14), 0xFFF1D2);
                // The eaves at -272 overlap the wall, whose top is at -280, so no gap shows.
                s.Bold(Polygon(0, -338, 170, -272, -170, -272).Rounded(6), new Ink(paint.Color).Dark(0.3f), 6);
            }
        );
}
