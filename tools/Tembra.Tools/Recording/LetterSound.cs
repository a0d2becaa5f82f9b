using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>How to say a letter's sound by itself.</summary>
/// <param name="Level">Its loudness against speech.</param>
/// <param name="NeedsVowel">It cannot be heard alone, so its phonemes end with a vowel that is then cut short.</param>
public sealed record LetterSound(string Phonemes, double Level = 1, bool NeedsVowel = false)
{
    private const int Holds = 4;
    private const double Hiss = 0.45;

    private static readonly Dictionary<string, LetterSound> English = new()
    {
        ["a"] = new("ae1"),
        ["e"] = new("eh1"),
        ["i"] = new("ih1"),
        ["o"] = new("aa1"),
        ["u"] = new("ah1"),
        ["b"] = Short("b ax"),
        ["c"] = Short("k ax"),
        ["d"] = Short("d ax"),
        ["g"] = Short("g ax"),
        ["h"] = Short("hh ax"),
        ["j"] = Short("jh ax"),
        ["k"] = Short("k ax"),
        ["p"] = Short("p ax"),
        ["q"] = Short("k w ax"),
        ["t"] = Short("t ax"),
        ["ch"] = Short("ch ax"),
        ["w"] = new("w ax"),
        ["y"] = new("y ax"),
        ["x"] = new("k s s", Hiss),
        ["l"] = Held("l"),
        ["m"] = Held("m"),
        ["n"] = Held("n"),
        ["r"] = Held("r"),
        ["v"] = Held("v"),
        ["z"] = Held("z"),
        ["f"] = Held("f", Hiss),
        ["s"] = Held("s", Hiss),
        ["sh"] = Held("sh", Hiss),
        ["th"] = Held("th", Hiss),
    };

    private static readonly Dictionary<string, LetterSound> Spanish = new()
    {
        ["a"] = new("\"a"),
        ["e"] = new("\"e"),
        ["i"] = new("\"i"),
        ["o"] = new("\"o"),
        ["u"] = new("\"u"),
        ["b"] = Short("b e"),
        ["c"] = Short("k e"),
        ["d"] = Short("d e"),
        ["g"] = Short("g e"),
        ["k"] = Short("k e"),
        ["p"] = Short("p e"),
        ["q"] = Short("k e"),
        ["t"] = Short("t e"),
        ["v"] = Short("b e"),
        ["ch"] = Short("tS e"),
        ["ñ"] = Short("J e"),
        ["y"] = Short("jj e"),
        ["ll"] = Short("jj e"),
        ["l"] = new("l l"),
        ["m"] = new("m m"),
        ["n"] = new("n n"),
        ["r"] = new("rr rr"),
        ["f"] = new("f f", Hiss),
        ["j"] = new("x x", Hiss),
        ["s"] = new("s s", Hiss),
        ["z"] = new("s s", Hiss),
    };

    public static LetterSound Of(string letters, Language language) =>
        (language == Language.Spanish ? Spanish : English).GetValueOrDefault(letters)
        ?? throw new RecordingException($"{language} has no sound /{letters}/.");

    private static LetterSound Short(string phonemes) => new(phonemes, NeedsVowel: true);

    private static LetterSound Held(string phoneme, double level = 1) =>
        new(string.Join(' ', Enumerable.Repeat(phoneme, Holds)), level);
}
