namespace Tembra.Games.Challenge.Shared;

/// <summary>A game that reminds an idle child as usual, but keeps a time limit of its own.</summary>
public abstract class OwnLimitController : ChallengeController
{
    protected bool IsUnderWay => ChallengeId > 0 && !challengeCompleted;
    protected bool IsWaiting => IsUnderWay && canStartWaitForAnswer;

    protected void RemindIfIdle()
    {
        if (IsWaiting && !promptOnce && Clock.Time - StaticGameValues.LastTouchTime > Rules.firstPromptDuration)
            PromptIdleChild();
    }
}
