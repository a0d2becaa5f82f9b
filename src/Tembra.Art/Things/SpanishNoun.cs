namespace Tembra.Art.Things;

public sealed record SpanishNoun : Noun
{
    private const string Stressed = "áéíóú";
    private const string Plain = "aeiou";

    /// <summary>Feminine words that begin with a stressed a, and so take "el" and "un".</summary>
    private static readonly string[] FeminineWithEl = ["agua", "águila", "ala", "ancla", "arpa", "hacha", "hada"];

    public required string Article { get; init; }

    public required bool IsFeminine { get; init; }

    public override string A =>
        Article switch
        {
            "los" => $"unos {Name}",
            "las" => $"unas {Name}",
            _ when !IsCountable => Name,
            "la" => $"una {Name}",
            _ => $"un {Name}",
        };

    public override string The => $"{Article} {Name}";

    public override string ThePlural => $"{Agree("los", "las")} {Plural}";

    /// <summary>"al gato", "a la cebra".</summary>
    public string ToThe => Article == "el" ? $"al {Name}" : $"a {The}";

    /// <summary>The form of a word that agrees with this noun: <c>Agree("Cuántos", "Cuántas")</c>.</summary>
    public string Agree(string masculine, string feminine) => IsFeminine ? feminine : masculine;

    /// <summary>
    /// Reads "la cebra" or "las uvas", and "el robot/robots" where the plural is irregular. "Un elote" can be counted,
    /// also where the English corn cannot.
    /// </summary>
    public static SpanishNoun Parse(string entry, bool countable = true)
    {
        if (entry.StartsWith("un ", StringComparison.Ordinal))
            return Parse($"el {entry[3..]}");
        var forms = entry.Split('/');
        if (forms[0].Split(' ', 2) is not [var article and ("el" or "la" or "los" or "las"), var name])
            throw new FormatException($"\"{entry}\" does not begin with el, la, los or las.");

        var plural = article is "los" or "las";
        return new SpanishNoun
        {
            Article = article,
            Name = name,
            Plural = forms.ElementAtOrDefault(1) ?? (plural || !countable ? name : RegularPlural(name)),
            IsCountable = countable && !plural,
            IsPlural = plural,
            IsFeminine = article is "la" or "las" || FeminineWithEl.Contains(name),
        };
    }

    /// <summary>Noun and adjectives change, and what follows "de" does not: "osos polares", "copos de nieve".</summary>
    private static string RegularPlural(string name)
    {
        var words = name.Split(' ');
        var changing = words.TakeWhile(word => word != "de").Select(PluralOfWord).ToArray();
        return string.Join(' ', changing.Concat(words.Skip(changing.Length)));
    }

    private static string PluralOfWord(string word) =>
        word switch
        {
            [.., var last] when (Plain + Stressed).Contains(last) => word + "s",
            [.., 'z'] => word[..^1] + "ces",
            [.., var vowel, 'n' or 's'] when Stressed.IndexOf(vowel) is >= 0 and var index =>
                $"{word[..^2]}{Plain[index]}{word[^1]}es",
            [.., 's'] => word,
            _ => word + "es",
        };
}
