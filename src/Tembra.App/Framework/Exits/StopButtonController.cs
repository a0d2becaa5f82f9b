using Tembra.Art.Speech;

namespace Tembra.App.Framework.Exits;

/// <summary>
/// The stop sign. One press pauses the game and asks for another; a second press soon after leaves it.
/// </summary>
public sealed class StopButtonController : Component
{
    private const double LockedAtStart = 2;
    private const float PulseDepth = 0.08f;
    private const double PulseTime = 0.9;
    private const double LeavingTime = 0.3;

    public static StopButtonController? Instance;

    public required StageButton stopButton;

    /// <summary>The glow around the sign while it waits for the second press.</summary>
    public required SceneObject stopButton_Outside;

    public Sprite? engStopImg;
    public Sprite? spaStopImg;

    /// <summary>Pauses the timeline's graph, and leaves the player's own state alone.</summary>
    public bool pauseUsingPlayableGraph;

    /// <summary>Seconds after the prompt within which a second press leaves the game.</summary>
    public int stopButtonnpressAgainTimeLimitAfterPrompt = 10;

    /// <summary>The game is being left through the sign.</summary>
    public bool isUserTimeout;

    private readonly GameHold hold = new();
    private int stopCount;
    private double pulseStart;
    private Routine? prompt;

    public static event Action? stopButtonGamePauseDelegate;
    public static event Action? stopButtonGameResumeDelegate;

    /// <summary>The voice that asks for the second press.</summary>
    public AudioSource? audSource => Owner.Get<AudioSource>();

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        stopButton_Outside.Active = false;
        var picture = GameController.CurrentLanguage == Language.Spanish ? spaStopImg : engStopImg;
        if (picture is not null)
            stopButton.Picture.Sprite = picture;
        audSource?.Clip ??= FrameworkLines.Spoken(FrameworkLines.StopAgain);
        stopButton.Clicked = OnStopButtonClick;
        stopButton.Interactable = false;
        After(LockedAtStart, () => stopButton.Interactable = true);
    }

    protected override void OnDisable() => GameHold.Unfreeze();

    protected override void OnUpdate()
    {
        // In real time, since the prompt stops the game clock.
        if (stopCount == 1)
            Owner.Scale = new Vector2(
                1 + PulseDepth * (float)Math.Sin(Math.Tau * (Clock.RealTime - pulseStart) / PulseTime)
            );
    }

    public void OnStopButtonClick()
    {
        stopCount++;
        if (stopCount == 1)
        {
            // A key press reaches the idle watch only afterwards, when the end of its reminder would undo this hold.
            World.Find<GameInactivityController>()?.TouchEndMethod(default);
            pulseStart = Clock.RealTime;
            stopButton_Outside.Active = true;
            stopButtonGamePauseDelegate?.Invoke();
            prompt = StartRoutine(StartStopButtonPrompt);
        }
        else if (stopCount == 2)
            LogoutChild();
    }

    /// <summary>Stops waiting for the second press.</summary>
    /// <param name="shoulDisableObject">The game is over: the sign is hidden, and nothing resumes.</param>
    public void StopStopButtonAnimation(bool shoulDisableObject)
    {
        EndPrompt();
        hold.Release(resumeTimeline: !shoulDisableObject);
        if (!shoulDisableObject)
            stopButtonGameResumeDelegate?.Invoke();
        stopCount = 0;
        stopButton_Outside.Active = false;
        if (shoulDisableObject)
            Owner.GoSoftly(LeavingTime);
    }

    private async Task StartStopButtonPrompt()
    {
        await hold.Speak(audSource, pauseUsingPlayableGraph);
        hold.Release();
        stopButtonGameResumeDelegate?.Invoke();
        await Wait.RealSeconds(stopButtonnpressAgainTimeLimitAfterPrompt);
        StopStopButtonAnimation(shoulDisableObject: false);
    }

    private void EndPrompt()
    {
        prompt?.Stop();
        audSource?.Stop();
        Owner.Scale = Vector2.One;
    }

    private void LogoutChild()
    {
        EndPrompt();
        hold.Release(resumeTimeline: false);
        isUserTimeout = true;
        GameExit.ByStopSign();
    }
}
