using System.Text.RegularExpressions;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>
/// What the voice model reads: symbols of sounds, stress and punctuation, with the symbol at which each word starts.
/// </summary>
public sealed partial record Script(string Symbols, int[] WordStarts)
{
    public const string Marks = ",.!?;:";
    public const string Stress = "ˈˌ";

    /// <summary>How espeak-ng's letters are written for the model, in the order in which they are replaced.</summary>
    private static readonly (string From, string To)[] Shared =
    [
        ("a^ɪ", "I"),
        ("a^ʊ", "W"),
        ("e^ɪ", "A"),
        ("o^ʊ", "O"),
        ("ɔ^ɪ", "Y"),
        ("d^ʒ", "ʤ"),
        ("t^ʃ", "ʧ"),
    ];

    private static readonly (string From, string To)[] English =
    [
        .. Shared,
        ("ə^l", "ᵊl"),
        ("n\u0329", "ᵊn"),
        ("\u0329", ""),
        ("^", ""),
        ("ɜːɹ", "ɜɹ"),
        ("ɜː", "ɜɹ"),
        ("ɚɹ", "əɹ"),
        ("ɚ", "əɹ"),
        ("ɐ", "ə"),
        ("r", "ɹ"),
        ("ɾ", "T"),
        ("ʔ", "t"),
        ("ː", ""),
    ];

    private static readonly (string From, string To)[] Spanish = [.. Shared, ("^", "")];

    /// <summary>A word's end at which the voice pauses.</summary>
    [GeneratedRegex(@"(?<mark>[,.!?;:])[""”»)]*$")]
    private static partial Regex Pause { get; }

    /// <summary>What espeak-ng writes before and after a word that it takes for one of another language.</summary>
    [GeneratedRegex(@"\(\p{L}+\)")]
    private static partial Regex LanguageSwitch { get; }

    /// <param name="read">Tells what words sound like, as <see cref="Espeak.Sounds"/> does.</param>
    public static Script Of(IReadOnlyList<string> words, Language language, Func<string, Language, string> read)
    {
        string Symbols(string text) => ToSymbols(read(text, language), language);
        var script = new Script("", []);
        for (var (first, next) = (0, 1); first < words.Count; next++)
        {
            var mark = Pause.Match(words[next - 1]).Groups["mark"];
            if (!mark.Success && next < words.Count)
                continue;

            var stretch = Stretch(
                [.. words.Take(next).Skip(first).Select(word => Readings.Of(word, language))],
                Symbols
            );
            script = script.Then(stretch, mark.Success ? mark.Value : "");
            first = next;
        }
        return script;
    }

    /// <summary>Without a space before it, a b that starts a Spanish line sounds like a p.</summary>
    public Script WithSoftStart(Language language) =>
        language == Language.Spanish && Symbols.StartsWith('b')
            ? new(" " + Symbols, [.. WordStarts.Select(start => start + 1)])
            : this;

    /// <summary>Writes what espeak-ng says for the model.</summary>
    private static string ToSymbols(string sounds, Language language) =>
        (language == Language.Spanish ? Spanish : English).Aggregate(
            LanguageSwitch.Replace(sounds, ""),
            (text, letter) => text.Replace(letter.From, letter.To)
        );

    /// <summary>
    /// Words without a pause between them. How they are said depends on their neighbours, so they are read together.
    /// </summary>
    private static Script Stretch(string[] words, Func<string, string> symbolsOf)
    {
        string Start(int count) => symbolsOf(string.Join(' ', words[..count]));
        var symbols = Start(words.Length);
        return new(symbols, [.. words.Select((_, word) => IndexOf(Start(word).Count(IsSound), symbols))]);
    }

    /// <summary>Where a sound is, or the mark of its stress.</summary>
    private static int IndexOf(int sound, string symbols)
    {
        var index = 0;
        for (var passed = 0; index < symbols.Length - 1 && (passed < sound || symbols[index] == ' '); index++)
            if (IsSound(symbols[index]))
                passed++;
        return index;
    }

    private static bool IsSound(char symbol) => symbol != ' ' && !Stress.Contains(symbol);

    private Script Then(Script next, string mark)
    {
        var start = Symbols.Length == 0 ? "" : Symbols + " ";
        return new(
            start + next.Symbols + mark,
            [.. WordStarts, .. next.WordStarts.Select(word => start.Length + word)]
        );
    }
}
