namespace Tembra.App.Spares;

/// <summary>Something on the stage that says its piece for the challenge when the child touches it.</summary>
public sealed class ObjectAudioPromptPlayer : Component
{
    /// <summary>One clip for each challenge.</summary>
    public required AudioClip?[] objectAudioClip;

    protected override void OnPress()
    {
        if (
            World.Find<ChallengeController>() is { canStartWaitForAnswer: true } challenges
            && World.Find<CharacterAnimator>()?.characterVoiceAudioSource is { IsPlaying: false } voice
            && objectAudioClip.ElementAtOrDefault(challenges.ChallengeId - 1) is { } clip
        )
            voice.Play(clip);
    }
}
