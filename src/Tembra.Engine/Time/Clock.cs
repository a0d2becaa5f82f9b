namespace Tembra.Engine.Time;

/// <summary>Game time, which can be slowed or stopped, beside real time and the wall clock. All in seconds.</summary>
public static class Clock
{
    public const float FixedDelta = FrameClock.FixedStep;

    private static FrameClock State => GameLoop.Current.Clock;

    public static double Time => State.Time;
    public static float Delta => (float)State.Delta;
    public static double RealTime => State.RealTime;
    public static float RealDelta => (float)State.RealDelta;
    public static long Frame => State.Frame;

    /// <summary>How fast game time runs. At 0 it stands still, while frames, input, sound and HTTP go on.</summary>
    public static float Scale
    {
        get => State.Scale;
        set => State.Scale = Math.Max(0, value);
    }

    /// <summary>
    /// Stops game time from outside. The scale reads as 0 meanwhile, and what it is set to counts afterwards.
    /// </summary>
    public static bool IsHeld
    {
        get => State.IsHeld;
        set => State.IsHeld = value;
    }

    public static DateTime Now =>
        DateTime.SpecifyKind(Host.Current.WallClock.GetLocalNow().DateTime, DateTimeKind.Local);
    public static DateTime UtcNow => Host.Current.WallClock.GetUtcNow().UtcDateTime;
}

internal sealed class FrameClock
{
    public const float FixedStep = 0.02f;

    /// <summary>A stall counts as no more than this much game time, so that a child misses nothing.</summary>
    private const double LongestFrame = 0.25;

    /// <summary>
    /// In a longer frame the computer slept. Nobody was there, so nothing may have run out on waking.
    /// </summary>
    private const double LongestStall = 5;

    private double unsimulated;

    public double Time { get; private set; }
    public double Delta { get; private set; }
    public double RealTime { get; private set; }
    public double RealDelta { get; private set; }
    public long Frame { get; private set; }
    public bool IsHeld { get; set; }

    public float Scale
    {
        get => IsHeld ? 0 : field;
        set;
    } = 1;

    public void Advance(double seconds)
    {
        Frame++;
        RealDelta = Math.Min(seconds, LongestStall);
        RealTime += RealDelta;
        Delta = Math.Min(seconds, LongestFrame) * Scale;
        Time += Delta;
        unsimulated += Delta;
    }

    public bool TakeFixedStep()
    {
        if (unsimulated < FixedStep)
            return false;
        unsimulated -= FixedStep;
        return true;
    }
}
