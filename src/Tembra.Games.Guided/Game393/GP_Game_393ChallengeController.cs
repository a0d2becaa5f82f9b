using Tembra.Games.Guided.Sets.ThreeStages;

namespace Tembra.Games.Guided.Game393;

/// <summary>The options that are of no more use once the second stage is done, and once the third is.</summary>
public sealed record OppOptions_GP_Game_393Fade(
    IReadOnlyList<SpriteRenderer> First2,
    IReadOnlyList<SpriteRenderer> Last2
);

/// <summary>
/// The child taps an option, drags it to its place, and then drags the last option to its own. Challenge 3 is played
/// without a word between the stages.
/// </summary>
public sealed class GP_Game_393ChallengeController : ThreeStageController
{
    public const int QuietChallenge = 3;
    private const double CorrectionDelay = 0.45;

    /// <summary>The host, who takes a wrong option that is handed over as the child's answer.</summary>
    public required SceneObject qaroUIObject;

    /// <summary>By challenge, from 2.</summary>
    public required IReadOnlyList<StageJumps> OpportunityJumps;

    /// <summary>By stage of the quiet challenge.</summary>
    public required IReadOnlyList<double> quietCorrections;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OppOptions_GP_Game_393Fade> extraFade;
    public required AudioClip pleasingSound;

    /// <summary>
    /// By challenge, what the last stage needs. It stays away until then, since the words do not speak of it yet.
    /// </summary>
    public required IReadOnlyList<SceneObject> labelling;

    protected override int TappedStages => 1;
    protected override StageJumps Jumps => OpportunityJumps[ChallengeId - 2];
    private bool IsQuiet => ChallengeId == QuietChallenge;

    private double CorrectionTime => IsQuiet ? quietCorrections[StageCount] : Times.challangeFailedPromptTime;

    protected override double PromptTime =>
        IsQuiet || StageCount == 0 ? base.PromptTime
        : StageCount == 1 ? Times.challangeAutoCompleteTime
        : Times.challengeSpecialAnimTime;

    // Only a drop is cheered.
    public override void Celebrate()
    {
        if (StageCount > 0)
            base.Celebrate();
    }

    public void WiggleOptionId(int sequenceId) => OptionWiggle(sequenceId);

    protected override void PlayCorrectSound(Answer answer)
    {
        if (StageCount == 0)
            audioManagerInstance.PlayAudioClip(pleasingSound);
        else
            base.PlayCorrectSound(answer);
    }

    protected override void OnWrong(Answer answer) => WiggleOptionId(answer.Index);

    protected override async Task PlayFeedback(Answer answer)
    {
        if (IsQuiet && !answer.IsCorrect)
            await WaitForSecondAsync(CorrectionDelay);
        await base.PlayFeedback(answer);
    }

    protected override double FeedbackTime(Answer answer) => CorrectionTime;

    protected override double WrongDropTime(Answer answer) => CorrectionTime;

    protected override void PlayStageDone()
    {
        if (!IsQuiet)
            base.PlayStageDone();
        else if (HasAllCorrectAnswers)
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
        else
            PromptFinished();
    }

    protected override void BeginStage()
    {
        base.BeginStage();
        var spent = extraFade[ChallengeId - 1];
        if (StageCount == 1)
            ShowMark(Options[0], !IsDemonstrating);
        else if (StageCount == 2)
        {
            labelling[ChallengeId - 1].Active = true;
            MoveCorrectMarkTo(Options.Count - 1);
            FadeAway(spent.First2);
        }
        else
        {
            Options[^1].targetObjData[0].targetObject!.Active = false;
            FadeAway(spent.Last2);
        }
    }

    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.PutDown(answer.Object);
        Retire(answer.Object);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        option.Part(OptionPart.Mark).Active = StageCount == 1 && option == OptionObject(0);
    }

    private void FadeAway(IEnumerable<SpriteRenderer> pictures)
    {
        foreach (var picture in pictures)
        {
            picture.Owner.Require<Collider>().Enabled = false;
            Fade(picture, 0);
            After(FadeSpeed, () => Retire(picture.Owner));
        }
    }

    /// <summary>Hides an option for good, so that showing the options again after a mistake leaves it out.</summary>
    private void Retire(SceneObject option)
    {
        option.Active = false;
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
            option.Require<InteractionManager>().sequanceId,
            shouldStayVisible: false
        );
    }
}
