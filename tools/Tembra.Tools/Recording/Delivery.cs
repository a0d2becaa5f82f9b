using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>How a line is said. Where the usual way is hard to understand, another is often clear.</summary>
/// <param name="Slowness">How much of the slowing for small children is done, from 0 to 1.</param>
/// <param name="Length">The voice speaks as in a line of at least this many symbols: the longer, the calmer.</param>
public sealed record Delivery(double Slowness, int Length)
{
    private const int Calm = 60;

    /// <summary>The usual way comes first.</summary>
    public static IReadOnlyList<Delivery> All { get; } = [new(1, 0), new(1, Calm), new(0.5, Calm)];

    /// <summary>
    /// An English word alone is slow enough as it is. Slowed down, it loses its first sound: "cake" becomes "take".
    /// </summary>
    public Delivery For(int words, Language language) =>
        words == 1 && language == Language.English ? this with { Slowness = 0 } : this;
}
