using System.Text;
using HarfBuzzSharp;

namespace Tembra.Engine.Drawing.Text;

/// <summary>Names as in a register, "Ángela" before "ben" and "Zoe", on every computer alike.</summary>
public sealed class NameOrder : IComparer<string?>
{
    public static readonly NameOrder Instance = new();

    private NameOrder() { }

    public int Compare(string? x, string? y)
    {
        var byLetters = StringComparer.OrdinalIgnoreCase.Compare(Bare(x), Bare(y));
        return byLetters != 0 ? byLetters : string.CompareOrdinal(x, y);
    }

    /// <summary>The name without its accents.</summary>
    private static string Bare(string? name)
    {
        var letters = new StringBuilder();
        foreach (var rune in (name ?? "").EnumerateRunes())
        {
            var letter = rune.Value;
            while (UnicodeFunctions.Default.TryDecompose(letter, out var plain, out _) && plain != letter)
                letter = plain;
            letters.Append(new Rune(letter));
        }
        return letters.ToString();
    }
}
