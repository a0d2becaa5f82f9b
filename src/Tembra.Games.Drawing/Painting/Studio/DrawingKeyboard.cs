namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Keyboard play on an easel. The brush is seen only while the keyboard is in use and the canvas is open.
/// </summary>
public class DrawingKeyboard : DrawingGameAccessibilityManager
{
    private DrawingScriptReferenceHandler references = null!;

    public DrawingKeyboard() => (SkipsSpentOptions, isAnyColliderObjHasDiffScript) = (true, true);

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj)
        || obj.Get<Tappable>() is { IsOpen: false }
        || obj.Get<StageButton>() is { Interactable: false };

    protected override void OnStart()
    {
        base.OnStart();
        references = World.Find<DrawingScriptReferenceHandler>()!;
        references.AccessibilityPopUpHandler ??= World.Find<AccessibilityPopUpHandler>(includeInactive: true);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isOpen = references.ScreenCameraController.shouldDetectPaintCanvasInput;
        if (!isOpen && tempHighlightedObject == references.brush)
            LetGo();
        references.brush.Active = isOpen && touchAreaPannel is { Active: true };
    }
}

/// <summary>Puts the brush among the things that the arrows reach.</summary>
internal sealed class KeyboardBrush : Component, IKeyboardTarget;
