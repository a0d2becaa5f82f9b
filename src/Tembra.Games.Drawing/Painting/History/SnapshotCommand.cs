namespace Tembra.Games.Drawing.Painting.History;

/// <summary>A change to the picture that can be taken back.</summary>
public interface ICanvasCommand
{
    void BeforeCommand();

    void AfterCommand();

    void Undo();

    void Redo();
}

/// <summary>A change that is remembered as the whole picture before it and after it.</summary>
public sealed class SnapshotCommand(UndoManager undoManager) : ICanvasCommand
{
    private SnapshotData? stateBefore;
    private SnapshotData? stateAfter;

    private SnapshotPool Pool => undoManager.SnapshotPool;

    public void BeforeCommand() => stateBefore = Pool.GetCurrentSnapshotData() ?? Pool.MakeSnapshot();

    public void AfterCommand()
    {
        if (!Pool.HasFreeSnapshotSlot)
            undoManager.RemoveFirstSnapshotFromHistory();
        stateAfter = Pool.MakeSnapshot();
    }

    public void Undo() => Pool.Undo(stateBefore);

    public void Redo() => Pool.Redo(stateAfter);
}
