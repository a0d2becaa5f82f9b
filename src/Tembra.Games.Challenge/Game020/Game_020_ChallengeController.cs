namespace Tembra.Games.Challenge.Game020;

/// <summary>
/// Each target gives way to what is dropped on it, and only the last right drop of a challenge brings feedback.
/// </summary>
public sealed class Game_020_ChallengeController : ChallengeController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void ScoreCorrectDrop(Answer answer)
    {
        CountCorrectAnswer(answer);
        if (challengeCompleted)
            PlayAvatarAnimation(CelebrationTrigger);
        ShowFrontAvatar();
        FadeRemainingOptions(answer);
        RecordAnswer(answer);
    }

    protected override void PlaceOption(Answer answer)
    {
        answer.Target!.targetObject!.Active = false;
        Land(answer);
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        PauseTimeline();
        if (HasAllCorrectAnswers)
            return PlayFeedback(answer);
        AcceptOptionInput();
        return Task.CompletedTask;
    }
}
