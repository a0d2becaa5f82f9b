namespace Tembra.Games.Challenge.Game013;

/// <summary>
/// Every right option that is found stops moving and gets a star. Wrong taps fail a challenge, but never end it.
/// </summary>
public sealed class Game_013_OverrideScript : ChallengeController
{
    /// <summary>Lies over a wrong option once it has been tapped.</summary>
    public const string RedMask = "Red mask";

    private const double ReturnTime = 0.25;

    /// <summary>By challenge: the section that follows its last find.</summary>
    public required double[] correctAnswer;

    /// <summary>The red mask that was shown last.</summary>
    public SceneObject? deactivateredmask;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public void ShowStar(int itemSeqId) => ShowMark(Options[itemSeqId]);

    public void ShowRedMask(int itemSeqId) => (deactivateredmask = OptionObject(itemSeqId).Part(RedMask)).Active = true;

    public void FadeInWrongOptions() => FadeOptions(option => !option.IsCorrect, ReturnTime, 1);

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (!tempIsCorrect)
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
        else if (correctAnsGivenForCurrentChallenge == 1)
            JumpToSpecificTime(Options[itemSeqId].interactionOptionData.interactionTimeOnTimeline);
        else if (HasAllCorrectAnswers)
        {
            JumpToSpecificTime(correctAnswer[ChallengeId - 1]);
            FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);
        }
        // No section follows this find, so no signal would give the child another turn.
        else
            AcceptOptionInput();
    }

    protected override void BringOptionsBack() => CallOptionVisibilityDelegate();

    public override void Celebrate()
    {
        if (HasAllCorrectAnswers)
            base.Celebrate();
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        if (answer.Object.Get<Animator>() is { } animator)
        {
            animator.Reset();
            animator.Enabled = false;
        }
        PlayCorrectSound(answer);
        RecordAnswer(answer);
        correctAnsGivenForCurrentChallenge++;
        challengeCompleted = HasAllCorrectAnswers;
        Celebrate();
        CountSuccess();
        ShowStar(answer.Index);
        answer.Option.tappedOnce = true;
    }
}
