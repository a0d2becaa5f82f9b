/*
 * Turns the common bird into a drake, with a webbed foot, a white collar over the base body and a
 * bill in place of the beak.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A drake with a green head and a broad bill.</summary>
internal sealed class Duck() : Fowl(0xC9A27C, 0x8C6648, 0xF3E6D2)
{
    private static readonly Ink Green = 0x2FA36B;

    public override Ink Iris => 0x5C4632;

    /// <summary>
    /// Just below the middle of the bill's lower edge at -148, since the bill is painted after the
    /// mouth.
    /// </summary>
    public override float MouthLevel => -146;

    public override void Tail(Sketch s) =>
        s.Bold(Leaf(-34, -62, 52, -74, 0.34f) + Leaf(-34, -66, 48, -44, 0.3f), Quills, 4);

    /// <summary>
    /// Shin and webbed foot are joined into one shape, with the sole at ground level, y 0.
    /// </summary>
    public override void Leg(Sketch s) =>
        s.Bold(Tube("M21-44V-12", 7) + Polygon(14, -13, 4, 0, 44, 0, 28, -13).Rounded(2), Beak, 2);

    public override void Body(Sketch s)
    {
        base.Body(s);
        s.Bold(Curve("M-36-132Q0-112 36-132L34-118Q0-98-34-118Z"), Ink.White, 2);
    }

    public override void Head(Sketch s)
    {
        // Goes under the head, which hides the roots of the feathers.
        s.Bold(Leaf(0, -230, 26, 34) + Leaf(0, -230, 24, 64), Green, 2);
        s.Bold(Oval(0, -183, 62, 56), Green, 7);
        Cheeks(s, -170, 45);
        Sheen(s, -36, -220);
    }

    public override void Snout(Sketch s)
    {
        s.Bold(Curve("M-30-158Q-16-178 0-176Q16-178 30-158Q30-146 0-148Q-30-146-30-158Z"), Beak, 3);
        s.Flat(Oval(6, -168, 2, 2.6f).Paired, Beak.Dark(0.5f));
    }
}
