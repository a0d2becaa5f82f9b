using System.Diagnostics;
using System.Text.Json;
using Tembra.App.Core;
using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;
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
        QuickStart.ReplayCode(host.DataFolder, options.Scene is null ? "application" : "scene");
        var settings = ReadSettings(host.DataFolder);
        using var backend = options.Scene is null ? new BackendLink(options.Server, host.DataFolder, settings) : null;
        var scenes = Task.Run(() => BuiltScenes.All);

        using var system = new SdlSystem();
        using var window = new Window(options.Fullscreen);
        system.ProvideTo(host, window, settings);

        var first = options.Scene is null ? StartScene.Curtain : Find(options.Scene);

        using var loop = new GameLoop(host);
        using var speakers = Speakers.TryOpen(AudioMixer.Current);
        var pump = new FramePump(window, loop);
        if (options.Link is not null)
            LaunchLinks.Current.Deliver(options.Link);

        // The curtain needs no other scene, so it is shown while they are still being found.
        if (backend is null)
            SceneLoader.Catalog.Add(scenes.Result);
        pump.Open(first);
        if (backend is not null)
        {
            SceneLoader.Catalog.Add(scenes.Result);
            var access = backend.Open();
            if (backend.Notice is { } notice)
                window.Tell(notice);
            TembraApp.Start(access);
        }
        pump.Run();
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

    private static StartupException Unusable(string dataFolder, Exception problem) =>
        new($"The data folder '{dataFolder}' cannot be used: {problem.Message}");

    private static HostSettings ReadSettings(string dataFolder)
    {
        try
        {
            return HostSettings.Load(dataFolder);
        }
        catch (Exception problem) when (problem is JsonException or InvalidOperationException)
        {
            throw new StartupException($"'{HostSettings.FileName}' in the data folder is not valid: {problem.Message}");
        }
    }

    private static SceneRecipe Find(string name) =>
        BuiltScenes.All.FirstOrDefault(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? throw new CommandLineException($"There is no scene named '{name}'.");
}
