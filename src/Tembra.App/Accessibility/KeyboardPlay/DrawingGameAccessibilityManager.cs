namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Keyboard play of drawing games: Enter takes the brush, the arrows move it and Shift draws. It switches its parent
/// off when created, and the scene switches it on again when the drawing starts.
/// </summary>
public class DrawingGameAccessibilityManager : KeyboardAccessibilityManagerGenericScript
{
    /// <summary>The part of the brush that shows that it is in hand.</summary>
    public const string Marker = "Marker";

    private DrawingScriptReferenceHandler _drawingScriptReference = null!;

    /// <summary>The brush is in hand.</summary>
    public bool IsBrushClicked => initDrag;

    protected override bool CanCarry => TakesInput && Canvas.CheckConditionToMoveBrush();

    private IKeyboardCanvas Canvas => _drawingScriptReference.ScreenCameraController;

    private bool TakesInput => Canvas.shouldDetectPaintCanvasInput;

    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Tag switch
        {
            FocusTags.GreenButton => obj.Get<StageButton>() is not { Interactable: true },
            FocusTags.Brush => !TakesInput,
            _ => base.FunctionForIteration(obj),
        };

    public override void InteractWithDDGameObject()
    {
        base.InteractWithDDGameObject();
        if (IsBrushClicked)
            _drawingScriptReference.AccessibilityPopUpHandler?.RecursivePopUpIntervalMethodCall();
    }

    public override void ActivateAccessibility()
    {
        base.ActivateAccessibility();
        if (TakesInput)
            SetActiveBrush();
    }

    public void SetActiveBrush() => _drawingScriptReference.brush.Active = true;

    public virtual void GreenButtonAction(SceneObject button) => button.Get<StageButton>()?.Click();

    /// <summary>Once something is drawn, any arrow leads to the green button first.</summary>
    protected override SceneObject? Start(bool upwards) =>
        Graph.Objects.FirstOrDefault(obj => obj.Tag == FocusTags.GreenButton && !FunctionForIteration(obj))
        ?? base.Start(upwards);

    protected override void OnCreate()
    {
        base.OnCreate();
        _drawingScriptReference =
            World.Find<DrawingScriptReferenceHandler>()
            ?? throw new InvalidOperationException($"{this} has no canvas.");
        Owner.Parent?.Active = false;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        _drawingScriptReference.brush.Child(Marker)?.Active = IsBrushClicked;
        if (TakesInput && IsBrushClicked)
            Canvas.HandlePointerEventsUsingKeyboard();
    }

    protected override void Submit(SceneObject focus)
    {
        if (focus.Tag == FocusTags.GreenButton)
        {
            Use(focus, GreenButtonAction);
        }
        else if (focus.Tag == FocusTags.Brush)
        {
            UnHighlightSelectedSprite(focus);
            InteractWithDDGameObject();
        }
        else
        {
            base.Submit(focus);
        }
    }

    /// <summary>A step off the canvas is taken back, since a brush out there could never be moved again.</summary>
    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        var before = obj.Position;
        obj.Position = position;
        if (!Canvas.CheckConditionToMoveBrush())
            obj.Position = before;
    }
}
