/*
 * Dresses a Person as a grandmother, with a skirt, shawl and bun.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A grandmother with a silver bun and a warm shawl.</summary>
internal sealed class Grandma() : Person(0xF3CBA5, 0xD9DCE8, 0x6FA8E0, 0x7A6AA8)
{
    private static readonly Ink Shawl = 0xFF8FA8;

    public override void Leg(Sketch s)
    {
        s.Bold(Foot, 0x7A6AA8, 4);
        // Painted after the shoe, so the stocking overlaps its top.
        s.Bold(Tube("M22-40L23-14", 16), Linen, 3);
    }

    public override void Body(Sketch s)
    {
        // Torso and skirt form one shape, with no seam at the waist.
        s.Bold(Torso + Curve("M-46-70Q-56-44-56-30Q0-14 56-30Q56-44 46-70Z"), Top, 6);
        s.Bold(Curve("M-38-134H40Q58-112 56-92Q28-84 4-62Q-22-84-54-92Q-56-112-38-134Z"), Shawl, 5);
        s.Bold(Disc(4, -92, 7), Gold, 2);
    }

    protected override void DrawHair(Sketch s)
    {
        // Spans -288 to -236 and goes first, so the hair covers its base.
        s.Bold(Puffs(2, -262, 26), Hair, 5);
        s.Bold(Crop, Hair, 5);
    }
}
