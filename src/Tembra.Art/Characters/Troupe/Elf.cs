/*
 * Dresses a Person as an elf, with a belt, long ears and a cap.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>An elf with long ears and a pointed cap.</summary>
internal sealed class Elf() : Person(0xF6CDA4, 0xE88A3C, 0x4FB36A, 0xC9553F)
{
    public override float Size => 0.84f;

    public override void Body(Sketch s)
    {
        base.Body(s);
        // The box is wider than the body; the intersection trims it to the waist.
        s.Bold(Torso & Box(-60, -78, 120, 16), 0x8A5A3A, 3);
        s.Bold(Box(-9, -80, 18, 20, 4), Gold, 3);
    }

    /// <summary>
    /// Repeats the first colour given to Person, so change both together.
    /// </summary>
    public override void Ear(Sketch s) => s.Bold(Leaf(52, -172, 58, 66, 0.5f), 0xF6CDA4, 4);

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Crop, Hair, 4);
        s.Bold(Curve("M-62-212Q-44-300 58-330Q44-268 62-212Q0-232-62-212Z"), Top, 6);
        // The brim covers the cap's lower edge.
        s.Bold(Tube("M-58-214Q0-234 58-214", 20), Top.Light(0.3f), 4);
        s.Bold(Disc(58, -328, 12), Gold, 3);
    }
}
