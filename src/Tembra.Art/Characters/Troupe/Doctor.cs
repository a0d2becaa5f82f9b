/*
 * Dresses a Person as a doctor, replacing the base body with a shirt under an open coat.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A doctor in a white coat, with a stethoscope round her neck.</summary>
internal sealed class Doctor() : Person(0x7A4A2E, 0x2C2430, Linen, 0x4FA8A0)
{
    public override void Body(Sketch s)
    {
        s.Bold(Torso, 0x4FC4B8);
        // Mirrors one coat front, then moves both by 2; at the top their inner edges lie at -16
        // and 20, with the shirt showing between.
        s.Bold(Curve("M18-136H32C48-110 54-70 54-36Q36-28 16-32Q8-90 18-136Z").Paired.Moved(2, 0), Linen, 5);
        s.Flat(Box(-40, -66, 20, 16, 4), Linen.Dark(0.2f));
        s.Line("M-22-134Q-22-96 4-92Q30-96 30-134M4-92V-74", 0x4A4468, 5);
        s.Bold(Disc(4, -68, 8), 0xC4CCDC, 2);
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Puffs(-30, -258, 18, 0, -266, 22, 30, -258, 18), Hair, 4);
        s.Bold(Crop, Hair, 4);
        // Comes last so that the band lies over the hair.
        s.Line("M-46-226Q0-250 46-226", 0xFF7F93, 8);
    }
}
