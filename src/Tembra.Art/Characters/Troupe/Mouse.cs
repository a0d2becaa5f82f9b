/*
 * Turns the common animal into a small mouse, with large ears, a thin tail and whiskers.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A small grey mouse with big ears and a long thin tail.</summary>
internal sealed class Mouse() : Animal(0xC4C1D6, 0xF6F3FB)
{
    private static readonly Ink Pink = 0xFFA9BC;

    public override Ink Iris => 0x5B4A86;

    public override float Size => 0.8f;

    public override void Tail(Sketch s) => s.Bold(Tube("M-34-40C-84-16-106-52-84-76Q-70-96-92-112", 7), Pink, 2);

    public override void Ear(Sketch s)
    {
        // Reaches x 58 + 37 = 95, well past the skull, so much of it stays visible behind the
        // head.
        s.Bold(Disc(58, -232, 37), Fur, 5);
        // A radius 13 smaller leaves a rim of fur.
        s.Flat(Disc(59, -231, 24), Pink);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Skull, Fur, 7);
        s.Flat(Oval(Gaze, -150, 29, 19), Belly);
        Cheeks(s, -162, 47);
    }

    public override void Snout(Sketch s)
    {
        s.Bold(Disc(0, -165, 6.5f), 0xF0668A, 2);
        Whiskers(s, Fur.Dark(0.4f));
    }
}
