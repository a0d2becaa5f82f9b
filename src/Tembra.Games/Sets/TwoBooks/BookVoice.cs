namespace Tembra.Games.Sets.TwoBooks;

/// <summary>
/// Holds what a controller speaks beside the timeline while the child is called, or has pressed the stop sign.
/// </summary>
public sealed class BookVoice : Component
{
    private AudioSource? Voice => World.Find<AudioManager>()?.altCharacterAudioSource;

    public void StopAudioPlaying() => Voice?.Pause();

    public void StopAudioResumed() => Voice?.Resume();

    protected override void OnEnable()
    {
        GameInactivityController.gamePauseDelegate += StopAudioPlaying;
        StopButtonController.stopButtonGamePauseDelegate += StopAudioPlaying;
        GameInactivityController.gameResumeDelegate += StopAudioResumed;
        StopButtonController.stopButtonGameResumeDelegate += StopAudioResumed;
    }

    protected override void OnDisable()
    {
        GameInactivityController.gamePauseDelegate -= StopAudioPlaying;
        StopButtonController.stopButtonGamePauseDelegate -= StopAudioPlaying;
        GameInactivityController.gameResumeDelegate -= StopAudioResumed;
        StopButtonController.stopButtonGameResumeDelegate -= StopAudioResumed;
    }
}
