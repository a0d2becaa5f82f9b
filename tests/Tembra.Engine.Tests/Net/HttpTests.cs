using System.Net;
using System.Net.Sockets;
using System.Text;
using Tembra.Engine.Net;
using Tembra.Headless;

namespace Tembra.Engine.Tests.Net;

public sealed class HttpTests : IDisposable
{
    private const string Ok = "HTTP/1.1 200 OK\r\nX-Mark: here\r\nContent-Length: 5\r\n\r\nhello";

    private readonly TestHost host = new();
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public HttpTests() => listener.Start();

    private string Url => $"http://{listener.LocalEndpoint}/";

    public void Dispose()
    {
        listener.Dispose();
        host.Dispose();
    }

    [Theory]
    [InlineData(Ok, 200, "hello")]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 2\r\n\r\nno", 404, "")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 50\r\n\r\ncut short", 0, "")]
    [InlineData("nonsense\r\n\r\n", 0, "")]
    public void Every_outcome_is_an_answer_and_only_a_whole_one_is_saved(string response, int status, string text)
    {
        var file = Path.Combine(host.DataFolder, "downloads", "file");

        var reply = Exchange(WebCall.Get(Url), response).Reply;
        Exchange(WebCall.Download(Url) with { SaveTo = file }, response);

        Assert.Equal((status, text, status == 200), (reply.Status, reply.Text, reply.Error == ""));
        var saved = Directory.GetFiles(host.DataFolder, "*", SearchOption.AllDirectories).Select(File.ReadAllText);
        Assert.Equal(text == "" ? [] : [text], saved);
    }

    [Theory]
    [InlineData("/v3/signin", "Not a web address")]
    [InlineData("file:///etc/hostname", "Not a web address")]
    [InlineData(null, "Request timeout")]
    public void A_call_that_reaches_nobody_has_status_0(string? url, string error)
    {
        var reply = host.Await(() => Http.Send(WebCall.Get(url ?? Url) with { TimeoutSeconds = 0.05 }));

        Assert.Equal((0, error), (reply.Status, reply.Error));
    }

    [Fact]
    public void Default_headers_go_as_they_stood_at_sending_and_not_with_plain_downloads()
    {
        Http.DefaultHeaders["Authorization"] = "first";
        var served = Serve(Ok);
        host.Await(() =>
        {
            var sending = Http.Send(WebCall.Get(Url));
            Http.DefaultHeaders["Authorization"] = "second";
            return sending;
        });
        var plain = Exchange(WebCall.Download(Url), Ok).Request;

        Assert.Contains("Authorization: first", host.Await(() => Background.Track(served)));
        Assert.DoesNotContain("Authorization", plain);
    }

    [Fact]
    public void Answers_and_progress_arrive_on_the_main_thread_while_the_game_is_paused()
    {
        Clock.Scale = 0;
        List<(int Thread, WebProgress Progress)> reports = [];
        var call = WebCall.Get(Url) with { Progress = now => reports.Add((Environment.CurrentManagedThreadId, now)) };

        var reply = Exchange(call, Ok).Reply;

        Assert.Equal((Environment.CurrentManagedThreadId, new WebProgress(1, 5)), reports[^1]);
        Assert.Equal("here", reply.Headers["x-mark"]);
    }

    private (string Request, WebReply Reply) Exchange(WebCall call, string response)
    {
        var served = Serve(response);
        var reply = host.Await(() => Http.Send(call));
        return (served.GetAwaiter().GetResult(), reply);
    }

    /// <summary>Answers one request with exactly these bytes, and gives the request's head.</summary>
    private Task<string> Serve(string response) =>
        Task.Run(() =>
        {
            using var client = listener.AcceptTcpClient();
            var reader = new StreamReader(client.GetStream());
            var head = new StringBuilder();
            while (reader.ReadLine() is { Length: > 0 } line)
                head.AppendLine(line);
            client
                .GetStream()
                .Write(Encoding.ASCII.GetBytes(response.Insert(response.IndexOf('\n') + 1, "Connection: close\r\n")));
            return head.ToString();
        });
}
