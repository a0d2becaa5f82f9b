using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A girl with two puffs of curls and a flower on her shirt.</summary>
internal sealed class Girl() : Person(0x9A6240, 0x2E2434, 0xFFCB3D, 0x3D4560)
{
    public override float Size => 0.95f;

    public override void Body(Sketch s)
    {
        base.Body(s);
        s.Flat(Puffs(2, -96, 7, -8, -86, 7, 12, -86, 7, -4, -75, 7, 8, -75, 7), Linen);
        s.Flat(Disc(2, -84, 5), Gold.Dark(0.1f));
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Puffs(62, -244, 25, 78, -226, 20, 52, -262, 16).Paired, Hair, 4);
        s.Bold(Crop, Hair, 4);
    }
}
