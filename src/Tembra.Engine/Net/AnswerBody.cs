using System.Net;
using System.Net.Http.Headers;

namespace Tembra.Engine.Net;

/// <summary>
/// What an answer brings. When the connection breaks on the way, the rest is asked for, provided that the server sends
/// parts and says that they are of the same file.
/// </summary>
internal sealed class AnswerBody(HttpResponseMessage answer, Route route) : IDisposable
{
    private readonly long? length = answer.Content.Headers.ContentLength;
    private readonly EntityTagHeaderValue? version =
        answer.RequestMessage?.Method == HttpMethod.Get && answer.Headers.AcceptRanges.Contains("bytes")
            ? answer.Headers.ETag
            : null;
    private HttpResponseMessage part = answer;
    private long partStart;
    private long received;

    public long Length => length ?? 0;

    /// <returns>How many bytes have come; 0 at the end.</returns>
    public async Task<int> Read(byte[] chunk, CancellationToken stop)
    {
        try
        {
            var stream = await part.Content.ReadAsStreamAsync(stop);
            var count = await stream.ReadAsync(chunk, stop);
            received += count;
            return count;
        }
        catch (IOException) when (received > partStart && length is not null && version is { IsWeak: false })
        {
            await AskForRest(version, stop);
            return await Read(chunk, stop);
        }
    }

    public void Dispose() => part.Dispose();

    private async Task AskForRest(EntityTagHeaderValue version, CancellationToken stop)
    {
        part.Dispose();
        part = await route.Send(
            stop,
            headers => (headers.Range, headers.IfRange) = (new(received, null), new RangeConditionHeaderValue(version))
        );
        partStart = received;
        if (
            part.StatusCode != HttpStatusCode.PartialContent
            || part.Content.Headers is not { ContentRange.From: { } from, ContentLength: { } rest }
            || (from, from + rest) != (received, length)
        )
            throw new HttpRequestException("The connection broke, and the server does not send the rest.");
    }
}
