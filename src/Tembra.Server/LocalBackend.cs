using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Tembra.Server.Accounts;
using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Content;
using Tembra.Server.Devices;
using Tembra.Server.Play;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server;

/// <summary>Tembra's own backend, served over HTTP on a loopback port.</summary>
public sealed class LocalBackend : IAsyncDisposable
{
    private const string DatabaseName = "tembra.sqlite";

    private readonly WebApplication app;
    private readonly Site site = new();
    private readonly CopySchedule copying;

    private LocalBackend(BackendOptions options, WebApplication app, Records records, DatabaseCopies copies)
    {
        this.app = app;
        Database = records;
        copying = new CopySchedule(records, copies, options);
        Outbox = Path.Combine(options.Folder, "outbox");
        Updates = Path.Combine(options.Folder, "updates");
    }

    /// <summary>The server's root, without a final "/".</summary>
    public string Url => site.Root;

    /// <summary>The base of every endpoint.</summary>
    public string ApiUrl => site.Api;

    public Database Database { get; }

    /// <summary>The folder into which mail is written, one text file a message.</summary>
    public string Outbox { get; }

    /// <summary>The folder whose newest "tembra-VERSION.apk" is offered as an update.</summary>
    public string Updates { get; }

    /// <summary>Every address that is answered, as "GET /api/v3/tembra/checkauth".</summary>
    public IEnumerable<string> Routes =>
        from endpoint in ((IEndpointRouteBuilder)app).DataSources.SelectMany(source => source.Endpoints)
        from method in endpoint.Metadata.GetRequiredMetadata<HttpMethodMetadata>().HttpMethods
        select $"{method} {((RouteEndpoint)endpoint).RoutePattern.RawText}";

    /// <summary>Opens the database, creates a school that is still missing, and begins to listen.</summary>
    public static async Task<LocalBackend> StartAsync(BackendOptions options)
    {
        var path = Path.Combine(options.Folder, DatabaseName);
        var copies = new DatabaseCopies(path, options.Time);
        var records = new Records(path, copies, options.OnNotice);
        var opening = Task.Run(() =>
        {
            Directory.CreateDirectory(options.Folder);
            records.Open();
        });
        var content = new ContentEndpoints(options);
        var app = CreateWebHost();
        var backend = new LocalBackend(options, app, records, copies);
        try
        {
            await opening.ConfigureAwait(false);
            backend.ReportFailures(options.OnError);
            backend.CreateMissingSchool(options);
            var isNew = records.Changes > 0;
            backend.Map(app, content, options);
            await app.StartAsync().ConfigureAwait(false);
            backend.site.Root = app.Urls.Single();
            backend.copying.Start(isNew);
            return backend;
        }
        catch (Exception error)
        {
            await backend.DisposeAsync().ConfigureAwait(false);
            if (error is SqliteException)
                throw new IOException($"The records in '{path}' cannot be used: {error.Message}", error);
            throw;
        }
    }

    /// <summary>
    /// Serves one request on a server that is then thrown away. A process's first server takes a quarter of a second
    /// to load its code, which can so be spent while the options are still being made.
    /// </summary>
    public static async Task WarmUp()
    {
        await using var app = CreateWebHost();
        app.MapGet("/", context => Task.CompletedTask);
        await app.StartAsync().ConfigureAwait(false);
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        await client.GetStringAsync(app.Urls.Single()).ConfigureAwait(false);
        await app.StopAsync().ConfigureAwait(false);
    }

    public ValueTask DisposeAsync() => new(End(CancellationToken.None));

    /// <summary>Stops listening, and then puts the records in order and copies them, which may take seconds.</summary>
    /// <param name="hurry">Leaves what is not done yet to the next run. Nothing is lost by that.</param>
    public async Task End(CancellationToken hurry)
    {
        await app.StopAsync(new CancellationToken(canceled: true)).ConfigureAwait(false);
        await app.DisposeAsync().ConfigureAwait(false);
        await copying.End(hurry).ConfigureAwait(false);
    }

    private static WebApplication CreateWebHost()
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, port: 0));
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, GuestLifetime>();
        return builder.Build();
    }

    /// <summary>Whatever fails in an endpoint is reported here, and the client gets status 500.</summary>
    private void ReportFailures(Action<Exception>? report) =>
        app.Use(
            async (context, next) =>
            {
                try
                {
                    await next(context);
                }
                catch (Exception error) when (!context.RequestAborted.IsCancellationRequested)
                {
                    report?.Invoke(error);
                    if (context.Response.HasStarted)
                        context.Abort();
                    else
                        context.Response.StatusCode = StatusCodes.Status500InternalServerError;
                }
            }
        );

    /// <summary>Makes the school that the settings name, or else the demonstration, unless it is there.</summary>
    private void CreateMissingSchool(BackendOptions options)
    {
        var credentials = new Credentials(Database, options);
        var outbox = new Outbox(Outbox, options.Time);
        Database.InTransaction(() =>
        {
            var demonstration = new DemoSchool(Database, credentials, outbox, options);
            if (options.School is { } school)
                school.Admit(Database, outbox);
            else if (!Database.Exists($"SELECT 1 FROM users"))
                demonstration.Create();
            else
                demonstration.CorrectAges();
        });
        options.School?.Invite(Database, credentials, outbox);
    }

    private void Map(IEndpointRouteBuilder routes, ContentEndpoints content, BackendOptions options)
    {
        var outbox = new Outbox(Outbox, options.Time);
        var credentials = new Credentials(Database, options);
        var curriculum = new Curriculum(options.Games);
        var pictures = new PictureStore(Database, site, options);
        var roster = new Roster(Database, pictures);
        var portraits = new Portraits(Database, options);
        var tracks = new LearningTracks(Database, roster, curriculum, options.Time);
        var chooser = new GameChooser(Database, curriculum, options.Time);
        var journey = new Journey(Database, options.GamesPerZone);

        Database.InTransaction(portraits.GiveToAllWithout);

        var api = new Api(routes, Database, credentials, options);
        IEndpoints[] groups =
        [
            site,
            pictures,
            tracks,
            content,
            new MasterEndpoints(Database, site, pictures, curriculum, options),
            new AccountEndpoints(Database, credentials, roster, outbox, options.Time),
            new ClassEndpoints(Database, roster, pictures),
            new ChildEndpoints(Database, roster, pictures, portraits),
            new AvatarEndpoints(Database, roster, pictures, options.Wardrobe),
            new SessionEndpoints(
                Database,
                roster,
                curriculum,
                chooser,
                new Outlook(Database, chooser, tracks),
                journey
            ),
            new ProgressEndpoints(Database, roster, curriculum, journey),
            new DeviceEndpoints(Database, options.Time),
            new SupportEndpoints(outbox),
            new UpdateEndpoints(Updates, site),
        ];
        foreach (var group in groups)
            group.Map(api);
    }

    /// <summary>The backend is a guest in the desktop program, so it leaves the process's signals alone.</summary>
    private sealed class GuestLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
