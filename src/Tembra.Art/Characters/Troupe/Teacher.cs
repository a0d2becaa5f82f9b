/*
 * Dresses a Person in an open cardigan, a bun and spectacles, replacing the plain body but
 * building on the inherited nose.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A teacher in a purple cardigan and red spectacles.</summary>
internal sealed class Teacher() : Person(0xC98A58, 0x3A2630, 0x9C6CE0, 0x4A5A86)
{
    public override void Body(Sketch s)
    {
        s.Bold(Torso, Linen);
        // Moved after mirroring, so the whole cardigan shifts and the opening stays equally wide.
        s.Bold(Curve("M14-136H32C48-110 56-70 50-40Q34-26 12-28Q8-90 14-136Z").Paired.Moved(2, 0), Top, 5);
        s.Flat(Puffs(22, -84, 4, 22, -64, 4, 20, -44, 4), Gold);
    }

    protected override void DrawHair(Sketch s)
    {
        // The bun goes first so that the crop covers its base.
        s.Bold(Oval(4, -262, 27, 22), Hair, 4);
        s.Bold(Crop + Curve("M58-190H72Q78-158 66-140Q56-150 58-190Z").Paired, Hair, 4);
    }

    public override void Snout(Sketch s)
    {
        base.Snout(s);
        Spectacles(s, 0xE0434F);
    }
}
