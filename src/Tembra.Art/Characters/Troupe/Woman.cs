/*
 * Gives a Person long side locks and a pale neckline.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A mother with long hair and a coral blouse.</summary>
internal sealed class Woman() : Person(0xC98A58, 0x5A3226, 0xFF8A72, 0x5B6FA8)
{
    public override void Body(Sketch s)
    {
        // The blouse must go first, or it would cover the neckline.
        base.Body(s);
        s.Line("M-20-130Q2-104 26-130", Linen, 7);
    }

    protected override void DrawHair(Sketch s) =>
        s.Bold(Crop + Curve("M56-196H72Q86-150 74-122Q62-112 54-126Q62-160 56-196Z").Paired, Hair, 4);
}
