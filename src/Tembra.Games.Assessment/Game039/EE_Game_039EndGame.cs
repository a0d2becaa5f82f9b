/*
 * Halts the timeline until the treasure is tapped or the countdown runs out. StartInputWait opens
 * the collider, pauses and starts the countdown; both ways out end in PlayOn, which clicks, plays
 * the timeline and closes the collider again. The open collider is itself the sign of waiting, so
 * IsWaiting and TakesTap need no flag of their own.
 */
namespace Tembra.Games.Assessment.Game039;

/// <summary>The treasure, for which the ending waits until it is tapped or five seconds have passed.</summary>
public sealed class EE_Game_039EndGame : InteractionManager
{
    private const double Patience = 5;
    private const float QuietClick = 0.3f;

    public required SceneObject treasureObject;
    public required AudioClip clickonPlay;

    private Routine? waiting;

    public bool IsWaiting => treasureObject.Require<Collider>().Enabled;

    protected override bool TakesTap => IsWaiting;

    private TimeLineManager timelineControl => challengeControllerInstance.timeLineControllerInstance;

    public void StartInputWait()
    {
        treasureObject.Require<Collider>().Enabled = true;
        timelineControl.Pause();
        waiting = After(
            Patience,
            () =>
            {
                GameLog.Write("~~~~~~~~~~~~~~~~~~~~Skipped");
                PlayOn(QuietClick);
            }
        );
    }

    public void TakeInputIntro()
    {
        // A tap while the timeline runs is dropped; otherwise the countdown must be stopped, or it
        // would call PlayOn a second time.
        if (!timelineControl.isTimelinePaused)
            return;
        waiting?.Stop();
        PlayOn(volume: 1);
    }

    public void ResetTouchInactivity() => StaticGameValues.StampTouch();

    protected override void SubmitTap() => TakeInputIntro();

    private void PlayOn(float volume)
    {
        audioManagerInstance.sfxAudioSource?.PlayOneShot(clickonPlay, volume);
        timelineControl.Play();
        treasureObject.Require<Collider>().Enabled = false;
    }
}
