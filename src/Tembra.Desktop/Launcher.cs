using System.Diagnostics;
using Tembra.App.Core;
using Tembra.Hosting;

namespace Tembra.Desktop;

/// <summary>Wires the engine, the application and this computer together, and runs them until the window closes.</summary>
internal static class Launcher
{
    /// <summary>A run whose window has just been closed may still be putting its things away.</summary>
    private static readonly TimeSpan TimeToClose = TimeSpan.FromSeconds(3);
    private static readonly TimeSpan PauseBetweenTries = TimeSpan.FromSeconds(0.1);

    public static void Run(LaunchOptions options)
    {
        if (options.Verbose)
            Log.Sink = Log.Write;
        NativeHeap.ReturnFreedMemory();
        if (options.Scene is null)
            QuickStart.HoldOffCollections();
        var host = new Host
        {
            DataFolder = Prepare(options.DataFolder),
            WallClock = TimeProvider.System,
            Random = new Random(),
        };
        using var occupied = Occupy(host.DataFolder, options.Link);
        var notice = TakeOver(host.DataFolder);
        if (options.Scene is null)
            RunApplication(options, host, notice);
        else
            RunScene(options, host, options.Scene);
    }

    private static void RunApplication(LaunchOptions options, Host host, string? earlierNotice)
    {
        var settings = ReadSettings(host.DataFolder);
        using var backend = new BackendLink(options.Server, host.DataFolder, settings);
        var scenes = Task.Run(() => BuiltScenes.All);
        using var theatre = new Theatre(host, options.Fullscreen, settings);
        if (options.Link is not null)
            LaunchLinks.Current.Deliver(options.Link);

        // The curtain needs no other scene, so it is shown while they are still being found.
        theatre.Pump.Open(StartScene.Curtain);
        SceneLoader.Catalog.Add(scenes.Result);
        var access = backend.Open();
        foreach (var notice in new[] { earlierNotice, backend.Notice }.OfType<string>())
            theatre.Window.Tell(notice);
        TembraApp.Start(access);
        RunWindow(theatre, options);
    }

    /// <summary>One scene by itself, without the application around it and without a backend.</summary>
    private static void RunScene(LaunchOptions options, Host host, string name)
    {
        var scene = Find(name);
        using var theatre = new Theatre(host, options.Fullscreen, ReadSettings(host.DataFolder));
        SceneLoader.Catalog.Add(BuiltScenes.All);
        theatre.Pump.Open(scene);
        RunWindow(theatre, options);
    }

    private static void RunWindow(Theatre theatre, LaunchOptions options)
    {
        if (!options.Verbose)
            Prompt.Leave();
        theatre.Pump.Run();
    }

    private static string Prepare(string dataFolder)
    {
        try
        {
            return PrivateFolder.Create(dataFolder).FullName;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw Unusable(dataFolder, problem);
        }
    }

    /// <summary>Two runs on one folder would write over each other. The system frees the file even after a crash.</summary>
    private static FileStream Occupy(string dataFolder, string? link)
    {
        var path = Path.Combine(dataFolder, "tembra.lock");
        for (var started = Stopwatch.GetTimestamp(); ; Thread.Sleep(PauseBetweenTries))
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                if (Stopwatch.GetElapsedTime(started) > TimeToClose)
                    throw new StartupException(
                        "Tembra is already running."
                            + (link is null ? "" : " Please close it, and then open the link again.")
                    );
            }
            catch (Exception problem) when (AtomicFile.IsDiskFailure(problem))
            {
                throw Unusable(dataFolder, problem);
            }
        }
    }

    private static string? TakeOver(string dataFolder)
    {
        try
        {
            return EarlierRuns.PutAsideUnusable(dataFolder);
        }
        catch (Exception problem) when (AtomicFile.IsDiskFailure(problem))
        {
            throw Unusable(dataFolder, problem);
        }
    }

    private static StartupException Unusable(string dataFolder, Exception problem) =>
        new($"The data folder '{dataFolder}' cannot be used: {problem.Message}");

    private static HostSettings ReadSettings(string dataFolder)
    {
        try
        {
            return HostSettings.Load(dataFolder);
        }
        catch (InvalidDataException problem)
        {
            throw new StartupException(problem.Message);
        }
    }

    private static SceneRecipe Find(string name) =>
        BuiltScenes.All.FirstOrDefault(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? throw new CommandLineException($"There is no scene named '{name}'.");
}
