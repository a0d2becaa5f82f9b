namespace Tembra.Games.Challenge.Game252;

/// <summary>
/// The tutorial plays itself for a child who waits, and the answer that completes a later challenge has its own
/// section.
/// </summary>
public sealed class Game_252_ChallengeConOverrideScript : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    protected override void PlayIdlePrompt()
    {
        if (ChallengeId > 1 || !Rules.isFirstOppTutorial)
        {
            base.PlayIdlePrompt();
            return;
        }
        ManageOptionColliderActivation(false);
        correctAnsGivenForCurrentChallenge++;
        JumpToSpecificTime(Times.challangeSkiptTime);
    }

    /// <summary>A child who tries is not waiting.</summary>
    protected override void AskAgain() => PlayMessagePrompt();

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override double FeedbackTime(Answer answer) =>
        HasAllCorrectAnswers && ChallengeId > 1
            ? answer.Data.overrideAutoCompleteTimeOnTimeline
            : base.FeedbackTime(answer);
}
