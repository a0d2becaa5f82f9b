/*
 * Sends calls through Http to a bare TCP listener on this machine, which answers with prepared
 * bytes, so that broken and unusual responses can be tried too. Serve accepts one connection for
 * each response on a worker thread and collects the requests, while host.Await keeps the loop
 * running on the test's thread until the reply is there. A server task is therefore started before
 * the call is awaited. Exchange joins both steps for a single response.
 */
using System.IO.Compression;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Tembra.Engine.Net;
using Tembra.Headless;

namespace Tembra.Engine.Tests.Net;

public sealed class HttpTests : IDisposable
{
    private const string Ok = "HTTP/1.1 200 OK\r\nX-Mark: here\r\nContent-Length: 5\r\n\r\nhello";

    private readonly TestHost host = new();
    /// <summary>
    /// Port 0 lets the system pick a free port, which can be read only once the listener has
    /// started.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public HttpTests() => listener.Start();

    private string Url => $"http://{listener.LocalEndpoint}/";

    private int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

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
        // The folder does not exist yet, so saving has to create it.
        var file = Path.Combine(host.DataFolder, "downloads", "file");

        // The same response is served twice, once for a reply in memory and once for a download to
        // the file. A 404 keeps its status but gives no text; 50 promised bytes of which 9 arrive
        // give status 0.
        var reply = Exchange(WebCall.Get(Url), response).Reply;
        Exchange(WebCall.Download(Url) with { SaveTo = file }, response);

