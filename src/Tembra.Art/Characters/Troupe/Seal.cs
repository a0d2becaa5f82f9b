/*
 * Paints a seal from one upright body and a fluke at its foot. Leg and Ear are empty because the
 * body itself reaches the ground and the head carries no ears.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A seal that stands up on its tail.</summary>
internal sealed class Seal() : Animal(0xA4BBDD, 0xE9F1FC)
{
    public override Ink Iris => 0x3E5A8C;

    public override float MouthLevel => -148;

    public override void Tail(Sketch s) =>
        s.Bold(Curve("M-20-34C-50-30-70-26-92-44Q-100-22-84-14Q-100-4-88 0C-60 2-30 0-8-4Z").Rounded(1), Fur);

    public override void Leg(Sketch s) { }

    public override void Body(Sketch s)
    {
        s.Bold(Curve("M-32-138C-54-106-66-46-50-14Q0 6 50-14C66-46 54-106 32-138Z"), Fur);
        s.Solid(Oval(6, -68, 35, 50), Belly, 4);
    }

    public override void Arm(Sketch s) =>
        s.Bold(Curve("M32-118C56-122 82-96 84-62C66-58 42-72 32-98Z").Rounded(2), Fur, 5);

    public override void Ear(Sketch s) { }

    public override void Head(Sketch s)
    {
        s.Bold(Skull, Fur, 7);
        // Mirrored first and moved afterwards, so both whisker pads shift the same way. With a
        // Gaze of 4 they sit at 20 and -12; moved first, they would spread to 20 and -20.
        s.Solid(Oval(16, -152, 21, 16).Paired.Moved(Gaze, 0), Belly, 3);
        Cheeks(s, -170, 51);
        s.Flat(Puffs(-20, -228, 5, -6, -232, 3.5f, -32, -220, 3.5f), Fur.Dark(0.16f));
    }

    public override void Snout(Sketch s)
    {
        ButtonNose(s, -166, 1.2f);
        s.Flat(Tube("M36-154L62-160M36-147L62-145", 2.6f).Paired, Fur.Dark(0.45f));
    }
}
