using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Sticks;

/// <summary>A kind of stick: where its two ends lie from its middle, in units, and how it looks.</summary>
/// <param name="Bulge">How far a curved stick bows to the right of the line between its ends.</param>
public sealed record StickType(Vector2 End0, Vector2 End1, Hue Hue, float Bulge = 0)
{
    public const int LeftArc = 0;
    public const int Rising = 1;
    public const int Lying = 2;
    public const int Upright = 3;
    public const int Short = 4;
    public const int Falling = 5;
    public const int RightArc = 6;

    private const float Half = 1.3f;
    private const float Thickness = 30;
    private const float DotSpacing = 21;

    /// <summary>Half the height of a triangle whose sides are whole sticks.</summary>
    private const float Rise = 0.866f * Half;

    public static readonly IReadOnlyList<StickType> All =
    [
        new(new(Half / 2, Half), new(Half / 2, -Half), Hue.Pink, Bulge: -Half),
        new(new(Half / 2, Rise), new(-Half / 2, -Rise), Hue.Green),
        new(new(-Half, 0), new(Half, 0), Hue.Orange),
        new(new(0, Half), new(0, -Half), Hue.Blue),
        new(new(0, 0.7f), new(0, -0.7f), Hue.Red),
        new(new(-Half / 2, Rise), new(Half / 2, -Rise), Hue.Purple),
        new(new(-Half / 2, Half), new(-Half / 2, -Half), Hue.Brown, Bulge: Half),
    ];

    public Sprite Picture =>
        field ??= Drawn.Sprite($"{Hue} stick", s => s.Bold(Tube(Path, Thickness), new Ink(Hue.Color), 4));

    /// <summary>The dotted line on which it belongs.</summary>
    public Sprite Dotted => field ??= Drawn.Sprite($"{Hue} dotted line", DrawDots);

    private string Path
    {
        get
        {
            var (from, to, radius) = (
                End0 * Screen.PixelsPerUnit,
                End1 * Screen.PixelsPerUnit,
                Math.Abs(Bulge) * Screen.PixelsPerUnit
            );
            return FormattableString.Invariant(
                $"M{from.X} {-from.Y}A{radius} {radius} 0 0 {(Bulge > 0 ? 1 : 0)} {to.X} {-to.Y}"
            );
        }
    }

    private void DrawDots(Sketch s)
    {
        s.Line(Path, new Ink(Hue.Color).Alpha(0.25f), Thickness);
        using var line = new SKPathMeasure(Curve(Path).Path);
        var gaps = MathF.Round(line.Length / DotSpacing);
        for (var dot = 0; dot <= gaps; dot++)
        {
            var at = line.GetPosition(line.Length * dot / gaps);
            s.Flat(Disc(at.X, at.Y, 4.5f), Ink.Dusk);
        }
    }
}
