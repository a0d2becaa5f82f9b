namespace Tembra.Games.Challenge.Game630;

/// <summary>A fish and what it says.</summary>
public sealed record FishData(SceneObject FishObject, AudioClip FishAudioClip);

/// <summary>The child finds the picture for a sentence, and may tap the fish to hear them speak.</summary>
public sealed class Override_Game_630ChallangeController : ChallengeTapController
{
    private const double SentenceInTime = 0.3;
    private const double SentenceOutTime = 0.4;

    public required SceneObject sentenceObject;

    /// <summary>By challenge.</summary>
    public required Sprite[] sentenceSprite;
    public required FishData[] FishObjects;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { Cheer = Cheer.Sparkle | Cheer.Reward };

    public void FishInteractionDone(SceneObject Fish)
    {
        Hush();
        int fish = Array.FindIndex(FishObjects, entry => entry.FishObject == Fish);
        if (fish < 0)
            return;
        var voice = FishObjects[fish].FishAudioClip;
        audioManagerInstance.PlayAudioClipForLipSync(voice);
        After(voice.Length, UpdateCanStartWaitForAnswer);
    }

    public void FadeMiddleSentence() => Fade(sentenceObject, 0, SentenceOutTime);

    protected override void OnChallengeStarting(int challenge)
    {
        sentenceObject.Picture().Sprite = sentenceSprite[challenge - 1];
        Fade(sentenceObject, 1, SentenceInTime);
    }

    protected override void AnswerHostTap()
    {
        Hush();
        base.AnswerHostTap();
    }

    protected override void OnAnswer(Answer answer)
    {
        audioManagerInstance.altCharacterAudioSource?.Stop();
        ResetAllOptionsRotations();
    }

    protected override void OnChallengeEnding(int challenge) => FadeMiddleSentence();

    private void ResetAllOptionsRotations() => Wiggles.StopAll();

    /// <summary>Silences whoever is speaking, for another to take over.</summary>
    private void Hush()
    {
        PauseTimeline();
        audioManagerInstance.altCharacterAudioSource?.Stop();
    }

    /// <summary>
    /// Unless an answer or a prompt has taken over meanwhile, which the idle prompt must not cut short.
    /// </summary>
    private void UpdateCanStartWaitForAnswer()
    {
        if (!timeLineControllerInstance.isTimelinePaused || !StaticGameValues.CanClickGameOptions)
            return;
        StaticGameValues.StampTouch();
    }
}
