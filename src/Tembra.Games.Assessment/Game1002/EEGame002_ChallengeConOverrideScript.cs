/*
 * Ties the check-up's question flow to the placing activity, using the flow manager's flags to
 * decide whether an activity is waiting and where a prompt jumps to.
 */
namespace Tembra.Games.Assessment.Game1002;

/// <summary>
/// Before each question the child places circles and stars, which the intro's flow manager looks after.
/// </summary>
public sealed class EEGame002_ChallengeConOverrideScript : CheckUpController
{
    public required EE_Game002_IntroFlowManager challengeConInstance;

    protected override bool HasActivity => challengeConInstance.introCanStartWaitForAns;
    protected override double PromptDelay =>
        HasActivity ? challengeConInstance.introFirstPromptDuration : base.PromptDelay;

    public override void UpdateChallengeData()
    {
        // Zeroes the placed counts and the reminder flag, so that the new challenge fills its
        // slots from index 0.
        challengeConInstance.AfterSpeakerAudio();
        base.UpdateChallengeData();
    }

    /// <summary>
    /// Setting introFinished makes the next placed piece call IntroQueAsked, which stops the prompt
    /// and waits for the child again.
    /// </summary>
    public override void PlayMessagePrompt()
    {
        (challengeConInstance.introCanStartWaitForAns, challengeConInstance.introFinished) = (false, true);
        JumpToSpecificTime(
            challengeConInstance.introQueFinished ? Times.challangePromptTime : challengeConInstance.PromptTime
        );
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    protected override void OnQuestionClearing(int challenge) => challengeConInstance.DraggedObjectOff();
}
