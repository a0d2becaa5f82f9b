using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>An animal on two legs, with a pale belly and paws.</summary>
internal abstract class Animal(Ink fur, Ink belly) : Figure
{
    protected Ink Fur => fur;

    protected Ink Belly => belly;

    /// <summary>A round head, a little wider at the cheeks.</summary>
    protected static Form Skull => Curve("M0-242C40-242 61-218 66-186C74-152 48-127 0-127Z").Paired;

    public override void Leg(Sketch s) => Paw(s, fur);

    public override void Body(Sketch s)
    {
        s.Bold(Torso, fur);
        s.Solid(Oval(4, -73, 31, 36), belly, 4);
    }

    public override void Arm(Sketch s) => s.Bold(Limb + Hand, fur, 5);

    protected static void Whiskers(Sketch s, Ink ink) => s.Flat(Tube("M38-158L66-164M38-151L66-149", 2.6f).Paired, ink);
}
