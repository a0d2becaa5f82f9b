namespace Tembra.App.Spares;

/// <summary>
/// Calls its operation whenever play enters or resumes in it, and resets the target's audio when play stops.
/// </summary>
public sealed class TimelineAudioManagerEventBehaviour : TimelineClip
{
    private const string NoHandler = "None";

    private EventInvocationInfo? invocationInfo;
    private bool isPlayed;
    private bool isRunning;

    public required SceneObject TargetObject { get; init; }

    /// <summary>The component's full type name, a point and the operation's name.</summary>
    public string HandlerKey { get; set; } = NoHandler;

    public bool IsMethodWithParam { get; init; } = true;

    /// <summary>The operation receives this, a comma, and the seconds to play from.</summary>
    public string ArgValue { get; init; } = "";

    /// <summary>The seconds of the audio that lie before the clip's start.</summary>
    public double ClipIn { get; init; }

    protected override void OnEnter(double offset) => Play(offset);

    protected override void OnResume(double offset) => Play(offset);

    protected override void OnJump(double offset)
    {
        if (isRunning)
            Play(offset);
    }

    protected override void OnPause() => Silence();

    protected override void OnExit() => Silence();

    private void Play(double offset)
    {
        isRunning = true;
        if (HandlerKey.Length == 0 || HandlerKey.Equals(NoHandler, StringComparison.OrdinalIgnoreCase))
            return;
        var call = UpdateDelegates();
        isPlayed = true;
        call.Invoke(FormattableString.Invariant($"{ArgValue},{GetNormalisedTimeWithinBounds(offset)}"));
    }

    private EventInvocationInfo UpdateDelegates() =>
        invocationInfo?.Key == HandlerKey
            ? invocationInfo
            : invocationInfo = EventInvocationInfo.GetInvocationInfo(HandlerKey, TargetObject, IsMethodWithParam);

    private double GetNormalisedTimeWithinBounds(double offset) => Math.Max(0, offset + ClipIn);

    private void Silence()
    {
        isRunning = false;
        if (isPlayed && TargetObject.IsAlive())
            TargetObject.Get<TimelineAudioManager>()?.ResetAudio();
    }
}
