/*
 * Paints the body parts that the human figures have in common, with the colours for skin, hair,
 * top and trousers passed in by the subclass. Each override draws one part, in units where height
 * runs to negative y and the ground is 0. Head finishes by calling DrawHair, the one part each
 * subclass must supply; subclasses may also replace or extend Body and Snout.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A grown-up, known by what they wear.</summary>
internal abstract class Person(Ink skin, Ink hair, Ink top, Ink trousers) : Figure
{
    protected static readonly Ink Gold = 0xFFD15C;

    protected static readonly Ink Linen = 0xFAFBFF;

    protected Ink Hair => hair;

    protected Ink Top => top;

    /// <summary>
    /// Traces one half from x = 0 back to x = 0, so that the mirrored half meets it without a gap.
    /// </summary>
    protected static Form Skull => Curve("M0-240C40-240 62-216 62-184C62-150 42-128 0-128Z").Paired;

    /// <summary>Hair that lies over the skull down to the brows.</summary>
    protected static Form Crop =>
        Curve("M0-250C46-250 75-222 71-188Q66-170 58-182C58-204 44-213 30-215Q0-206 0-206Z").Paired;

    public override Ink Iris => 0x6A4228;

    public override float Size => 1.1f;

    public override void Tail(Sketch s) { }

    public override void Leg(Sketch s)
    {
        s.Bold(Foot, trousers.Dark(0.5f), 4);
        // Ends at y = -12 (-56 + 44), which leaves the foot showing below the hem.
        s.Bold(Box(7, -56, 34, 44, 6), trousers, 5);
    }

    public override void Body(Sketch s) => s.Bold(Torso, top);

    public override void Arm(Sketch s)
    {
        // The hand goes first so that the sleeve covers the wrist.
        s.Bold(Hand, skin, 4);
        s.Bold(Tube("M36-114Q50-105 56-90", 26), top, 5);
    }

    public override void Ear(Sketch s) => s.Bold(Oval(63, -176, 11, 13), skin, 3);

    public override void Head(Sketch s)
    {
        s.Bold(Skull, skin, 6);
        Cheeks(s, -162, 43);
        Brows(s, hair.Dark(0.2f), -212);
        // Comes last, since hair has to lie over the skull.
        DrawHair(s);
    }

    public override void Snout(Sketch s) => s.Line("M-5-172Q0-166 5-172", skin.Dark(0.45f), 3.2f);

    /// <summary>The hair, with whatever is worn on it.</summary>
    protected abstract void DrawHair(Sketch s);

    protected static void Spectacles(Sketch s, Ink ink)
    {
        // Each lens reaches in to x = 5 (27 - 22), just where the bridge drawn below begins and
        // ends.
        var frame = Disc(27, -186, 22).Paired;
        s.Flat(frame, Ink.White.Alpha(0.16f));
        s.Edge(frame, ink, 4.5f);
        s.Line("M-5-188Q0-192 5-188", ink, 4.5f);
    }
}
