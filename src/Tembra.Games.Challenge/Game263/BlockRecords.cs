namespace Tembra.Games.Challenge.Game263;

/// <summary>The row of the first challenge.</summary>
/// <param name="TargetObjOppWise">Its slots, in filling order.</param>
public sealed record OppInfoHolder(SceneObject[] TargetObjOppWise)
{
    /// <summary>The ids of the blocks that lie in it.</summary>
    public readonly HashSet<int> IsPlaced = [];
}

/// <summary>The two groups of the second challenge. All lists are by block id.</summary>
public sealed record Opp2Info(SceneObject[] TargetObj_Left, SceneObject[] TargetObj_Right)
{
    public readonly SceneObject?[] PlacedObj_Left = new SceneObject?[TargetObj_Left.Length];
    public readonly SceneObject?[] PlacedObj_Right = new SceneObject?[TargetObj_Right.Length];

    /// <summary>Enters a block in one group only, and gives its place there.</summary>
    public Vector2 Enter(SceneObject block, int id, bool left)
    {
        (PlacedObj_Left[id], PlacedObj_Right[id]) = left ? (block, null) : ((SceneObject?)null, block);
        return (left ? TargetObj_Left : TargetObj_Right)[id].Position;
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
