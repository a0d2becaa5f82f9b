/*
 * Dresses a Person as a cook, with buttons, neckerchief and hat.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A cook in a tall white hat.</summary>
internal sealed class Cook() : Person(0x9A6238, 0x2C2430, Linen, 0x5A6A8C)
{
    public override void Body(Sketch s)
    {
        base.Body(s);
        // Two columns of three, at x -10 and 18, so their middle is x 4.
        s.Flat(Puffs(-10, -94, 4, -10, -74, 4, -10, -54, 4, 18, -94, 4, 18, -74, 4, 18, -54, 4), 0x5A6A8C);
        s.Bold(Curve("M-32-134H36Q36-116 4-104Q-28-116-32-134Z"), 0xF2434F, 4);
    }

    protected override void DrawHair(Sketch s)
    {
        s.Bold(Crop, Hair, 4);
        s.Bold(Puffs(-34, -278, 27, 0, -290, 32, 36, -278, 27) + Box(-40, -276, 82, 40), Linen, 6);
        // The band starts at -244 and covers the crown's lower edge at -236.
        s.Bold(Box(-48, -244, 98, 26, 8), Linen, 4);
    }
}
