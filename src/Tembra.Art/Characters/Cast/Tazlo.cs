/*
 * Draws Tazlo piece by piece in pixels, with the ground at y 0 and negative y upwards. Character
 * passes the methods to Drawn.Sprite and hangs the sprites on joints, those of leg, arm and ear a
 * second time mirrored. Within a method later shapes cover earlier ones, so the order of calls
 * matters.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Cast;

/// <summary>A city pup in a hooded top, trainers and a cap.</summary>
internal sealed class Tazlo : Figure
{
    private static readonly Ink Fur = 0xFFD08A;
    private static readonly Ink Patch = 0xB86F3C;
    private static readonly Ink Top = 0x3F6FF0;
    private static readonly Ink Cap = 0xF2434F;

    public override Ink Iris => 0x8A5526;

    public override float MouthLevel => -152;

    public override void Tail(Sketch s)
    {
        var tail = Curve("M-34-44C-72-38-96-62-90-100C-76-78-58-66-34-66Z").Rounded(2);
        s.Bold(tail, Patch);
        s.Flat(tail & Disc(-94, -98, 22), Cream);
    }

    public override void Leg(Sketch s)
    {
        s.Bold(Shank, Fur, 5);
        s.Bold(Foot.Rounded(1), Cap);
        s.Bold(Box(6, -8, 46, 6, 3), Ink.White, 1);
        s.Line("M28-22L25-17M35-20L32-15", Ink.White, 2.6f);
    }

    public override void Body(Sketch s)
    {
        s.Bold(Torso, Top);
        s.Flat(Torso & Box(-60, -46, 120, 30), Top.Dark(0.25f));
        s.Flat(Polygon(10, -108, -10, -78, 2, -78, -2, -56, 20, -87, 8, -87).Rounded(1.5f), 0xFFDD3C);
        s.Bold(Tube("M-34-132Q2-108 36-132", 17), Top.Light(0.3f), 4);
        s.Line("M-17-116V-98M26-117V-100", Ink.White, 3);
    }

    public override void Arm(Sketch s)
    {
        // The hand comes first so that the sleeve covers the wrist. The sleeve starts at (36,
        // -114), the point about which Joint.RightArm turns.
        s.Bold(Hand, Fur, 4);
        s.Bold(Tube("M36-114Q50-105 56-90", 26), Top, 5);
    }

    public override void Ear(Sketch s) => s.Bold(Curve("M40-230C76-240 98-196 94-166C90-144 64-146 58-170Z"), Patch, 7);

    public override void Head(Sketch s)
    {
        var head = Curve("M0-242C40-242 60-216 63-188C74-154 48-127 0-127Z").Paired;
        s.Bold(head, Fur, 7);
        // Gaze + 29 puts the patch at x 35, behind the right eye, whose middle is at 6 + 27 = 33.
        s.Flat(head & Oval(Gaze + 29, -188, 23, 26), Patch.Light(0.25f));
        s.Flat(Oval(Gaze, -151, 33, 22), Cream);
        Cheeks(s, -160);
        // Lasts to the end of the method and draws the cap about (0, -220), so whatever uses the
        // head's coordinates must come before it.
        using var _ = s.At(0, -220, 1, -5);
        s.Bold(Disc(0, -43, 5), 0xFFDD3C);
        s.Bold(Curve("M-53 2C-54-56 54-56 53 2Q0-10-53 2Z"), Cap);
        s.Bold(Curve("M-26-2Q30-26 80-4Q78 7 56 4Q20-4-26-2Z"), Cap.Dark(0.15f), 2);
        s.Flat(Star(8, -26, 8).Rounded(1), Ink.White);
    }

    public override void Snout(Sketch s) => ButtonNose(s, -165, 1.35f);
}
