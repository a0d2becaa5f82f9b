/*
 * Dresses a Person as a builder, with a vest over the base body and a hat over the hair.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A builder in a hard hat and a bright vest.</summary>
internal sealed class Builder() : Person(0xE3AB7C, 0x56331F, 0x4C7FD0, 0x4A5A86)
{
    private static readonly Ink Vest = 0xFF8A34;

    public override void Body(Sketch s)
    {
        base.Body(s);
        // Cuts a neck opening that narrows to (4, -92), where the front seam begins.
        var vest = Torso - Curve("M-16-140L4-92L22-140Z");
        s.Bold(vest, Vest, 6);
        // Intersecting with the vest keeps the bands out of the neck opening and inside its edges.
        s.Flat(vest & (Box(-60, -74, 120, 11) + Box(-38, -140, 11, 100) + Box(34, -140, 11, 100)), 0xFFF3A0);
        s.Line("M4-92V-36", Vest.Dark(0.5f), 3);
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Crop, Hair, 4);
        // Dome, ridge, then brim, so the brim covers the lower ends of both.
        s.Bold(Curve("M-62-222C-64-286 66-286 64-222Z").Rounded(2), 0xFFD23F, 7);
        s.Bold(Box(-10, -278, 24, 54, 10), 0xFFD23F, 4);
        s.Bold(Curve("M-74-218Q0-240 78-218Q80-208 68-208Q0-226-66-208Q-78-208-74-218Z"), 0xFFD23F, 2);
    }
}
