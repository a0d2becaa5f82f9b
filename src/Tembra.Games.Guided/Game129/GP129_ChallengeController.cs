namespace Tembra.Games.Guided.Game129;

/// <summary>
/// What the host says after a wrong answer in one challenge, and for how many seconds the game waits for it.
/// </summary>
public sealed record IncorrectAnimController(AudioClip incorrectAudio, float incorrectAnimWaitTime);

/// <summary>
/// The options are figures that walk. A wrong one fades away while the host speaks, and then comes back.
/// </summary>
public sealed class GP129_ChallengeController : ChallengeController
{
    private const double Beat = 0.5;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<IncorrectAnimController> incorrectAnimController;

    /// <summary>By challenge: what is true of the figure that the child has just tapped.</summary>
    public required IReadOnlyList<AudioClip> corrections;

    public override PlayRules PlayRules { get; } =
        PlayRules.Forgiving with
        {
            FeedbackDelay = Beat,
            CelebrationTrigger = "S_Celebration",
        };
    protected override bool MistakesEndChallenge => false;

    private IncorrectAnimController? Reply => incorrectAnimController.ElementAtOrDefault(ChallengeId - 1);

    public void InitiateWalk(bool isStart)
    {
        foreach (var option in Options)
            Trigger(option.interactionObject, isStart ? "IdleToWalk" : "WalkToIdle");
    }

    public void ResetTimeline() => Run(() => HoldTimeline(Beat));

    public void PlayIncorrectClip() =>
        Run(() =>
            HoldWhileSpeaking(
                () => audioManagerInstance.PlayCharAudioSourceClip(Reply?.incorrectAudio),
                Reply?.incorrectAnimWaitTime ?? 0
            )
        );

    protected override void OnStart()
    {
        base.OnStart();
        ShowFrontAvatar();
        PlayAvatarAnimation("S_Idle");
    }

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        if (answer.IsCorrect)
            return;
        Trigger(answer.Object, "FadeOutObject");
        var correction = corrections[ChallengeId - 1];
        await HoldWhileSpeaking(() => audioManagerInstance.PlayAudioClipForLipSync(correction), correction.Length);
        Trigger(answer.Object, "FadeInObject");
    }

    private async Task HoldWhileSpeaking(Action speak, double seconds)
    {
        timeLineControllerInstance.Pause();
        CloseOptions();
        speak();
        await WaitForSecondAsync(seconds);
        timeLineControllerInstance.Play();
    }

    private static void Trigger(SceneObject figure, string trigger) => figure.Require<Animator>().SetTrigger(trigger);
}
