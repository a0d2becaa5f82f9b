/*
 * Dresses a Person as a grandfather, with trousers, braces, bow tie and moustache.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A grandfather with a white moustache and braces.</summary>
internal sealed class Grandpa() : Person(0x8A5A3A, 0xF1F2F8, 0x7FC48A, 0x7A5A48)
{
    public override float MouthLevel => -148;

    public override void Body(Sketch s)
    {
        base.Body(s);
        s.Bold(Torso & Box(-60, -66, 120, 50), 0x7A5A48, 5);
        s.Line("M-22-68L-28-132M28-68L32-132", 0xE8504A, 8);
        // Drawn with its tip at the origin so that pairing makes a bow, which is then moved to the
        // neck.
        s.Bold(Polygon(0, 0, 18, -9, 18, 9).Rounded(2).Paired.Moved(3, -118), 0xE8504A, 2);
    }

    /// <summary>
    /// Leaves out Crop, so the crown stays bald.
    /// </summary>
    protected override void DrawHair(Sketch s) =>
        s.Bold(Puffs(60, -208, 14, 67, -190, 14, 64, -224, 10).Paired, Hair, 4);

    public override void Snout(Sketch s)
    {
        s.Bold(Curve("M0-164Q18-174 34-154Q16-146 0-154Z").Paired, Hair, 2);
        // Comes last to lay the nose over the moustache.
        base.Snout(s);
    }
}
