namespace Tembra.Games.Challenge.Shared;

/// <summary>
/// The first two wrong options wiggle once their feedback has begun. A right answer and any later mistake hold the
/// timeline instead.
/// </summary>
public abstract class LateWiggleController : ChallengeTapController
{
    protected static readonly PlayRules LateWiggleRules = PlayRules.RewardHold with
    {
        WrongWiggle = WiggleMoment.Never,
    };

    public override PlayRules PlayRules => LateWiggleRules;

    protected override void OnAnswer(Answer answer) => ResetRotationBeforeAnswerCheck();

    protected override async Task FollowUp(Answer answer)
    {
        await base.FollowUp(answer);
        if (answer.IsCorrect)
            return;
        if (wrongAnsGivenCount < WrongAnswerLimit)
            WiggleOption(answer.Object);
        else
            await HoldTimeline(PlayRules.UsualHold);
    }

    private void ResetRotationBeforeAnswerCheck() => Wiggles.StopAll();
}
