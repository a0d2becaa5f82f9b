/*
 * Joins a game of one drawing to the challenge flow. The timeline is paused once the intro ends,
 * and the drawing audio's end event, heard only while this is enabled, starts the ending.
 */
namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// The flow of a game of one drawing: after the intro the timeline rests, and the drawing's audio leads.
/// </summary>
public sealed class SingleDrawingController : ChallengeController
{
    protected override bool RunsIdleClock => false;

    public override void IntroFinished()
    {
        PauseTimeline();
        uniGameControllerInstance.UpdateChallenge();
    }

    public override void StartChallenge() => AcceptOptionInput();

    public override void PlayHostPrompt()
    {
        // The static Instance can outlast its component, so IsAlive is checked too. Until
        // PlayIntroAudio has set isIntroStarted, a request does nothing.
        if (PaintManager.Instance is { isIntroStarted: true, drawingAudioManager: { } audio } tools && tools.IsAlive())
            audio.PromptRepeat();
    }

    public override void StartEndGameAnimation()
    {
        challengeCompleted = true;
        Celebrate();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        DrawingAudioManager.onDrawingGameEnd += GameController.CallOnEndAnimStartDelegate;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // The event is static, so a handler not removed here would stay on it.
        DrawingAudioManager.onDrawingGameEnd -= GameController.CallOnEndAnimStartDelegate;
    }
}
