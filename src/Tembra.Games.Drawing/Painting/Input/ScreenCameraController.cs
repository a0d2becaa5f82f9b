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

    /// <summary>In stage pixels. A hand that rests is never quite still.</summary>
    private const float RestReach = 16;

    /// <summary>In seconds. Who draws may pause in the middle of a line.</summary>
    private const double LongestPause = 6;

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

    /// <summary>By finger, where it last did something, and when.</summary>
    private readonly Dictionary<long, (Vector2 Place, double Time)> atWork = [];

    /// <summary>Fingers that came down beside the window, and have drawn on into it.</summary>
    private readonly List<long> comers = [];

    /// <summary>By finger, the way of each that came down before the child may draw, in stage pixels.</summary>
    private readonly Dictionary<long, List<Vector2>> early = [];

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

    /// <summary>A finger that came down elsewhere draws here from now on.</summary>
    /// <param name="way">Where it has drawn already, in stage pixels.</param>
    public void TakeFinger(IReadOnlyList<Vector2> way)
    {
        comers.Add(Pointer.Finger);
        PutDown(way[0]);
        foreach (var position in way.Skip(1))
            ContinueLine(lineByFinger[Pointer.Finger], checkBounds: true, GetWorldPosition(position));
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
        early.Clear();
        atWork.Clear();
        comers.Clear();
    }

    protected override void OnStart()
    {
        CameraSize.Init(Camera, Canvas);
        Canvas.OnPageChange += _ => CameraSize.ResetSize();
    }

    protected override void OnPress() => PutDown(Pointer.StagePosition);

    /// <summary>Each finger draws a line of its own, also beside a hand that rests on the canvas.</summary>
    private void PutDown(Vector2 stagePosition)
    {
        var lineId = MainLine;
        while (lineByFinger.ContainsValue(lineId))
            lineId++;
        lineByFinger[Pointer.Finger] = lineId;
        stagePositions[lineId] = stagePosition;
        if (!shouldDetectPaintCanvasInput)
        {
            early[Pointer.Finger] = [stagePosition];
            return;
        }
        if (Pointer.Finger != Engine.Input.Touch.Mouse)
            Track(lineId);
        Touch(lineId, GetWorldPosition(stagePosition));
    }

    protected override void OnDrag()
    {
        if (Vector2.Distance(atWork.GetValueOrDefault(Pointer.Finger).Place, Pointer.StagePosition) > RestReach)
            atWork[Pointer.Finger] = (Pointer.StagePosition, Clock.Time);
        // Whoever only holds the paper waits, and is to be reminded.
        if (Clock.Time - atWork.GetValueOrDefault(Pointer.Finger).Time < LongestPause)
            StaticGameValues.StampTouch();
        // A hand that only rests there draws nothing.
        if (!shouldDetectPaintCanvasInput || Pointer.IsTap || !early.TryGetValue(Pointer.Finger, out var way))
            return;
        LetGo(Pointer.Finger);
        TakeFinger(way);
    }

    protected override void OnRelease() => LetGo(Pointer.Finger);

    private void LetGo(long finger)
    {
        early.Remove(finger);
        atWork.Remove(finger);
        if (!lineByFinger.Remove(finger, out var lineId))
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
        comers.RemoveAll(finger =>
        {
            var isGone = Pointer.Touches.All(touch => touch.Finger != finger);
            if (isGone)
                LetGo(finger);
            return isGone;
        });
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
        {
            if (Pointer.IsDown && IsFree(Pointer.Target) && Pointer.ObjectAt(Pointer.StagePosition) == Owner)
                TakeFinger([Pointer.StagePosition]);
            return;
        }
        stagePositions[lineId] = Pointer.StagePosition;
        if (early.TryGetValue(Pointer.Finger, out var way))
            way.Add(Pointer.StagePosition);
        else if (isDrawnOnCanvas)
            ContinueLine(lineId, checkBounds: true, GetWorldPosition(Pointer.StagePosition));
        else
            EndLine(lineId);
    }

    /// <summary>
    /// Who sets out from the host, the child or a helper beside the paper draws. A button keeps the finger that pressed it.
    /// </summary>
    private static bool IsFree(SceneObject? pressed) =>
        pressed is null
        || pressed.Get<StageCharacter>() is not null
        || pressed.Get<InteractionManager>() is not null
        || pressed.Get<Tappable>() is not (null or PaintToggle);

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
