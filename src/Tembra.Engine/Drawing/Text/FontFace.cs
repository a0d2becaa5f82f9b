using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Tembra.Engine.Drawing.Text;

/// <summary>A loaded font file, which turns letters into kerned glyphs.</summary>
internal sealed class FontFace
{
    private const int ShapingScale = 2048;
    private const float UsualCapHeight = 0.7f;

    // A child learning to read must see f and i as two letters, and a caret must fit between them.
    private static readonly Feature[] NoLigatures = [Feature.Parse("-liga"), Feature.Parse("-clig")];

    private readonly SKTypeface typeface;
    private readonly HarfBuzzSharp.Font? shaper;

    public FontFace(SKTypeface? loaded)
    {
        typeface = loaded ?? SKTypeface.Default;
        Style = typeface.FontStyle;
        using var probe = AtSize(ShapingScale);
        CapHeight = probe.Metrics.CapHeight > 0 ? probe.Metrics.CapHeight / ShapingScale : UsualCapHeight;
        if (typeface.OpenStream(out var index) is not { } stream)
            return;

        using var blob = stream.ToHarfBuzzBlob();
        using var face = new Face(blob, index);
        shaper = new HarfBuzzSharp.Font(face);
        shaper.SetScale(ShapingScale, ShapingScale);
        shaper.SetFunctionsOpenType();
    }

    /// <summary>The height of a capital letter as a fraction of the font size.</summary>
    public float CapHeight { get; }

    public SKFontStyle Style { get; }

    public static FontFace Open(string assetPath)
    {
        using var stream = Assets.Open(assetPath);
        using var data = stream is null ? null : SKData.Create(stream);
        var typeface = data is null ? null : SKTypeface.FromData(data);
        if (typeface is null)
            Log.Error($"The font {assetPath} is missing or damaged.");
        return new FontFace(typeface);
    }

    public bool Has(int letter) => shaper is not null && shaper.TryGetGlyph((uint)letter, out _);

    public SKFont AtSize(float size) =>
        new(typeface, size)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            Edging = SKFontEdging.Antialias,
        };

    /// <summary>
    /// Appends the glyphs of a stretch of text that has one look and one direction, in the order in which it is read.
    /// </summary>
    public void Shape(string text, int start, int length, TextLook look, List<Glyph> glyphs)
    {
        if (shaper is null)
            return;

        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        var isRightToLeft = ReadingOrder.IsRightToLeft(text[start]);
        buffer.Direction = isRightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        shaper.Shape(buffer, NoLigatures);

        var scale = look.Size / ShapingScale;
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var offset = new SKPoint(positions[i].XOffset * scale, -positions[i].YOffset * scale);
            var isBeforeSpace = i + 1 < infos.Length && text[(int)infos[i + 1].Cluster] == ' ';
            var advance =
                isBeforeSpace || text[(int)infos[i].Cluster] == ' '
                    ? Unkerned(infos[i].Codepoint, positions[i].XAdvance)
                    : positions[i].XAdvance;
            glyphs.Add(new((ushort)infos[i].Codepoint, (int)infos[i].Cluster, advance * scale, offset, look));
        }
        if (isRightToLeft)
            glyphs.Reverse(glyphs.Count - infos.Length, infos.Length);
    }

    /// <summary>
    /// Kerning draws a V so far into the space before it that two words read as one. An accent has no width.
    /// </summary>
    private int Unkerned(uint glyph, int advance) =>
        advance > 0 ? Math.Max(advance, shaper!.GetHorizontalGlyphAdvance(glyph)) : advance;
}

/// <summary>A shaped glyph and the index of the letter that it shows.</summary>
internal readonly record struct Glyph(ushort Id, int Index, float Advance, SKPoint Offset, TextLook Look)
{
    /// <summary>The index of the letter that is read after it.</summary>
    public int Next { get; init; }

    /// <summary>It is read from right to left.</summary>
    public bool IsTurned { get; init; }
}
