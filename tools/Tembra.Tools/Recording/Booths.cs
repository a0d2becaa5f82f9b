/*
 * Shares phrases among child processes of this same program, each driven by one loop that sends a
 * phrase and waits for its answer. The loops take from one queue, so a faster booth records more.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>Records on every core. Each booth is a process, because RHVoice garbles what two threads say at once.</summary>
public static class Booths
{
    /// <summary>Fewer phrases than this are not worth starting another process for.</summary>
    private const int PhrasesPerBooth = 20;

    /// <summary>
    /// Returns when all booths are done. Both callbacks may be called from several threads at once.
    /// </summary>
    public static void Record(IReadOnlyCollection<Phrase> phrases, Action<string> complain, Action step)
    {
        var waiting = new ConcurrentQueue<Phrase>(phrases);
        // 45 phrases ask for 3 booths, if there are as many processors.
        var count = Math.Min(1 + phrases.Count / PhrasesPerBooth, Environment.ProcessorCount);
        Parallel.For(0, count, _ => RunBooth(waiting, complain, step));
    }

    private static void RunBooth(ConcurrentQueue<Phrase> waiting, Action<string> complain, Action step)
    {
        var program = Path.Combine(AppContext.BaseDirectory, typeof(Booths).Assembly.GetName().Name!);
        using var booth = Process.Start(
            new ProcessStartInfo(program, [BoothCommand.Verb])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            }
        )!;
        while (waiting.TryDequeue(out var phrase))
        {
            booth.StandardInput.WriteLine(JsonSerializer.Serialize(phrase));
            var answer = booth.StandardOutput.ReadLine();
            // The output ended without an answer, so this booth stops; the others go on with the
            // queue.
            if (answer is null)
            {
                complain($"The recorder died on \"{phrase.Text}\".");
                return;
            }
            if (answer.Length > 0)
                complain(answer);
            step();
        }
        // The end of input is what ends the booth's reading loop; without it, the wait would not
        // return.
        booth.StandardInput.Close();
        booth.WaitForExit();
    }
}
