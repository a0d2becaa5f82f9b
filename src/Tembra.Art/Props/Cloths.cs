using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Cloths that are laid on the ground or over a table.</summary>
public static class Cloths
{
    /// <summary>Hangs over the near edge of a long table.</summary>
    public static readonly Sprite Tablecloth = Drawn.Sprite(
        "picnic tablecloth",
        s => s.Blanket(0, 0, 720, 44, Paints.Cherry),
        Posture.Floats
    );

    /// <summary>A checked picnic blanket that lies flat before the viewer, about its (x, y).</summary>
    /// <param name="width">Of its near edge. The far one is a little shorter.</param>
    public static void Blanket(this Sketch s, float x, float y, float width, float depth, Ink ink)
    {
        using var at = s.At(x, y);
        var (near, far, half) = (width / 2, width * 0.46f, depth / 2);
        var cloth = Polygon(-far, -half, far, -half, near, half, -near, half).Rounded(4);
        s.Bold(cloth, Ink.White, 4);
        using var _ = s.Within(cloth);
        var (bands, shade) = ((int)MathF.Round(width / 80), ink.Alpha(0.35f));
        for (var band = 0; band < bands; band++)
        {
            var (left, right) = (2 * (band + 0.25f) / bands - 1, 2 * (band + 0.75f) / bands - 1);
            s.Flat(Polygon(left * far, -half, right * far, -half, right * near, half, left * near, half), shade);
        }
        // The bands across get broader towards the viewer.
        var rows = Math.Max(2, (int)MathF.Round(depth / 42));
        for (var row = 0; row < rows; row++)
        {
            float Down(float part) => depth * (MathF.Pow((row + part) / rows, 1.25f) - 0.5f);
            s.Flat(Box(-near, Down(0.25f), width, Down(0.75f) - Down(0.25f)), shade);
        }
    }

    public static Sprite Towel(Hue hue, int width = 380, int height = 240) =>
        Composed.Drawn(
            $"{hue} beach towel",
            width,
            height,
            s =>
            {
                var (stripe, side, end) = (new Ink(hue.Color), width / 2, height / 2);
                for (var y = 15 - end; y <= end - 15; y += 15)
                    s.Line($"M-{side - 4} {y}H{side - 4}", stripe, 5);
                s.Bold(Box(14 - side, 5 - end, width - 28, height - 10, 10), stripe.Light(0.85f), 4);
                s.Flat(Box(side - 30, 7 - end, 10, height - 14).Paired, stripe);
            }
        );
}
