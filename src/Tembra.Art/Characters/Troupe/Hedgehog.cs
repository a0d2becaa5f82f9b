/*
 * Turns the common animal into a hedgehog, with spines behind both body and face.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A hedgehog with a crown of soft spines.</summary>
internal sealed class Hedgehog() : Animal(0xF2C79A, 0xFFEBD3)
{
    private static readonly Ink Spines = 0x8A5E48;

    public override Ink Iris => 0x5C3A22;

    public override float Size => 0.86f;

    /// <summary>
    /// A star round the body's middle; being painted first, it shows as a rim of spines.
    /// </summary>
    public override void Tail(Sketch s) => s.Bold(Star(-4, -84, 76, 17, 0.82f).Rounded(2), Spines, 8);

    /// <summary>
    /// Empty because Head draws the ears: painted here, they would vanish under the spines.
    /// </summary>
    public override void Ear(Sketch s) { }

    public override void Head(Sketch s)
    {
        // The star reaches down to -98; the box removes what lies below -150.
        var spines = Star(0, -186, 88, 19, 0.82f).Rounded(2) - Box(-100, -150, 200, 80);
        s.Bold(spines, Spines, 7);
        s.Line("M-52-224l-8-10M-24-244l-4-12M8-248v-12M38-238l6-11M60-214l10-7", Spines.Light(0.35f), 4);
        s.Bold(Disc(47, -214, 14).Paired, Fur, 3);
        s.Bold(Curve("M0-214Q12-226 24-220C50-216 62-198 62-178C66-146 40-127 0-127Z").Paired, Fur, 6);
        s.Flat(Oval(Gaze, -150, 28, 18), Belly);
        Cheeks(s, -162, 44);
    }

    public override void Snout(Sketch s) => ButtonNose(s, -167, 1.2f);
}
