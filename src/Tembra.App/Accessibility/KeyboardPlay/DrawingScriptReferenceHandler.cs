namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>What keyboard play needs of a painting canvas.</summary>
public interface IKeyboardCanvas
{
    bool shouldDetectPaintCanvasInput { get; }

    /// <summary>Whether the brush lies on the canvas.</summary>
    bool CheckConditionToMoveBrush();

    /// <summary>One frame of drawing at the brush, which leaves a line while Shift is held.</summary>
    void HandlePointerEventsUsingKeyboard();
}

/// <summary>Ties together the pieces with which a drawing game is played by keyboard.</summary>
public sealed class DrawingScriptReferenceHandler : Component
{
    public required IKeyboardCanvas ScreenCameraController;
    public required DrawingGameAccessibilityManager DrawingGameAccessibilityManager;
    public AccessibilityPopUpHandler? AccessibilityPopUpHandler;

    /// <summary>The cursor on the canvas. It has a marker that shows while it is in hand.</summary>
    public required SceneObject brush;
}
