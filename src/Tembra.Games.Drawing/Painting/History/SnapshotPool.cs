/*
 * Keeps copies of the picture in a ring of slots and puts them back on the canvas. MakeSnapshot
 * moves to the next slot and fills it, while Undo and Redo step the current slot and reset the
 * canvas to the copy that the command hands in. Once the last allowed slot is reached,
 * ReleaseFirstSnapshotSlot must come before the next copy, as SnapshotCommand arranges through
 * UndoManager.
 */
namespace Tembra.Games.Drawing.Painting.History;

/// <summary>One slot of the ring: a whole copy of the picture.</summary>
public sealed class SnapshotData
{
    public SKImage? RenderTexture { get; internal set; }
}

/// <summary>A ring of copies of the picture. Its fixed size is the bound on the memory that undo takes.</summary>
public sealed class SnapshotPool(CanvasController canvas, int historySize)
{
    private readonly SnapshotData[] snapshotHistory =
    [
        .. Enumerable.Range(0, historySize).Select(_ => new SnapshotData()),
    ];

    /// <summary>
    /// Slot of the copy last taken or restored; -1 before the first, so that the first copy lands
    /// in slot 0.
    /// </summary>
    private int snapshotOrderId = -1;

    /// <summary>The last slot that may be filled before the oldest has to be given up.</summary>
    private int maxSnapshotId = historySize - 1;

    public int UndoBackSize { get; private set; }
    public int RedoAheadSize { get; private set; }

    public bool HasUndo => UndoBackSize > 0;
    public bool HasRedo => RedoAheadSize > 0;
    public bool HasFreeSnapshotSlot => snapshotOrderId != maxSnapshotId;
    public bool HasCurrentSnapshotData => snapshotOrderId >= 0;

    public long BytesHeld => snapshotHistory.Sum(slot => slot.RenderTexture?.Info.BytesSize64 ?? 0);

    public SnapshotData? GetCurrentSnapshotData() => HasCurrentSnapshotData ? snapshotHistory[snapshotOrderId] : null;

    public void ResetStatus()
    {
        (UndoBackSize, RedoAheadSize, snapshotOrderId, maxSnapshotId) = (0, 0, -1, historySize - 1);
        foreach (var slot in snapshotHistory)
            Fill(slot, null);
    }

    public SnapshotData? MakeSnapshot()
    {
        if (!HasFreeSnapshotSlot)
        {
            Log.Error("Don't have free snapshot slot, please free one manually");
            return null;
        }
        snapshotOrderId = Around(snapshotOrderId + 1);
        Fill(snapshotHistory[snapshotOrderId], canvas.Snapshot());
        (UndoBackSize, RedoAheadSize) = (UndoBackSize + 1, 0);
        return snapshotHistory[snapshotOrderId];
    }

    public void Undo(SnapshotData? data)
    {
        if (HasUndo)
            StepTo(data, -1);
        else
            Log.Error("don't have undo snapshots");
    }

    public void Redo(SnapshotData? data)
    {
        if (HasRedo)
            StepTo(data, 1);
        else
            Log.Error("don't have redo snapshots");
    }

    /// <summary>
    /// Moves the limit onto the oldest copy, which stays in memory until MakeSnapshot overwrites
    /// it. With three slots filled in order, the limit goes from 2 to 0 and the next copy lands in
    /// slot 0.
    /// </summary>
    public void ReleaseFirstSnapshotSlot() =>
        (maxSnapshotId, UndoBackSize) = (Around(maxSnapshotId + 1), UndoBackSize - 1);

    private static void Fill(SnapshotData slot, SKImage? picture)
    {
        // The slot owns its image, so the old one is disposed before its reference is lost.
        slot.RenderTexture?.Dispose();
        slot.RenderTexture = picture;
    }

    /// <summary>
    /// Adding historySize first keeps a step back from slot 0 in range: with three slots, -1
    /// becomes 2 and 3 becomes 0.
    /// </summary>
    private int Around(int slot) => (slot + historySize) % historySize;

    private void StepTo(SnapshotData? data, int step)
    {
        (UndoBackSize, RedoAheadSize) = (UndoBackSize + step, RedoAheadSize - step);
        snapshotOrderId = Around(snapshotOrderId + step);
        if (snapshotHistory[snapshotOrderId] != data)
            Log.Error("wrong snapshot data here");
        canvas.CanvasCameraController.Reset(data?.RenderTexture);
    }
}
