namespace Tembra.Games.Challenge.Game263;

/// <summary>The row of the first challenge.</summary>
/// <param name="TargetObjOppWise">Its slots, in filling order.</param>
public sealed record OppInfoHolder(SceneObject[] TargetObjOppWise)
{
    /// <summary>The ids of the blocks that lie in it.</summary>
    public readonly HashSet<int> IsPlaced = [];
}

/// <summary>The two groups of the second challenge: their places, and the blocks that lie in them.</summary>
public sealed record Opp2Info(SceneObject[] TargetObj_Left, SceneObject[] TargetObj_Right)
{
    public readonly SceneObject?[] PlacedObj_Left = new SceneObject?[TargetObj_Left.Length];
    public readonly SceneObject?[] PlacedObj_Right = new SceneObject?[TargetObj_Right.Length];

    /// <summary>Enters a block in one group only, and gives the first free place there.</summary>
    public Vector2 Enter(SceneObject block, bool left)
    {
        foreach (var group in (SceneObject?[][])[PlacedObj_Left, PlacedObj_Right])
            group.AsSpan().Replace(block, null);
        var (placed, places) = left ? (PlacedObj_Left, TargetObj_Left) : (PlacedObj_Right, TargetObj_Right);
        var free = Array.IndexOf(placed, null);
        placed[free] = block;
        return places[free].Position;
    }
}

/// <summary>The stack of the fourth challenge.</summary>
/// <param name="TargetObj">Its positions, bottom first.</param>
/// <param name="CompareObj">The name of the block that belongs at each.</param>
public sealed record Opp4Info(SceneObject[] TargetObj, string[] CompareObj)
{
    /// <summary>The blocks on it, bottom first.</summary>
    public readonly List<SceneObject> PlacedObj = [];

    /// <summary>By block id, its home.</summary>
    public Vector2[] InitialPos = [];
}
