/*
 * Splits marked-up text into plain text and a parallel list with the look of each char. Parse
 * walks through the tags, appends the text between them in the current look, and keeps a list of
 * the tags still open. After each tag, Resolve works the look out afresh from the style and that
 * list, so closing a tag brings back whatever the others ask for. Values that cannot be read leave
 * the look as it was.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tembra.Engine.Drawing.Text;

/// <summary>
/// Reads the tags b, u, color, font, size and line-height, each closed by its slash form, br, and a bare #RRGGBB.
/// Anything else between angle brackets is ordinary text.
/// </summary>
public static partial class Markup
{
    private static readonly Dictionary<string, Color> ColorNames = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = Color.Hex("#000000"),
        ["white"] = Color.Hex("#FFFFFF"),
        ["grey"] = Color.Hex("#6B7280"),
        ["red"] = Color.Hex("#C62828"),
        ["orange"] = Color.Hex("#F57C00"),
        ["yellow"] = Color.Hex("#FFE14D"),
        ["green"] = Color.Hex("#1B7F3B"),
        ["blue"] = Color.Hex("#1E5FD0"),
        ["purple"] = Color.Hex("#7B3FC4"),
    };

    /// <summary>The text as it is read, without its tags.</summary>
    public static string Strip(string text) => Tag().Replace(text, tag => tag.Groups["name"].Value == "br" ? "\n" : "");

    /// <summary>The plain text, and the look of each of its letters.</summary>
    internal static (string Text, List<TextLook> Looks) Parse(string text, TextStyle style)
    {
        var plain = new StringBuilder(text.Length);
        var looks = new List<TextLook>(text.Length);
        var open = new List<(string Name, string Value)>();
        var look = Resolve(style, open);
        var position = 0;

        foreach (var tag in style.Markup ? Tag().Matches(text) : Enumerable.Empty<Match>())
        {
            // The text before a tag is added first, while the look from before that tag still
            // holds.
            Append(text.AsSpan(position, tag.Index - position));
            position = tag.Index + tag.Length;

            // A bare #RRGGBB has no name group; it opens a color tag, which the slash form of
            // color closes.
            var name = tag.Groups["name"].Success ? tag.Groups["name"].Value : "color";
            if (name == "br")
                Append("\n");
            else if (!tag.Groups["close"].Success)
                open.Add((name, tag.Groups["value"].Value.Trim('"', ' ')));
            else if (open.FindLastIndex(other => other.Name == name) is >= 0 and var index)
                open.RemoveAt(index);
            look = Resolve(style, open);
        }

        Append(text.AsSpan(position));
        return (plain.ToString(), looks);

        void Append(ReadOnlySpan<char> letters)
        {
            foreach (var letter in letters)
            {
                // Dropping the carriage return leaves one break for a Windows line ending. Text
                // and looks must grow together, because they are read by the same index.
                if (letter == '\r')
                    continue;
                plain.Append(letter == '\t' ? ' ' : letter);
                looks.Add(look);
            }
        }
    }

    private static TextLook Resolve(TextStyle style, List<(string Name, string Value)> open)
    {
        var look = new TextLook(style.Font, style.Size, style.LineHeight, style.Underline, null);
        // Tags apply in the order in which they were opened, so the innermost wins.
        foreach (var (name, value) in open)
        {
            look = name switch
            {
                "u" => look with { Underline = true },
                "color" => look with { Color = ParseColor(value) ?? look.Color },
                "font" => look with { Font = FindFont(value, look.Font) },
                "size" => look with { Size = ParseAmount(value, style.Size) ?? look.Size },
                "line-height" => look with
                {
                    LineHeight = ParseAmount(value, style.LineHeight * look.Size) / look.Size ?? look.LineHeight,
                },
                _ => look,
            };
        }

        // Bold comes last, so that it picks the bold of the final font wherever the tag stands
        // among the font tags.
        return open.Exists(tag => tag.Name == "b") ? look with { Font = look.Font.Bold } : look;
    }

    /// <summary>A font that is not bundled still shows its weight.</summary>
    private static Font FindFont(string name, Font current) =>
        Font.Find(name) ?? (name.Contains("Bold", StringComparison.OrdinalIgnoreCase) ? current.Bold : current);

    private static Color? ParseColor(string value) =>
        ColorNames.TryGetValue(value, out var named) ? named
        : Color.TryParse(value, out var color) ? color
        : null;

    /// <summary>
    /// Gives null for zero, negative, infinite or unreadable amounts, and the caller then keeps its
    /// present value.
    /// </summary>
    private static float? ParseAmount(string value, float whole)
    {
        if (
            !float.TryParse(value.TrimEnd('%'), CultureInfo.InvariantCulture, out var amount)
            || !float.IsFinite(amount)
            || amount <= 0
        )
            return null;
        return value.EndsWith('%') ? whole * amount / 100 : amount;
    }

    [GeneratedRegex(
        "<((?<close>/)?(?<name>br|b|u|color|font|size|line-height)(=(?<value>[^<>]*))?|(?<value>#[0-9a-fA-F]{6}))>"
    )]
    private static partial Regex Tag();
}
