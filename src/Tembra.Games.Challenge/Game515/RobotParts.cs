using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game515;

/// <summary>
/// What can be put on the robot, beyond the lesson's own things. Places are in units from between its wheels.
/// </summary>
internal static class RobotParts
{
    public static readonly Vector2 Head = new(0, 3.75f);
    public static readonly Vector2 Chest = new(0, 1.47f);
    public static readonly Vector2 LeftArm = new(-1.4f, 2.4f);

    public static readonly Thing Tread = Drawing(
        "track",
        "la oruga",
        s =>
        {
            // A digger's: its cleats stick out all round the belt.
            for (var cleat = -40; cleat <= 40; cleat += 20)
                s.Flat(Box(cleat - 6, -36, 12, 72, 3), Ink.Dusk);
            s.Flat(Box(-68, -6, 136, 12, 3), Ink.Dusk);
            s.Bold(Box(-60, -29, 120, 58, 29), Ink.Dusk.Light(0.2f), 0);
            s.Flat(Box(-49, -18, 98, 36, 18), Ink.White);
            s.Bold(Disc(-32, 0, 14) + Disc(0, 0, 14) + Disc(32, 0, 14), Paints.Tangerine, 2);
        }
    );

    public static readonly Thing Claw = Drawing(
        "claw",
        "la pinza",
        s =>
        {
            s.Bold(Tube("M8 18Q52 0 40-34L20-52", 16).Paired, Paints.Stone, 3);
            s.Bold(Disc(0, 24, 20) + Box(-11, 30, 22, 30), Paints.Cherry, 4);
        }
    );

    /// <summary>What the robot has in place of a hand at first. It cannot hold anything.</summary>
    public static readonly Sprite Knob = Composed.Drawn(
        "robot's knob",
        Thing.Size,
        Thing.Size,
        s =>
        {
            s.Bold(Box(-11, 20, 22, 40), Paints.Cherry, 4);
            s.Bold(Disc(0, 10, 24), Paints.Stone, 4);
        }
    );

    public static readonly Sprite Body = Drawn.Sprite("robot without a mouth", s => s.Put(RobotArt.Mouthless, 0, -188));

    /// <summary>The colour of the yarn.</summary>
    private static readonly Ink Wool = 0xC2185B;

    /// <summary>A peg in the floor, and the thread that ties the robot to it.</summary>
    public static readonly Sprite Tether = Drawn.Sprite(
        "peg and thread",
        s =>
        {
            s.Line("M0-40Q70 20 176-76", Wool, 5);
            s.Bold(Box(-9, -60, 18, 62, 6), Paints.Steel, 3);
            s.Line("M-9-42H9M-9-36H9", Wool, 5);
        }
    );

    public static readonly Sprite Bar = Drawn.Sprite(
        "robot's stand",
        s => s.Bold(Box(-12, -52, 24, 44) + Box(-44, -14, 88, 14, 6), Paints.Steel, 3)
    );

    public static Sprite Mouth(bool isHappy) =>
        Drawn.Sprite(
            $"robot's {(isHappy ? "smile" : "frown")}",
            s => s.Put(face => RobotArt.Mouth(face, isHappy), 0, -188)
        );

    /// <summary>One track, or two of anything else, to go under the robot.</summary>
    public static Sprite Underneath(Thing thing) =>
        Composed.Painted($"robot's {thing} base", 200, 180, canvas => DrawBase(canvas, thing));

    /// <summary>
    /// A gripper for the right arm, with a rock that it has picked up, above what the robot rolls on already.
    /// </summary>
    public static Sprite Lifter(Thing gripper, Thing rolling) =>
        Composed.Painted(
            $"lifting {gripper.Sprite.Name} on its {rolling}",
            320,
            480,
            canvas =>
            {
                DrawBase(canvas, rolling);
                canvas.DrawFitted(gripper, Composed.Around(113, -196, 80, 80));
                canvas.DrawFitted(Pictures.Rock, Composed.Around(113, -220, 48, 48));
            }
        );

    private static void DrawBase(SKCanvas canvas, Thing thing)
    {
        if (thing == Tread)
            canvas.DrawFitted(thing, Composed.Around(0, -32, 180, 180));
        else
            foreach (int x in (int[])[-42, 42])
                canvas.DrawFitted(thing, Composed.Around(x, -36, 72, 72));
    }

    private static Thing Drawing(string english, string spanish, Action<Sketch> draw) =>
        new(Topic.Tools, english, spanish, Composed.Drawn($"robot's {english}", Thing.Size, Thing.Size, draw));
}
