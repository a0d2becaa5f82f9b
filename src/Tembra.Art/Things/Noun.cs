namespace Tembra.Art.Things;

/// <summary>What a thing is called in one language, in the forms that a spoken line needs.</summary>
public abstract record Noun
{
    /// <summary>The bare word for the picture: "zebra", "milk", "uvas".</summary>
    public required string Name { get; init; }

    public required string Plural { get; init; }

    /// <summary>Whether the word for one picture is already a plural, as "grapes" and "tijeras" are.</summary>
    public required bool IsPlural { get; init; }

    /// <summary>False for "milk" and "grapes": a lesson must not ask how many of them there are.</summary>
    public required bool IsCountable { get; init; }

    /// <summary>"a zebra", "an owl", "some milk"; "una cebra", "un águila", "leche".</summary>
    public abstract string A { get; }

    /// <summary>"the zebra"; "la cebra", "las uvas".</summary>
    public abstract string The { get; }

    /// <summary>"the zebras"; "las cebras".</summary>
    public abstract string ThePlural { get; }

    /// <summary>The name after a number: "zebra" for one, else "zebras".</summary>
    public string For(int count) => count == 1 ? Name : Plural;

    public sealed override string ToString() => Name;
}
