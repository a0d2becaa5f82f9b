/*
 * Supplies the colours, levels and body parts of a Figure whose look depends on layered clothes
 * and spectacles. The overrides share one space, with heights as negative y, and hold no state.
 * Symmetrical parts are drawn for one side and doubled by Paired about x = 0, so a shift off the
 * middle comes after the pairing.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>An inventor from the moon, with feelers, round spectacles and a laboratory coat.</summary>
internal sealed class DrPlimbo : Figure
{
    private static readonly Ink Skin = 0x62CDF5;
    private static readonly Ink Coat = 0xFAFBFF;
    private static readonly Ink Brass = 0xFF9D2E;
    private static readonly Ink Boots = 0x6C55D9;

    public override Ink Iris => 0x8B55E8;

    public override float EyeLevel => -181;

    public override float MouthLevel => -150;

    public override float SeatLevel => -218;

    public override void Tail(Sketch s)
    {
        s.Bold(Tube("M-34-50C-74-30-96-56-82-72", 8), Skin, 2);
        s.Bold(Disc(-80, -76, 10), 0xFFE14D);
    }

    public override void Leg(Sketch s)
    {
        s.Bold(Shank + Foot, Boots, 5);
        s.Bold(Box(6, -8, 46, 6, 3), Brass, 1);
    }

    public override void Body(Sketch s)
    {
        s.Bold(Torso, Boots);
        s.Flat(Puffs(3, -92, 3.5f, 3, -74, 3.5f, 3, -56, 3.5f), 0xFFE14D);
        // One front panel, doubled. The gap left between the two shows the torso and its buttons
        // at x = 3.
        s.Bold(Curve("M18-136H32C48-110 54-70 54-36Q36-28 16-32Q8-90 18-136Z").Paired.Moved(2, 0), Coat, 5);
        s.Line("M-30-74V-60", 0xF2434F, 4);
        s.Line("M-23-77V-60", 0x2DBE7E, 4);
        // Painted after the two pens, which run down to y = -60, so the pocket from -66 covers
        // their lower ends.
        s.Flat(Box(-37, -66, 20, 18, 4), Coat.Dark(0.2f));
        // The triangle's tip lies at the origin, so pairing makes a bow that meets in the middle;
        // moving it first would pull the halves apart. The disc then covers the joint.
        s.Bold(Polygon(0, 0, 18, -9, 18, 9).Rounded(2).Paired.Moved(3, -116), 0xFF5D8F, 2);
        s.Bold(Disc(3, -116, 4.5f), 0xFF5D8F);
    }

    public override void Arm(Sketch s)
    {
        s.Bold(Hand, Skin, 4);
        s.Bold(Tube("M36-114Q50-105 56-90", 26), Coat, 5);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Tube("M26-222Q30-246 46-256", 6), Skin, 1);
        s.Bold(Disc(50, -259, 10), 0xFFE14D);
        s.Bold(Puffs(68, -198, 16, 79, -182, 14, 70, -167, 13), Coat, 4);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Oval(0, -181, 70, 54), Skin, 7);
        s.Flat(Puffs(10, -224, 4.5f, 22, -221, 3), Skin.Dark(0.15f));
        Cheeks(s, -154, 43);
        s.Flat(Tube("M19-210Q30-217 42-208", 7).Paired.Moved(Gaze, 0), Coat);
        Sheen(s, -42, -213);
    }

    public override void Snout(Sketch s)
    {
        // Tied to EyeLevel, so the spectacles follow if the eyes are moved.
        var frame = Disc(27, EyeLevel, 22).Paired;
        s.Flat(frame, Ink.White.Alpha(0.16f));
        // A dark stroke of 7 under a brass one of 4 leaves 1.5 showing on either side as an
        // outline.
        s.Edge(frame, Brass.Dark(0.45f), 7);
        s.Edge(frame, Brass, 4);
        // The bridge runs from -5 to 5, just where the rims end: 27 - 22 = 5.
        s.Line("M-5-183Q0-187 5-183M-50-184L-73-189M50-184L62-188", Brass, 4);
    }
}
