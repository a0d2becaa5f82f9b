/*
 * Takes one run from its parsed options to the closing of its window. Run makes the data folder
 * usable, holds it for this run alone and puts aside what cannot be used, and then starts either
 * the whole application or a single scene. Both ways build a Theatre, open a first scene through
 * its pump and end in RunWindow. Failures to use the folder or read the settings become
 * StartupExceptions, whose message Program shows as it stands.
 */
using System.Reflection;
using Tembra.App.Core;
using Tembra.Desktop.Display;
using Tembra.Hosting;

namespace Tembra.Desktop;

/// <summary>
/// Wires the engine, the application and this computer together, and runs them until the window closes.
/// </summary>
internal static class Launcher
{
    public static void Run(LaunchOptions options)
    {
        if (options.Verbose)
            Log.Sink = Log.Write;
        TembraApp.Build = typeof(Launcher)
            .Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!
            .InformationalVersion;
        NativeHeap.ReturnFreedMemory();
        if (options.Scene is null)
            QuickStart.HoldOffCollections();
        // Prepare runs within this initializer, so the folder exists before Occupy opens a lock
        // file in it.
        var host = new Host
        {
            DataFolder = Prepare(options.DataFolder),
            WallClock = TimeProvider.System,
            Random = new Random(),
        };
        // Held until Run returns, and taken before TakeOver, so that nothing is put aside while
        // another run still has the folder.
        using var occupied = Occupy(host.DataFolder, options.Link);
        var notice = TakeOver(host.DataFolder);
        if (options.Scene is null)
            RunApplication(options, host, occupied, notice);
        else
            RunScene(options, host, options.Scene);
    }

    private static void RunApplication(LaunchOptions options, Host host, Occupancy occupied, string? earlierNotice)
    {
        var settings = ReadSettings(host.DataFolder);
        // BeginToLeave is handed over as a method and not called here. Locals are disposed in
        // reverse, so the window goes first, then the backend, and the folder is freed last.
        using var backend = new BackendLink(options.Server, host.DataFolder, settings, occupied.BeginToLeave);
        var scenes = Task.Run(() => BuiltScenes.All);
        using var theatre = new Theatre(host, options.Fullscreen, settings);
        if (options.Link is not null)
            LaunchLinks.Current.Deliver(options.Link);

        // The curtain needs no other scene, so it is shown while they are still being found.
        theatre.Pump.Open(StartScene.Curtain);
        // Result blocks until the search for scenes has ended, and throws here if it failed.
        SceneLoader.Catalog.Add(scenes.Result);
        // False means that the window was closed meanwhile. True comes for failed work too, so it
        // does not prove that the backend started.
        if (!theatre.Pump.RunUntil(backend.Ready))
            return;
        var access = backend.Open();
        // Tell stops the frames until the message has been read, so the notice waits until the
        // backend's start is over.
        if (earlierNotice is not null)
            theatre.Window.Tell(earlierNotice);
        _ = TellNews(backend, theatre.Window);
        TembraApp.Start(access);
        RunWindow(theatre, options);
    }

    /// <summary>What the backend has found out at its start, and then while it is in use.</summary>
    private static async Task TellNews(BackendLink backend, Window window)
    {
        while (true)
        {
            // The condition below takes the message out as well as testing for it, so news is
            // filled once the wait ends.
            var news = "";
            await Wait.Until(() => backend.News.TryDequeue(out news));
            window.Tell(news!);
        }
    }

    /// <summary>One scene by itself, without the application around it and without a backend.</summary>
    private static void RunScene(LaunchOptions options, Host host, string name)
    {
        // Looked up before the theatre is built, so a mistyped name ends the run without opening a
        // window.
        var scene = Find(name);
        using var theatre = new Theatre(host, options.Fullscreen, ReadSettings(host.DataFolder));
        SceneLoader.Catalog.Add(BuiltScenes.All);
        theatre.Pump.Open(scene);
        RunWindow(theatre, options);
    }

    private static void RunWindow(Theatre theatre, LaunchOptions options)
    {
        // On Windows, leaving frees the console and silences an error stream that is not
        // redirected, so a verbose run stays. Errors before this point can still reach the prompt.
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

    private static Occupancy Occupy(string dataFolder, string? link)
    {
        try
        {
            return Occupancy.Of(dataFolder, link);
        }
        catch (Exception problem) when (AtomicFile.IsDiskFailure(problem))
        {
            throw Unusable(dataFolder, problem);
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

    /// <summary>
    /// Returns the exception for its callers to throw, so the compiler sees that their catch blocks
    /// end there.
    /// </summary>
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

    /// <summary>
    /// Upper and lower case count as the same, and the first match wins.
    /// </summary>
    private static SceneRecipe Find(string name) =>
        BuiltScenes.All.FirstOrDefault(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? throw new CommandLineException($"There is no scene named '{name}'.");
}
