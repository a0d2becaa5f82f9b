using Tembra.Server.Catalogue;
using Tembra.Server.Content;

namespace Tembra.Server;

/// <summary>Where the local backend keeps its data, what it is set to, and what it has to offer.</summary>
public sealed record BackendOptions
{
    /// <summary>Holds the database, the "outbox" of mail and the "updates" on offer.</summary>
    public required string Folder { get; init; }

    /// <summary>What every request must carry as its "secret_key".</summary>
    public required string ApiKey { get; init; }

    /// <summary>
    /// A real school, created when its teacher has no account. Without one, the first start creates the demonstration
    /// school.
    /// </summary>
    public NewSchool? School { get; init; }

    /// <summary>The password that the demonstration accounts are given on the first start.</summary>
    public required string DemoPassword { get; init; }

    /// <summary>
    /// The demonstration teacher's single sign-on code. Without one, a random code goes to the outbox.
    /// </summary>
    public string? DemoSignOnCode { get; init; }

    /// <summary>
    /// How many games a child passes to complete the first world; the second takes 4 times as many, the third 9 times.
    /// </summary>
    public int GamesPerZone { get; init; } = 9;

    public int PasswordIterations { get; init; } = 100_000;

    /// <summary>Master settings by name, in place of the defaults, which all point at this server.</summary>
    public IReadOnlyDictionary<string, string> MasterSettings { get; init; } = new Dictionary<string, string>();

    public IReadOnlyList<CurriculumGame> Games { get; init; } = [];

    /// <summary>
    /// Lists the downloadable content. It is called once at most, on a server thread, when it is first needed.
    /// </summary>
    public Func<IEnumerable<ContentItem>> Content { get; init; } = () => [];

    /// <summary>Changes whenever the content does. Null if that may happen at any time, as in a checkout.</summary>
    public string? ContentVersion { get; init; }

    public IReadOnlyList<WardrobeCategory> Wardrobe { get; init; } = [];

    public SchoolPictures Pictures { get; init; } = new([], [], []);

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>
    /// Told on some thread what the user should know, as when records turned out damaged and have been restored.
    /// </summary>
    public Action<string>? OnNotice { get; init; }

    /// <summary>Told of a failure inside the backend; the client gets status 500.</summary>
    public Action<Exception>? OnError { get; init; }
}
