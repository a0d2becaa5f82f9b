namespace Tembra.Games.Sets.Driving;

/// <summary>
/// A game whose two buttons stay for the whole drive. The wrong one only pales while a stuck child sees the right one.
/// Whoever does nothing is not reminded, but she who has touched something that is no answer is asked again.
/// </summary>
public abstract class DrivingController : ChallengeController
{
    private const float Paled = 0.3f;

    /// <summary>Seconds after which a child who has touched something waits for an answer.</summary>
    private const double LongestSilence = 5;

    /// <summary>When she last touched anything since she was asked, or while the host still asked.</summary>
    private double? touchedAt;

    /// <summary>
    /// The host has begun to say that they go on. Whoever only touches things is then asked once more, and no longer.
    /// </summary>
    private bool hasCalledLast;
    private bool isAskedForTheLastTime;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Pointer.WentUp)
            touchedAt = Clock.Time;
        if (
            IsWaiting
            && !isAskedForTheLastTime
            && !Pointer.IsDown
            && Clock.Time - Math.Max(touchedAt ?? Clock.Time, timeLineControllerInstance.PausedSince) > LongestSilence
        )
        {
            isAskedForTheLastTime = hasCalledLast;
            ((IGameCourse)this).AskAgain();
        }
    }

    public override void PlayMessagePrompt()
    {
        touchedAt = null;
        base.PlayMessagePrompt();
    }

    protected override void OnChallengeStarting(int challenge) =>
        (touchedAt, hasCalledLast, isAskedForTheLastTime) = (null, false, false);

    protected override void TimeOut()
    {
        hasCalledLast = true;
        base.TimeOut();
    }

    protected override void OnWrong(Answer answer) => touchedAt = null;

    protected override void ClearMistakes() => FadeOptions(button => !button.IsCorrect, SkipFadeTime, Paled);

    protected override void ClearOptions() => FadeOptions(_ => true, SkipFadeTime, 1);
}
