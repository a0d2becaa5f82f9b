/*
 * Supplies the colours, levels and body parts of a winged Figure. The overrides share one space,
 * with heights as negative y, and keep no state. Crest, wings and tail tip are painted before the
 * skin they grow from, so that it covers their roots; chain and star come last on the body.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>A young forest dragon with small wings and a glowing star on a chain.</summary>
internal sealed class Qaro : Figure
{
    private static readonly Ink Scales = 0xA97BF5;
    private static readonly Ink Belly = 0xFFE9B8;
    private static readonly Ink Crest = 0x4FE0C4;
    private static readonly Ink Gold = 0xFFD23F;

    public override Ink Iris => 0x18B08A;

    public override float EyeLevel => -189;

    public override float MouthLevel => -153;

    public override void Tail(Sketch s)
    {
        s.Bold(Leaf(-84, -48, 32, -18, 0.55f), Crest);
        s.Bold(Curve("M-26-36C-56-14-90-22-88-56C-74-42-56-52-36-74Z").Rounded(2), Scales);
    }

    public override void Leg(Sketch s) => Paw(s, Scales);

    public override void Body(Sketch s)
    {
        // Painted before the torso, which hides the inner ends of the wings.
        s.Bold(Curve("M30-116Q60-150 98-142Q92-124 98-106Q82-110 78-92Q58-100 40-84Z").Paired, Crest, 4);
        s.Flat(Tube("M44-114L94-139M44-112L92-110", 2.4f).Paired, Crest.Dark(0.3f));
        s.Bold(Torso, Scales);
        s.Solid(Oval(4, -76, 30, 41), Belly, 4);
        s.Line("M-22-80Q4-72 30-80M-20-62Q4-54 28-62", Belly.Mix(0xD9822B, 0.4f), 2.6f);
        s.Line("M-24-130Q4-92 30-130", Gold.Dark(), 3);
        // The chain's curve is lowest near (3.5, -111), and the star's upper point reaches about
        // -113, so the star seems to hang from it. Move both together.
        s.Bold(Star(4, -102, 11).Rounded(1), Gold, 2);
    }

    /// <summary>
    /// Joined into one form first, so no seam shows at the wrist.
    /// </summary>
    public override void Arm(Sketch s) => s.Bold(Limb + Hand, Scales, 5);

    public override void Ear(Sketch s)
    {
        s.Bold(Curve("M24-234Q42-244 44-268Q66-246 48-220Z").Rounded(1), Gold);
        s.Bold(Leaf(56, -190, 42, 58) + Leaf(56, -186, 36, 98), Crest, 3);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Leaf(2, -230, 36, 4, 0.42f) + Leaf(-6, -230, 27, -36, 0.42f), Crest, 3);
        // The path is the right half only. It starts and ends at x = 0, so the mirrored half
        // closes without a gap.
        s.Bold(Curve("M0-242C40-242 62-218 65-188C76-154 50-127 0-127Z").Paired, Scales, 7);
        s.Flat(Oval(Gaze, -152, 37, 21), Scales.Light(0.5f));
        s.Flat(Puffs(4, -224, 5, 16, -228, 3.5f, -7, -229, 3), Scales.Light(0.5f));
        Cheeks(s, -166, 48);
        // The brows sit 24 above EyeLevel, a distance to keep if the eyes move.
        Brows(s, Scales.Dark(0.5f), -213);
        Sheen(s, -38, -220);
    }

    public override void Snout(Sketch s) => s.Flat(Oval(10, -163, 2.6f, 3.4f).Paired, Scales.Dark(0.55f));
}
