namespace Tembra.Games.Rocks;

/// <summary>The monster games in which an eaten rock has no feedback section: the challenge's finish follows at once.</summary>
public abstract class SwallowingController : RockEatingController
{
    protected override double FeedbackDelay => 0.5;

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
