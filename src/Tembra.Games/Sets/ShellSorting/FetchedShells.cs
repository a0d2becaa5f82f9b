namespace Tembra.Games.Sets.ShellSorting;

/// <summary>
/// A shell on the sand goes to a towel by itself if the child touches one after the other, or pulls from the towel to the
/// shell.
/// </summary>
public sealed class FetchedShells(TowelController game, IReadOnlyList<TowelShell> onSand) : Component
{
    /// <summary>Seconds from one touch to the other.</summary>
    private const double Pairing = 8;

    /// <summary>Of the last touch that moved nothing.</summary>
    private (Vector2 Place, double Time)? touched;

    private readonly List<(TowelShell Shell, SceneObject Towel)> meant = [];

    protected override void OnUpdate()
    {
        if (!game.canDrag)
        {
            meant.Clear();
            return;
        }
        if (Pointer.WentDown)
            meant.RemoveAll(next => next.Shell.Owner == Pointer.LastTarget);
        if (Pointer.WentUp)
            Pair();
        if (meant is [var next, ..] && !Pointer.IsDown && Pointer.TakenByKey is null)
            FetchedAnswers.Fetch(next.Shell.Owner, next.Towel.Position, arrived: () => meant.Remove(next));
    }

    private void Pair()
    {
        var (from, to) = (Pointer.PressedAt, Pointer.Position);
        if (ShellAt(from) == ShellAt(to) && TowelAt(from) == TowelAt(to))
        {
            var isPaired =
                touched is { } first
                && Clock.Time - first.Time < Pairing
                && (Add(first.Place, to) || Add(to, first.Place));
            touched = isPaired ? null : (to, Clock.Time);
            return;
        }
        touched = null;
        // What already lies there has been carried off.
        if (Pointer.LastTarget?.Get<TowelShell>() is null)
            Add(to, from);
    }

    private bool Add(Vector2 thing, Vector2 place)
    {
        if (ShellAt(thing) is not { } shell || TowelAt(place) is not { } towel)
            return false;
        meant.RemoveAll(other => other.Shell == shell);
        meant.Add((shell, towel));
        return true;
    }

    private TowelShell? ShellAt(Vector2 point) =>
        onSand.FirstOrDefault(shell => shell.Owner.IsActive && shell.Owner.Require<HitArea>().Contains(point));

    private static SceneObject? TowelAt(Vector2 point) =>
        TowelShell
            .TowelNames.Select(name => World.FindByName(name))
            .FirstOrDefault(towel => towel?.Get<HitArea>()?.Contains(point) == true);
}
