using System.Text.RegularExpressions;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>
/// How words are read that espeak-ng would misread: as another spelling, or in brackets as sounds in its own alphabet.
/// A word that is read in two ways has its rarer reading marked in the line.
/// </summary>
public static partial class Readings
{
    private static readonly Dictionary<string, string> English = new()
    {
        ["brr"] = "burr",
        ["buoys"] = "[[b'u:i:z]]",
        ["eggplant"] = "[['Egplant]]",
        ["eggplants"] = "[['Egplants]]",
        ["close"] = "[[kl'oUz]]",
        ["envelope"] = "[['Env@l,oUp]]",
        ["err"] = "[['3:]]",
        ["hexagon"] = "[[h'Eks@g,0n]]",
        ["hexagons"] = "[[h'Eks@g,0nz]]",
        ["hooray"] = "[[hUr'eI]]",
        ["house"] = "[[h'aUs]]",
        ["iguana"] = "[[Igw'0n@]]",
        ["kangaroo"] = "[[k,aNg@r'u:]]",
        ["live"] = "[[l'Iv]]",
        ["lives"] = "[[l'Ivz]]",
        ["log"] = "[[l'0g]]",
        ["octagon"] = "[['0kt@g,0n]]",
        ["octopuses"] = "[['0kt@p@sI#z]]",
        ["pentagon"] = "[[p'Ent@g,0n]]",
        ["pentagons"] = "[[p'Ent@g,0nz]]",
        ["piñata"] = "[[pInj'0t#@]]",
        ["qaro"] = "[[k'A:roU]]",
        ["rhombuses"] = "[[r'0mb@sI#z]]",
        ["scissors"] = "[[s'Iz3z]]",
        ["shone"] = "[[S'oUn]]",
        ["tulip"] = "[[t'u:lIp]]",
        ["tulips"] = "[[t'u:lIps]]",
        ["use"] = "[[j'u:z]]",
        ["uses"] = "[[j'u:zI#z]]",
        ["woof"] = "[[w'Uf]]",
        ["zuvo"] = "[[z'u:voU]]",
    };

    private static readonly Dictionary<string, string> Spanish = new()
    {
        ["bee"] = "[[b'e:]]",
        ["entres"] = "éntres",
        ["hámster"] = "jámster",
        ["mu"] = "[[m'u:]]",
        ["muu"] = "[[m'u:]]",
        ["picnic"] = "pícnic",
        ["pretzels"] = "prétsels",
        ["ser"] = "sér",
        ["uh"] = "[['u:]]",
        ["wrenli"] = "renli",
    };

    /// <summary>The letters that are also words, and so lose their stress among others.</summary>
    private static readonly Dictionary<string, string> EnglishLetters = new() { ["A"] = "[['eI]]", ["I"] = "[['aI]]" };

    private static readonly Dictionary<string, string> SpanishLetters = new()
    {
        ["A"] = "[['a]]",
        ["E"] = "[['e]]",
        ["I"] = "[['i]]",
        ["O"] = "[['o]]",
        ["R"] = "erre",
        ["U"] = "[['u]]",
        ["V"] = "uve",
        ["W"] = "doble [['u]]",
        ["Y"] = "i griega",
    };

    [GeneratedRegex(@"[\p{L}'’]+")]
    private static partial Regex Letters { get; }

    /// <summary>A word of a line, with its marks and punctuation, as espeak-ng is to read it.</summary>
    public static string Of(string word, Language language)
    {
        var isSpanish = language == Language.Spanish;
        var (words, names) = isSpanish ? (Spanish, SpanishLetters) : (English, EnglishLetters);
        if (Markup.Mark.Match(word) is not { Success: true } mark)
            return Letters.Replace(word, part => words.GetValueOrDefault(part.Value.ToLowerInvariant(), part.Value));

        var letter = mark.Groups["letter"].Value.ToUpperInvariant();
        var said =
            letter.Length > 0 ? names.GetValueOrDefault(letter, letter) : Of(mark.Groups["said"].Value, language);
        return word[..mark.Index] + said + word[(mark.Index + mark.Length)..];
    }
}
