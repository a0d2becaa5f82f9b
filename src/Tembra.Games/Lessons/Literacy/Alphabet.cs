namespace Tembra.Games.Lessons.Literacy;

/// <summary>A language's letters in the order in which children meet them, and which of them are mixed up.</summary>
public sealed class Alphabet
{
    private static readonly Alphabet EnglishLetters = new()
    {
        InOrder = "abcdefghijklmnopqrstuvwxyz",
        EasyToHard = "osxabcmteprdfhklniugjwzvyq",
        BySound = "msftbpaldnrchgiowevzjkuy",
        SoundAlike = ["ckq", "cs", "gj", "sz", "iy", "ey", "sx", "xz"],
    };

    private static readonly Alphabet SpanishLetters = new()
    {
        InOrder = "abcdefghijklmnñopqrstuvwxyz",
        EasyToHard = "aeioumpsltdnfrbcgvjñzhyqkxw",
        BySound = "aeoiumpsltdnfrbcgvjz",
        NamedAlike = ["bv", "BV"],
        SoundAlike = ["bv", "ckq", "csz", "gj", "iy", "uw", "sx", "jx"],
    };

    private static readonly string[] LookAlike =
    [
        "bdpq",
        "mnuhñ",
        "ijlt",
        "vwy",
        "gqy",
        "ceo",
        "ft",
        "EFLT",
        "MNWÑ",
        "OQCGD",
        "PRB",
        "UVY",
        "KX",
        "IJT",
        "SZ",
    ];

    private Alphabet() { }

    public required string InOrder { get; init; }

    /// <summary>All letters, by how soon their shapes and names are learnt.</summary>
    public required string EasyToHard { get; init; }

    /// <summary>The letters with one plain sound, by how soon that is learnt.</summary>
    public required string BySound { get; init; }

    private string[] SoundAlike { get; init; } = [];

    /// <summary>Letters that many families call by the same name.</summary>
    private string[] NamedAlike { get; init; } = [];

    public static Alphabet Of(Dealer dealer) => dealer.InLanguage(EnglishLetters, SpanishLetters);

    /// <summary>
    /// Whether two letters can stand for the same sound, so that neither is a wrong answer for the other.
    /// </summary>
    public bool MaySoundAlike(char one, char other) => one == other || Together(SoundAlike, one, other);

    /// <summary>Letters that cannot make the given one's sound.</summary>
    public List<char> SoundingUnlike(Dealer dealer, char letter) =>
        dealer.Some(BySound.Where(other => !MaySoundAlike(letter, other)));

    /// <summary>Other letters in the same case, with those that look like it either first or last.</summary>
    public IEnumerable<char> Besides(Dealer dealer, char letter, bool lookAlikesFirst) =>
        dealer
            .Shuffled(char.IsUpper(letter) ? InOrder.ToUpperInvariant() : InOrder)
            .Where(other => other != letter && !Together(NamedAlike, letter, other))
            .OrderBy(other => Together(LookAlike, letter, other) != lookAlikesFirst)
            .Take(Dealer.MostWrongAnswers);

    private static bool Together(string[] sets, char one, char other) =>
        sets.Any(set => set.Contains(one) && set.Contains(other));
}
