/*
 * Holds a colour as four floats and converts it to and from bytes, hex text and Skia's colour.
 * Arithmetic does not clamp, so channels may leave the range 0 to 1 until ToByte brings them back
 * into it.
 */
using System.Globalization;
using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Red, green, blue and alpha, each from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    public static Color Clear => new(0, 0, 0, 0);

    public static implicit operator SKColor(Color color) =>
        new(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color FromBytes(int red, int green, int blue, int alpha = 255) =>
        new(red / 255f, green / 255f, blue / 255f, alpha / 255f);

    /// <summary>From "#RGB", "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Hex(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is not a colour.");

    public static bool TryParse(string? text, out Color color)
    {
        var digits = text?.Trim().TrimStart('#') ?? "";
        // Doubles each digit, so "F80" becomes "FF8800", which then gets an opaque alpha below.
        if (digits.Length == 3)
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length == 6)
            digits += "FF";

        // Callers that ignore a false result, as for null or malformed text, are left with white.
        color = White;
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.HexNumber, null, out var bits))
            return false;
        // Red sits in the highest byte, and each cast keeps only the low eight bits: "FF880080"
        // gives 255, 136, 0 and 128.
        color = FromBytes((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
        return true;
    }

    public static Color Lerp(Color from, Color to, float t) =>
        new(
            float.Lerp(from.R, to.R, t),
            float.Lerp(from.G, to.G, t),
            float.Lerp(from.B, to.B, t),
            float.Lerp(from.A, to.A, t)
        );

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// Blends towards a white of the same alpha, so opacity stays as it is; 0 changes nothing and 1
    /// gives white.
    /// </summary>
    public Color Lighter(float amount) => Lerp(this, White.WithAlpha(A), amount);

    public Color Darker(float amount) => Lerp(this, Black.WithAlpha(A), amount);

    /// <summary>"#RRGGBB", followed by the alpha unless it is opaque: fit for SVG and text markup.</summary>
    public override string ToString() =>
        $"#{ToByte(R):X2}{ToByte(G):X2}{ToByte(B):X2}{(A < 1 ? ToByte(A).ToString("X2") : "")}";

    /// <summary>
    /// The cast cuts off the fraction, so adding a half first rounds to the nearest: 0.5 becomes
    /// 127.5, then 128.
    /// </summary>
    private static byte ToByte(float channel) => (byte)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);
}
