/*
 * Paints a robot directly on Figure, so it brings its own steel parts instead of an animal's coat
 * and skull. Each method lays the joints down first and the casing over them, which hides the ends
 * of the joints.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A friendly robot with round claws for hands.</summary>
internal sealed class Robot : Figure
{
    private static readonly Ink Steel = 0xB9C8E6;
    private static readonly Ink Joints = 0x6C7BA8;
    private static readonly Ink Lamp = 0xFF7F5C;

    public override Ink Iris => 0x1FA8C8;

    public override float MouthLevel => -154;

    public override void Tail(Sketch s) { }

    public override void Leg(Sketch s)
    {
        s.Bold(Box(15, -52, 16, 40, 4), Joints, 3);
        // The foot starts at y = -18 while the leg runs down to -12, so they overlap by 6 and no
        // gap shows.
        s.Bold(Arch(26, 0, 44, 4) + Box(6, -18, 42, 18, 8), Steel, 5);
    }

    public override void Body(Sketch s)
    {
        s.Bold(Box(-14, -140, 28, 30), Joints, 3);
        s.Bold(Box(-50, -126, 100, 88, 22), Steel, 9);
        s.Bold(Box(-26, -104, 60, 40, 10), 0x35466E, 3);
        s.Line("M-18-84H-6L0-96L10-72L16-84H26", 0x7FF0C8, 4);
        s.Flat(Puffs(-18, -51, 5, 4, -51, 5), Lamp);
        s.Flat(Disc(26, -51, 5), 0xFFD23F);
    }

    public override void Arm(Sketch s)
    {
        s.Bold(Tube("M44-112Q58-104 61-86", 15), Joints, 3);
        s.Bold(Disc(46, -113, 14), Steel, 4);
        // The wedge runs from y = -74 to below the disc's lower edge at -51, so the claw is open
        // at the bottom.
        s.Bold(Disc(62, -70, 19) - Curve("M54-40L62-74L74-44Z").Rounded(2), Lamp, 4);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Box(60, -204, 17, 36, 7), Lamp, 4);
    }

    public override void Head(Sketch s)
    {
        // The aerial starts at y = -236, below the top of the head at -240, so the casing painted
        // later covers its root.
        s.Bold(Tube("M0-236V-262", 6), Joints, 1);
        s.Bold(Disc(0, -270, 11), Lamp, 3);
        s.Bold(Box(-66, -240, 132, 112, 34), Steel, 8);
        s.Solid(Box(-48, -218, 108, 78, 26), 0xF2F7FF, 4);
        Cheeks(s, -160, 40);
        Sheen(s, -40, -227);
    }

    public override void Snout(Sketch s) { }
}
