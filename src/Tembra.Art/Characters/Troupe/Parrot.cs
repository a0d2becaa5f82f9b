/*
 * Turns the common bird into a parrot, with a long tail, a crest and a hooked beak.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A green parrot with a red head and a hooked beak.</summary>
internal sealed class Parrot() : Fowl(0x4CBB50, 0x259A4A, 0xC3D936)
{
    private static readonly Ink Crown = 0xF2524F;

    public override Ink Iris => 0x5C4632;

    /// <summary>
    /// Behind the beak, which spans about -185 to -138 and is painted after the mouth.
    /// </summary>
    public override float MouthLevel => -159;

    public override void Tail(Sketch s)
    {
        // The longer, darker feather goes first and shows round the lighter one.
        s.Bold(Leaf(-30, -54, 96, -128, 0.16f), Quills.Dark(0.15f), 4);
        s.Bold(Leaf(-30, -54, 88, -112, 0.18f), Quills, 4);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Leaf(0, -230, 38, -30) + Leaf(2, -230, 40, 4) + Leaf(4, -230, 34, 38), 0xFFC531, 3);
        s.Bold(Oval(0, -183, 64, 56), Crown, 7);
        // White patches on which Still later paints the eyes.
        s.Flat(Disc(27, -186, 25).Paired.Moved(Gaze, 0), Ink.White);
        Sheen(s, -38, -222);
    }

    public override void Snout(Sketch s)
    {
        s.Bold(Curve("M-17-168C-16-190 16-190 17-168C17-154 8-146 0-138C-8-146-17-154-17-168Z"), Beak, 4);
        s.Flat(Oval(6, -174, 2, 2.8f).Paired, Beak.Dark(0.5f));
    }
}
