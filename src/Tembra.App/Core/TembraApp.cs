namespace Tembra.App.Core;

/// <summary>Where a host starts the application.</summary>
public static class TembraApp
{
    public const string Name = "Tembra";
    public const string Version = "1.0.0";

    /// <summary>Loading this scene again repeats start-up, and keeps the session.</summary>
    public const string StartScene = "Start";

    public static void Start(BackendAccess backend)
    {
        Host.Current.Provide(backend);
        SceneLoader.Load(StartScene);
    }
}
