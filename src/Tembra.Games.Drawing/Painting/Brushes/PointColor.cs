/*
 * Keeps a colour in two forms, RGB with alpha and HSV, and updates them together. Changes to red,
 * green or blue go through Color, which derives the HSV afresh; changes to hue, saturation or
 * value go through Take, which stores the HSV as given and derives the RGB. ColorUtil converts
 * between them.
 */
namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>A colour that can be changed by its red, green and blue, or by its hue, saturation and value.</summary>
public sealed class PointColor
{
    private Color color = Color.White;
    private (float H, float S, float V) hsv = (0, 0, 1);

    public Color Color
    {
        get => color;
        set => (color, hsv) = (value, ColorUtil.ToHsv(value));
    }

    public float R
    {
        get => color.R;
        set => Color = color with { R = value };
    }

    public float G
    {
        get => color.G;
        set => Color = color with { G = value };
    }

    public float B
    {
        get => color.B;
        set => Color = color with { B = value };
    }

    public float Alpha
    {
        get => color.A;
        // Alpha has no part in the HSV, which therefore stays as it is.
        set => color = color.WithAlpha(value);
    }

    /// <summary>A fraction of the colour circle; -1 for black, which has none.</summary>
    public float H
    {
        get => hsv.H;
        set => Take(hsv with { H = value });
    }

    public float S
    {
        get => hsv.S;
        set => Take(hsv with { S = value });
    }

    public float V
    {
        get => hsv.V;
        set => Take(hsv with { V = value });
    }

    /// <summary>
    /// Copies both forms, since a grey's RGB cannot give back the hue that its HSV may still hold.
    /// </summary>
    public void CopyFrom(PointColor other) => (color, hsv) = (other.color, other.hsv);

    /// <summary>
    /// Keeping the given HSV lets a hue outlast a saturation of 0: raise it again and the old hue
    /// returns.
    /// </summary>
    private void Take((float H, float S, float V) changed) =>
        (hsv, color) = (changed, ColorUtil.FromHsv(changed.H, changed.S, changed.V).WithAlpha(color.A));
}

internal static class ColorUtil
{
    private const float FullCircle = 360;
    private const float Percent = 100;

    public static (float H, float S, float V) ToHsv(Color color)
    {
        ((SKColor)color).ToHsv(out var hue, out var saturation, out var value);
        return (value == 0 ? -1 : hue / FullCircle, saturation / Percent, value / Percent);
    }

    /// <summary>The hue goes round: 1 is red again.</summary>
    public static Color FromHsv(float hue, float saturation, float value)
    {
        // Subtracting the floor wraps any hue into the circle: -0.25 becomes 0.75, or 270 degrees,
        // and black's -1 becomes 0.
        var color = SKColor.FromHsv(
            (hue - MathF.Floor(hue)) * FullCircle,
            Math.Clamp(saturation, 0, 1) * Percent,
            Math.Clamp(value, 0, 1) * Percent
        );
        return Color.FromBytes(color.Red, color.Green, color.Blue);
    }
}
