/*
 * Dresses a Person as a farmer, with dungarees over the base body and a straw hat over the hair.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A farmer in dungarees and a straw hat.</summary>
internal sealed class Farmer() : Person(0xF1BE93, 0xB5652E, 0xF2604F, Denim)
{
    /// <summary>
    /// Static so that it can be passed to the base constructor.
    /// </summary>
    private static readonly Ink Denim = 0x3E7FD6;

    public override void Body(Sketch s)
    {
        base.Body(s);
        // Trousers cut from the torso and a bib, joined into one shape.
        s.Bold((Torso & Box(-60, -76, 120, 60)) + Box(-24, -106, 54, 44, 8), Denim, 6);
        s.Line("M-16-102L-24-132M24-102L29-132", Denim, 9);
        s.Flat(Puffs(-16, -98, 4.5f, 24, -98, 4.5f), Gold);
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Crop, Hair, 4);
        s.Bold(Oval(2, -224, 86, 15), Gold, 4);
        s.Bold(Curve("M-46-226C-48-282 50-282 50-226Q2-214-46-226Z"), Gold, 6);
        // Its lower edge repeats the crown's bottom curve, so change both together.
        s.Flat(Curve("M-47-240Q2-226 50-240L50-226Q2-214-46-226Z"), Top);
    }
}
