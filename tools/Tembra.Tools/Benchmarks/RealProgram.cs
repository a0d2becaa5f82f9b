using System.Diagnostics;

namespace Tembra.Tools.Benchmarks;

/// <summary>The application itself, as a user starts it, in a window on the current display.</summary>
internal sealed class RealProgram : IDisposable
{
    public const string Window = "Scene: Curtain";
    public const string FirstPage = "Screen: landingPageState";

    private const string Name = "tembra";
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    private readonly Process process;
    private readonly long started = Stopwatch.GetTimestamp();

    public RealProgram(string dataFolder) =>
        process = Process.Start(
            new ProcessStartInfo(Find(), ["--data", dataFolder, "--verbose"]) { RedirectStandardError = true }
        )!;

    /// <summary>Waits until it has come so far, and gives the time since its start.</summary>
    public TimeSpan Reach(string stage)
    {
        while (process.StandardError.ReadLine() is { } line)
            if (line.EndsWith(stage, StringComparison.Ordinal))
                return Stopwatch.GetElapsedTime(started);
        throw new InvalidOperationException($"The application has ended before \"{stage}\".");
    }

    /// <summary>Asks it to end, as by the cross of its window, and does not wait for that.</summary>
    public void Close()
    {
        if (OperatingSystem.IsWindows())
            process.CloseMainWindow();
        else
            Process.Start("kill", [$"{process.Id}"]).WaitForExit();
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit(Patience);
        process.Dispose();
    }

    /// <summary>Beside the tools where both have been published, or else as the checkout has built it.</summary>
    private static string Find()
    {
        var name = OperatingSystem.IsWindows() ? Name + ".exe" : Name;
        string[] places =
        [
            AppContext.BaseDirectory,
            Path.Combine(Assets.Shipped.Folder, "../src/Tembra.Desktop/bin/Release/net10.0"),
        ];
        return places.Select(place => Path.GetFullPath(name, place)).FirstOrDefault(File.Exists)
            ?? throw new InvalidOperationException(
                "Build the application first: dotnet build src/Tembra.Desktop -c Release"
            );
    }
}
