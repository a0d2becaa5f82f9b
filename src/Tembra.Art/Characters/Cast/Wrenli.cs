/*
 * Draws Wrenli from layered leaves and ovals, which Character turns into sprites for the joints of
 * a Rig. Wing and ear feathers are joined with + and outlined as one form, while tail and crest
 * take a call per colour, the last on top. The beak is drawn about x 0, since Character shifts the
 * snout by Gaze itself.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>A round little songbird of the forest, with a cocked tail and a crest of three feathers.</summary>
internal sealed class Wrenli : Figure
{
    private static readonly Ink Plumage = 0xFF86B4;
    private static readonly Ink Quills = 0xE0529C;
    private static readonly Ink Beak = 0xFFB524;

    public override Ink Iris => 0x5A6FE8;

    public override float MouthLevel => -155;

    public override void Tail(Sketch s)
    {
        s.Bold(Leaf(-32, -56, 72, -88, 0.24f), 0x59D2E8, 4);
        s.Bold(Leaf(-32, -56, 80, -62, 0.24f), 0xFFD95A, 4);
        s.Bold(Leaf(-36, -56, 92, -38, 0.22f), Quills, 4);
    }

    public override void Leg(Sketch s) => s.Bold(Tube("M21-44V-8M21-8L40-6M21-8L9-6M21-8L27-4", 7), Beak, 2);

    public override void Body(Sketch s)
    {
        s.Bold(Oval(0, -88, 57, 56), Plumage);
        s.Solid(Oval(5, -78, 37, 40), Cream, 4);
        s.Line("M-14-92q6 8 12 0M10-92q6 8 12 0M-2-74q6 8 12 0", Plumage, 3);
    }

    public override void Arm(Sketch s) =>
        s.Bold(
            Leaf(38, -122, 72, 146, 0.27f) + Leaf(38, -122, 68, 164, 0.24f) + Leaf(38, -122, 56, 126, 0.27f),
            Quills,
            4
        );

    public override void Ear(Sketch s) => s.Bold(Leaf(52, -168, 34, 78) + Leaf(52, -164, 30, 112), Plumage, 3);

    public override void Head(Sketch s)
    {
        s.Bold(Leaf(0, -230, 40, -42), 0x59D2E8, 3);
        s.Bold(Leaf(2, -230, 38, 46), 0xFFD95A, 3);
        s.Bold(Leaf(1, -228, 43, 2), Quills, 3);
        s.Bold(Oval(0, -182, 65, 56), Plumage, 7);
        // Pairing comes before moving: the discs at 25 and -25 end at 31 and -19. Moved first,
        // they would be mirrored to 31 and -31.
        s.Flat((Disc(25, -183, 27).Paired + Oval(0, -161, 44, 26)).Moved(Gaze, 0), Cream);
        // The usual 45 would bring the cheek's edge to 45 + 9.5 + 6 = 60.5, right at the rim of
        // this head; 37 stops at 52.5.
        Cheeks(s, -161, 37);
        Sheen(s, -36, -219);
    }

    public override void Snout(Sketch s) => s.Bold(Curve("M-11-168Q0-178 11-168Q6-160 0-157Q-6-160-11-168Z"), Beak, 2);
}
