namespace Tembra.Games.Named.Burgers;

/// <summary>A character that is no answer. It starts to eat when tapped, or by itself if it is left waiting.</summary>
public sealed class HelperOptionInteraction : Component, IKeyboardTarget
{
    public const string EatFlag = "Eat";

    /// <summary>How long it goes on waiting once the host has asked again.</summary>
    private const double TimeAfterReminder = 4;

    /// <summary>Where its reaction starts on the timeline.</summary>
    public required double reactionTime;

    /// <summary>The seconds for which it waits for a tap.</summary>
    public int WaitTimeForCoroutine = 10;
    public bool shouldStartTimerOnEnable;
    public bool isInteracted;

    private ChallengeController challengeController = null!;
    private Routine? timer;

    private Collider? objCollider2D => Get<Collider>();

    public void StartTimer()
    {
        timer?.Stop();
        timer = StartRoutine(StartTimeoutCounter);
    }

    public void Tap()
    {
        isInteracted = true;
        timer?.Stop();
        React();
    }

    protected override void OnCreate() => challengeController = World.Find<ChallengeController>()!;

    protected override void OnEnable()
    {
        if (shouldStartTimerOnEnable)
            StartTimer();
        objCollider2D?.Enabled = true;
    }

    protected override void OnRelease() => Tap();

    private async Task StartTimeoutCounter()
    {
        await Delay(WaitTimeForCoroutine);
        if (!challengeController.timeLineControllerInstance.isTimelinePaused)
        {
            await Wait.While(() => !challengeController.timeLineControllerInstance.isTimelinePaused);
            await Delay(TimeAfterReminder);
        }
        if (!isInteracted)
            React();
    }

    private void React()
    {
        challengeController.JumpToSpecificTime(reactionTime);
        Get<Animator>()?.SetBool(EatFlag, true);
        Get<AudioSource>()?.Play();
        objCollider2D?.Enabled = false;
    }
}
