/*
 * Draws the sprites of the birthday party and holds the measures that must agree with them.
 * Heights are negative upwards from a foot at 0, so Party can stack things by adding steps: table,
 * cake, candle, flame. Changing a drawing therefore means checking TableTop, Wick, CandleAt and
 * Bulb too. A variety number picks the bright colour, so that rounds and balloons differ.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Birthday;

/// <summary>The party's table, cakes, candles and balloons. What stands has its pivot at its foot.</summary>
internal static class PartyArt
{
    private const int CandlesInRow = 5;

    private static readonly Ink Chocolate = 0x7A4632;

    /// <summary>
    /// Serves as the tap area in Party and as the measure of full view in the scene. It leaves out
    /// the string.
    /// </summary>
    public static readonly Bounds Bulb = new(new(-0.85f, -1.05f), new(0.85f, 1));

    /// <summary>From the table's foot to the cake's.</summary>
    public static readonly Vector2 TableTop = Drawn.Step(0, -104);

    /// <summary>
    /// The page is moved left and up because the sprite is placed by the middle of the stage.
    /// </summary>
    public static readonly Sprite Dusk = Drawn.Sprite("Dusk", s => s.Flat(Page.Moved(-640, -400), 0x2A1F66));

    public static readonly Sprite Table = Drawn.Sprite(
        "Table",
        s =>
        {
            // Painted from back to front: shadow, legs, cloth and then the pattern. Only the right
            // leg is given, and Paired adds its mirror.
            s.Shadow(0, 0, 170);
            s.Bold(Box(92, -60, 22, 60, 5).Paired, Timber, 4);
            var cloth =
                Box(-147, -108, 294, 56, 10) + Puffs(21, -54, 21, 63, -54, 21, 105, -54, 21, 132, -56, 15).Paired;
            s.Bold(cloth, Cobalt, 5);
            s.Flat(Puffs(21, -56, 7, 63, -78, 7, 105, -56, 7).Paired, Linen);
        }
    );

    public static readonly Sprite Flame = Drawn.Sprite(
        "Flame",
        s =>
        {
            // The glow lies under the two flames. All start near the foot at 0, so the flicker
            // stretches them upwards from the wick.
            s.Glow(0, -12, 27, Lemon.Alpha(0.55f));
            s.Flat(Curve("M0 0C-15-2-11-18 0-30C11-18 15-2 0 0Z"), Tangerine);
            s.Flat(Curve("M0-2C-9-4-6-13 0-21C6-13 9-4 0-2Z"), Lemon.Light(0.5f));
        }
    );

    /// <summary>From a candle's foot to its flame's.</summary>
    public static readonly Vector2 Wick = Drawn.Step(0, -50);

    /// <summary>The candles stand in rows of five: on the top tier, and then on the ledge in front of it.</summary>
    public static Vector2 CandleAt(int index, int of)
    {
        // For index 6 of 7 the row is 1 and holds Min(5, 7 - 5) = 2 candles, so x is (1 - 0.5) ×
        // 44 = 22, and its neighbour stands at -22.
        var row = index / CandlesInRow;
        var inRow = Math.Min(CandlesInRow, of - row * CandlesInRow);
        // Subtracting half the row's width centres it, even when it is not full. Both heights lie
        // 4 below the top of their tier in Cake. Every row after the first shares the ledge, so
        // there is room for ten candles.
        return Drawn.Step((index % CandlesInRow - (inRow - 1) / 2f) * 44, row == 0 ? -200 : -74);
    }

    public static Sprite Cake(int variety) =>
        Drawn.Sprite(
            "Cake",
            s =>
            {
                var icing = Bright(variety).Light(0.55f);
                s.Bold(Box(-140, -12, 280, 14, 7), Ink.White, 3);
                Tier(s, Box(-110, -204, 220, 136, 14), icing);
                // Drawn after the top tier, whose lowest 10 units it covers, so the ledge appears
                // to lie in front.
                Tier(s, Box(-128, -78, 256, 68, 14), icing);
            }
        );

    public static Sprite Candle(int variety) =>
        Drawn.Sprite(
            "Candle",
            s =>
            {
                var stick = Box(-8, -46, 16, 48, 4);
                // The wick comes before the stick, which hides its lower end.
                s.Line("M0-44V-53", Linen, 3);
                s.Bold(stick, Ink.White, 2);
                // The intersection keeps the slanting stripes within the stick.
                s.Flat(stick & Tube("M-9-4L9-12M-9-19L9-27M-9-34L9-42", 7), Bright(variety));
            }
        );

    /// <summary>The birthday animal in a rosette with a party hat. Its pivot is its middle.</summary>
    public static Sprite Portrait(Sprite guest, int variety) =>
        Composed.Painted(
            $"birthday {guest.Name}",
            200,
            330,
            canvas =>
            {
                var s = new Sketch(canvas);
                // Runs to the upper edge of the canvas, half of 330 above the middle, so that the
                // rosette seems to hang from above.
                s.Line("M0-165V-80", Linen, 3);
                s.Bold(Star(0, 0, 86, points: 16, waist: 0.88f).Rounded(5), Bright(variety), 4);
                s.Flat(Disc(0, 0, 70), Linen);
                canvas.DrawFitted(guest, Composed.Around(0, 0, 104, 104));
                // Stays in force to the end of the method, so the hat, its stripes and its bobble
                // all tilt together.
                using var tilted = s.At(-44, -62, degrees: -32);
                var hat = Polygon(-25, 0, 25, 0, 0, -58).Rounded(3);
                s.Bold(hat, Bright(variety + 3), 4);
                s.Flat(hat & Tube("M-30-6L30-20M-30-26L30-40", 7), Linen);
                s.Bold(Disc(0, -62, 9), Lemon, 2);
            }
        );

    /// <summary>Its pivot is the middle of its <see cref="Bulb"/>.</summary>
    /// <param name="hasFace">Leaves a light patch to write on.</param>
    public static Sprite Balloon(int variety, bool hasFace) =>
        Drawn.Sprite(
            "Balloon",
            s =>
            {
                var ink = Bright(variety);
                // Drawn first, so that the balloon covers the string's upper end.
                s.Line("M0 88Q-14 104 0 120T0 152", Linen, 3);
                s.Balloon(0, 0, 0.95f, ink);
                if (hasFace)
                    s.Flat(Disc(0, 0, 47), Linen);
            }
        );

    private static void Tier(Sketch s, Form tier, Ink icing)
    {
        var box = tier.Bounds;
        s.Bold(tier, Chocolate, 7);
        // Eight discs at even distances, every other one 4 lower. On the 220 wide tier they are
        // 27.5 apart and 30 wide, so they merge into one wavy edge.
        var drips = Enumerable
            .Range(0, 8)
            .Select(drip => Disc(box.Left + box.Width * (drip + 0.5f) / 8, box.Top + 14 + drip % 2 * 4, 15));
        // The band and the drips are joined into one shape and cut to the tier's outline, so that
        // no icing sticks out at the rounded corners.
        s.Solid(tier & drips.Aggregate(Box(box.Left, box.Top, box.Width, 16), (all, drip) => all + drip), icing, 3);
    }
}
