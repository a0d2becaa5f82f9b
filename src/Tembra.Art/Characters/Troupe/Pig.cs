/*
 * Paints a pig by filling in the parts that Animal leaves to it, with the two colours handed to
 * the base constructor serving as its coat. The dungarees belong to Body, over the bare torso.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A pink pig in blue dungarees.</summary>
internal sealed class Pig() : Animal(0xFFB3C0, 0xFFD6DC)
{
    private static readonly Ink Denim = 0x4C93E6;

    public override Ink Iris => 0x7A4A3A;

    public override float MouthLevel => -142;

    public override void Tail(Sketch s) => s.Bold(Tube("M-44-56Q-70-50-66-70Q-60-82-54-70Q-54-56-78-60", 7), Fur, 2);

    public override void Body(Sketch s)
    {
        s.Bold(Torso, Fur);
        // Cutting the box with Torso makes the trousers follow the body's outline. The bib reaches
        // down to y = -60 and the trousers up to -76, so the two overlap and join as one shape.
        s.Bold((Torso & Box(-60, -76, 120, 60)) + Box(-22, -104, 52, 44, 8), Denim, 6);
        s.Line("M-15-100L-22-130M23-100L27-130", Denim, 9);
        // Triples of x, y and radius: a button at the foot of each strap.
        s.Flat(Puffs(-15, -96, 4.5f, 23, -96, 4.5f), 0xFFD15C);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Curve("M20-228Q40-262 70-256Q80-226 58-204Z").Rounded(3), Fur, 4);
        s.Flat(Curve("M38-230Q50-246 65-244Q68-228 58-216Z"), Fur.Dark(0.2f));
    }

    public override void Head(Sketch s)
    {
        s.Bold(Skull, Fur, 7);
        Cheeks(s, -162, 50);
        Sheen(s, -36, -222);
    }

    public override void Snout(Sketch s)
    {
        s.Bold(Oval(0, -164, 21, 15), Fur.Dark(0.12f), 3);
        s.Flat(Oval(7, -164, 3, 5).Paired, Fur.Dark(0.6f));
    }
}
