/*
 * Turns the common bird into a hen, with a wider body, a comb and wattles.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A plump brown hen with a red comb.</summary>
internal sealed class Hen() : Fowl(0xE08A45, 0xB8602C, 0xFFE3B5)
{
    private static readonly Ink Comb = 0xF2434F;

    public override Ink Iris => 0x8A4A22;

    public override void Tail(Sketch s) =>
        s.Bold(
            Leaf(-30, -66, 76, -84, 0.28f) + Leaf(-30, -70, 84, -60, 0.26f) + Leaf(-34, -74, 78, -36, 0.26f),
            Quills,
            5
        );

    public override void Body(Sketch s)
    {
        s.Bold(Oval(0, -86, 63, 58), Plumage);
        s.Solid(Oval(5, -78, 42, 42), Breast, 4);
        // Lower-case q is relative, so moving a start point moves its whole speckle.
        s.Line("M-16-92q6 8 12 0M10-92q6 8 12 0M-3-74q6 8 12 0", Plumage, 3);
    }

    public override void Head(Sketch s)
    {
        // Painted before the head, whose top is at -237, so the lower part of the comb is hidden.
        s.Bold(Puffs(-18, -236, 15, 2, -244, 17, 22, -236, 14), Comb, 4);
        s.Bold(Oval(0, -182, 62, 55), Plumage, 7);
        Cheeks(s, -164, 44);
        Sheen(s, -34, -218);
        // Paired about x 0 before moving, so both wattles follow Gaze together.
        s.Bold(Oval(7, -131, 8, 12).Paired.Moved(Gaze, 0), Comb, 3);
    }
}
