/*
 * Holds one list of commands split by a count: those below applied stand, those from it on can be
 * redone. Snapshot commands restore the picture through the SnapshotPool, and Reinit empties pool
 * and list together so that no listed command refers to a cleared slot.
 */
namespace Tembra.Games.Drawing.Painting.History;

/// <summary>The changes made to a picture in order, and how many of them stand.</summary>
public sealed class UndoManager(CanvasController canvas, int historySize)
{
    private readonly List<ICanvasCommand> commandHistory = [];
    private int applied;

    public SnapshotPool SnapshotPool { get; } = new(canvas, historySize);

    public bool HasUndo => applied > 0;
    public bool HasRedo => applied < commandHistory.Count;

    public void Reinit()
    {
        SnapshotPool.ResetStatus();
        commandHistory.Clear();
        applied = 0;
    }

    public void AddNewCommandToHistory(ICanvasCommand command)
    {
        // Undone commands must go before the Add: afterwards, the new command would lie beyond
        // applied and be cut off too.
        RemoveAllSnapshotAfterActive();
        commandHistory.Add(command);
        applied++;
    }

    public void Undo()
    {
        // With three commands standing, this undoes index 2 and leaves applied at 2, where Redo
        // finds the same command.
        if (HasUndo)
            commandHistory[--applied].Undo();
        else
            Log.Warning("don't have undo");
    }

    public void Redo()
    {
        if (HasRedo)
            commandHistory[applied++].Redo();
        else
            Log.Warning("don't have redo");
    }

    public void RemoveAllSnapshotAfterActive() => commandHistory.RemoveRange(applied, commandHistory.Count - applied);

    /// <summary>Forgets the oldest change, to make room for a new one.</summary>
    public void RemoveFirstSnapshotFromHistory()
    {
        if (!commandHistory.OfType<SnapshotCommand>().Any())
        {
            Log.Error("didn't remove any snapshots, probably cause an error here");
            return;
        }
        SnapshotPool.ReleaseFirstSnapshotSlot();
        commandHistory.RemoveAt(0);
        applied = Math.Max(0, applied - 1);
    }
}
