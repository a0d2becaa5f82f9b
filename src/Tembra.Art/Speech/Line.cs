namespace Tembra.Art.Speech;

/// <summary>Something to say, in both languages. Its texts may use the marks of <see cref="Markup"/>.</summary>
public sealed record Line(string English, string Spanish)
{
    public static readonly Line Empty = new("", "");

    public bool IsEmpty => English.Length == 0 && Spanish.Length == 0;

    /// <summary>The text in one language, marks and all.</summary>
    public string this[Language language] => language == Language.Spanish ? Spanish : English;

    /// <summary>The same text in both languages, such as a numeral or a name.</summary>
    public static Line Both(string text) => new(text, text);

    public static Line Join(params IEnumerable<Line> lines) => lines.Aggregate(Empty, (said, next) => said + next);

    public static Line operator +(Line first, Line second) =>
        new($"{first.English} {second.English}".Trim(), $"{first.Spanish} {second.Spanish}".Trim());

    /// <summary>The text as a caption or a label shows it.</summary>
    public string Shown(Language language) => Markup.Shown(this[language]);

    public override string ToString() => English;
}
