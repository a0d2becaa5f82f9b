/*
 * Dresses a Person as a father, with collar, buttons and beard.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A father with a short beard and a blue shirt.</summary>
internal sealed class Man() : Person(0xC98A58, 0x4A2F28, 0x4F9FE0, 0x4A5A86)
{
    public override void Body(Sketch s)
    {
        base.Body(s);
        s.Bold(Polygon(0, -122, 20, -136, 30, -122, 14, -108).Paired.Moved(2, 0), Linen, 3);
        s.Flat(Puffs(2, -94, 4, 2, -72, 4, 2, -50, 4), Linen);
    }

    protected override void DrawHair(Sketch s)
    {
        // The intersection fits the beard to the jaw; it is painted with the hair, as a lighter
        // shade of it.
        s.Flat(Skull & Curve("M-70-168Q-54-150-30-152Q0-160 30-152Q54-150 70-168V-120H-70Z"), Hair.Light(0.12f));
        s.Bold(Crop, Hair, 4);
    }
}
