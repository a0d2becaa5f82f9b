namespace Tembra.Games.Challenge.Game522;

/// <summary>
/// A challenge has several right answers, which are marked as they are found and celebrated together after the last.
/// Each option lies in a container of three pictures: its box, its mark and its contents.
/// </summary>
public sealed class Game_522_Override_ChallengeController : ChallengeTapController
{
    private const double QuickTime = 0.3;
    private const double FadeTime = 0.35;
    private const double RewardDelay = 1.25;
    private const float PoofSize = 1.3f;

    /// <summary>Wrong crates stay to be seen, as others may stand on them.</summary>
    private const float Pale = 0.3f;

    /// <summary>By option.</summary>
    public required IReadOnlyList<SceneObject> OptionContainerParent;
    public required Effect Poof;
    public required AudioClip PoofAudio;
    public required AudioClip correctClip;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            FeedbackDelay = 0,
        };

    private bool IsLast => ChallengeId == challengeInfoHolder.Count;

    public override void Celebrate() => ShowFrontAvatar();

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, QuickTime);

    public void ActivatePoofOverCorrectOptions()
    {
        if (IsLast)
            return;
        foreach (var container in Containers(correct: true))
            Poof.PlayAt(container.Position, PoofSize);
        ClearOptions();
        audioManagerInstance.PlayAudioClip(PoofAudio);
    }

    /// <summary>Lets a child who has erred answer again before the correction is over.</summary>
    public void PlaySetupAudio()
    {
        if (wrongAnsGivenCount == 0)
            return;
        AcceptOptionInput();
    }

    /// <summary>Leaves the containers whole but too small to see, for the timeline to bring in.</summary>
    public void ResetAllOptions()
    {
        GameLog.Write("Reset ALL options called");
        foreach (var container in OptionContainerParent)
        {
            (container.Scale, container.Part(OptionPart.Mark).Active) = (Vector2.Zero, false);
            foreach (var part in container.Children)
                part.Picture().Alpha = 1;
        }
    }

    protected override void OnCorrect(Answer answer)
    {
        OptionContainerParent[answer.Index].Part(OptionPart.Mark).Active = true;
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override void ClearMistakes() => FadeContainers(correct: false, Pale);

    /// <summary>The last crates stay on the quay as they are.</summary>
    protected override void ClearOptions()
    {
        if (IsLast)
            return;
        FadeContainers(correct: true, 0);
        FadeContainers(correct: false, 0);
    }

    protected override void FadeCorrectOptions()
    {
        if (!IsLast)
            base.FadeCorrectOptions();
    }

    protected override SceneObject? WiggleTarget(int option) => OptionContainerParent[option];

    protected override Task FollowUp(Answer answer) =>
        answer.IsCorrect ? CheckCorrectAnswerFinished(answer) : base.FollowUp(answer);

    private async Task CheckCorrectAnswerFinished(Answer answer)
    {
        if (!HasAllCorrectAnswers)
        {
            WaitForAnswer();
            return;
        }
        FadeContainers(correct: false, Pale);
        await PlayFeedback(answer);
        await WaitForSecondAsync(RewardDelay);
        foreach (var container in Containers(correct: true))
            PlayRewardAt(container.Position);
        audioManagerInstance.PlayAudioClip(correctClip);
    }

    private void FadeContainers(bool correct, float alpha) =>
        FadeEach(Containers(correct).SelectMany(container => container.Children), alpha, FadeTime);

    private IEnumerable<SceneObject> Containers(bool correct) =>
        OptionContainerParent.Where((_, index) => Options[index].IsCorrect == correct);
}
