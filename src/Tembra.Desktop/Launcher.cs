using System.Text.Json;
using Tembra.App.Core;
using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;
using Tembra.Hosting;

namespace Tembra.Desktop;

/// <summary>Wires the engine, the application and this computer together, and runs them until the window closes.</summary>
internal static class Launcher
{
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
            throw new StartupException($"The data folder '{dataFolder}' cannot be used: {problem.Message}");
        }
    }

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
        ?? throw new StartupException($"There is no scene named '{name}'.");
}
