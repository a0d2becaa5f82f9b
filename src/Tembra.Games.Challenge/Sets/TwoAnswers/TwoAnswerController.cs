namespace Tembra.Games.Challenge.Sets.TwoAnswers;

/// <summary>
/// In a challenge that the timeline opens for two answers, the first right one leads to a second question.
/// </summary>
public abstract class TwoAnswerController : ChallengeController
{
    private const double SecondQuestionDelay = 0.5;

    /// <summary>The next right answer is the first of two.</summary>
    private bool isFirstOfTwo;

    public override PlayRules PlayRules => PlayRules.Marked;

    public void EnableVarr() => isFirstOfTwo = true;

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (isFirstOfTwo && tempIsCorrect)
            FirstCorrectAnsReaction(itemSeqId);
        else
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnChallengeEnding(int challenge) => isFirstOfTwo = false;

    private void FirstCorrectAnsReaction(int itemSeqId) =>
        Run(async () =>
        {
            OptionObject(itemSeqId).Require<Collider>().Enabled = isFirstOfTwo = false;
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(SecondQuestionDelay);
            JumpToSpecificTime(Options[itemSeqId].interactionOptionData.overrideQuestionTimeOnTimeline);
        });
}
