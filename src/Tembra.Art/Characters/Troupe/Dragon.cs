/*
 * Turns the common animal into a dragon, with wings, horns and spikes added inside the usual tail,
 * body, ear and head steps, so that they fall at the right depth.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A green dragon who would not hurt a fly, with a round snout and orange spikes.</summary>
internal sealed class Dragon() : Animal(0x5FC878, 0xFFEFB0)
{
    private static readonly Ink Spike = 0xFF9A3C;

    public override Ink Iris => 0xC9561E;

    /// <summary>
    /// Above the broad muzzle, whose top is at -150 - 26 = -176.
    /// </summary>
    public override float EyeLevel => -193;

    public override float MouthLevel => -146;

    public override float Size => 1.08f;

    public override void Tail(Sketch s)
    {
        // Each spike is drawn round its own origin, then placed and leaned; the tail follows and
        // covers the bases.
        foreach (var (x, y, lean) in new[] { (-58, -50, -24), (-80, -48, -30) })
            s.Put(spike => spike.Bold(Polygon(-11, 4, 0, -20, 11, 4).Rounded(2), Spike, 2), x, y, 1, lean);
        s.Bold(Curve("M-24-30C-56-4-104-12-112-62Q-112-74-102-66C-88-44-62-44-34-74Z").Rounded(2), Fur);
    }

    public override void Body(Sketch s)
    {
        // The wings come before the torso, which hides their roots.
        s.Bold(Curve("M30-112Q54-150 94-146Q86-126 94-108Q78-112 72-94Q54-100 40-84Z").Paired, Spike, 4);
        s.Bold(Torso, Fur);
        s.Solid(Oval(4, -76, 32, 42), Belly, 4);
        s.Line("M-24-88Q4-80 32-88M-26-70Q4-62 34-70M-18-52Q4-45 28-52", Belly.Mix(0xD9822B, 0.4f), 2.6f);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Curve("M26-230Q38-244 36-266Q62-250 50-220Z").Rounded(1), Cream, 3);
        s.Bold(Leaf(54, -192, 42, 66), Fur, 3);
    }

    public override void Head(Sketch s)
    {
        // Painted before the skull, whose top is at -242, so a spike tip at -262 stands 20 clear.
        s.Bold(
            Polygon(-15, -232, -8, -262, 6, -234).Rounded(3) + Polygon(4, -234, 14, -258, 24, -230).Rounded(3),
            Spike,
            3
        );
        s.Bold(Skull, Fur, 7);
        s.Solid(Oval(Gaze, -150, 47, 26), Fur.Light(0.42f), 4);
        Cheeks(s, -176, 51);
        Sheen(s, -36, -222);
    }

    /// <summary>
    /// Turned before pairing, so the two nostrils lean in mirrored directions.
    /// </summary>
    public override void Snout(Sketch s) => s.Flat(Oval(15, -163, 4, 5).Turned(14).Paired, Fur.Dark(0.5f));
}
