/*
 * Runs two kinds of opportunity. While ChallengeId is 1, a tap on an item only toggles its star in
 * StarOptions, and a tap on option 0 takes the base class's path, where IsCorrectTap judges the
 * whole board. Later opportunities take that path with every tap. FollowUp closes the first
 * through HandIn, which plays the feedback, and the others after a short wait.
 */
namespace Tembra.Games.Assessment.Game003;

/// <summary>
/// In the first opportunity the child stars items and hands them in with option 0. The later ones take one tap, and
/// close without a word.
/// </summary>
public sealed class Refresh_EE_Game_003ChallengeController : CheckUpController
{
    private const int DoneOption = 0;
    private const double SparkleTime = 1.1;

    public required ParticleEmitter sparkle;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false, EveryAnswerCounts = true };

    private bool IsStarring => ChallengeId == 1;

    /// <summary>All that was asked for has a star, and nothing else has.</summary>
    private bool HasStarredRightly =>
        HasAllCorrectAnswers && !Options.Any(item => !item.IsCorrect && MarkOf(item)?.Active == true);

    /// <summary>Whether a tap on that option makes it dip.</summary>
    public bool DipsOnTap(int option) => IsStarring ? option != DoneOption : ChallengeId is 2 or 3;

    public void AvatarSwitchM(bool front) => uniGameControllerInstance.SwitchAvatar(front);

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (IsStarring && itemSeqId != DoneOption)
            StarOptions(Options[itemSeqId]);
        else
            base.CheckForCorrectAnswer(itemSeqId);
    }

    /// <summary>
    /// The index says nothing in the starring round, since the button is itself offered as not
    /// right. With two right items starred and one stray star, the count is full but the answer is
    /// still wrong.
    /// </summary>
    protected override bool IsCorrectTap(int index) => IsStarring ? HasStarredRightly : base.IsCorrectTap(index);

    public override void RecordAnswer(Answer answer)
    {
        if (IsStarring)
            QuestionAnswerResult(1, answer.IsCorrect ? "1" : "0", answer.IsCorrect ? "1" : "2");
        else
            base.RecordAnswer(answer);
    }

    protected override void OnAnswer(Answer answer)
    {
        sparkle.PlayAt(answer.Object.Position);
        ManageOptionColliderActivation(false);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        // In the starring round HandIn does the fading, so that the right items stay.
        if (!IsStarring)
            base.FadeRemainingOptions(answer);
    }

    protected override async Task FollowUp(Answer answer)
    {
        PauseTimeline();
        if (IsStarring)
        {
            await HandIn(answer);
            return;
        }
        await WaitForSecondAsync(SparkleTime);
        // Opportunities 2 and 4 clear their options and wait out the fade. The others finish with
        // the options still in view.
        if (ChallengeId is 2 or 4)
        {
            FadeAllOptions(FadeSpeed);
            await WaitForSecondAsync(FadeSpeed);
        }
        CorrectAnswerFinished();
    }

    private void StarOptions(OptionDataContainer item)
    {
        audioManagerInstance.PlaySfxAudios(false);
        var star = MarkOf(item)!;
        star.Active = !star.Active;
        // The count follows right items both ways: star, unstar and star again gives 1, 0, 1. A
        // star on a wrong item leaves it alone, so HasStarredRightly looks for those separately.
        if (item.IsCorrect)
            correctAnsGivenForCurrentChallenge += star.Active ? 1 : -1;
    }

    private async Task HandIn(Answer done)
    {
        FadeOptions(IsStray, FadeSpeed, 0);
        foreach (var item in Options.Where(IsStray))
            Fade(MarkOf(item)!, 0);
        await WaitForSecondAsync(SparkleTime);
        // A board may be handed in half done, say with 1 of 2. The count is filled up before the
        // feedback, because the hand-in ends the round either way.
        correctAnsGivenForCurrentChallenge = Rules.totalCorrectOptionsInEachChallenge;
        await PlayFeedback(done);

        bool IsStray(OptionDataContainer option) => option != done.Option && !option.IsCorrect;
    }
}
