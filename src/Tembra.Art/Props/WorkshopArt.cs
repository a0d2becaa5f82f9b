using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>The workshop's hanging screen, and the short belt under it.</summary>
public static class WorkshopArt
{
    private static readonly Ink Steel = 0x5B6B9E;

    public static readonly Sprite HangingScreen = Composed.Drawn(
        "workshop monitor",
        380,
        420,
        s =>
        {
            s.Bold(Box(90, -215, 18, 90).Paired, Steel, 3);
            s.Bold(Box(-185, -140, 370, 280, 26), Steel, 8);
            s.Flat(Box(-163, -118, 326, 236, 14), new Ink(Palette.Paper));
        }
    );

    public static readonly Sprite Belt = Composed.Drawn(
        "conveyor belt",
        830,
        120,
        s =>
        {
            s.Bold(Box(250, 0, 30, 56, 5).Paired, Steel, 4);
            s.Bold(Box(-410, -56, 820, 70, 35), Ink.Dusk.Light(0.15f), 5);
            s.Flat(Box(-399, -45, 798, 48, 24), Steel.Light(0.4f));
        }
    );

    public static readonly Sprite Roller = Composed.Drawn(
        "conveyor gear",
        52,
        52,
        s => s.Bold(Star(0, 0, 22, points: 8, waist: 0.75f) - Disc(0, 0, 6), new Ink(Palette.Gold), 2)
    );
}
