using System.Collections.Concurrent;
using SkiaSharp;

namespace Tembra.Engine.Drawing.Text;

/// <summary>One weight of a typeface, read from "fonts/NAME.ttf" when it is first used.</summary>
public sealed class Font
{
    private static readonly ConcurrentDictionary<string, Font> Known = new();

    /// <summary>
    /// What the computer's fonts have lent, by letter and weight; null for a letter that they lack too.
    /// </summary>
    private static readonly ConcurrentDictionary<(int Letter, int Weight), Font?> Borrowed = new();

    private readonly Lazy<FontFace> face;
    private Font? bold;

    private Font(string name, Func<FontFace> open) => (Name, face) = (name, new(open));

    public string Name { get; }

    /// <summary>The weight that bold markup switches to.</summary>
    public Font Bold => bold ?? this;

    /// <summary>Lends the letters that this font lacks.</summary>
    public Font? Fallback { get; private set; }

    internal FontFace Face => face.Value;

    public static Font Named(string name, Font? bold = null, Font? fallback = null)
    {
        var font = Known.GetOrAdd(name, static name => new Font(name, () => FontFace.Open(AssetPath(name))));
        font.bold = bold ?? font.bold;
        font.Fallback = fallback ?? font.Fallback;
        return font;
    }

    /// <summary>The font of that name, or null when no such font is bundled.</summary>
    public static Font? Find(string name) =>
        Known.GetValueOrDefault(name)
        ?? (
            name.All(c => char.IsAsciiLetterOrDigit(c) || c == '-') && Assets.Exists(AssetPath(name))
                ? Named(name)
                : null
        );

    /// <summary>The width and height of plain text, in the pixels of <paramref name="size"/>.</summary>
    public Vector2 Measure(string text, float size)
    {
        using var layout = new TextLayout(text, new TextStyle(this, size, Color.White));
        return layout.Size;
    }

    /// <summary>Draws plain text with its capitals centred on a point, smaller if it would be too wide.</summary>
    public void DrawCentered(
        SKCanvas canvas,
        string text,
        float x,
        float y,
        float size,
        Color color,
        float maxWidth = float.PositiveInfinity
    )
    {
        var width = Measure(text, size).X;
        var style = new TextStyle(this, width > maxWidth ? size * maxWidth / width : size, color);
        using var layout = new TextLayout(text, style with { Align = TextAlign.Center });
        layout.Draw(canvas, x - layout.Size.X / 2, y - layout.Size.Y / 2, color);
    }

    /// <summary>
    /// The font that draws a letter in place of this one: itself, its fallback, or else one of the computer's.
    /// </summary>
    internal Font For(int letter)
    {
        if (Face.Has(letter))
            return this;
        if (Fallback is { } other && other.Face.Has(letter))
            return other;
        if (Host.Current.Find<IComputerFonts>() is not { } computer)
            return this;
        return Borrowed.GetOrAdd((letter, Face.Style.Weight), Borrow, (computer, Face.Style)) ?? this;
    }

    private static Font? Borrow((int Letter, int Weight) wanted, (IComputerFonts Computer, SKFontStyle Style) from)
    {
        if (from.Computer.Match(wanted.Letter, from.Style) is not { } typeface)
            return null;
        var name = $"{typeface.FamilyName} {typeface.FontWeight}";
        var font = Known.GetOrAdd(name, _ => new Font(name, () => new FontFace(typeface)));
        return font.Face.Has(wanted.Letter) ? font : null;
    }

    private static string AssetPath(string name) => $"fonts/{name}.ttf";
}
