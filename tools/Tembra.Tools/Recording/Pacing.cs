using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>
/// Slows speech for small children: each sound is lengthened, but only as far as the voice stays clear.
/// Beyond these limits, or with longer pauses, it utters sounds of its own.
/// </summary>
public static class Pacing
{
    /// <summary>Drawn out, they sound like their open neighbours: "six" like "sex", and "bed" like "bad".</summary>
    private const string ShortVowels = "ɪɛ";

    private const string Vowels = "AIOQWYaeiouæɑɐɒɔəɚɛɜɨɪʊʌᵊᵻ";

    /// <param name="Factor">How much longer a symbol gets.</param>
    /// <param name="Limit">The length in frames up to which it does.</param>
    private readonly record struct Stretch(double Factor, double Limit);

    /// <param name="length">A symbol's own length in frames.</param>
    /// <param name="slowness">How much of the slowing is done, from 0 to 1.</param>
    public static double Slowed(char symbol, double length, Language language, double slowness)
    {
        var isSpanish = language == Language.Spanish;
        var stretch = symbol switch
        {
            _ when Script.Marks.Contains(symbol) => new(1, 0),
            ' ' => isSpanish ? new(1.4, 4) : new(2, 5),
            _ when Script.Stress.Contains(symbol) => isSpanish ? new(1.4, 5) : new(2, 5),
            _ when !isSpanish && ShortVowels.Contains(symbol) => new(1.25, 5),
            _ when Vowels.Contains(symbol) => isSpanish ? new(1.4, 6) : new(2, 7),
            _ => isSpanish ? new Stretch(1.2, 4) : new(1.5, 4),
        };
        return double.Lerp(length, Math.Max(length, Math.Min(length * stretch.Factor, stretch.Limit)), slowness);
    }
}
