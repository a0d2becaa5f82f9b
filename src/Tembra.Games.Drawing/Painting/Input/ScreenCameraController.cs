namespace Tembra.Games.Drawing.Painting.Input;

/// <summary>
/// The window through which a child sees the canvas and draws on it, with a finger, the mouse or the keyboard's brush.
/// Its object's collider is the window's shape.
/// </summary>
public sealed class ScreenCameraController : InputController, IKeyboardCanvas
{
    /// <summary>The line of the keyboard, and of the mouse or the first finger.</summary>
    private const int MainLine = 0;

    private const float WheelZoomSize = 940;

    public required LineConfig LineConfig;
    public required CanvasCamera Camera;
    public CameraSizeHandler CameraSize = new();
    public bool ZoomOnMouseScroll;

    /// <summary>The keyboard's brush.</summary>
    public SceneObject? brush;

    /// <summary>The canvas has been touched since a game last cleared this.</summary>
    public bool isDrawnOnCanvas;

    private readonly Dictionary<long, int> lineByFinger = [];
    private readonly Dictionary<int, Vector2> stagePositions = [];

    /// <summary>When the keyboard last drew; negative while it has no line.</summary>
    private long lastKeyboardFrame = -1;

    /// <summary><see cref="isDrawnOnCanvas"/> has turned true.</summary>
    public static event Action? OnCanvasTouched;

    /// <summary>Whether the child may draw. Clearing it ends the lines under way.</summary>
    public bool shouldDetectPaintCanvasInput
    {
        get;
        set
        {
            if (!(field = value))
                EndCurrentlyDrawnLine();
        }
    } = true;

    private Vector2? BrushPosition => brush is null ? null : Canvas.Owner.ToLocal(brush.Position);

    public void ToggleCanVasInputDetection(bool isOn) => shouldDetectPaintCanvasInput = isOn;

    /// <summary>The point of the page under a stage pixel.</summary>
    public Vector2 GetWorldPosition(Vector2 stagePosition) =>
        Canvas.Owner.ToLocal(Engine.Drawing.Camera.StageToWorld(stagePosition));

    public bool CheckConditionToMoveBrush() =>
        BrushPosition is { } position && Canvas.isCoordWithinRect(position) && !DontAllowInteraction(position);

    public void HandlePointerEventsUsingKeyboard()
    {
        if (BrushPosition is not { } position)
            return;
        var isDrawing = Keyboard.Modifiers.HasFlag(Modifiers.Shift);
        if (isDrawing || KeyboardDrag.IsSteering)
            StaticGameValues.StampTouch();

        var isOtherKey = Keyboard.Strokes.Count > 0 && !KeyboardDrag.IsSteering && Keyboard.AnyWentDown;
        if (!isDrawing || isOtherKey)
        {
            if (lastKeyboardFrame >= 0)
                EndLine(MainLine, position);
            lastKeyboardFrame = -1;
            return;
        }
        if (lastKeyboardFrame < 0)
            Touch(MainLine, position);
        else
            ContinueLine(MainLine, checkBounds: true, position);
        lastKeyboardFrame = Clock.Frame;
    }

    internal Vector2 StagePositionOf(int lineId) => stagePositions.GetValueOrDefault(lineId);

    protected override bool DontAllowInteraction(Vector2 position) =>
        !Owner.Require<Collider>().Contains(Canvas.Owner.ToWorld(position));

    protected override void OnCreate() => Owner.Require<Collider>().TakesManyFingers = true;

    protected override void OnEnable() => Pointer.Moved += HandleMouseEvents;

    protected override void OnDisable()
    {
        Pointer.Moved -= HandleMouseEvents;
        if (Canvas.BackLayerController.IsAlive())
            EndCurrentlyDrawnLine();
        lineByFinger.Clear();
    }

    protected override void OnStart()
    {
        CameraSize.Init(Camera, Canvas);
        Canvas.OnPageChange += _ => CameraSize.ResetSize();
    }

    /// <summary>Each finger draws a line of its own, also beside a hand that rests on the canvas.</summary>
    protected override void OnPress()
    {
        var lineId = MainLine;
        while (lineByFinger.ContainsValue(lineId))
            lineId++;
        lineByFinger[Pointer.Finger] = lineId;
        stagePositions[lineId] = Pointer.StagePosition;
        if (!shouldDetectPaintCanvasInput)
            return;
        if (Pointer.Finger != Engine.Input.Touch.Mouse)
            Track(lineId);
        Touch(lineId, GetWorldPosition(Pointer.StagePosition));
    }

    protected override void OnDrag() => StaticGameValues.StampTouch();

    protected override void OnRelease()
    {
        if (!lineByFinger.Remove(Pointer.Finger, out var lineId))
            return;
        EndLine(lineId);
        StopTracking(lineId);
    }

    protected override void OnCancel()
    {
        if (lineByFinger.TryGetValue(Pointer.Finger, out var lineId))
            TakeBack(lineId);
        OnRelease();
    }

    protected override void OnUpdate()
    {
        if (ZoomOnMouseScroll && Pointer.Wheel.Y != 0 && Pointer.Hovered == Owner)
        {
            CameraSize.SetCameraNewOrthoSize(WheelZoomSize);
            CameraSize.CheckBounds();
        }

        // The brush was put down with Shift still held.
        if (lastKeyboardFrame >= 0 && Clock.Frame > lastKeyboardFrame + 1)
        {
            lastKeyboardFrame = -1;
            EndLine(MainLine);
        }
        CameraSize.Update();
    }

    /// <summary>Every step counts, of which a fast hand makes several in a frame.</summary>
    private void HandleMouseEvents()
    {
        if (!lineByFinger.TryGetValue(Pointer.Finger, out var lineId))
            return;
        stagePositions[lineId] = Pointer.StagePosition;
        if (isDrawnOnCanvas)
            ContinueLine(lineId, checkBounds: true, GetWorldPosition(Pointer.StagePosition));
        else
            EndLine(lineId);
    }

    /// <summary>What begins on the margin of the window begins where the page takes it.</summary>
    private void Touch(int lineId, Vector2 position)
    {
        position = Canvas.inputBounds.Clamp(position);
        StaticGameValues.StampTouch();
        if (!isDrawnOnCanvas)
        {
            isDrawnOnCanvas = true;
            OnCanvasTouched?.Invoke();
        }
        EndLine(lineId);
        BeginLine(LineConfig, lineId, checkInteraction: true, position);
    }
}
