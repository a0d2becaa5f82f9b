using System.Text.RegularExpressions;

namespace Tembra.Art.Speech;

/// <summary>
/// The marks in a line: <c>{B}</c> is a letter's name, <c>/b/</c> its sound, <c>|</c> a pause,
/// and <c>[read=reed]</c> shows one word and says another.
/// </summary>
public static partial class Markup
{
    public const char Pause = '|';

    /// <summary>Matches a mark, and captures <c>letter</c>, or <c>sound</c>, or <c>shown</c> and <c>said</c>.</summary>
    [GeneratedRegex(@"\{(?<letter>\p{L})\}|/(?<sound>\p{Ll}{1,2})/|\[(?<shown>[^\s=\]]+)=(?<said>[^\s\]]+)\]")]
    public static partial Regex Mark { get; }

    [GeneratedRegex(@"(?<=[.!?])(?<!\b(?:Dr|Dra|Mr|Mrs|Ms|Sr|Sra)\.)\s+|\|")]
    private static partial Regex PhraseBreak { get; }

    public static string Shown(string text) => string.Join(' ', Words(Mark.Replace(text, ShownMark)));

    /// <summary>Cuts a text after each sentence and at each pause.</summary>
    public static IEnumerable<string> Phrases(string text) =>
        PhraseBreak
            .Split(text)
            .Where(phrase => phrase.Any(char.IsLetterOrDigit))
            .Select(phrase => string.Join(' ', Words(phrase)));

    public static string[] Words(string text) => text.Split([' ', '\n', Pause], StringSplitOptions.RemoveEmptyEntries);

    private static string ShownMark(Match mark) =>
        mark.Groups["sound"].Success ? mark.Value : mark.Groups["letter"].Value + mark.Groups["shown"].Value;
}
