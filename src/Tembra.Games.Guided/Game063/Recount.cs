namespace Tembra.Games.Guided.Game063;

/// <summary>A child who is asked how many of the fruits are of one kind may touch these once more, to count them.</summary>
public sealed class Recount(StagedRound round, SceneObject[] fruits, IEnumerable<SceneObject> asked) : Component
{
    private readonly HashSet<SceneObject> counted = [];

    /// <summary>She has counted just that kind, and has yet to tell how many there are.</summary>
    public bool IsRight => counted.SetEquals(asked);

    protected override void OnUpdate()
    {
        // The answers come with the question.
        if (round.Right.Object.IsActive && (Pointer.IsDown || Pointer.WentUp))
            counted.UnionWith(fruits.Where(fruit => fruit.Picture().Bounds.Contains(Pointer.Position)));
    }
}
