namespace Tembra.Games.Assessment.Game921;

/// <summary>Says the opportunity's clip when its object is pressed while the game waits for the child.</summary>
public sealed class PlaySoundClip : Component, IKeyboardTarget
{
    public required AudioSource characterAudioSource;

    /// <summary>By opportunity, unless the first serves them all.</summary>
    public required AudioClip?[] pickUpAudioClip;
    public bool useOneClipForAllOpp;

    private static ChallengeController Game => World.Find<ChallengeController>()!;

    public void Press()
    {
        if (StaticGameValues.CanClickGameOptions && Game.timeLineControllerInstance.isTimelinePaused)
            PlayPickUpAndDropAudio();
    }

    protected override void OnPress() => Press();

    private void PlayPickUpAndDropAudio()
    {
        if (pickUpAudioClip.ElementAtOrDefault(useOneClipForAllOpp ? 0 : Game.ChallengeId - 1) is not { } clip)
            return;
        characterAudioSource.Stop();
        characterAudioSource.PlayOneShot(clip);
    }
}
