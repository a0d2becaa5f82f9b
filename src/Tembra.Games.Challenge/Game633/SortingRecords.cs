namespace Tembra.Games.Challenge.Game633;

/// <summary>The category of a thing to sort, or of a ribbon. Every list by category is read with it.</summary>
public sealed class Game_633_CateogaryType : Component
{
    public required int ObjType { get; init; }

    public static int Of(SceneObject thing) => thing.Require<Game_633_CateogaryType>().ObjType;
}

/// <summary>What lights up in one category, and the badge that it earns.</summary>
/// <param name="GridHighlights">By slot.</param>
public sealed record HiglightData(
    SceneObject[] GridHighlights,
    SceneObject circleHighlight,
    SceneObject Header,
    SceneObject badge,
    ParticleEmitter sunburst
);

/// <summary>The slots of one category, in the order in which they fill.</summary>
public sealed record GridObjPositions(GridData[] gridData);

public sealed class GridData(Vector2 objPositions)
{
    public readonly Vector2 objPositions = objPositions;
    public bool isTaken;
}

/// <summary>A thing that is in the tray at the start.</summary>
public sealed record DragTrayData(SceneObject dragTrayObj);
