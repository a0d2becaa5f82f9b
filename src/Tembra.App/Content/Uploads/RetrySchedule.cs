namespace Tembra.App.Content.Uploads;

/// <summary>
/// The waits between sends of a session: four short ones, then a long one that grows with each round.
/// </summary>
public sealed class RetrySchedule
{
    private const float FirstWaitOfRun = 0.1f;

    private static readonly float[] inCycleRetryTimeIncr = [5, 12, 30, 60];
    private static readonly float[] cycleRetryTimeIncr = [120, 240, 420, 600, 1020, 1620, 2640];

    public static float LongestWait => cycleRetryTimeIncr[^1];

    private int curCycleCount;
    private int curInCycleRetryCount;

    public float waitSeconds { get; private set; } = FirstWaitOfRun;

    public void Reset()
    {
        curCycleCount = curInCycleRetryCount = 0;
        waitSeconds = inCycleRetryTimeIncr[0];
    }

    public void Step()
    {
        if (++curInCycleRetryCount < inCycleRetryTimeIncr.Length)
        {
            waitSeconds = inCycleRetryTimeIncr[curInCycleRetryCount];
            return;
        }

        curCycleCount = Math.Min(curCycleCount + 1, cycleRetryTimeIncr.Length);
        curInCycleRetryCount = -1;
        waitSeconds = cycleRetryTimeIncr[curCycleCount - 1];
    }
}
