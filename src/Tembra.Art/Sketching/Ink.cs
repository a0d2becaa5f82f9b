using SkiaSharp;

namespace Tembra.Art.Sketching;

/// <summary>A drawing colour, written as <c>0xRRGGBB</c>, that knows its own shade and highlight.</summary>
public readonly record struct Ink(SKColor Value)
{
    public static readonly Ink White = 0xFFFFFF;

    /// <summary>What stands in for black: a deep violet, so that shadows stay colourful.</summary>
    public static readonly Ink Dusk = 0x33234F;

    public static implicit operator Ink(int rgb) => new(new SKColor(0xFF000000 | (uint)rgb));

    /// <summary>Deeper and more saturated, where mixing in black would turn grey.</summary>
    public Ink Dark(float amount = 0.16f)
    {
        static byte Deepen(byte channel, float keep) => (byte)(channel * channel * keep / byte.MaxValue);
        var deepest = new SKColor(Deepen(Value.Red, 0.32f), Deepen(Value.Green, 0.26f), Deepen(Value.Blue, 0.45f));
        return Mix(new Ink(deepest), amount);
    }

    /// <summary>The line round a form of this colour.</summary>
    public Ink Contour => Dark(0.55f);

    public Ink Light(float amount = 0.3f) => Mix(White, amount);

    public Ink Alpha(float opacity) => new(Value.WithAlpha((byte)(opacity * byte.MaxValue)));

    public Ink Mix(Ink other, float amount)
    {
        byte Blend(byte from, byte to) => (byte)float.Lerp(from, to, amount);
        var (a, b) = (Value, other.Value);
        return new(new SKColor(Blend(a.Red, b.Red), Blend(a.Green, b.Green), Blend(a.Blue, b.Blue), a.Alpha));
    }
}
