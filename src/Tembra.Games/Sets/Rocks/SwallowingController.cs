namespace Tembra.Games.Sets.Rocks;

/// <summary>
/// The monster games in which an eaten rock has no feedback section: the challenge's finish follows at once.
/// </summary>
public abstract class SwallowingController : RockEatingController
{
    protected static readonly PlayRules SwallowingRules = RockEatingRules with { FeedbackDelay = 0.5 };

    public override PlayRules PlayRules => SwallowingRules;

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
            return base.PlayFeedback(answer);
        audioManagerInstance.PlayPickUpAndDropAudio(answer.Index);
        rockEatObject.Active = false;
        CorrectAnswerFinished();
        return Task.CompletedTask;
    }
}
