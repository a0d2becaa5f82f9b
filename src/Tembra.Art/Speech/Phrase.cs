using System.Security.Cryptography;
using System.Text;

namespace Tembra.Art.Speech;

/// <summary>One sentence in one voice. Each is recorded once, and shared by all the lines that hold it.</summary>
public sealed record Phrase(string Text, Language Language, Speaker Speaker)
{
    public const string Folder = "voice";

    /// <summary>The file's comment that holds when each word starts, in hundredths of a second.</summary>
    public const string WordTimesTag = "WORDS";

    private const int HashBytes = 6;

    public string AssetPath =>
        $"{Folder}/{(Language == Language.Spanish ? "es" : "en")}/"
        + $"{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{Speaker}:{Text}")), 0, HashBytes)}.opus";

    public static IEnumerable<Phrase> Of(Line line, Language language, Speaker speaker = Speaker.Narrator) =>
        Markup.Phrases(line[language]).Select(text => new Phrase(text, language, speaker));
}
