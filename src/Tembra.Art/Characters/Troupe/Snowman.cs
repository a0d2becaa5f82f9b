/*
 * Paints a bare snowman from two ovals, twig arms and three dark buttons, with nothing drawn for
 * legs, ears, tail or nose.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A snowman as children build him, before he is given a nose or anything to wear.</summary>
internal sealed class Snowman : Figure
{
    private static readonly Ink Snow = 0xF7FAFF;
    private static readonly Ink Twig = 0x8A5A3C;

    public override Ink Iris => 0x35213A;

    public override float MouthLevel => -162;

    public override void Tail(Sketch s) { }

    public override void Leg(Sketch s) { }

    public override void Body(Sketch s)
    {
        s.Bold(Oval(0, -62, 76, 64), Snow, 9);
        s.Flat(Puffs(4, -96, 6, 5, -72, 6, 4, -48, 6), 0x4A4468);
    }

    /// <summary>
    /// One branch and two side twigs. Both twigs start at (78, -106), which lies on the branch, so
    /// they look grown from it.
    /// </summary>
    public override void Arm(Sketch s) => s.Bold(Tube("M50-96L92-112M78-106L86-126M78-106L98-98", 6), Twig, 1);

    public override void Ear(Sketch s) { }

    public override void Head(Sketch s)
    {
        // Its lower edge at y = -122 overlaps the body's top at -126.
        s.Bold(Oval(0, -178, 60, 56), Snow, 8);
        Cheeks(s, -160, 42);
    }

    public override void Snout(Sketch s) { }
}
