/*
 * Carries out one call from address check to finished reply, while another thread may read its
 * progress. Run sets up the cancellation and turns exceptions into replies, Exchange sends the
 * call through Route, and Receive drains the AnswerBody into memory or a file. The two byte
 * counters are the state shared between threads, hence the volatile and interlocked access.
 */
using System.Net;

namespace Tembra.Engine.Net;

/// <summary>One call on the wire. It runs off the main thread and turns every failure into a reply.</summary>
internal sealed class Transfer(WebCall call, Connections connections)
{
    private const int ChunkSize = 32 * 1024;

    private long expected;
    private long received;

    public WebCall Call => call;

    /// <summary>
    /// An unknown length leaves the total at 0, and the fraction with it. With 32768 of 131072
    /// bytes received, the fraction is 0.25.
    /// </summary>
    public WebProgress Progress
    {
        get
        {
            var (bytes, total) = (Volatile.Read(ref received), Volatile.Read(ref expected));
            return new(total > 0 ? (float)bytes / total : 0, bytes);
        }
    }

    /// <summary>
    /// Zero or a negative number of seconds means no limit.
    /// </summary>
    private TimeSpan Patience =>
        call.TimeoutSeconds > 0 ? TimeSpan.FromSeconds(call.TimeoutSeconds) : Timeout.InfiniteTimeSpan;

    public async Task<WebReply> Run()
    {
        if (!WebAddress.TryParse(call.Url, out var address))
            return WebReply.NoAnswer("Not a web address");

        // Cancelled by the caller, by the end of the run or by the time limit, whichever comes
        // first. The first stretch of patience has to cover redirects, headers and the first
        // chunk.
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(call.Cancellation, connections.Closing);
        stop.CancelAfter(Patience);
        try
        {
            return await Exchange(address, stop);
        }
        catch (OperationCanceledException)
        {
            // The linked source does not tell who cancelled it, so the caller's own token is
            // asked.
            return WebReply.NoAnswer(call.Cancellation.IsCancellationRequested ? "Request aborted" : "Request timeout");
        }
        catch (Exception error)
        {
            return new WebReply { Error = Reason(error), Fault = FaultOf(error) };
        }
    }

    /// <summary>
    /// A failed handshake wraps the exception of CertificateCheck, and only the innermost message
    /// says what is wrong with the certificate.
    /// </summary>
    private static string Reason(Exception error) =>
        error is HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError }
            ? error.GetBaseException().Message
            : error.Message;

    /// <summary>
    /// Looks at the base exception, because a certificate fault arrives wrapped while a refused
    /// redirect arrives as it was thrown.
    /// </summary>
    private static WebFault FaultOf(Exception error) =>
        error.GetBaseException() is WebFaultException known ? known.Fault
        : error is HttpRequestException { HttpRequestError: HttpRequestError.ProxyTunnelError } ? WebFault.Proxy
        : WebFault.Other;

    private async Task<WebReply> Exchange(Uri address, CancellationTokenSource stop)
    {
        var route = new Route(call, address, connections);
        using var response = await route.Send(stop.Token);
        using var body = new AnswerBody(response, route);
        var status = (int)response.StatusCode;
        var succeeded = WebReply.IsSuccess(status);
        // The body is read only for a status from 1 to 399. Of a failed answer, the reply keeps
        // status and headers but no bytes.
        return new WebReply
        {
            Status = status,
            Error = succeeded ? "" : $"The server could not do this now ({status} {response.ReasonPhrase}).",
            Fault = response.StatusCode == HttpStatusCode.ProxyAuthenticationRequired ? WebFault.Proxy : WebFault.Other,
            Bytes = succeeded ? await Receive(body, stop) : [],
            Headers = response
                .Headers.NonValidated.Concat(response.Content.Headers.NonValidated)
                .ToDictionary(
                    header => header.Key,
                    header => header.Value.ToString(),
                    StringComparer.OrdinalIgnoreCase
                ),
        };
    }

    private async Task<byte[]> Receive(AnswerBody body, CancellationTokenSource stop)
    {
        Volatile.Write(ref expected, body.Length);
        // Commit is reached only after the last chunk; an exception on the way disposes the draft
        // uncommitted. With a draft the memory stream stays empty, and so do the reply's bytes.
        using var draft = call.SaveTo is null ? null : new FileDraft(call.SaveTo);
        using var memory = new MemoryStream();

        var chunk = new byte[ChunkSize];
        while (await body.Read(chunk, stop.Token) is > 0 and var count)
        {
            (draft?.Stream ?? memory).Write(chunk, 0, count);
            Interlocked.Add(ref received, count);
            // Each chunk moves the deadline. With a limit of 30 seconds, a chunk at second 25 lets
            // the call wait until second 55, so a slow but steady download does not time out.
            stop.CancelAfter(Patience);
        }

        draft?.Commit();
        return memory.ToArray();
    }
}
