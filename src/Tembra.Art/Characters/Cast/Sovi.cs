/*
 * Supplies the colours, mouth level and body parts of a shelled Figure, leaving the eye level as
 * inherited. The overrides share one space, with heights as negative y, and keep no state. The
 * body is built from back to front: shell, rim, belly plate, then the necklace.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>A sea turtle with a hibiscus flower behind her ear.</summary>
internal sealed class Sovi : Figure
{
    private static readonly Ink Skin = 0x6FD98F;
    private static readonly Ink Shell = 0x159AA6;
    private static readonly Ink Plate = 0xFFE596;
    private static readonly Ink Blossom = 0xFF5D8F;

    public override Ink Iris => 0x1E8FD0;

    public override float MouthLevel => -160;

    public override void Tail(Sketch s) => s.Bold(Leaf(-40, -44, 44, -105), Skin);

    public override void Leg(Sketch s) => Paw(s, Skin);

    public override void Body(Sketch s)
    {
        var shell = Oval(-12, -90, 70, 58);
        s.Bold(shell, Shell);
        // Some of the pattern's lines start outside the shell, such as at x = -86 where its edge
        // is at -82, so the clip trims them. It covers only the next statement.
        using (s.Within(shell))
            s.Line("M-86-104L-66-98L-52-122L-60-140M-66-98L-64-72L-80-56M-64-72L-44-60", Shell.Light(0.45f), 4);
        s.Bold(Oval(0, -86, 54, 56), Shell.Light(0.5f), 4);
        s.Bold(Oval(3, -85, 43, 51), Plate);
        s.Line("M-34-96Q4-86 42-96M-32-66Q4-56 38-66M5-120V-38", Plate.Mix(0xD9822B, 0.5f), 3);
        // Beads go from the outside in, so the middle one lies on top; they are 11 apart but 16
        // wide. Bead 0 sits at y = -113 and beads 3 and -3 at -128.3, which makes the string sag.
        // Odd beads are white, as -3 % 2 is -1 and not 0.
        foreach (var bead in new[] { -3, 3, -2, 2, -1, 1, 0 })
            s.Solid(Disc(3 + bead * 11, -113 - bead * bead * 1.7f, 8), bead % 2 == 0 ? Blossom : Ink.White);
    }

    public override void Arm(Sketch s)
    {
        s.Bold(Curve("M30-122C58-130 82-96 76-54C56-58 32-86 28-108Z").Rounded(2), Skin, 5);
        s.Flat(Puffs(58, -100, 4.5f, 65, -86, 3.5f, 54, -88, 3), Skin.Mix(Shell, 0.5f));
    }

    /// <summary>A turtle's ears do not show.</summary>
    public override void Ear(Sketch s) { }

    public override void Head(Sketch s)
    {
        s.Bold(Curve("M0-248C40-248 62-220 66-192C80-160 54-128 0-128Z").Paired, Skin, 8);
        s.Flat(Puffs(8, -234, 7, 27, -230, 5, 19, -219, 3.5f), Skin.Mix(Shell, 0.45f));
        Cheeks(s);
        // From here on the origin is the flower's centre, so the whole flower can be moved by this
        // one line. Leaves, petals and heart follow from back to front.
        using var _ = s.At(-44, -236);
        s.Bold(Leaf(0, 0, 44, -125) + Leaf(0, 0, 42, 55), 0x2FA84F, 3);
        s.Bold(Puffs(0, -16, 14, 15, -5, 14, 10, 13, 14, -10, 13, 14, -15, -5, 14), Blossom, 4);
        s.Flat(Star(0, 0, 15, 5, 0.35f).Rounded(1), Blossom.Light(0.55f));
        s.Flat(Disc(0, 0, 6), 0xFFD43B);
    }

    public override void Snout(Sketch s)
    {
        s.Flat(Tube("M41-195L47-199M38-201L42-206", 2.6f).Paired, Nose);
        s.Flat(Oval(5, -170, 1.9f, 2.4f).Paired, Skin.Dark(0.55f));
    }
}
