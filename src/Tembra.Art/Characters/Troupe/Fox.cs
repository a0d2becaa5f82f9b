/*
 * Turns the common animal into a fox, with its own head outline and with markings cut from the
 * shapes they colour.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A red fox with a white-tipped brush.</summary>
internal sealed class Fox() : Animal(0xF47B35, 0xFFF6E8)
{
    private static readonly Ink Sock = 0x5B3A3E;

    public override Ink Iris => 0x8A5526;

    public override void Tail(Sketch s)
    {
        var tail = Curve(
            "M-26-40C-60-18-104-34-108-78C-110-104-100-120-88-136C-84-116-70-108-62-92C-54-78-44-72-30-72Z"
        );
        s.Bold(tail, Fur);
        // The patch runs well above and beside the tail, so the intersection leaves just its
        // zigzag lower edge visible as the border of the tip.
        s.Flat(tail & Curve("M-124-92L-104-86L-96-96L-84-84L-74-96L-60-90V-150H-124Z"), Belly);
    }

    public override void Leg(Sketch s) => Paw(s, Sock);

    public override void Arm(Sketch s)
    {
        var arm = Limb + Hand;
        s.Bold(arm, Fur, 5);
        // Colours the part of the arm within 25 of (64, -60), so the sock keeps the arm's outline.
        s.Solid(arm & Disc(64, -60, 25), Sock, 4);
    }

    public override void Ear(Sketch s)
    {
        var ear = Curve("M14-226C28-256 50-278 66-284C74-256 74-226 66-200Z").Rounded(2);
        s.Bold(ear, Fur, 4);
        s.Flat(ear & Disc(66, -284, 27), Sock);
        s.Flat(Curve("M34-230Q46-250 60-258Q63-236 58-214Z"), Belly);
    }

    public override void Head(Sketch s)
    {
        // Replaces Skull with an outline whose cheeks reach x 88.
        var head = Curve("M0-240C42-240 64-216 70-186L88-164C62-142 34-126 0-126Z").Paired;
        s.Bold(head, Fur, 7);
        // The mask reaches x 92, beyond the cheeks, and is clipped. It is moved after pairing, so
        // both halves shift the same way.
        using (s.Within(head))
            s.Flat(Curve("M-8-164Q30-190 92-172V-110H-8Z").Paired.Moved(Gaze, 0), Belly);
        Cheeks(s, -162, 50);
        Sheen(s, -34, -221);
    }

    public override void Snout(Sketch s) => ButtonNose(s, -166, 1.15f);
}
