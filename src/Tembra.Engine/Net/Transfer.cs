namespace Tembra.Engine.Net;

/// <summary>One call on the wire. It runs off the main thread and turns every failure into a reply.</summary>
internal sealed class Transfer(WebCall call, Connections connections)
{
    private const int ChunkSize = 32 * 1024;

    private long expected;
    private long received;

    public WebCall Call => call;

    public WebProgress Progress
    {
        get
        {
            var (bytes, total) = (Volatile.Read(ref received), Volatile.Read(ref expected));
            return new(total > 0 ? (float)bytes / total : 0, bytes);
        }
    }

    private TimeSpan Patience =>
        call.TimeoutSeconds > 0 ? TimeSpan.FromSeconds(call.TimeoutSeconds) : Timeout.InfiniteTimeSpan;

    public async Task<WebReply> Run()
    {
        if (!WebAddress.TryParse(call.Url, out var address))
            return WebReply.NoAnswer("Not a web address");

        using var stop = CancellationTokenSource.CreateLinkedTokenSource(call.Cancellation, connections.Closing);
        stop.CancelAfter(Patience);
        try
        {
            return await Exchange(address, stop);
        }
        catch (OperationCanceledException)
        {
            return WebReply.NoAnswer(call.Cancellation.IsCancellationRequested ? "Request aborted" : "Request timeout");
        }
        catch (Exception error)
        {
            return WebReply.NoAnswer(error.Message);
        }
    }

    private async Task<WebReply> Exchange(Uri address, CancellationTokenSource stop)
    {
        using var request = new HttpRequestMessage(call.Method, address) { Content = call.Body?.ToContent() };
        foreach (var (name, value) in call.Headers)
            request.Headers.TryAddWithoutValidation(name, value.ReplaceLineEndings(""));

        using var response = await connections
            .To(address)
            .SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop.Token);
        var status = (int)response.StatusCode;
        var succeeded = WebReply.IsSuccess(status);
        return new WebReply
        {
            Status = status,
            Error = succeeded ? "" : $"The server could not do this now ({status} {response.ReasonPhrase}).",
            Bytes = succeeded ? await Receive(response.Content, stop) : [],
            Headers = response
                .Headers.NonValidated.Concat(response.Content.Headers.NonValidated)
                .ToDictionary(
                    header => header.Key,
                    header => header.Value.ToString(),
                    StringComparer.OrdinalIgnoreCase
                ),
        };
    }

    private async Task<byte[]> Receive(HttpContent content, CancellationTokenSource stop)
    {
        Volatile.Write(ref expected, content.Headers.ContentLength ?? 0);
        using var draft = call.SaveTo is null ? null : new FileDraft(call.SaveTo);
        using var memory = new MemoryStream();
        await using var body = await content.ReadAsStreamAsync(stop.Token);

        var chunk = new byte[ChunkSize];
        while (await body.ReadAsync(chunk, stop.Token) is > 0 and var count)
        {
            (draft?.Stream ?? memory).Write(chunk, 0, count);
            Interlocked.Add(ref received, count);
            stop.CancelAfter(Patience);
        }

        draft?.Commit();
        return memory.ToArray();
    }
}
