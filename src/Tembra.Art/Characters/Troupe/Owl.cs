/*
 * Turns the common bird into an owl, with ear tufts, a speckled breast and a pale face.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A tawny owl with tufted ears and a speckled breast.</summary>
internal sealed class Owl() : Fowl(0xB67F4E, 0x8E5A35, 0xFFEBC8)
{
    public override Ink Iris => 0xF09A1A;

    public override void Tail(Sketch s) => s.Bold(Leaf(-30, -54, 52, -122) + Leaf(-30, -54, 52, -100), Quills, 4);

    public override void Body(Sketch s)
    {
        base.Body(s);
        // The middle row is shifted 13 to the right, which staggers the speckles.
        s.Line(
            "M-20-100q6 8 12 0M6-100q6 8 12 0M-7-84q6 8 12 0M19-84q6 8 12 0M-20-68q6 8 12 0M6-68q6 8 12 0",
            Plumage,
            3
        );
    }

    public override void Ear(Sketch s) => s.Bold(Curve("M20-224Q46-232 68-262Q76-228 58-204Z").Rounded(2), Quills, 4);

    public override void Head(Sketch s)
    {
        s.Bold(Oval(0, -182, 68, 56), Plumage, 7);
        // The discs are paired before moving; moving first would change their spacing instead of
        // shifting both by Gaze.
        s.Bold(Disc(28, -184, 29).Paired.Moved(Gaze, 0) + Oval(Gaze, -160, 36, 24), Breast, 3);
        s.Flat(Leaf(Gaze, -196, 40, 0, 0.3f), Quills);
        Cheeks(s, -160, 40);
    }
}
