namespace Tembra.Games.Drawing.Studio;

/// <summary>
/// A drawing game whose canvas takes a line anywhere, but in which only a line within the drawing area is heard, and
/// wakes the green button.
/// </summary>
public abstract class DrawingAreaController : DrawingChallengeController
{
    /// <summary>The drawing area of the canvas in use: its input box as the scene made it, in page units.</summary>
    private Bounds drawingAudioBounds;

    /// <summary>The canvas of that area. One that is hidden at first is made only when it is shown.</summary>
    private CanvasController? measuredCanvas;

    private DrawingSound sound = null!;

    protected override bool LineWakesButton => isPromptFinished || ChallengeId > 1;
    protected override float WaitingAlpha => FaintAlpha;
    protected override float SpentAlpha => FaintAlpha;
    protected override Vector2? RewardPlace => screenCameraController.Owner.Position;

    /// <summary>The first touch of the drawing area in an opportunity.</summary>
    protected virtual void OnAreaTouched() { }

    protected sealed override void DrawingStarted()
    {
        if (!ShouldPlayAudio())
            return;
        var isFirst = !_isDrawingStarted;
        base.DrawingStarted();
        if (isFirst && !challengeCompleted)
            OnAreaTouched();
    }

    protected sealed override void DrawingContinue()
    {
        if (ShouldPlayAudio() && !_isDrawingStarted)
            DrawingStarted();
    }

    protected override void OnStart()
    {
        sound = Owner.Require<DrawingSound>();
        MeasureCanvas();
        base.OnStart();
    }

    private void MeasureCanvas()
    {
        if (measuredCanvas != canvasController && canvasController.inputBounds.Width > 0)
            (measuredCanvas, drawingAudioBounds) = (canvasController, canvasController.inputBounds);
    }

    private bool ShouldPlayAudio()
    {
        MeasureCanvas();
        return sound.playAudio = drawingAudioBounds.Contains(screenCameraController.previousPosition);
    }
}
