using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.CarRace;

/// <summary>The cars and what stands beside their road. A car faces left, and its pivot is the road under its nose.</summary>
internal static class CarArt
{
    public const float Height = 1.6f;

    private const float WheelRadius = 24;
    private const float Axle = 52;

    private static readonly Ink Rubber = 0x3A3550;

    public static readonly Vector2 RedLamp = Drawn.Step(0, -252);
    public static readonly Vector2 GreenLamp = Drawn.Step(0, -156);

    public static readonly Sprite Wheel = Drawn.Sprite(
        "Wheel",
        s =>
        {
            s.Flat(Disc(0, 0, WheelRadius), Rubber);
            s.Flat(Disc(0, 0, 14), Linen);
            s.Flat(Star(0, 0, 13, points: 4, waist: 0.3f), Steel);
        }
    );

    /// <summary>White, to be tinted. It has a hole for the face.</summary>
    public static readonly Sprite Helmet = Drawn.Sprite(
        "Helmet",
        s => s.Bold(Disc(0, 0, 29) - Box(-40, -6, 44, 25, 11), Ink.White, 4)
    );

    public static readonly Sprite Smoke = Drawn.Sprite(
        "Smoke",
        s => s.Flat(Puffs(12, 0, 8, 30, -5, 13, 52, -12, 17), Ink.White.Alpha(0.75f))
    );

    public static readonly Sprite TrafficLight = Drawn.Sprite(
        "Traffic light",
        s =>
        {
            s.Shadow(0, 0, 36);
            s.Bold(Box(-7, -130, 14, 130) + Box(-18, -16, 36, 16, 5), Steel, 3);
            s.Bold(Box(-33, -286, 66, 164, 18), Rubber, 4);
            foreach (var (lamp, ink) in new[] { Cherry, Lemon, Leaves }.Index())
                s.Flat(Disc(0, -252 + 48 * lamp, 20), ink.Mix(Rubber, 0.75f));
        }
    );

    /// <summary>Across all three lanes; its pivot is at the kerb.</summary>
    public static readonly Sprite StopLine = Drawn.Sprite(
        "Stop line",
        s =>
        {
            for (var row = 0; row < 12; row++)
            {
                s.Flat(Box(-24, 24 * row, 48, 24), Linen);
                s.Flat(Box(-24 * (row % 2), 24 * row, 24, 24), Rubber);
            }
        }
    );

    /// <summary>In the host's hand; its pivot is between his feet.</summary>
    public static readonly Sprite Flag = Drawn.Sprite(
        "Flag",
        s =>
        {
            using var held = s.At(60, -72, degrees: 115);
            s.Line("M0 6V-84", Bark, 6);
            s.Bold(Box(2, -84, 52, 39), Ink.White, 0);
            for (var square = 0; square < 12; square++)
                if ((square % 4 + square / 4) % 2 == 0)
                    s.Flat(Box(2 + 13 * (square % 4), -84 + 13 * (square / 4), 13, 13), Rubber);
        }
    );

    /// <summary>Its pivot is the top of its deck.</summary>
    public static readonly Sprite Skateboard = Drawn.Sprite(
        "Skateboard",
        s =>
        {
            s.Bold(Disc(42, 17, 9).Paired, Lemon, 2);
            s.Bold(Tube("M-78-6Q-68 4-52 4H52Q68 4 78-6", 10), Cherry, 2);
        }
    );

    public static Sprite Lamp(Ink ink) =>
        Drawn.Sprite(
            "Lamp",
            s =>
            {
                s.Glow(0, 0, 52, ink.Alpha(0.7f));
                s.Flat(Disc(0, 0, 20), ink);
                s.Flat(Disc(-6, -6, 6), ink.Light(0.7f));
            }
        );

    public static Vector2 FrontAxle => Drawn.Step(Axle, -WheelRadius);

    public static Vector2 BackAxle(Racer car) => Drawn.Step(Pixels(car) - Axle, -WheelRadius);

    public static Vector2 Seat(Racer car) => Drawn.Step(Pixels(car) / 2 + 14, -102);

    public static Vector2 Door(Racer car) => Drawn.Step(Pixels(car) / 2, -47);

    public static Sprite Body(Racer car) =>
        Drawn.Sprite(
            $"{car.Paint} car",
            s =>
            {
                var (end, middle, paint) = (Pixels(car), Pixels(car) / 2, new Ink(car.Paint.Color));
                s.Flat(Oval(middle, 0, middle, 7), Ink.Dusk.Alpha(0.22f));
                s.Put(Face, middle + 14, -102);
                s.Flat(Polygon(middle - 58, -74, middle - 36, -106, middle - 26, -74).Rounded(3), 0xCDEEFF);
                s.Bold(Box(end - 34, -94, 10, 24) + Box(end - 52, -101, 52, 11, 5), paint.Dark(0.15f), 2);
                var shell = Curve(
                    FormattableString.Invariant(
                        $"M14-16Q0-16 2-36Q4-60 56-68L{middle - 50}-79H{end - 22}Q{end - 2}-79 {end - 2}-56V-30Q{end - 2}-16 {end - 16}-16Z"
                    )
                );
                s.Bold(shell, paint, 8);
                s.Flat(shell & (Disc(Axle, -WheelRadius, 30) + Disc(end - Axle, -WheelRadius, 30)), paint.Dark(0.55f));
                s.Flat(Oval(15, -44, 8, 7), Linen);
                if (car.Badge is null)
                    s.Flat(Box(Axle + 38, -54, end - 2 * Axle - 76, 10, 5), Linen);
                else
                    s.Flat(Box(middle - 38, -76, 76, 58, 14), Linen);
            }
        );

    /// <summary>A halo for the whole car.</summary>
    public static Sprite Glow(Racer car) =>
        Drawn.Sprite(
            "Glow",
            s =>
            {
                for (var ring = 0; ring < 4; ring++)
                    s.Flat(Box(0, -112, Pixels(car), 108, 40).Rounded(6 + 8 * ring), Lemon.Light().Alpha(0.35f));
            }
        );

    /// <summary>The streaks behind a car that cannot wait to go.</summary>
    public static Sprite Streaks(Racer car) =>
        Drawn.Sprite(
            "Streaks",
            s => s.Put(behind => behind.Line("M0-88H50M12-62H80M0-36H58", Ink.White, 7), Pixels(car) + 18, 0)
        );

    private static float Pixels(Racer car) => car.Length * Screen.PixelsPerUnit;

    private static void Face(Sketch s)
    {
        s.Flat(Disc(-2, 2, 26), 0xE9B384);
        s.Flat(Oval(-14, 3, 3, 4), Ink.Dusk);
        s.Line("M-22 11Q-15 16-8 11", Ink.Dusk, 2.5f);
    }
}
