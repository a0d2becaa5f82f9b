/*
 * Supplies the colours, face levels and body parts of one Figure. The overrides paint separately
 * in one shared space, with the ground near y = 0 and heights negative, and keep no state between
 * calls. Inside a method, later shapes cover earlier ones, so clothes follow the body they hide. A
 * part that is moved must still meet its neighbours, which are painted by other methods.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>A donkey farmer in dungarees and a straw hat.</summary>
internal sealed class Borro : Figure
{
    private static readonly Ink Coat = 0xB4A9BE;
    private static readonly Ink Mane = 0x5C4A68;
    private static readonly Ink Denim = 0x3E86E0;
    private static readonly Ink Shirt = 0xF4554A;
    private static readonly Ink Straw = 0xFFD15C;

    public override Ink Iris => 0x9A6232;

    public override float EyeLevel => -189;

    public override float MouthLevel => -146;

    public override void Tail(Sketch s)
    {
        s.Bold(Tube("M-34-52Q-72-40-82-70", 8), Coat, 2);
        s.Bold(Leaf(-80, -64, 38, -14, 0.45f), Mane);
    }

    public override void Leg(Sketch s)
    {
        s.Bold(Box(9, -24, 34, 22, 8), Mane);
        s.Bold(Box(6, -56, 36, 34, 6), Denim);
        // The cuff spans y = -28 to -18 and hides the seam where the trouser leg, ending at -22,
        // overlaps the hoof, starting at -24.
        s.Bold(Box(5, -28, 39, 10, 5), Denim.Light(0.5f));
    }

    public override void Body(Sketch s)
    {
        s.Bold(Torso, Shirt);
        // Cutting the torso with a box makes the trousers follow its outline. The bib reaches down
        // to -60, past their top at -74, so both join into one shape.
        s.Bold((Torso & Box(-60, -74, 120, 60)) + Box(-23, -104, 54, 44, 8), Denim, 6);
        s.Line("M-15-100L-22-130M23-100L27-130", Denim, 9);
        s.Flat(Puffs(-15, -96, 4.5f, 23, -96, 4.5f), Straw);
        s.Edge(Curve("M-8-82H16V-70Q4-58-8-70Z"), Denim.Light(0.5f), 2.5f);
    }

    public override void Arm(Sketch s)
    {
        var arm = Limb + Disc(62, -69, 14);
        s.Bold(arm, Coat, 5);
        // Intersecting with the arm keeps the hoof colour inside the arm's outline.
        s.Solid(arm & Disc(66, -52, 21), Mane, 3);
        s.Bold(Tube("M36-114L47-104", 28), Shirt, 5);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Leaf(38, -212, 76, 42, 0.3f).Rounded(2), Coat, 4);
        s.Flat(Leaf(46, -220, 54, 42, 0.21f), 0xFFB3C1);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Oval(0, -182, 61, 54), Coat, 7);
        // Centred on Gaze rather than 0, so the muzzle shifts with the direction of the face.
        s.Bold(Oval(Gaze, -147, 44, 27), Cream, 5);
        Cheeks(s, -173, 45);
        s.Flat(Leaf(6, -232, 30, 200) + Leaf(6, -232, 27, 160) + Leaf(0, -232, 28, 235), Mane);
        // This tilted frame lasts to the end of the method and is meant for the hat alone;
        // anything placed in head coordinates has to be painted before it.
        using var _ = s.At(-2, -234, 1, -6);
        s.Bold(Oval(0, 0, 52, 10), Straw);
        s.Bold(Curve("M-27-2C-28-42 28-42 27-2Q0 5-27-2Z"), Straw);
        s.Flat(Curve("M-27-12Q0-5 27-12V-2Q0 5-27-2Z"), Shirt);
    }

    public override void Snout(Sketch s) => s.Flat(Oval(15, -158, 3.4f, 5).Turned(20).Paired, Mane);
}
