namespace Tembra.Art.Things;

public sealed record EnglishNoun : Noun
{
    private const string Uncountable = "some ";

    public required string Article { get; init; }

    public override string A => $"{Article} {Name}";

    public override string The => $"the {Name}";

    public override string ThePlural => $"the {Plural}";

    /// <summary>
    /// Reads "zebra"; "mouse/mice" where the plural is irregular; "some milk" or "some grapes" for what is not
    /// counted; "a unicorn" or "an hour" where spelling misleads about the article.
    /// </summary>
    public static EnglishNoun Parse(string entry)
    {
        var forms = entry.Split('/');
        var (article, name) = forms[0].Split(' ', 2) switch
        {
            [var first and ("a" or "an" or "some"), var rest] => (first, rest),
            _ => ("aeiouX".Contains(entry[0]) ? "an" : "a", forms[0]),
        };
        var countable = !entry.StartsWith(Uncountable, StringComparison.Ordinal);
        return new EnglishNoun
        {
            Article = article,
            Name = name,
            Plural = forms.ElementAtOrDefault(1) ?? (countable ? RegularPlural(name) : name),
            IsCountable = countable,
            IsPlural = !countable && name is [.., not 's', 's'],
        };
    }

    private static string RegularPlural(string name) =>
        name switch
        {
            [.., 's' or 'x' or 'z'] or [.., 'c' or 's', 'h'] => name + "es",
            [.., not ('a' or 'e' or 'o' or 'u'), 'y'] => name[..^1] + "ies",
            _ => name + "s",
        };
}
