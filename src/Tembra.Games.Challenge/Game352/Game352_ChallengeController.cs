/*
 * Makes challenges from number 4 on take two right answers. CountCorrectAnswer lets the base count
 * first, and IsHalfway then reads that count to decide whether input opens again, whether the
 * challenge is complete and where FollowUp goes.
 */
namespace Tembra.Games.Challenge.Game352;

/// <summary>
/// The last two challenges take two right answers, and go straight on from the first to a follow-up question.
/// </summary>
public sealed class Game352_ChallengeController : ChallengeController
{
    public const int FirstTwoStepChallenge = 4;

    public override PlayRules PlayRules { get; } =
        PlayRules.Dimming with
        {
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongReturnTime = 0.4,
        };

    public override bool HasAllCorrectAnswers => base.HasAllCorrectAnswers && !IsHalfway;

    private bool IsTwoStep => ChallengeId >= FirstTwoStepChallenge;
    private bool IsHalfway => IsTwoStep && correctAnsGivenForCurrentChallenge == 1;

    public override void Celebrate()
    {
        // A two-step challenge shows just the avatar here, as CountCorrectAnswer calls the base
        // celebration itself once the challenge is completed.
        if (IsTwoStep)
            ShowFrontAvatar();
        else
            base.Celebrate();
    }

    protected override void CountCorrectAnswer(Answer answer)
    {
        base.CountCorrectAnswer(answer);
        if (IsHalfway)
        {
            // Without this, a second tap on the same option could pass for the second answer.
            answer.Object.Require<Collider>().Enabled = false;
            AcceptOptionInput();
        }
        else if (IsTwoStep && challengeCompleted)
            base.Celebrate();
    }

    protected override Task FollowUp(Answer answer)
    {
        if (!IsHalfway)
            return base.FollowUp(answer);
        JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
        return Task.CompletedTask;
    }
}
