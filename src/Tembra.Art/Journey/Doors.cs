/*
 * Draws one door for each world, standing on y 0 and reaching up into negative y. Each public
 * method paints its own walls and trimmings in the given ink and calls Leaf for the part they
 * share. Where Leaf comes in that order decides what overlaps the door. The two constants fix the
 * picture square in Leaf and tell callers where to put a game's picture, so all doors must keep it
 * in the same place.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Journey;

/// <summary>The doors behind which games wait, one kind to a world. Each stands on its origin.</summary>
public static class Doors
{
    /// <summary>The side of the square in which a door shows its game, in stage pixels.</summary>
    public const float PictureSize = 116;

    /// <summary>How far the middle of that square lies above the door's foot.</summary>
    public const float PictureHeight = 104;

    public static void InTrunk(Sketch s, Ink ink)
    {
        s.Bold(Arch(0, 0, 200, 250), Timber.Light(0.2f), 6);
        s.Line("M-98-60h18M-98-130h18M-72-218l14 14M0-248v18M72-218l-14 14M80-130h18M80-60h18", Bark, 3);
        // A height above 200 makes Leaf round the top into a full arch, to match the trunk.
        Leaf(s, ink, 230);
        s.Flat(Star(0, -197, 15).Rounded(2), Lemon);
    }

    public static void BeachHut(Sketch s, Ink ink)
    {
        s.Shadow(4, 4, 128);
        var walls = Polygon(-98, 0, -98, -190, 0, -252, 98, -190, 98, 0);
        s.Bold(walls, Ink.White, 8);
        // Gives stripes at -98, -42, 14 and 70, each 28 wide, so the last ends flush with the wall
        // at 98. The intersection with the walls cuts them off along the gable.
        for (var stripe = -98; stripe < 98; stripe += 56)
            s.Flat(walls & Box(stripe, -260, 28, 260), ink.Light(0.35f));
        s.Bold(Tube("M-106-186L0-254L106-186", 20), ink, 5);
        Leaf(s, ink, 186);
        s.Lifebuoy(0, -212, 0.5f);
    }

    public static void Shed(Sketch s, Ink ink)
    {
        s.Shadow(4, 4, 128);
        s.Bold(Polygon(-98, 0, -98, -160, -66, -224, 0, -252, 66, -224, 98, -160, 98, 0), ink, 8);
        s.Bold(Tube("M-106-152L-70-226L0-256L70-226L106-152", 15), Linen, 4);
        // The walls already use the ink, so the door is timber to stand out from them.
        Leaf(s, Timber, 186);
        s.Bold(Disc(0, -215, 13), Lemon);
    }

    public static void Shop(Sketch s, Ink ink)
    {
        s.Bold(Box(-108, -276, 216, 276, 4), ink.Light(0.25f), 9);
        s.Bold(Box(-114, -290, 228, 20, 7), Linen, 4);
        foreach (var x in new[] { -62, 0, 62 })
        {
            s.Flat(Arch(x, -218, 38, 44), Linen);
            s.Fade(Arch(x, -222, 28, 35), 0x8FD5FA, 0xD5F3FF);
        }
        Leaf(s, ink, 186);
        // Comes after the door and windows, so it stays in front wherever it overlaps them.
        s.Awning(0, -212, 7, ink.Dark(0.15f));
    }

    public static void Toadstool(Sketch s, Ink ink)
    {
        s.Shadow(4, 4, 116);
        s.Bold(Curve("M-72-210C-96-130-100-40-88 0H88C100-40 96-130 72-210Z"), Linen, 8);
        Leaf(s, ink.Dark(0.1f), 184);
        // Painted after the door because its lower edge sags to about -183 and has to cover the
        // door's top at -184.
        var cap = Curve("M-102-190C-104-310 104-310 102-190Q0-176-102-190Z").Rounded(3);
        s.Bold(cap, ink);
        // The intersection cuts off spots that reach past the edge of the cap.
        s.Flat(cap & Puffs(-56, -232, 17, 4, -256, 15, 58, -222, 18, -4, -207, 10, -98, -204, 11), ink.Light(0.85f));
    }

    public static void Hatch(Sketch s, Ink ink)
    {
        s.Shadow(4, 4, 116);
        s.Glow(0, -238, 46, ink.Light().Alpha(0.8f));
        // Its base at -216 lies below the hull's top at -220, so the hull, painted next, hides the
        // joint.
        s.Bold(Arch(0, -216, 40, 36), ink.Light(0.3f));
        s.Bold(Box(-96, -220, 192, 220, 44) + Box(-96, -60, 192, 60), Machines.Hull, 7);
        // Five lamps from -48 to 48; adding 2 turns the positions into the indices 0 to 4 for
        // Bright.
        for (var light = -2; light <= 2; light++)
            s.Flat(Disc(light * 24, -203, 5.5f), Bright(light + 2));
        Leaf(s, ink, 186);
    }

    /// <summary>The door itself: its panel, the frame of its picture, a knob and a step.</summary>
    private static void Leaf(Sketch s, Ink ink, float height)
    {
        // Leaves a border of 7 on each side of the picture.
        const float Frame = PictureSize + 14;
        // A radius of 78 is half the width and gives a round arch; lower doors get 26. The second
        // box squares off the bottom corners.
        s.Bold(Box(-78, -height, 156, height, height > 200 ? 78 : 26) + Box(-78, -80, 156, 80), ink, 6);
        // Reaches from -169 to -39, so a door must be taller than 169 to hold it. The lowest here
        // is 184.
        s.Bold(Box(-Frame / 2, -PictureHeight - Frame / 2, Frame, Frame, 20), Linen, 2);
        s.Flat(Star(0, -PictureHeight + 3, 32).Rounded(5), ink.Light(0.6f));
        s.Bold(Disc(56, -22, 7), Lemon);
        s.Bold(Box(-90, -5, 180, 14, 7), Stone.Light(0.4f), 4);
    }
}
