namespace Tembra.Games.Mechanics;

/// <summary>
/// The arrows reach a placed picture at its container instead of its home, and pass over empty containers.
/// </summary>
public abstract class ContainerKeyboard(FocusRules rules) : StageKeyboard(rules)
{
    protected abstract IReadOnlyList<ContainerScript> Containers { get; }

    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Get<ContainerScript>() is { } container
            ? FunctionForLastOpportunity(container)
            : base.FunctionForIteration(obj) || ContainerOf(obj) is not null;

    protected override void Move(Func<SceneObject?> inGame, Func<SceneObject?> inSettings) =>
        base.Move(() => ThroughContainers(inGame), inSettings);

    /// <summary>Pictures may have multiplied, so the graph is made of whatever is there now.</summary>
    protected override void LayOutGraph(IEnumerable<SceneObject> things)
    {
        var known = things.Where(thing => thing.Get<ContainerScript>() is null).ToLookup(IsOption);
        var pictures = World.FindAll<InteractionManager>().Select(input => input.Owner);
        var places = Containers.Select(container => container.Owner).Where(place => place.IsActive);
        currentChallenge[tempchallengeID] = FocusGraph.FromPositions(
            [.. places, .. known[true], .. pictures],
            known[false]
        );
    }

    /// <summary>Whether a container is passed over: unless the picture in it can be used.</summary>
    private bool FunctionForLastOpportunity(ContainerScript container) =>
        container.FilledObject is not { } picture || base.FunctionForIteration(picture);

    private SceneObject? ContainerOf(SceneObject? picture) =>
        picture is null ? null : Containers.FirstOrDefault(container => container.FilledObject == picture)?.Owner;

    private SceneObject? ThroughContainers(Func<SceneObject?> walk)
    {
        var focus = tempHighlightedObject;
        tempHighlightedObject = ContainerOf(focus) ?? focus;
        var reached = walk();
        tempHighlightedObject = focus;
        return reached?.Get<ContainerScript>()?.FilledObject ?? reached ?? focus;
    }
}