        Assert.Equal((status, text, status == 200), (reply.Status, reply.Text, reply.Error == ""));
        // Looks through the whole data folder, not just at the target, so a partial file left
        // behind would fail the test as well.
        var saved = Directory.GetFiles(host.DataFolder, "*", SearchOption.AllDirectories).Select(File.ReadAllText);
        Assert.Equal(text == "" ? [] : [text], saved);
    }

    [Theory]
    [InlineData("/v3/signin", "Not a web address")]
    [InlineData("file:///etc/hostname", "Not a web address")]
    [InlineData(null, "Request timeout")]
    public void A_call_that_reaches_nobody_has_status_0(string? url, string error)
    {
        // A null url stands for the listener's own address. Nobody accepts there, so the
        // connection is left without an answer until the 0.05 seconds are over.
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
            // Changed after Send has returned but before its answer is awaited, so "first" arrives
            // only if the headers were taken at the call.
            Http.DefaultHeaders["Authorization"] = "second";
            return sending;
        });
        // The default is still set to "second" here, so its absence shows that a plain download
        // leaves it out.
        var plain = Exchange(WebCall.Download(Url), Ok).Request;

        Assert.Contains("Authorization: first", host.Await(() => Background.Track(served))[0]);
        Assert.DoesNotContain("Authorization", plain);
    }

    [Fact]
    public void Answers_and_progress_arrive_on_the_main_thread_while_the_game_is_paused()
    {
        // Stops game time; replies and progress must not depend on it.
        Clock.Scale = 0;
        List<(int Thread, WebProgress Progress)> reports = [];
        var call = WebCall.Get(Url) with { Progress = now => reports.Add((Environment.CurrentManagedThreadId, now)) };

        var reply = Exchange(call, Ok).Reply;

        // Comparing with the test's own thread shows that the callback ran there and not on a
        // network thread.
        Assert.Equal((Environment.CurrentManagedThreadId, new WebProgress(1, 5)), reports[^1]);
        // The server wrote X-Mark, so the lookup must ignore case.
        Assert.Equal("here", reply.Headers["x-mark"]);
    }

    /// <summary>The other server is this one under its other name.</summary>
    [Theory]
    [InlineData("307 Temporary", "", true, "hello", "POST secret, POST secret")]
    [InlineData("302 Found", "", true, "hello", "POST secret, GET ")]
    [InlineData("307 Temporary", "localhost", true, "", "POST secret")]
    [InlineData("302 Found", "localhost", true, "", "POST secret")]
    [InlineData("307 Temporary", "localhost", false, "hello", "POST secret, POST secret")]
    public void A_call_that_may_carry_secrets_is_led_on_only_within_its_server(
        string status,
        string otherName,
        bool carriesSecrets,
        string text,
        string requests
    )
    {
        var target = otherName == "" ? "/next" : Url.Replace("127.0.0.1", otherName);
        var call = new WebCall(HttpMethod.Post, Url)
        {
            Body = new JsonBody("secret"),
            SendsDefaultHeaders = carriesSecrets,
        };
        var served = Serve($"HTTP/1.1 {status}\r\nLocation: {target}\r\nContent-Length: 0\r\n\r\n", Ok);

        var reply = host.Await(() => Http.Send(call));
        // When the redirect is refused, no second request comes and Serve would wait for it for
        // ever. Stopping the listener ends that wait, so the requests can be read below.
        listener.Stop();

        Assert.Equal((text, text == "" ? WebFault.Stranger : WebFault.Other), (reply.Text, reply.Fault));
        // Shortens each request to its method and whether the body came along. A 307 repeats the
        // POST with its body, while a 302 turns it into a GET without one, hence "GET ".
        var sent = host.Await(() => Background.Track(served))
            .Select(request => request.Split(' ')[0] + (request.Contains("\"secret\"") ? " secret" : " "));
        Assert.Equal(requests, string.Join(", ", sent));
    }

    [Fact]
    public void Answers_may_be_compressed_and_that_is_asked_for()
    {
        using var packed = new MemoryStream();
        // The inner block closes the gzip stream before the bytes are taken, since its last part
        // is written only then.
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal))
            gzip.Write("hello"u8);
        // Latin-1 maps each byte to one character and back, so the packed bytes survive the trip
        // through Serve's string and body.Length is the byte count.
        var body = Encoding.Latin1.GetString(packed.ToArray());

        var (request, reply) = Exchange(
            WebCall.Get(Url),
            $"HTTP/1.1 200 OK\r\nContent-Encoding: gzip\r\nContent-Length: {body.Length}\r\n\r\n{body}"
        );

        Assert.Contains("Accept-Encoding: gzip", request);
        Assert.Equal("hello", reply.Text);
    }

    [Fact]
    public void A_slow_answer_is_waited_for_as_long_as_some_of_it_keeps_arriving()
    {
        const int parts = 8;
        var served = Task.Run(async () =>
        {
            using var client = await listener.AcceptTcpClientAsync();
            Read(client.GetStream());
            client.GetStream().Write(Encoding.Latin1.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {parts}\r\n\r\n"));
            // Eight parts, 0.25 seconds apart, take about 2 seconds. That is longer than the
            // timeout of 1.5, so the call succeeds only if the timeout starts anew whenever
            // something arrives.
            using var pause = new PeriodicTimer(TimeSpan.FromSeconds(0.25));
            for (var part = 0; part < parts && await pause.WaitForNextTickAsync(); part++)
                client.GetStream().WriteByte((byte)'a');
        });

        var reply = host.Await(() => Http.Send(WebCall.Get(Url) with { TimeoutSeconds = 1.5f }));

        Assert.Equal((200, "aaaaaaaa"), (reply.Status, reply.Text));
        host.Await(() => Background.Track(served));
    }

    [Theory]
    [InlineData("HTTP/1.1 206 Partial\r\nContent-Range: bytes 3-4/5\r\nContent-Length: 2\r\n\r\nlo", "hello")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 5\r\n\r\nother", "")]
    public void A_download_that_broke_off_goes_on_where_it_stopped_if_the_file_is_still_the_same(
        string rest,
        string text
    )
    {
        // Promises 5 bytes and closes after 3, so the client has to ask again from byte 3.
        var served = Serve(
            "HTTP/1.1 200 OK\r\nAccept-Ranges: bytes\r\nETag: \"one\"\r\nContent-Length: 5\r\n\r\nhel",
            rest
        );

        var reply = host.Await(() => Http.Send(WebCall.Download(Url)));

        // A 206 adds "lo" to the "hel" already there. A 200 means the file is no longer the one
        // that was begun, and the reply has no text.
        Assert.Equal(text, reply.Text);
        var second = host.Await(() => Background.Track(served))[1];
        Assert.Contains("Range: bytes=3-", second);
        // Sends back the ETag of the first answer, which lets the server continue only if the file
        // is unchanged.
        Assert.Contains("If-Range: \"one\"", second);
    }

    [Theory]
    [InlineData("localhost", -2, -1, "expired on ")]
    [InlineData("localhost", 1, 2, "is valid only from ")]
    [InlineData("elsewhere.test", -1, 1, "is for another address")]
    [InlineData("localhost", -1, 1, "is from an authority that this computer does not know")]
    public void A_certificate_that_cannot_be_trusted_is_refused_and_the_reason_named(
        string name,
        int from,
        int to,
        string reason
    )
    {
        using var key = RSA.Create(2048);
        var draft = new CertificateRequest("CN=Test", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(name);
        draft.CertificateExtensions.Add(names.Build());
        var now = TimeProvider.System.GetUtcNow();
        // The certificate is self-signed in all four cases, so a wrong date or name has to be
        // reported ahead of the unknown authority.
        using var certificate = draft.CreateSelfSigned(now.AddDays(from), now.AddDays(to));
        var served = Task.Run(async () =>
        {
            // A client that refuses the certificate may break the handshake or just close the
            // connection. Either way the result is an empty string.
            try
            {
                using var client = await listener.AcceptTcpClientAsync();
                await using var stream = new SslStream(client.GetStream());
                await stream.AuthenticateAsServerAsync(certificate);
                return await new StreamReader(stream).ReadToEndAsync();
            }
            catch (Exception error) when (error is IOException or AuthenticationException)
            {
                return "";
            }
        });

        var reply = host.Await(() => Http.Send(WebCall.Get($"https://localhost:{Port}/")));

        Assert.Equal((0, WebFault.Certificate), (reply.Status, reply.Fault));
        Assert.Contains(reason, reply.Error);
        // Shows that no part of the request was sent over the refused connection.
        Assert.Equal("", host.Await(() => Background.Track(served)));
    }

    [Theory]
    [InlineData("120", 120)]
    [InlineData("Tue, 10 Mar 2026 14:30:10 GMT", 10)]
    [InlineData("Tue, 10 Mar 2026 14:29:50 GMT", 0)]
    [InlineData("soon", 0)]
    public void A_server_asks_for_a_pause_in_seconds_or_until_a_time(string pause, double seconds)
    {
        var reply = new WebReply { Headers = new Dictionary<string, string> { ["Retry-After"] = pause } };
        // The two times lie ten seconds after and ten before the present that the reply reckons
        // with. A time gone by gives 0 rather than a negative pause, and so does text that is
        // neither number nor time.
        Assert.Equal(seconds, reply.RetryAfter);
    }

    /// <summary>
    /// The call has to reach the listener; otherwise Serve would still be waiting and GetResult
    /// would block.
    /// </summary>
    private (string Request, WebReply Reply) Exchange(WebCall call, string response)
    {
        var served = Serve(response);
        var reply = host.Await(() => Http.Send(call));
        return (served.GetAwaiter().GetResult()[0], reply);
    }

    /// <summary>
    /// Answers a request with each of these, byte by byte, and gives the requests, until the listener stops.
    /// </summary>
    private Task<List<string>> Serve(params string[] responses) =>
        Task.Run(() =>
        {
            List<string> requests = [];
            foreach (var response in responses)
            {
                try
                {
                    using var client = listener.AcceptTcpClient();
                    // Reads the whole request before answering, so the client is not cut off while
                    // still sending.
                    requests.Add(Read(client.GetStream()));
                    // The extra header goes in right after the status line. It makes the client
                    // open a new connection for its next request, which the loop needs, as it
                    // accepts once per response.
                    client
                        .GetStream()
                        .Write(
                            Encoding.Latin1.GetBytes(
                                response.Insert(response.IndexOf('\n') + 1, "Connection: close\r\n")
                            )
                        );
                }
                catch (SocketException)
                {
                    // Stopping the listener lands here, and the requests gathered so far are still
                    // returned.
                    break;
                }
            }
            return requests;
        });

    private static string Read(Stream stream)
    {
        // Not disposed, because that would close the stream on which the answer has yet to be
        // written.
        var reader = new StreamReader(stream);
        var request = new StringBuilder();
        var length = 0;
        // The head ends at the first empty line, or at the end of the stream. Only Content-Length
        // tells whether a body follows.
        while (reader.ReadLine() is { Length: > 0 } line)
        {
            request.AppendLine(line);
            if (line.StartsWith("Content-Length: "))
                length = int.Parse(line.Split(' ')[1]);
        }
        // Reads exactly as many characters as there are bytes, which holds for plain ASCII bodies.
        // Waiting for the end of the stream instead would hang, since the client keeps it open for
        // the answer.
        for (; length > 0; length--)
            request.Append((char)reader.Read());
        return request.ToString();
    }
}
