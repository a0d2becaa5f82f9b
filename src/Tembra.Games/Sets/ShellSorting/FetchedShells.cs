/*
 * Queues pairs of shell and towel that TouchedPairs reports through Put, and works them off from
 * the front in OnUpdate. Fetch is called anew at each update until the arrival removes the pair,
 * so later shells wait. Pressing a queued shell drops its pair, and when dragging is barred the
 * whole queue is dropped.
 */
namespace Tembra.Games.Sets.ShellSorting;

/// <summary>Shells on the sand go to a towel by themselves, one after the other, if the child has touched both.</summary>
public sealed class FetchedShells(TowelController game, IReadOnlyList<TowelShell> onSand) : Component
{
    private readonly List<(TowelShell Shell, SceneObject Towel)> meant = [];

    protected override void OnStart() => Owner.Add(new TouchedPairs(Put));

    protected override void OnUpdate()
    {
        if (!game.canDrag)
            meant.Clear();
        else if (Pointer.WentDown)
            meant.RemoveAll(next => next.Shell.Owner == Pointer.LastTarget);
        else if (meant is [var next, ..] && !Pointer.IsDown && Pointer.TakenByKey is null)
            FetchedAnswers.Fetch(next.Shell.Owner, next.Towel.Position, arrived: () => meant.Remove(next));
    }

    private bool Put(Vector2 thing, Vector2 place)
    {
        if (!game.canDrag || ShellAt(thing) is not { } shell || TowelAt(place) is not { } towel)
            return false;
        // A shell paired again loses its earlier towel and moves to the end of the queue.
        meant.RemoveAll(other => other.Shell == shell);
        meant.Add((shell, towel));
        return true;
    }

    private TowelShell? ShellAt(Vector2 point) =>
        onSand.FirstOrDefault(shell => shell.Owner.IsActive && shell.Owner.Require<HitArea>().Contains(point));

    /// <summary>
    /// A name without an object or hit area yields null, not true, and is passed over.
    /// </summary>
    private static SceneObject? TowelAt(Vector2 point) =>
        TowelShell
            .TowelNames.Select(name => World.FindByName(name))
            .FirstOrDefault(towel => towel?.Get<HitArea>()?.Contains(point) == true);
}
