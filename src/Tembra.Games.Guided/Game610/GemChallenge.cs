namespace Tembra.Games.Guided.Game610;

/// <summary>What is on the stage for one challenge of the gem game.</summary>
public sealed record GemChallenge
{
    /// <summary>The cave's numeral, and then its gems.</summary>
    public required IReadOnlyList<SceneObject> InCave { get; init; }

    /// <summary>The missing gems, while the game still gives them away.</summary>
    public required IReadOnlyList<SceneObject> UnderneathCave { get; init; }
    public required SceneObject BelowParent { get; init; }

    /// <summary>The numeral of the whole, and then all its gems; none in the first challenge.</summary>
    public required IReadOnlyList<SceneObject> Below { get; init; }
}
