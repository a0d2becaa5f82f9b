using System.Diagnostics;

namespace Tembra.Tools.Shots;

/// <summary>
/// Shares shots among processes, since a game lives in a static world. Each has the same list, and is told on its input
/// which one to take next.
/// </summary>
internal static class Assistants
{
    public const string Option = "--assist";

    /// <summary>A process takes as long to start as this many shots of a game.</summary>
    private const int ShotsWorthAProcess = 3;
    private const string Taken = "taken";

    /// <returns>How many shots failed.</returns>
    public static int Share(IReadOnlyList<Func<bool>> shots)
    {
        var count = Math.Min(Environment.ProcessorCount, shots.Count / ShotsWorthAProcess);
        if (count < 2)
            return shots.Count(take => !take());

        var (next, failed) = (-1, 0);
        Progress.Show(
            "Taking pictures",
            shots.Count,
            step => Parallel.For(0, count, new() { MaxDegreeOfParallelism = count }, _ => Instruct(step))
        );
        return failed;

        void Instruct(Action step)
        {
            using var assistant = Start();
            for (int shot; (shot = Interlocked.Increment(ref next)) < shots.Count; step())
            {
                assistant.StandardInput.WriteLine(shot);
                if (assistant.StandardOutput.ReadLine() != Taken)
                    Interlocked.Increment(ref failed);
            }
            assistant.StandardInput.Close();
            assistant.WaitForExit();
        }
    }

    /// <summary>Takes the shots that it is told to, until there are no more.</summary>
    public static int Help(IReadOnlyList<Func<bool>> shots)
    {
        while (Console.ReadLine() is { } shot)
            Console.WriteLine(shots[int.Parse(shot)]() ? Taken : "failed");
        return 0;
    }

    private static Process Start() =>
        Process.Start(
            new ProcessStartInfo(
                "dotnet",
                [typeof(Assistants).Assembly.Location, .. Environment.GetCommandLineArgs()[1..], Option]
            )
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            }
        )!;
}
