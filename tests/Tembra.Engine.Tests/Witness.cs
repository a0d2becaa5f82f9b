/*
 * Turns the hooks of a component into lines of text, so that tests can compare their order. The
 * list belongs to the caller: several witnesses can share one, and a test that does not care
 * passes an empty list.
 */
namespace Tembra.Engine.Tests;

/// <summary>Writes down each hook that it gets, under its object's name.</summary>
internal sealed class Witness(List<string> diary) : Component
{
    /// <summary>
    /// Updates run the given action and are not noted, as they would flood the diary.
    /// </summary>
    public Action? WhenUpdated { get; init; }

    protected override void OnCreate() => Note("create");

    protected override void OnEnable() => Note("enable");

    protected override void OnStart() => Note("start");

    protected override void OnUpdate() => WhenUpdated?.Invoke();

    protected override void OnDisable() => Note("disable");

    protected override void OnDestroy() => Note("destroy");

    protected override void OnPress() => Note("press");

    protected override void OnTap() => Note("tap");

    protected override void OnRelease() => Note("release");

    protected override void OnCancel() => Note("cancel");

    protected override void OnOverlapBegin(Collider other) => Note($"meets {other.Owner.Name}");

    protected override void OnOverlapEnd(Collider other) => Note($"leaves {other.Owner.Name}");

    private void Note(string hook) => diary.Add($"{Owner.Name} {hook}");
}
