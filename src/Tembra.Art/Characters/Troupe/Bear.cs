/*
 * Gives the shared animal body a bear's tail, ears and face.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A brown bear with round ears.</summary>
internal sealed class Bear() : Animal(0xB4744A, 0xF7D9AC)
{
    public override Ink Iris => 0x7A4A22;

    public override float MouthLevel => -148;

    public override void Tail(Sketch s) => s.Bold(Disc(-48, -54, 12), Fur, 3);

    public override void Ear(Sketch s)
    {
        // Drawn for the right side only, since Still mirrors it.
        s.Bold(Disc(49, -230, 24), Fur, 5);
        s.Flat(Disc(50, -229, 13), Belly.Mix(0xFF9C8A, 0.35f));
    }

    public override void Head(Sketch s)
    {
        s.Bold(Skull, Fur, 7);
        // The muzzle adds Gaze itself, because the head is painted unshifted while eyes, mouth and
        // snout are placed at Gaze.
        s.Solid(Oval(Gaze, -151, 35, 25), Belly, 3);
        Cheeks(s, -166, 50);
        Sheen(s, -36, -222);
    }

    public override void Snout(Sketch s) => ButtonNose(s, -164, 1.35f);
}
