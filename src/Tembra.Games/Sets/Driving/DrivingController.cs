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

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Pointer.WentUp)
            touchedAt = Clock.Time;
        if (
            IsWaiting
            && !Pointer.IsDown
            && Clock.Time - Math.Max(touchedAt ?? Clock.Time, timeLineControllerInstance.PausedSince) > LongestSilence
        )
            ((IGameCourse)this).AskAgain();
    }

    public override void PlayMessagePrompt()
    {
        touchedAt = null;
        base.PlayMessagePrompt();
    }

    protected override void OnChallengeStarting(int challenge) => touchedAt = null;

    protected override void OnWrong(Answer answer) => touchedAt = null;

    /// <summary>The right button is to be seen while the host says that they go on, for then they drive off.</summary>
    protected override void TimeOut() => SkipAfter3WrongAns();

    protected override void ClearMistakes() => FadeOptions(button => !button.IsCorrect, SkipFadeTime, Paled);

    protected override void ClearOptions() => FadeOptions(_ => true, SkipFadeTime, 1);
}
