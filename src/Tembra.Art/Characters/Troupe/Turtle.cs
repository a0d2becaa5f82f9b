/*
 * Paints a turtle whose shell is split over two methods: Tail draws the large brown dome and Body
 * the paler plate and belly.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A land turtle with a brown shell.</summary>
internal sealed class Turtle() : Animal(0xA8D65C, 0xFFF0B8)
{
    private static readonly Ink Shell = 0xB9743C;

    public override Ink Iris => 0x6A4A2A;

    public override float MouthLevel => -158;

    public override void Tail(Sketch s)
    {
        s.Bold(Leaf(-50, -40, 36, -108), Fur, 3);
        // At 76 to a side it is 20 wider than the plate in Body, which leaves a brown rim when the
        // body goes on top.
        s.Bold(Oval(0, -86, 76, 62), Shell, 8);
    }

    public override void Body(Sketch s)
    {
        s.Bold(Oval(0, -84, 56, 56), Shell.Light(0.45f), 4);
        s.Bold(Oval(3, -83, 45, 50), Belly, 4);
        // Two seams across the belly and one down it, in a colour mixed from Belly.
        s.Line("M-34-94Q4-86 42-94M-34-66Q4-56 40-66M4-120V-38", Belly.Mix(0xD9822B, 0.45f), 3);
    }

    public override void Ear(Sketch s) { }

    public override void Head(Sketch s)
    {
        s.Bold(Curve("M0-246C38-246 60-222 64-192C76-158 50-127 0-127Z").Paired, Fur, 7);
        s.Flat(Puffs(-14, -232, 5, 4, -235, 6, 21, -230, 4.5f), Fur.Dark(0.16f));
        Cheeks(s);
    }

    public override void Snout(Sketch s) => s.Flat(Oval(5, -170, 1.9f, 2.4f).Paired, Fur.Dark(0.55f));
}
