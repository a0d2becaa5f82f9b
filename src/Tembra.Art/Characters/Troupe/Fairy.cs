/*
 * Dresses a Person as a fairy, replacing the base legs, body and arms with bare limbs, a bodice
 * and petals.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A fairy with gauzy wings and a flower for a skirt.</summary>
internal sealed class Fairy() : Person(0xC98A58, 0x8A4FC4, 0xFF86B4, 0xFF86B4)
{
    /// <summary>
    /// Repeats the first colour given to Person; keep the two equal.
    /// </summary>
    private static readonly Ink Skin = 0xC98A58;
    private static readonly Ink Gauze = 0xBFF0FF;

    public override Ink Iris => 0x4FA66A;

    public override float Size => 0.84f;

    public override void Tail(Sketch s)
    {
        // Wings belong in Tail because Still paints it first, putting them behind the body.
        s.Bold((Leaf(24, -100, 124, 52, 0.5f) + Leaf(24, -96, 86, 112, 0.46f)).Paired, Gauze, 6);
        s.Flat(Tube("M40-110L104-158M40-92L90-80", 3).Paired, Ink.White);
    }

    public override void Leg(Sketch s)
    {
        s.Bold(Tube("M20-50L22-14", 16), Skin, 3);
        s.Bold(Foot, 0x5CC488, 3);
    }

    public override void Body(Sketch s)
    {
        // Keeps the torso down to -140 + 84 = -56; the petals, rooted at -84, then cover that cut
        // edge.
        s.Bold(Torso & Box(-60, -140, 120, 84), Top, 5);
        s.Bold(
            Leaf(0, -84, 62, 180, 0.4f) + (Leaf(6, -84, 62, 152, 0.4f) + Leaf(10, -84, 62, 124, 0.4f)).Paired,
            Top.Light(0.25f),
            5
        );
    }

    public override void Arm(Sketch s)
    {
        s.Bold(Limb + Hand, Skin, 5);
        s.Bold(Leaf(28, -122, 34, 126, 0.6f), Top, 3);
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Puffs(60, -232, 20, 70, -210, 17, 70, -190, 13).Paired, Hair, 4);
        s.Bold(Crop, Hair, 4);
        // The square term lowers the outer flowers: x 12 gives about -238 and x 34 about -226.
        // Multiples of 12 are gold, so the inner two are gold and the outer two white.
        foreach (var x in new[] { -34, -12, 12, 34 })
            s.Bold(Disc(x, -240 + x * x * 0.012f, 8), x % 12 == 0 ? Gold : Ink.White, 2);
    }
}
