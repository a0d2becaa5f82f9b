namespace Tembra.App.Core;

/// <summary>Where a host starts the application.</summary>
public static class TembraApp
{
    public const string Name = "Tembra";

    /// <summary>Loading this scene again repeats start-up, and keeps the session.</summary>
    public const string StartScene = "Start";

    /// <summary>As the project files have it, in three numbers.</summary>
    public static readonly string Version = typeof(TembraApp).Assembly.GetName().Version!.ToString(3);

    /// <summary>The version and whatever else the host knows of this build, for whoever reads a log.</summary>
    public static string Build { get; set; } = Version;

    /// <summary>
    /// Start-up's work that needs neither the loop nor the backend, for a host with a thread to spare.
    /// </summary>
    public static void Prepare()
    {
        Json.Prepare<MasterSettingsResponse>();
        Json.Prepare<FetchGameResponse>();
        Json.Prepare<MasterAvatarResponse>();
        Json.Prepare<Content.Delivery.CatalogFile>();
    }

    public static void Start(BackendAccess backend)
    {
        Host.Current.Provide(backend);
        SceneLoader.Load(StartScene);
    }
}
