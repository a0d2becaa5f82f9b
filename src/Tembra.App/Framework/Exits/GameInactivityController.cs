namespace Tembra.App.Framework.Exits;

/// <summary>Notices that the child has gone: it calls out once, and leaves the game if no touch answers.</summary>
public sealed class GameInactivityController : Component
{
    /// <summary>For so many seconds a child may look at what is half done.</summary>
    private const double LongestPause = 40;

    private static readonly string[] Touches =
    [
        GameInputController.TouchBegan,
        GameInputController.TouchMoved,
        GameInputController.TouchEnded,
    ];

    /// <summary>Seconds without a touch before the reminder.</summary>
    public int inactivityTimeLimit = 50;

    /// <summary>Seconds of grace after the reminder.</summary>
    public int inactivityTimeLimitAfterPrompt = 10;

    public AudioSource? inactivityAudioSource;
    public bool isInactivityActivated = true;
    public bool isTimerWorking = true;

    /// <summary>A drawing game has a picture to save: the exit waits for <see cref="isDataSaveCompleted"/>.</summary>
    public bool shouldSaveGameData;

    public bool isDataSaveCompleted;

    /// <summary>The grace has run out and the game is being left.</summary>
    public bool isUserTimeout;

    private readonly GameHold hold = new();
    private bool shouldResetAfterStop;
    private bool isInactivityDetected;
    private double lastTouchTime;
    private double timeSinceLastTouch;
    private double touchedAt = double.NegativeInfinity;
    private Routine? reminder;

    /// <summary>The child has touched something lately. What the game itself says does not count.</summary>
    public bool IsAtWork => timeSinceLastTouch < LongestPause;

    /// <summary>Seconds since anything was touched, whether or not it answers.</summary>
    public double TimeUntouched => Clock.Time - touchedAt;

    public static event Action? gamePauseDelegate;
    public static event Action? gameResumeDelegate;
    public static event Action? userTimeoutDelegate;

    protected override void OnEnable() => GameController.OnInactivityStart += ActivateInactivity;

    protected override void OnStart()
    {
        lastTouchTime = Clock.Time;
        if (World.Find<GameInputController>() is null)
            Owner.Add(new GameInputController());
        foreach (var touch in Touches)
            GameInputController.StartListening(touch, TouchEndMethod);
        inactivityAudioSource?.Clip ??= FrameworkLines.Spoken(FrameworkLines.StillThere);
    }

    protected override void OnDisable()
    {
        foreach (var touch in Touches)
            GameInputController.StopListening(touch, TouchEndMethod);
        GameController.OnInactivityStart -= ActivateInactivity;
        GameHold.Unfreeze();
    }

    protected override void OnUpdate()
    {
        if (!isTimerWorking)
            return;
        if (shouldResetAfterStop)
            (lastTouchTime, shouldResetAfterStop) = (Clock.Time - timeSinceLastTouch, false);
        timeSinceLastTouch = Clock.Time - lastTouchTime;
        if (
            timeSinceLastTouch <= inactivityTimeLimit
            || isInactivityDetected
            || isUserTimeout
            || !isInactivityActivated
        )
            return;
        isInactivityDetected = true;
        gamePauseDelegate?.Invoke();
        reminder = StartRoutine(StartInactivityPrompt);
    }

    /// <summary>Any touch, or a key press that counts as one.</summary>
    public void TouchEndMethod(EventParam touch)
    {
        (lastTouchTime, timeSinceLastTouch, touchedAt) = (Clock.Time, 0, Clock.Time);
        if (isInactivityDetected)
            StopInactivityTimer(shouldCallResumeDelegate: true);
    }

    public void ActivateInactivity(bool isActive) => (isInactivityActivated, lastTouchTime) = (isActive, Clock.Time);

    /// <summary>Suspends the idle clock, as while a book is read aloud; it goes on from where it stopped.</summary>
    public void ShouldTimerWork(bool shouldTimerWork) =>
        (isTimerWorking, shouldResetAfterStop) = (shouldTimerWork, true);

    /// <summary>Ends a reminder or its grace early.</summary>
    public void StopInactivityTimer(bool shouldCallResumeDelegate)
    {
        if (reminder is null)
            return;
        isInactivityDetected = false;
        reminder.Stop();
        inactivityAudioSource?.Stop();
        hold.Release(resumeTimeline: shouldCallResumeDelegate);
        if (shouldCallResumeDelegate)
            gameResumeDelegate?.Invoke();
    }

    private async Task StartInactivityPrompt()
    {
        await hold.Speak(inactivityAudioSource);
        hold.Release();
        gameResumeDelegate?.Invoke();

        await Wait.RealSeconds(inactivityTimeLimitAfterPrompt);
        (isInactivityDetected, isUserTimeout) = (false, true);
        userTimeoutDelegate?.Invoke();
        if (shouldSaveGameData)
            await Wait.Until(() => isDataSaveCompleted);
        GameExit.AfterInactivity();
    }
}
