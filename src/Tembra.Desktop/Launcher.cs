using System.Reflection;
using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;

namespace Tembra.Desktop;

/// <summary>Wires the engine, the application and this computer together, and runs them until the window closes.</summary>
internal static class Launcher
{
    private static readonly string[] SceneAssemblies = ["Tembra.App.dll", "Tembra.Games*.dll"];

    public static void Run(LaunchOptions options)
    {
        var host = new Host
        {
            DataFolder = Prepare(options.DataFolder),
            WallClock = TimeProvider.System,
            Random = new Random(),
        };
        var scenes = FindScenes(options.Scene);

        using var system = new SdlSystem();
        using var window = new Window(options.Fullscreen);
        system.ProvideTo(host, window);

        using var loop = new GameLoop(host);
        using var speakers = Speakers.TryOpen(AudioMixer.Current);
        SceneLoader.Catalog.Add(scenes);
        if (options.Link is not null)
            LaunchLinks.Current.Deliver(options.Link);
        if (options.Scene is not null)
            SceneLoader.Load(options.Scene);

        new FramePump(window, loop).Run();
    }

    private static string Prepare(string dataFolder)
    {
        try
        {
            return Directory.CreateDirectory(dataFolder).FullName;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw new StartupException($"The data folder '{dataFolder}' cannot be used: {problem.Message}");
        }
    }

    private static List<SceneRecipe> FindScenes(string? wanted)
    {
        var assemblies = SceneAssemblies
            .SelectMany(pattern => Directory.GetFiles(AppContext.BaseDirectory, pattern))
            .Select(file => Assembly.Load(Path.GetFileNameWithoutExtension(file)));
        var scenes = SceneCatalog.Discover(assemblies).ToList();
        if (
            wanted is not null
            && !scenes.Exists(scene => scene.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase))
        )
            throw new StartupException($"There is no scene named '{wanted}'.");
        return scenes;
    }
}
