/*
 * Draws finished robots and one that gains a part with each step. With compares its count to the
 * number of each part, so a picture holds that part and the ones before it. It paints sketch
 * shapes and ready sprites on one canvas, and both follow the same shift. Mouthless and Mouth are
 * separate, so that the body can be drawn without an expression; the mouth must come second, since
 * the dark face would cover it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Characters;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>
/// Robots, and the one that is built piece by piece: wheels, lamp, battery, hand and balloon, in that order.
/// </summary>
public static class RobotArt
{
    private const float Width = 300;
    private const float Height = 400;
    /// <summary>
    /// Without wheels the trunk ends at y 140, and 44 more brings it down to the shadow at 184.
    /// </summary>
    private const float WheelLift = 44;
    /// <summary>
    /// How far the balloon carries the robot up from its shadow.
    /// </summary>
    private const float BalloonLift = 50;

    public static readonly Sprite FullBattery = Battery("full battery", bars: 3, Hue.Green);

    public static readonly Sprite EmptyBattery = Battery("empty battery", bars: 1, Hue.Red);

    /// <summary>With fingers, to pick things up.</summary>
    public static readonly Sprite Hand = Composed.Drawn(
        "robot's hand",
        Thing.Size,
        Thing.Size,
        s =>
        {
            // Three fingers that spread by 16 degrees to either side. The palm is drawn after them
            // and the thumb, and hides their roots.
            foreach (var (x, lean) in new[] { (-24, -16), (0, 0), (24, 16) })
                using (s.At(x, -4, 1, lean))
                {
                    s.Bold(Box(-9, -50, 18, 52, 9), Steel, 3);
                    s.Flat(Box(-9, -28, 18, 4), Steel.Dark(0.4f));
                }
            using (s.At(32, 16, 1, 62))
                s.Bold(Box(-9, -38, 18, 42, 9), Steel, 3);
            s.Bold(Box(-34, -8, 68, 46, 14), Tangerine, 5);
            s.Bold(Box(-16, 38, 32, 20, 5), Steel, 3);
        }
    );

    public static readonly Sprite WithBoard = Drawn.Sprite(
        "reading robot",
        s =>
        {
            Ink steel = 0xA9B8DC;
            s.Shadow(0, 236, 190);
            // Legs, arms and head come before the board, which covers the places where they would
            // join a body.
            s.Bold(Box(60, 80, 36, 130, 10).Paired, steel.Dark(0.15f), 5);
            s.Bold(Box(44, 196, 96, 38, 16).Paired, new Ink(Palette.Orange), 5);
            s.Bold(Tube("M260 0Q330 0 326-70", 24).Paired, steel.Dark(0.15f), 4);
            s.Bold(Disc(326, -84, 26).Paired, new Ink(Palette.Orange), 5);
            s.Bold(Box(-5, -226, 10, 40) + Disc(0, -228, 13), new Ink(Palette.Red), 3);
            s.Bold(Box(-84, -196, 168, 104, 30), steel, 8);
            s.Flat(Disc(36, -156, 19).Paired, Ink.White);
            // The pupils sit 2 nearer the middle than the eyes, so both look slightly inwards, and
            // down at the board.
            s.Flat(Disc(34, -154, 9).Paired, Ink.Dusk);
            s.Line("M-22-124Q0-108 22-124", Ink.Dusk, 6);
            s.Bold(Box(-270, -100, 540, 200, 30), steel, 10);
            s.Flat(Box(-246, -78, 492, 152, 18), new Ink(Palette.Paper));
        }
    );

    public static readonly Sprite WithScreen = Drawn.Sprite(
        "robot with a screen",
        s =>
        {
            s.Line("M0-120V-160", Steel.Dark(0.3f), 9);
            s.Bold(Disc(0, -168, 16), Cherry, 3);
            // The stand reaches from 110 to 180, so the screen above, which ends at 126, and the
            // desk below, which starts at 176, both cover an end of it.
            s.Bold(Box(-36, 110, 72, 70, 8) + Box(150, -44, 34, 88, 14).Paired, Steel.Dark(0.15f), 4);
            s.Bold(Box(-160, -126, 320, 252, 44), Cobalt.Light(0.3f), 10);
            s.Flat(Box(-134, -104, 268, 208, 28), 0x2B3060);
            s.Line("M-64-34V-6M64-34V-6M-40 50H40", Mint, 16);
            s.Bold(Box(-416, 176, 832, 270, 30), Steel.Light(0.6f), 10);
        }
    );

    public static readonly Sprite OnWheels = Composed
        .Painted(
            "robot on wheels",
            150,
            170,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Box(-52, 6, 104, 54, 14), Tangerine, 5);
                s.Bold(Disc(34, 62, 19).Paired, Steel, 3);
                // The bust comes last and reaches down to y 16, over the top of the trunk at 6, so
                // that no gap shows at the neck.
                canvas.DrawFitted(Actor.Robot.Bust, Composed.Around(0, -34, 110, 100));
            }
        )
        .WithPivot(0.5f, 0);

    /// <summary>
    /// Meant for 0 to 5 parts. A higher count gives the same drawing as 5, under another name.
    /// </summary>
    public static Sprite With(int parts, bool isHappy) =>
        Composed
            .Painted(
                $"robot with {parts} parts{(isHappy ? ", happy" : "")}",
                Width,
                Height,
                canvas =>
                {
                    var s = new Sketch(canvas);
                    void Part(int number, Sprite picture, float x, float y, float size)
                    {
                        if (parts >= number)
                            canvas.DrawFitted(picture, Composed.Around(x, y, size, size));
                    }

                    // Painted before the shift, so the shadow stays on the ground when the robot
                    // rises. The pivot lies on the same line: 0.04 of 400 is 16, and 200 - 16 =
                    // 184.
                    s.Shadow(0, 184, 90);
                    canvas.Translate(
                        0,
                        parts == 0 ? WheelLift
                            : parts < 5 ? 0
                            : -BalloonLift
                    );
                    // Goes behind the body, so that the head, whose top is at -86, hides the foot
                    // of the lamp.
                    Part(2, Pictures.LightBulb, 0, -112, 66);
                    Mouthless(s);
                    Mouth(s, isHappy);
                    Part(1, Pictures.Wheel, -42, 152, 72);
                    Part(1, Pictures.Wheel, 42, 152, 72);
                    // Centred on the light panel that Mouthless leaves in the trunk, which is 80
                    // by 72 and so frames the 66 of the battery.
                    Part(3, FullBattery, 0, 70, 66);
                    // The hand and the balloon cover the ends of the arms at x 112 and -112, so
                    // they must move along with those.
                    Part(4, Hand, 114, -4, 66);
                    Part(5, Pictures.Balloon, -112, -22, 116);
                }
            )
            .WithPivot(0.5f, 0.04f);

    public static void Mouthless(Sketch s)
    {
        // The arms start at x 60, inside the trunk that reaches 68, and are drawn first so that
        // their shoulders are hidden.
        s.Bold(Tube("M60 52Q112 62 112 22", 16).Paired + Box(-16, 0, 32, 30), Paints.Steel, 3);
        s.Bold(Box(-68, 20, 136, 120, 20), Paints.Tangerine, 9);
        s.Bold(Box(-40, 34, 80, 72, 10), Paints.Linen, 0);
        s.Bold(Box(-78, -86, 156, 96, 28), Paints.Tangerine, 8);
        s.Flat(Box(-62, -72, 124, 66, 18), Ink.Dusk);
        s.Flat(Disc(28, -48, 11).Paired, Paints.Mint);
    }

    /// <summary>
    /// The middle of the curve decides the mood: at -18 it hangs below the ends at -28 and smiles,
    /// at -24 it rises above the ends at -20.
    /// </summary>
    public static void Mouth(Sketch s, bool isHappy) =>
        s.Line(isHappy ? "M-20-28Q0-8 20-28" : "M-14-20Q0-28 14-20", Paints.Mint, 6);

    private static Sprite Battery(string name, int bars, Hue hue) =>
        Composed.Drawn(
            name,
            Thing.Size,
            Thing.Size,
            s =>
            {
                s.Bold(Box(-32, -48, 64, 108, 10) + Box(-13, -60, 26, 20, 4), 0x5D6B9E, 4);
                // Bars stack upwards from y 24 in steps of 31, which leaves gaps of 6. The third
                // starts at -38, just inside the case, so 3 is the most that fit.
                for (var bar = 0; bar < bars; bar++)
                    s.Flat(Box(-22, 24 - 31 * bar, 44, 25, 4), new Ink(hue.Color));
            }
        );
}
