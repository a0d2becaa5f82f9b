/*
 * Sends requests to a backend over HTTP, waiting for each answer, and measures how long such calls
 * take. Signing in stores a token in the client's default headers, so it must come before calls
 * that need a teacher, and it decides for whom all later ones are made. Every answer passes
 * through one method, which unwraps the payload or throws.
 */
using System.Diagnostics;
using System.Net.Http.Json;
using System.Text.Json.Nodes;
using Tembra.Hosting;

namespace Tembra.Tools.Benchmarks;

/// <summary>Speaks to a backend as one of its teachers does.</summary>
internal sealed class BackendCalls : IDisposable
{
    private const int Times = 9;

    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });

    private readonly string password;

    /// <param name="password">All accounts have the same.</param>
    public BackendCalls(BackendAccess access, string password)
    {
        this.password = password;
        // The slash at the end matters: without it, a relative path such as "signin" would replace
        // "tembra" instead of following it.
        http.BaseAddress = new Uri($"{access.Root}/api/v3/tembra/");
        http.DefaultRequestHeaders.Add("secret_key", access.ApiKey);
    }

    public void SignIn(string email)
    {
        var token = (string?)Post("signin", new { email, password })["data"]!["token"];
        // The old token goes first, since adding to a header keeps the values it already has. The
        // new one is added without validation because it need not have the form of a scheme and a
        // value.
        http.DefaultRequestHeaders.Remove("Authorization");
        http.DefaultRequestHeaders.TryAddWithoutValidation("Authorization", token);
    }

    /// <param name="minute">Tells apart the results of a child.</param>
    public void SaveResult(int child, int minute, string record)
    {
        // The start and the end are the same moment, so results of one child differ in time only
        // if their minutes do.
        var played = new DateTime(2025, 9, 1).AddMinutes(minute).ToBackendText();
        Post(
            "session/sessionsave",
            new
            {
                child_user_id = child,
                game_id = GameCatalogue.Games[0].Id,
                game_language = 1,
                start_date = played,
                end_date = played,
                raw_data = record,
            }
        );
    }

    public void Get(string path) => Answer(http.GetAsync(path).GetAwaiter().GetResult());

    /// <summary>The median of several calls, in milliseconds.</summary>
    public static double Time(Action call)
    {
        // The first call is not counted, as it also pays for what is done only once, such as
        // compiling code and opening the connection. The action therefore runs ten times in all.
        call();
        var times = new double[Times];
        for (var time = 0; time < Times; time++)
        {
            var start = Stopwatch.GetTimestamp();
            call();
            times[time] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        // Of nine sorted times this takes index 4, the fifth, so a few disturbed calls do not move
        // the figure.
        return times.Order().ElementAt(Times / 2);
    }

    public void Dispose() => http.Dispose();

    private JsonNode Post(string path, object body) =>
        Answer(http.PostAsync(path, JsonContent.Create(body)).GetAwaiter().GetResult());

    private static JsonNode Answer(HttpResponseMessage response)
    {
        using (response)
        {
            // The body is read whatever the HTTP status is, because success is told by a field in
            // it. A refusal becomes an exception, so a failed call cannot pass as a fast one.
            var answer = JsonNode.Parse(response.Content.ReadAsStringAsync().GetAwaiter().GetResult())!;
            return (bool)answer["success"]!
                ? answer["payload"]!
                : throw new InvalidOperationException($"The backend refuses: {answer["error"]!["message"]}");
        }
    }
}
