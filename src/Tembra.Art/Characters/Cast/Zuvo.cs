/*
 * Draws Zuvo for Character, which makes a sprite from each drawing method and puts leg, arm and
 * ear on both sides. Markings stay inside their outline in two ways: & cuts a form before it is
 * drawn, and Within clips what is drawn until it is disposed. MouthLevel keeps Figure's -156,
 * which falls on the cream muzzle.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>A red panda with a ringed tail and an explorer's neckerchief.</summary>
internal sealed class Zuvo : Figure
{
    private static readonly Ink Fur = 0xFF8A34;
    private static readonly Ink Socks = 0x8A4630;
    private static readonly Ink Scarf = 0x1FBFAE;

    public override Ink Iris => 0xB86A22;

    public override void Tail(Sketch s)
    {
        var tail = Curve("M-24-44C-70-24-104-56-99-102C-97-124-88-140-76-148C-56-130-56-108-54-96C-52-80-42-72-24-74Z");
        s.Bold(tail, Fur);
        // Rings and tip run past the outline and are trimmed until the method ends. The bold
        // outline comes earlier, or it would be clipped too.
        using var _ = s.Within(tail);
        s.Line("M-104-96Q-80-86-52-104M-96-54Q-70-56-52-82", 0xC9562A, 14);
        s.Flat(Curve("M-104-122L-90-114L-82-124L-72-116L-56-128L-76-160Z"), Cream);
    }

    public override void Leg(Sketch s) => Paw(s, Socks);

    public override void Body(Sketch s)
    {
        s.Bold(Torso, Fur);
        s.Solid(Oval(4, -72, 30, 34), Cream, 4);
        s.Bold(Curve("M-36-134H38Q38-114 5-92Q-34-112-36-134Z"), Scarf, 5);
        s.Flat(Star(4, -110, 7).Rounded(1), 0xFFE45C);
    }

    public override void Arm(Sketch s)
    {
        var arm = Limb + Hand;
        s.Bold(arm, Fur, 5);
        s.Solid(arm & Disc(64, -62, 27), Socks, 4);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Curve("M22-232C34-256 54-270 70-268C80-250 78-224 64-204Z"), Cream, 4);
        s.Flat(Curve("M36-230C44-245 54-254 64-255C69-243 67-228 60-216Z"), Socks);
    }

    public override void Head(Sketch s)
    {
        var head =
            Curve("M0-243C42-243 66-218 70-190L83-176L73-172L80-158L66-157C54-135 28-127 0-127Z").Paired
            + Leaf(-2, -236, 24, -18)
            + Leaf(2, -236, 22, 28);
        s.Bold(head, Fur, 7);
        // This clip holds for one call only: the ovals, at 69 and -63, reach past the head.
        using (s.Within(head))
            s.Flat(Oval(66, -163, 25, 24).Paired.Moved(3, 0), Cream);
        s.Flat(Oval(Gaze, -153, 31, 22), Cream);
        // Turned before paired, so that the two marks lean opposite ways; moved last, so that both
        // shift towards the gaze.
        s.Flat(Oval(25, -213, 9, 5.5f).Turned(12).Paired.Moved(Gaze, 0), Cream);
        Cheeks(s, -161, 51);
        Sheen(s, -36, -222);
    }

    public override void Snout(Sketch s) => ButtonNose(s, -167);
}
