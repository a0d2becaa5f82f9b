using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game241;

/// <summary>
/// The monster game that takes taps while its timeline plays on, and cheers some time after a rock is eaten.
/// </summary>
public sealed class Game241_ChallengeController : RockEatingController
{
    private const double CheerDelay = 1.5;

    private bool isEating;

    public void PauseMyTimeLine()
    {
        PauseTimeline();
        WaitForAnswer();
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
        if (!tempIsCorrect)
            return;
        After(
            CheerDelay,
            () =>
            {
                isEating = rockEatObject.Active = false;
                Celebrate();
                CheerHost();
            }
        );
    }

    /// <summary>The cheering waits until the rock is eaten.</summary>
    public override void Celebrate()
    {
        if (!isEating)
            base.Celebrate();
    }

    protected override void OnQuestionAsked(int challenge) => PlayOn();

    protected override void OnCorrect(Answer answer) => isEating = true;

    protected override void OnFeedbackOver(int challenge) => rockEatObject.Active = false;
}
