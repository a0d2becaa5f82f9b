/*
 * Dresses a Person as a boy by adding a pocket and strings to the body and curls to the hair.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A boy with red curls and a green sweater.</summary>
internal sealed class Boy() : Person(0xF9D3B8, 0xD8642C, 0x4DB35A, 0xC3A070)
{
    public override float Size => 0.95f;

    public override void Body(Sketch s)
    {
        base.Body(s);
        // Darkens Top rather than naming a colour, so the pocket follows the sweater.
        s.Bold(Curve("M-26-62H30L36-34H-32Z"), Top.Dark(0.12f), 3);
        s.Line("M-8-132V-112M12-132V-112", Linen, 5);
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Puffs(18, -256, 20, 46, -242, 19, 64, -218, 15).Paired + Crop, Hair, 4);
    }
}
