using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>A letter's sound, which the voice cannot say by itself: it is cut out of a word.</summary>
/// <param name="Word">The word's symbols.</param>
/// <param name="Kept">Which of them are kept.</param>
/// <param name="Release">How much of what follows is kept too, in seconds.</param>
/// <param name="Length">How long the sound is held, in seconds, if it can be.</param>
/// <param name="Loudness">Its level against speech.</param>
public sealed record LetterSound(string Word, Range Kept, double Release = 0, double Length = 0, double Loudness = 1)
{
    /// <summary>How loud a hiss is against speech: as loud, it would hurt.</summary>
    private const double Hiss = 0.45;

    private static readonly Dictionary<string, LetterSound> English = new()
    {
        ["a"] = Vowel("ˈæp"),
        ["b"] = Short("bˈut"),
        ["c"] = Short("kˈʌp"),
        ["d"] = Short("dˈʌp"),
        ["e"] = Vowel("ˈɛd"),
        ["f"] = Held("fˈut", Hiss),
        ["g"] = Short("ɡˈut"),
        ["h"] = HeldBetween("ˈɑh hˈɑt", Hiss),
        ["i"] = Vowel("ˈɪs"),
        ["j"] = Short("ʤˈɛt"),
        ["k"] = Short("kˈʌp"),
        ["l"] = Held("lˈɛt"),
        ["m"] = HeldBetween("ˈɪm mˈɪt"),
        ["n"] = HeldBetween("ˈʌn nˈʌt"),
        ["o"] = Vowel("ˈɑd"),
        ["p"] = Short("pˈit"),
        ["r"] = Held("ɹˈɪt"),
        ["s"] = Held("sˈɔl", Hiss),
        ["t"] = Short("tˈʌp"),
        ["u"] = Vowel("ˈʌp"),
        ["v"] = HeldBetween("ˈɪv vˈɪt"),
        ["w"] = Short("wˈOt"),
        ["y"] = Short("jˈut"),
        ["z"] = Held("zˈʌp"),
    };

    private static readonly Dictionary<string, LetterSound> Spanish = new()
    {
        ["a"] = Vowel("ˈaso"),
        ["b"] = Short("bˈuso"),
        ["c"] = Short("kˈe"),
        ["d"] = Short("dˈe"),
        ["e"] = Vowel("ˈepa"),
        ["f"] = Held("fˈota", Hiss),
        ["g"] = Short("ɡˈaso"),
        ["i"] = Vowel("ˈiso"),
        ["j"] = HeldBetween("ˈox xˈota", Hiss),
        ["l"] = HeldBetween("ˈal lˈata"),
        ["m"] = Held("mˈata"),
        ["n"] = Held("nˈata"),
        ["o"] = Vowel("ˈoso"),
        ["p"] = Short("pˈi"),
        ["r"] = Held("rˈata"),
        ["s"] = Held("sˈoko", Hiss),
        ["t"] = Short("tˈe"),
        ["u"] = Vowel("ˈuso"),
        ["v"] = Short("bˈuso"),
        ["z"] = Held("sˈoko", Hiss),
    };

    public static LetterSound Of(string letters, Language language) =>
        (language == Language.Spanish ? Spanish : English).GetValueOrDefault(letters)
        ?? throw new RecordingException($"{language} has no sound /{letters}/.");

    /// <summary>The word's first consonant, with just enough of the vowel to tell which it is.</summary>
    private static LetterSound Short(string word) => new(word, ..1, Release: 0.04);

    private static LetterSound Held(string word, double loudness = 1) =>
        new(word, ..1, Length: 0.35, Loudness: loudness);

    /// <summary>The consonant that ends the first word and starts the second.</summary>
    private static LetterSound HeldBetween(string words, double loudness = 1) =>
        new(words, (words.IndexOf(' ') - 1)..(words.IndexOf(' ') + 2), Length: 0.35, Loudness: loudness);

    private static LetterSound Vowel(string word) => new(word, ..2);
}
