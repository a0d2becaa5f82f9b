namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Reminds a keyboard player how to play, with a picture that shows for a while and keeps coming back.
/// </summary>
public sealed class AccessibilityPopUpHandler : Component
{
    private const int Carrying = 0;
    private const int Drawing = 1;
    private const int Otherwise = 2;

    public required SpriteRenderer targetPopUp;

    /// <summary>Shown while something is carried, while the brush is in hand, and otherwise, in that order.</summary>
    public required IReadOnlyList<Sprite> spriteData;

    /// <summary>Seconds for which a hint shows.</summary>
    public float popupTimeOut = 6;

    /// <summary>Seconds from one showing to the next.</summary>
    public float popupIntervalTimeOut = 20;

    private Routine? _activeCoroutine;
    private Routine? _activeLoopCoroutine;
    private DrawingScriptReferenceHandler? _drawingScriptReference;
    private KeyboardAccessibilityManagerGenericScript? _keyboardAccessibilityManagerGenericScript;

    /// <summary>Shows the hint that suits the moment, and starts the interval afresh.</summary>
    public void RecursivePopUpIntervalMethodCall()
    {
        DeactivatePopUp();
        if (_drawingScriptReference is { DrawingGameAccessibilityManager.IsBrushClicked: true })
            ShowDrawingPopUp();
        else if (_keyboardAccessibilityManagerGenericScript?.InItDragTrueCondition() == true)
            ShowDragDropPopUp();
        else
            ShowOptionSelectionPopUp();

        _activeLoopCoroutine?.Stop();
        _activeLoopCoroutine = IsLive ? After(popupIntervalTimeOut, RecursivePopUpIntervalMethodCall) : null;
    }

    /// <summary>For what is in hand, which waits for a place to be selected.</summary>
    public void ShowOptionSelectionPopUp() => ShowPopUp(Carrying);

    public void ShowDrawingPopUp() => ShowPopUp(Drawing);

    /// <summary>For free hands, with the whole way from taking a thing to letting it go.</summary>
    public void ShowDragDropPopUp() => ShowPopUp(Otherwise);

    public void ShowPopUp(int popUpIndex)
    {
        if (spriteData.ElementAtOrDefault(popUpIndex) is not { } picture)
        {
            Log.Error($"Invalid pop-up index {popUpIndex} or missing sprite data.");
            return;
        }
        targetPopUp.Sprite = picture;
        targetPopUp.Owner.Active = true;
        _activeCoroutine?.Stop();
        _activeCoroutine = After(popupTimeOut, DeactivatePopUp);
    }

    public void DeactivatePopUp()
    {
        targetPopUp.Owner.Active = false;
        _activeCoroutine?.Stop();
    }

    protected override void OnCreate()
    {
        _drawingScriptReference = World.Find<DrawingScriptReferenceHandler>();
        _keyboardAccessibilityManagerGenericScript = World.Find<KeyboardAccessibilityManagerGenericScript>();
    }

    protected override void OnEnable() => RecursivePopUpIntervalMethodCall();

    protected override void OnDisable()
    {
        CancelCalls();
        DeactivatePopUp();
    }
}
