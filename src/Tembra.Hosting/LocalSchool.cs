/*
 * Turns the user's settings and this build's catalogues into the backend's options, then starts
 * the backend with them. Start calls the maker once and reuses its result, so the backend and the
 * application hold the same key.
 */
using System.Security.Cryptography;
using Tembra.App.Core;
using Tembra.Server;

namespace Tembra.Hosting;

/// <summary>Hands the local backend what this build has to offer: its games, its wardrobe and its pictures.</summary>
public static class LocalSchool
{
    private const string FolderName = "backend";
    /// <summary>
    /// A multiple of three, so the Base64 text is 56 characters without padding.
    /// </summary>
    private const int KeyBytes = 42;

    /// <summary>
    /// With no key set, each call makes a different random one. Games and pictures are gathered
    /// here, while Content is passed as a method and listed when called. An unset or negative
    /// GamesPerZone becomes 1.
    /// </summary>
    public static BackendOptions Options(string dataFolder, HostSettings settings) =>
        new()
        {
            Folder = Path.Combine(dataFolder, FolderName),
            ApiKey = settings.apiKey is ""
                ? Convert.ToBase64String(RandomNumberGenerator.GetBytes(KeyBytes))
                : settings.apiKey,
            School = settings.NamesSchool ? new NewSchool(settings.schoolName.Trim(), settings.teacherEmail) : null,
            DemoPassword = settings.demoPassword,
            DemoSignOnCode = settings.demoSignOnCode is "" ? null : settings.demoSignOnCode,
            GamesPerZone = Math.Max(1, settings.gamesPerZone),
            MasterSettings = settings.masterSettings,
            Games = GameCatalogue.Games,
            Content = DownloadableContent.Items,
            ContentVersion = DownloadableContent.Version,
            Pictures = SchoolArt.All,
            Wardrobe = WardrobeCatalogue.All,
            OnError = Log.Exception,
        };

    /// <summary>Starts the backend off the calling thread, and says how the application reaches it.</summary>
    public static Task<(LocalBackend Backend, BackendAccess Access)> Start(Func<BackendOptions> makeOptions) =>
        Task.Run(async () =>
        {
            // Runs inside the task, so gathering the catalogues does not hold up the caller, and a
            // failure surfaces when the task is awaited.
            var options = makeOptions();
            var backend = await LocalBackend.StartAsync(options);
            return (
                backend,
                new BackendAccess(backend.Url, options.ApiKey) { Outbox = Path.GetFullPath(backend.Outbox) }
            );
        });
}
