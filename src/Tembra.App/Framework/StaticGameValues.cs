namespace Tembra.App.Framework;

/// <summary>The flags and counters that every component of the running game reads.</summary>
public static class StaticGameValues
{
    /// <summary>Taps and drags of options, taps on the host and keyboard choices are accepted.</summary>
    public static bool CanClickGameOptions { get; internal set; }

    /// <summary>Set by a game to block option taps; the framework only clears it.</summary>
    public static bool IsChallengeCompleted { get; set; }

    /// <summary>The game time from which the idle clocks of a challenge measure.</summary>
    public static double LastTouchTime { get; set; }

    public static int ChallengeCount { get; set; }

    /// <summary>Restarts the idle clocks of the challenge.</summary>
    public static void StampTouch() => LastTouchTime = Clock.Time;

    internal static void Reset()
    {
        CanClickGameOptions = IsChallengeCompleted = false;
        LastTouchTime = ChallengeCount = 0;
    }
}
