namespace Tembra.Games.Challenge.Sets.TwoAnswers;

/// <summary>
/// In a challenge that the timeline opens for two answers, the first right one leads to a second question.
/// </summary>
public abstract class TwoAnswerController : ChallengeController
{
    private const double SecondQuestionDelay = 0.5;

    /// <summary>The next right answer is the first of two.</summary>
    private bool multicorrect;

    public override PlayRules PlayRules => PlayRules.Marked;

    public void EnableVarr() => multicorrect = true;

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (multicorrect && tempIsCorrect)
            FirstCorrectAnsReaction(itemSeqId);
        else
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnChallengeEnding(int challenge) => multicorrect = false;

    private void FirstCorrectAnsReaction(int itemSeqId) =>
        Run(async () =>
        {
            OptionObject(itemSeqId).Require<Collider>().Enabled = multicorrect = false;
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(SecondQuestionDelay);
            JumpToSpecificTime(Options[itemSeqId].interactionOptionData.overrideQuestionTimeOnTimeline);
        });
}
