using System.Diagnostics;
using Tembra.Playtesting;
using Tembra.Tools.Playing;

namespace Tembra.Journey.Tests;

/// <summary>A real process that finishes a game on real files, and is ended by the system without a warning.</summary>
public sealed class KilledProcessTests
{
    private const int Kills = 12;

    [Fact]
    public void A_result_arrives_once_whenever_the_process_is_killed_after_its_score_is_known()
    {
        var (whole, _, _) = FinishGame(killAfter: null);

        var runs = Enumerable.Range(0, Kills).Select(kill => FinishGame(whole * kill / Kills)).ToList();

        Assert.All(runs, run => Assert.True(run.Arrived == 1 || !run.WasKept, $"{run.Arrived} after {run.Lasted}"));
        Assert.True(runs.Count(run => run.WasKept) > Kills / 2);
    }

    /// <returns>
    /// How long the process lived from the beginning of the ending on, and what the next start made of it.
    /// </returns>
    private static (TimeSpan Lasted, bool WasKept, long Arrived) FinishGame(TimeSpan? killAfter)
    {
        var folder = Directory.CreateTempSubdirectory("tembra-").FullName;
        using var process = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(FinishCommand).Assembly.Location, "finish", folder])
            {
                RedirectStandardOutput = true,
            }
        )!;
        while (process.StandardOutput.ReadLine() is { } line && line != FinishCommand.Ending) { }
        var started = Stopwatch.GetTimestamp();
        if (killAfter is { } delay && !process.WaitForExit(delay))
            process.Kill();
        var rest = process.StandardOutput.ReadToEnd();
        var lasted = Stopwatch.GetElapsedTime(started);
        process.WaitForExit();

        try
        {
            using var next = new TestApp(folder).Start();
            next.Run(10);
            return (lasted, rest.Contains(FinishCommand.Kept), next.Db.Number($"SELECT COUNT(*) FROM sessions"));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
