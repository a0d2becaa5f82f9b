using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.CarRace;

/// <summary>What the cars are fitted with, and what stands beside their road.</summary>
internal static class CarArt
{
    public const float Height = 1.6f;

    private static readonly Ink Rubber = 0x3A3550;

    public static readonly Vector2 RedLamp = Drawn.Step(0, -252);
    public static readonly Vector2 GreenLamp = Drawn.Step(0, -156);

    public static readonly Sprite Wheel = Wagons.LooseWheel(Racer.WheelRadius);

    /// <summary>White, to be tinted. It has a hole for the face.</summary>
    public static readonly Sprite Helmet = Drawn.Sprite(
        "Helmet",
        s => s.Bold(Disc(0, 0, 29) - Box(-40, -6, 44, 25, 11), Ink.White, 4)
    );

    public static readonly Sprite Smoke = Cars.Exhaust;

    public static readonly Sprite TrafficLight = Drawn.Sprite("Traffic light", s => s.TrafficLight(0, 0));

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
        },
        Posture.Floats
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

    public static Sprite Lamp(Ink ink) => Drawn.Sprite("Lamp", s => s.LitLamp(20, ink));

    public static Vector2 FrontAxle => Drawn.Step(Racer.Axle, -Racer.WheelRadius);

    public static Vector2 BackAxle(Racer car) => Drawn.Step(car.Pixels - Racer.Axle, -Racer.WheelRadius);

    public static Vector2 Seat(Racer car) => Drawn.Step(car.Pixels / 2 + 14, -102);

    public static Vector2 Door(Racer car) => Drawn.Step(car.Pixels / 2, -47);

    /// <summary>A halo for the whole car.</summary>
    public static Sprite Glow(Racer car) =>
        Drawn.Sprite(
            "Glow",
            s =>
            {
                for (var ring = 0; ring < 4; ring++)
                    s.Flat(Box(0, -112, car.Pixels, 108, 40).Rounded(6 + 8 * ring), Lemon.Light().Alpha(0.35f));
            }
        );

    /// <summary>The streaks behind a car that cannot wait to go.</summary>
    public static Sprite Streaks(Racer car) =>
        Drawn.Sprite(
            "Streaks",
            s => s.Put(behind => behind.Line("M0-88H50M12-62H80M0-36H58", Ink.White, 7), car.Pixels + 18, 0)
        );
}
