namespace Tembra.Games.Sets.SingleTries;

/// <summary>
/// The child has one try: once a wrong answer has been explained, the right one is shown, unless she has given it herself
/// by then.
/// </summary>
public abstract class SingleTryController : ChallengeController
{
    /// <summary>In seconds. By then, what she has tapped while the host explained counts.</summary>
    private const double Moment = 0.1;

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        Run(async () =>
        {
            await WaitForSecondAsync(Moment);
            if (StandsOpen)
                await GiveUp(new());
        });
    }

    protected override void BringOptionsBack()
    {
        HideMarks(_ => true);
        CallOptionVisibilityDelegate();
    }

    protected override void FadeCorrectOptions() => HideMarks(option => option.IsCorrect);
}
