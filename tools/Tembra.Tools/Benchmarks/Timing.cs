using System.Diagnostics;

namespace Tembra.Tools.Benchmarks;

/// <summary>What one run of some work costs once it is warm.</summary>
public readonly record struct Timing(double Milliseconds, double Bytes)
{
    private const int Batches = 15;

    /// <summary>Long enough for the runtime to have optimised the work fully.</summary>
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(2);

    /// <summary>
    /// The median batch gives the time, which other programs then disturb little. All give the memory.
    /// </summary>
    public static Timing Of(Action work, int runsPerBatch)
    {
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WarmUp; )
            work();

        var times = new double[Batches];
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var batch = 0; batch < Batches; batch++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var run = 0; run < runsPerBatch; run++)
                work();
            times[batch] = Stopwatch.GetElapsedTime(start).TotalMilliseconds / runsPerBatch;
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;

        Array.Sort(times);
        return new(times[Batches / 2], (double)bytes / (Batches * runsPerBatch));
    }
}
