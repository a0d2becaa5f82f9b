/*
 * Paints a sheep whose wool is built from overlapping circles, with bare skin on the face, ears,
 * arms and legs. Wool goes on after the skin on the head and arms, so that it covers the forehead
 * and the shoulder.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A woolly sheep.</summary>
internal sealed class Sheep() : Animal(0xFFF8EC, 0xFFFFFF)
{
    private static readonly Ink Skin = 0xCBA58C;

    public override Ink Iris => 0x6A4A86;

    public override void Tail(Sketch s) => s.Bold(Puffs(-54, -62, 13, -60, -50, 11), Fur, 3);

    public override void Leg(Sketch s)
    {
        s.Bold(Shank, Skin, 4);
        // The hoof is painted over the lower end of the shank and stands on y = 0.
        s.Bold(Box(8, -20, 32, 20, 7), Skin.Dark(0.5f), 3);
    }

    public override void Body(Sketch s)
    {
        // Triples of x, y and radius. The first circle, of radius 44, fills the middle; the other
        // eight ring it from the upper left, down and round to the upper right. Losing one number
        // would shift the meaning of all that follow.
        s.Bold(
            Puffs(
                0,
                -86,
                44,
                -34,
                -112,
                21,
                -47,
                -84,
                21,
                -40,
                -56,
                20,
                -14,
                -42,
                20,
                16,
                -42,
                20,
                40,
                -56,
                20,
                47,
                -84,
                21,
                34,
                -112,
                21
            ),
            Fur
        );
        // The small q is relative, so each curl is 16 wide from wherever its M puts it.
        s.Line("M-24-92q8-10 16 0M10-74q8-10 16 0M-16-62q8-10 16 0", Fur.Dark(0.2f), 3.4f);
    }

    public override void Arm(Sketch s)
    {
        // Arm and hand are joined before painting, so they count as one shape.
        s.Bold(Limb + Disc(62, -68, 14), Skin, 5);
        s.Bold(Puffs(40, -112, 16, 50, -98, 15), Fur, 4);
    }

    public override void Ear(Sketch s) => s.Bold(Leaf(52, -196, 46, 104, 0.34f), Skin, 4);

    public override void Head(Sketch s)
    {
        s.Bold(Curve("M0-234C36-234 58-212 58-184C58-148 38-127 0-127Z").Paired, Skin.Light(0.4f), 7);
        s.Bold(Puffs(0, -234, 22, -27, -228, 20, -48, -212, 16, 27, -228, 20, 48, -212, 16), Fur, 5);
        Cheeks(s, -160, 41);
    }

    public override void Snout(Sketch s) => s.Flat(Curve("M-8-168Q0-172 8-168Q6-160 0-159Q-6-160-8-168Z"), Nose);
}
