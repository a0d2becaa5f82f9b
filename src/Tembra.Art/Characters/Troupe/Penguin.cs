/*
 * Turns the common bird into a penguin, with its own feet, flippers and upright body, and a white
 * face.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A penguin with a white front and yellow cheeks.</summary>
internal sealed class Penguin() : Fowl(0x46558C, 0x46558C, 0xFFFFFF)
{
    public override Ink Iris => 0x3A6FC4;

    public override void Tail(Sketch s) => s.Bold(Leaf(-34, -34, 36, -112), Plumage, 3);

    public override void Leg(Sketch s) => s.Bold(Curve("M6-12Q10-30 28-26Q54-16 54-6Q54 0 44 0H14Q4-2 6-12Z"), Beak, 4);

    public override void Body(Sketch s)
    {
        s.Bold(Curve("M-32-138C-56-108-68-60-52-34C-34-10 34-10 52-34C68-60 56-108 32-138Z"), Plumage);
        s.Solid(Oval(5, -72, 41, 49), Breast, 4);
    }

    /// <summary>
    /// One smooth flipper replaces the three feathers of Fowl.
    /// </summary>
    public override void Arm(Sketch s) =>
        s.Bold(Curve("M32-122C56-126 78-96 80-58C66-56 42-76 32-104Z").Rounded(2), Plumage, 5);

    public override void Head(Sketch s)
    {
        s.Bold(Oval(0, -184, 67, 57), Plumage, 7);
        // Eye patches and chin are joined round x 0, then moved together by Gaze.
        s.Flat((Disc(26, -184, 27).Paired + Oval(0, -160, 44, 27)).Moved(Gaze, 0), Breast);
        // Spans x 30 to 54 before the shift, so it runs 10 past the white chin's edge at 44.
        s.Flat(Oval(42, -160, 12, 8).Paired.Moved(Gaze, 0), 0xFFD25E);
        Sheen(s, -38, -224);
    }
}
