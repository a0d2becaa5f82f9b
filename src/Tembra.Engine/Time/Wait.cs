using System.Runtime.CompilerServices;

namespace Tembra.Engine.Time;

/// <summary>Something to await on the frame loop. A routine that has ended meanwhile is never resumed.</summary>
public readonly struct Wait : ICriticalNotifyCompletion
{
    private Wait(WaitKind kind, double duration = 0, Func<bool>? condition = null) =>
        (Kind, Duration, Condition) = (kind, duration, condition);

    public static Wait NextFrame => new(WaitKind.RealTime);
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    public bool IsCompleted => Owner is not { IsDestroyed: true } && Condition?.Invoke() == true;

    internal WaitKind Kind { get; }
    internal double Duration { get; }
    internal Func<bool>? Condition { get; }

    /// <summary>A component without which the wait never ends.</summary>
    internal Component? Owner { get; init; }

    /// <summary>Game seconds: they stand still while the game is paused.</summary>
    public static Wait Seconds(double seconds) => new(WaitKind.GameTime, seconds);

    public static Wait RealSeconds(double seconds) => new(WaitKind.RealTime, seconds);

    /// <summary>Checked at once, and then every frame.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Condition, condition: condition);

    public static Wait While(Func<bool> condition) => Until(() => !condition());

    public Wait GetAwaiter() => this;

    public void GetResult() { }

    public void OnCompleted(Action continuation) => UnsafeOnCompleted(continuation);

    public void UnsafeOnCompleted(Action continuation) => GameLoop.Running?.Scheduler.Add(this, continuation);
}

internal enum WaitKind
{
    GameTime,
    RealTime,
    Condition,
    EndOfFrame,
}
