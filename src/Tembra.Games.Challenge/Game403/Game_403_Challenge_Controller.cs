namespace Tembra.Games.Challenge.Game403;

/// <summary>
/// Four tap challenges, and a fifth in which things are packed into a sack before the check button is pressed.
/// </summary>
public sealed class Game_403_Challenge_Controller : ChallengeController
{
    public const int PackingChallenge = 5;

    private const double PoofTime = 0.3;
    private const double LandingDelay = 0.05;

    private static readonly PlayRules Tapping = PlayRules.ThreeTries with
    {
        FeedbackDelay = 0.5,
        RefreshesOptionsAtEnd = false,
    };

    private static readonly PlayRules Packed = Tapping with { RefreshesOptionsAfterCorrect = false };

    /// <summary>Wrong things end it as too early a press does, until only that press is left.</summary>
    private static readonly PlayRules Packing = Packed with { GivesUpOnDrops = true };

    /// <summary>By option: what shows once it has been packed.</summary>
    public required IReadOnlyList<SceneObject> SackObjToActivateOnDrag;

    /// <summary>The section for a check button that is pressed too soon.</summary>
    public required double Opp5FailTime;

    /// <summary>The last option of the packing challenge.</summary>
    public required SceneObject greenCheckButton;
    public required SceneObject poofObj;
    public required AudioClip greenButtonPopSfx;

    public override PlayRules PlayRules =>
        IsPacked ? Packed
        : IsPacking ? Packing
        : Tapping;

    private bool IsPacking => ChallengeId == PackingChallenge;

    /// <summary>Only the press of the button is still to come, and the usual idle prompt is over.</summary>
    private bool IsPacked => IsPacking && HasAllCorrectAnswers;

    protected override bool HasActivity => IsPacked && StaticGameValues.CanClickGameOptions;

    public void EnableGreenButton()
    {
        if (greenCheckButton.Active)
            return;
        audioManagerInstance.PlayAudioClip(greenButtonPopSfx);
        greenCheckButton.Active = poofObj.Active = greenCheckButton.Require<Collider>().Enabled = true;
        After(PoofTime, () => poofObj.Active = false);
    }

    protected override Task ShowAnswer()
    {
        if (!IsPacking)
            return base.ShowAnswer();
        foreach (var (option, packed) in Options.SkipLast(1).Zip(SackObjToActivateOnDrag))
            (option.interactionObject.Active, packed.Active) = (false, option.IsCorrect);
        return Task.CompletedTask;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // The check button is a right option, but nothing to pack.
        if (IsPacking)
            Rules.totalCorrectOptionsInEachChallenge--;
    }

    protected override bool IsCorrectTap(int index) => IsPacking ? HasAllCorrectAnswers : base.IsCorrectTap(index);

    protected override void CountCorrectAnswer(Answer answer)
    {
        if (!IsPacking)
            base.CountCorrectAnswer(answer);
        else if (answer.Target is not null)
        {
            correctAnsGivenForCurrentChallenge++;
            challengeCompleted = HasAllCorrectAnswers;
        }
        else
        {
            challengeCompleted = true;
            ManageOptionColliderActivation(false);
            CountSuccess();
        }
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.Target is null)
            base.FadeRemainingOptions(answer);
    }

    protected override double FeedbackTime(Answer answer) =>
        IsPacking && !answer.IsCorrect ? Opp5FailTime : base.FeedbackTime(answer);

    protected override void SettleOption(Answer answer)
    {
        base.SettleOption(answer);
        SackObjToActivateOnDrag[answer.Index].Active = true;

        // Otherwise the next prompt would bring it out of the sack again.
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
            answer.Index,
            answer.Data.shouldStayVisible
        );
    }

    /// <summary>The sack may be full, but she is told all the same what stays at home.</summary>
    protected override async Task RefuseDrop(Answer answer)
    {
        await base.RefuseDrop(answer);
        if (IsPacked && greenCheckButton.Require<Collider>().Enabled)
            JumpToSpecificTime(WrongDropTime(answer));
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        await WaitForSecondAsync(LandingDelay);
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
        if (IsPacked)
            PlayMessagePrompt();
    }

    protected override void BringOptionsBack()
    {
        if (!IsPacking)
            base.BringOptionsBack();
        else
            foreach (var option in Options.Where(option => !Game_403_Interaction_Manager.IsDragged(option)))
                FadeInOptionSprites(option);
    }
}
