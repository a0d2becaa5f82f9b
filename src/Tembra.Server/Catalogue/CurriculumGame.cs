namespace Tembra.Server.Catalogue;

/// <summary>A game's curriculum id is the value of its kind plus its own number.</summary>
public enum GameKind
{
    Core = 0,
    Guided = 10_000,
    CheckUp = 20_000,
    Welcome = 30_000,
}

/// <summary>
/// A game that exists, as the backend needs to know it. Of games for the same age, the first given comes first.
/// </summary>
/// <param name="Scene">The English scene; its Spanish twin has "ESP_" in front.</param>
/// <param name="Name">What the game teaches, as adults read it.</param>
/// <param name="Domain">The broad subject, such as "Mathematics".</param>
/// <param name="Strand">The part of it, such as "Counting".</param>
public sealed record CurriculumGame(GameKind Kind, int Number, string Scene, string Name, string Domain, string Strand)
{
    public int Id => (int)Kind + Number;

    /// <summary>What several strands are listed under; empty when the domain has no such groups.</summary>
    public string StrandGroup { get; init; } = "";

    public int Level { get; init; } = 1;

    /// <summary>Games that name the same lesson practise the same thing, each at its own level.</summary>
    public string Lesson { get; init; } = $"{Number}";

    /// <summary>The age in months at which children typically manage it.</summary>
    public int Months { get; init; }

    /// <summary>The lessons and levels that a child has to have learnt before this one.</summary>
    public IReadOnlyList<(string Lesson, int Level)> After { get; init; } = [];

    /// <summary>Whether what is learnt here has to be learnt again in another language.</summary>
    public bool IsAboutLanguage { get; init; }

    /// <summary>Nothing that a child draws is wrong, so this game is always passed.</summary>
    public bool IsDrawing { get; init; }

    public bool HasSpanish { get; init; } = true;

    /// <summary>Names what is seen on the game's door. It may take a while to find out.</summary>
    public Func<string>? Picture { get; init; }

    /// <summary>Strands of two domains can have the same name.</summary>
    internal (string Domain, string Strand) StrandKey => (Domain, Strand);

    public bool Equals(CurriculumGame? other) => Id == other?.Id;

    public override int GetHashCode() => Id;

    internal bool IsIn(int language) => language != Language.Spanish || HasSpanish;
}

internal static class Language
{
    public const int English = 1;
    public const int Spanish = 2;
}
