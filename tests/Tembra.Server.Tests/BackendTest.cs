/*
 * Gives each test its own backend in a fresh temporary folder. The constructor makes the folder
 * and the options, InitializeAsync starts the backend from them, and DisposeAsync stops it and
 * deletes the folder. Replacing Options does not reach a running backend, so a test that changes
 * them has to call Restart. Notices reach the queue through the options' callback, and Restart
 * empties it between stop and start. The JSON calls meet in the last Send, which returns the
 * parsed envelope.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace Tembra.Server.Tests;

/// <summary>A real backend on a temporary folder, spoken to over plain HTTP.</summary>
public abstract class BackendTest : IAsyncLifetime
{
    protected const string Key = "the key";
    protected const string Password = "the password";
    protected const string SignOnCode = "the sign-on code";

    /// <summary>
    /// Without this, a proxy configured on the machine could be asked for the backend's local
    /// address.
    /// </summary>
    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });

    /// <summary>
    /// The backend may report from its own threads while a test is reading, hence a concurrent
    /// queue.
    /// </summary>
    private readonly ConcurrentQueue<string> notices = [];

    /// <summary>
    /// The callback belongs to this instance's queue, and later copies made by "with" keep it, so
    /// SetClock does not cut off the notices.
    /// </summary>
    protected BackendTest() =>
        Options = OptionsFor(Directory.CreateTempSubdirectory("tembra-").FullName) with { OnNotice = notices.Enqueue };

    protected BackendOptions Options { get; set; }

    protected LocalBackend Backend { get; private set; } = null!;

    protected string DatabaseFile => Path.Combine(Options.Folder, "tembra.sqlite");

    protected string Copies => Path.Combine(Options.Folder, "copies");

    /// <summary>
    /// An override can prepare the folder and Options before it calls this, or work with the
    /// running backend afterwards.
    /// </summary>
    public virtual async Task InitializeAsync() => Backend = await LocalBackend.StartAsync(Options);

    public async Task DisposeAsync()
    {
        http.Dispose();
        // When a start within Restart has thrown, Backend is still the one that was already ended,
        // so it must bear being disposed of after End. The folder goes last, when its files are
        // closed.
        await Backend.DisposeAsync();
        Directory.Delete(Options.Folder, recursive: true);
    }

    internal static BackendOptions OptionsFor(string folder) =>
        new()
        {
            Folder = folder,
            ApiKey = Key,
            DemoPassword = Password,
            DemoSignOnCode = SignOnCode,
            PasswordIterations = 1,
        };

    /// <summary>What the user has been told since the last start.</summary>
    protected IReadOnlyCollection<string> Notices => notices;

    /// <summary>From the next start on, the computer takes it to be the fourth of May of that year.</summary>
    protected void SetClock(int year) =>
        Options = Options with { Time = new StoppedClock(new(year, 5, 4, 12, 0, 0, TimeSpan.Zero)) };

    /// <summary>Stops the backend without a last copy, and starts it again on the same folder.</summary>
    protected Task RestartInHurry(Action? meanwhile = null) => Restart(meanwhile, hurry: new(canceled: true));

    /// <summary>Stops the backend, and starts it again on the same folder.</summary>
    protected async Task Restart(Action? meanwhile = null, CancellationToken hurry = default)
    {
        // The order matters: meanwhile may replace files only once the backend has let go of them,
        // and the queue is cleared before the start so that what the start reports is kept.
        await Backend.End(hurry);
        meanwhile?.Invoke();
        notices.Clear();
        Backend = await LocalBackend.StartAsync(Options);
    }

    /// <summary>What the application sends when an adult has chosen a child's photo.</summary>
    protected static MultipartFormDataContent Photo(int child, int bytes = 1) =>
        new()
        {
            { new StringContent($"{child}"), "id" },
            { new ByteArrayContent([0xFF, 0xD8, 0xFF, .. new byte[bytes]]), "picture_path", "photo.jpeg" },
        };

    /// <summary>The user's token.</summary>
    protected async Task<string> SignIn(string email, string password = Password) =>
        (string)
            (await Send("POST signin", $$"""{"email":"{{email}}","password":"{{password}}"}"""))["payload"]!["data"]![
                "token"
            ]!;

    /// <summary>
    /// This is the status inside the envelope. A refused sign-in gives 401 here although the HTTP
    /// status is 200.
    /// </summary>
    protected async Task<int> Status(string endpoint, string json, string token = "") =>
        (int)(await Send(endpoint, json, token))["statusCode"]!;

    protected Task<JsonNode> Send(string endpoint, string json, string token = "", string key = Key) =>
        Send(endpoint, new StringContent(json, Encoding.UTF8, "application/json"), token, key);

    protected async Task<JsonNode> Send(string endpoint, HttpContent content, string token, string key = Key)
    {
        // "POST signin" becomes the method POST and the path signin below /v3/tembra/.
        var (method, path) = (endpoint.Split(' ')[0], endpoint.Split(' ')[1]);
        // Disposing of the request disposes of its content too, so whoever sends twice has to
        // build the content twice.
        using var request = new HttpRequestMessage(new HttpMethod(method), $"{Backend.ApiUrl}/v3/tembra/{path}")
        {
            Content = content,
        };
        request.Headers.Add("secret_key", key);
        // The token goes out as it is, without the format check that Add would make for this
        // header.
        request.Headers.TryAddWithoutValidation("Authorization", token);
        using var response = await http.SendAsync(request);
        Assert.Equal(HttpStatusCode.OK, response.StatusCode);
        return JsonNode.Parse(await response.Content.ReadAsStringAsync())!;
    }

    protected async Task<byte[]> Fetch(string address, int from = 0)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, Backend.Url + address);
        // A start of 10 asks for "bytes=10-", the rest from the eleventh byte on. Zero sends no
        // range at all.
        if (from > 0)
            request.Headers.Range = new(from, null);
        using var answer = await http.SendAsync(request);
        return await answer.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync();
    }

    /// <summary>The HTTP status of what is served outside the envelope.</summary>
    protected async Task<HttpStatusCode> StatusOf(string address) =>
        (await http.GetAsync(Backend.Url + address)).StatusCode;

    /// <summary>
    /// Only the time of day stands still. Timers are inherited from TimeProvider and run on as
    /// usual.
    /// </summary>
    private sealed class StoppedClock(DateTimeOffset now) : TimeProvider
    {
        /// <summary>
        /// With UTC as the local zone, noon on the fourth of May is the same date on every machine.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => now;
    }
}
