/*
 * Turns text and its looks, one for each char, into lines of glyphs in reading order. Shape first
 * cuts the text into runs that share look, font and direction, and has each run shaped by its
 * font. Break then takes line after line from that list, asking EndOfLine where each one stops,
 * and EndWithEllipsis shortens the last permitted line if glyphs are left over. Each glyph carries
 * the index of its letter, through which all steps look back into the text.
 */
using System.Text;

namespace Tembra.Engine.Drawing.Text;

/// <summary>Shapes text and breaks it into lines: between words, or inside a word too long for a line.</summary>
internal static class LineBreaker
{
    private const string Ellipsis = "…";
    /// <summary>
    /// Summed advances can come out a hair above a width that was measured from the same text,
    /// which would wrap its last letter.
    /// </summary>
    private const float Tolerance = 0.01f;

    public static List<List<Glyph>> Break(
        string text,
        List<TextLook> looks,
        float maxWidth,
        int maxLines,
        out bool truncated
    )
    {
        var glyphs = Shape(text, looks);
        var lines = new List<List<Glyph>>();
        truncated = false;

        for (var start = 0; start < glyphs.Count; )
        {
            // The last permitted line may break inside a word, so that it is filled up to the
            // ellipsis.
            var isLast = lines.Count + 1 == maxLines;
            // The end lies at least one glyph beyond the start, even if that glyph is too wide, so
            // the loop always moves on.
            var end = EndOfLine(text, glyphs, start, maxWidth + Tolerance, betweenWords: !isLast);
            var line = glyphs.GetRange(start, end - start);
            lines.Add(line);
            start = end;

            if (isLast && start < glyphs.Count)
            {
                truncated = true;
                EndWithEllipsis(text, line, maxWidth);
                break;
            }

            // The space at which a line wraps is not part of its width.
            for (var i = line.Count - 1; start < glyphs.Count && i >= 0 && char.IsWhiteSpace(text[line[i].Index]); i--)
                line[i] = line[i] with { Advance = 0 };
        }

        return lines;
    }

    private static List<Glyph> Shape(string text, List<TextLook> looks)
    {
        var glyphs = new List<Glyph>(text.Length);
        for (int start = 0, end; start < text.Length; start = end)
        {
            end = start + 1;
            if (text[start] == '\n')
            {
                // A line break is not shaped but gets a glyph of no width, which keeps its index
                // and look for the layout.
                glyphs.Add(new Glyph(0, start, 0, default, looks[start]));
                continue;
            }

            var font = looks[start].Font.For(LetterAt(text, start));
            while (end < text.Length && text[end] != '\n' && looks[end] == looks[start] && GoesOn(end, font))
                end++;
            // The look takes the font that was really used, since glyph ids mean nothing in
            // another font.
            font.Face.Shape(text, start, end - start, looks[start] with { Font = font }, glyphs);
        }

        return glyphs;

        // A joiner or second half stays in the run whatever its own font would be, as cutting
        // there would split one visible sign.
        bool GoesOn(int index, Font font) =>
            IsPartOfLast(text[index])
            || (
                ReadingOrder.IsRightToLeft(text[index]) == ReadingOrder.IsRightToLeft(text[index - 1])
                && looks[index].Font.For(LetterAt(text, index)) == font
            );
    }

    private static int LetterAt(string text, int index) =>
        Rune.TryGetRuneAt(text, index, out var letter) ? letter.Value : text[index];

    /// <summary>
    /// The second half of a letter that takes two, and what joins or varies emoji without being seen.
    /// </summary>
    private static bool IsPartOfLast(char letter) =>
        char.IsLowSurrogate(letter) || letter is '\u200D' or (>= '\uFE00' and <= '\uFE0F');

    private static int EndOfLine(string text, List<Glyph> glyphs, int start, float maxWidth, bool betweenWords)
    {
        var width = 0f;
        var lastBreak = -1;
        for (var i = start; i < glyphs.Count; i++)
        {
            var letter = text[glyphs[i].Index];
            if (letter == '\n')
                return i + 1;

            width += glyphs[i].Advance;
            // A space never overflows. With glyphs 10 wide and a limit of 45, "ab cd" overflows at
            // d: between words the line ends at 3, after the space, otherwise at 4.
            if (letter != ' ' && width > maxWidth && i > start)
                return betweenWords && lastBreak > 0 ? lastBreak : i;
            if (letter == ' ' || (letter == '-' && !IsWithinNumber(text, glyphs[i].Index)))
                lastBreak = i + 1;
        }

        return glyphs.Count;
    }

    /// <summary>A date or a telephone number stays on one line.</summary>
    private static bool IsWithinNumber(string text, int hyphen) =>
        hyphen + 1 < text.Length && char.IsAsciiDigit(text[hyphen + 1]);

    private static void EndWithEllipsis(string text, List<Glyph> line, float maxWidth)
    {
        var dots = new List<Glyph>();
        var last = line[^1];
        var font = last.Look.Font.For(Ellipsis[0]);
        font.Face.Shape(Ellipsis, 0, 1, last.Look with { Font = font }, dots);

        var room = maxWidth - dots.Sum(dot => dot.Advance);
        var width = line.Sum(glyph => glyph.Advance);
        // Spaces go too, so that the dots follow a letter. If nothing is left, the dots stand
        // alone, even when wider than the line.
        while (line.Count > 0 && (width > room || char.IsWhiteSpace(text[line[^1].Index])))
        {
            width -= line[^1].Advance;
            line.RemoveAt(line.Count - 1);
        }

        // Shaping gave the dots an index into the ellipsis itself, so they take that of the last
        // letter kept.
        var index = line.Count > 0 ? line[^1].Index : last.Index;
        line.AddRange(dots.Select(dot => dot with { Index = index }));
    }
}
