namespace Tembra.Games.Drawing.Studio;

/// <summary>
/// A drawing game whose canvas takes a line anywhere, but in which only a line within the drawing area is heard, and
/// wakes the green button.
/// </summary>
public abstract class DrawingAreaController : DrawingChallengeController
{
    /// <summary>The drawing area: the canvas's input box as the scene made it, in page units.</summary>
    private Bounds drawingAudioBounds;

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
        (drawingAudioBounds, sound) = (canvasController.inputBounds, Owner.Require<DrawingSound>());
        base.OnStart();
    }

    private bool ShouldPlayAudio() =>
        sound.playAudio = drawingAudioBounds.Contains(screenCameraController.previousPosition);
}
