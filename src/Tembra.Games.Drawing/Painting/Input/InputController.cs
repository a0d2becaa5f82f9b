namespace Tembra.Games.Drawing.Painting.Input;

/// <summary>Begins, continues and ends the lines on a canvas, each under an id. Positions are in page units.</summary>
public abstract class InputController : Component
{
    public required CanvasController Canvas;

    private readonly Dictionary<int, BrushContext> contextByLineId = [];

    /// <summary>Lines that were cut at the edge, and go on if the hand comes back.</summary>
    private readonly Dictionary<int, LineConfig> lineTerminated = [];

    private readonly Dictionary<int, Footprint> footprints = [];
    private SnapshotCommand? snapCommand;

    /// <summary>A line has begun.</summary>
    public static event Action? onEnableDrawing;

    /// <summary>A line goes on within the canvas.</summary>
    public static event Action? onUpdateDrawing;

    /// <summary>A line has ended, or the hand is moving outside the canvas.</summary>
    public static event Action? onDisableDrawing;

    public IReadOnlyDictionary<int, BrushContext> ContextByLineId => contextByLineId;

    /// <summary>The last position that any line was given.</summary>
    public Vector2 previousPosition { get; private set; }

    public void BeginLine(LineConfig config, int lineId, bool checkInteraction, Vector2 position)
    {
        if (checkInteraction && DontAllowInteraction(position))
            return;
        EndLine(lineId, position);
        if (!Canvas.isCoordWithinRect(position))
            return;
        if (contextByLineId.Count == 0)
            (snapCommand = new SnapshotCommand(Canvas.UndoManager)).BeforeCommand();

        var context = contextByLineId[lineId] = new BrushContext(Canvas, config, this)
        {
            Footprint = footprints.GetValueOrDefault(lineId),
        };
        Canvas.BackLayerController.OpenLines.Add(context);
        context.ResetBrushContext();
        Extend(context, position, isLast: false);
        onEnableDrawing?.Invoke();
    }

    public void ContinueLine(int lineId, bool checkBounds, Vector2 position)
    {
        var isInside = !checkBounds || Canvas.isCoordWithinRect(position);
        if (lineTerminated.TryGetValue(lineId, out var config))
        {
            if (isInside)
                BeginLine(config, lineId, checkInteraction: false, position);
            else
                onDisableDrawing?.Invoke();
        }
        else if (contextByLineId.TryGetValue(lineId, out var context))
        {
            if (!isInside)
            {
                // Ending at the last position inside would leave a fast hand's line short of the edge.
                EndLine(lineId, EdgeBetween(context.previouPointPosition, position));
                lineTerminated[lineId] = context.LineConfig;
                return;
            }
            Extend(context, position, isLast: false);
            if (checkBounds)
                onUpdateDrawing?.Invoke();
        }
    }

    /// <param name="position">Without one, the line ends where it is.</param>
    public void EndLine(int lineId, Vector2? position = null)
    {
        lineTerminated.Remove(lineId);
        if (!contextByLineId.TryGetValue(lineId, out var context))
            return;
        Extend(context, position ?? context.previouPointPosition, isLast: true);
        contextByLineId.Remove(lineId);
        Canvas.BackLayerController.OpenLines.Remove(context);
        context.ResetBrushContext();
        onDisableDrawing?.Invoke();
    }

    /// <summary>Ends every line where it is, so that all that was drawn is in the picture.</summary>
    public void EndCurrentlyDrawnLine()
    {
        lineTerminated.Clear();
        while (contextByLineId.Count > 0)
            EndLine(contextByLineId.Keys.First());
        foreach (var lineId in footprints.Keys)
            StopTracking(lineId);
    }

    /// <summary>Makes what was drawn since the last call one step of the canvas's history.</summary>
    public void MakeSnapshot()
    {
        if (snapCommand is null || contextByLineId.Count > 0)
            return;
        snapCommand.AfterCommand();
        Canvas.UndoManager.AddNewCommandToHistory(snapCommand);
        snapCommand = null;
    }

    /// <summary>From now on, whatever is drawn under that id can be taken back.</summary>
    protected void Track(int lineId)
    {
        StopTracking(lineId);
        footprints[lineId] = new Footprint(Canvas);
    }

    protected void TakeBack(int lineId)
    {
        EndLine(lineId);
        footprints.GetValueOrDefault(lineId)?.RubOut();
    }

    protected void StopTracking(int lineId)
    {
        if (footprints.Remove(lineId, out var footprint))
            footprint.Dispose();
    }

    protected abstract bool DontAllowInteraction(Vector2 position);

    private void Extend(BrushContext context, Vector2 position, bool isLast)
    {
        context.AddPoint(position);
        context.ApplyFilters(isLast);
        previousPosition = position;
    }

    private Vector2 EdgeBetween(Vector2 inside, Vector2 outside)
    {
        var (way, allowed) = (outside - inside, Canvas.inputBounds.Clamp(outside) - inside);
        return inside + way * Math.Min(way.X == 0 ? 1 : allowed.X / way.X, way.Y == 0 ? 1 : allowed.Y / way.Y);
    }
}
