/*
 * A routine pauses the timeline and resumes it through GoOn after six seconds, unless a tap
 * reaches TakeInputIntro first and does so sooner.
 */
namespace Tembra.Games.Challenge.Game165;

/// <summary>Holds the intro at a pulsing book, until the child taps it or has let some seconds go by.</summary>
public sealed class Game_165_IntroInteraction : Component
{
    private const double LongestWait = 6;

    public required ObjPulse bookPulsing;
    public AudioClip? clickonPlay;

    private Routine? waitingCoroutine;

    public bool IsWaiting => waitingCoroutine is { IsRunning: true } && timelineControl.isTimelinePaused;
    private TimeLineManager timelineControl => Owner.Require<TimeLineManager>();
    private AudioManager audioManagerInstance => Owner.Require<AudioManager>();

    public static void ResetTouchInactivity() => StaticGameValues.StampTouch();

    /// <summary>
    /// The field is not cleared after a wait, so a second call starts nothing: one component waits
    /// once.
    /// </summary>
    public void StartInputWait() =>
        waitingCoroutine ??= StartRoutine(async () =>
        {
            timelineControl.Pause();
            await Delay(LongestWait);
            GoOn();
        });

    public void TakeInputIntro()
    {
        if (!IsWaiting)
            return;
        audioManagerInstance.PlayAudioClip(clickonPlay);
        // Left running, the routine would call GoOn again when its delay ran out.
        waitingCoroutine!.Stop();
        GoOn();
    }

    private void GoOn()
    {
        timelineControl.Play();
        bookPulsing.StopPulsing();
        bookPulsing.Owner.Require<BoxCollider>().Enabled = false;
    }
}
