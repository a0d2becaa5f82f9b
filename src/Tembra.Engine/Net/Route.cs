/*
 * Sends a call and follows its redirects by hand, since the clients of Connections do not follow
 * any. Each hop builds a new request, picks the client for its address and checks the target
 * before going on. Transfer uses it for the first request, and AnswerBody uses it again, from the
 * start address, to ask for the rest of a broken answer.
 */
using System.Net;
using System.Net.Http.Headers;

namespace Tembra.Engine.Net;

/// <summary>
/// Sends a call where redirects lead it. One that may carry a password or a key never goes to another server.
/// </summary>
internal sealed class Route(WebCall call, Uri start, Connections connections)
{
    private const int MostRedirects = 10;

    /// <param name="amend">Adds to the headers that the call has.</param>
    public async Task<HttpResponseMessage> Send(CancellationToken stop, Action<HttpRequestHeaders>? amend = null)
    {
        var (address, method, body) = (start, call.Method, call.Body);
        // The first request counts as redirect 0, so up to 11 requests go out before the call
        // fails.
        for (var redirects = 0; redirects <= MostRedirects; redirects++)
        {
            // Disposing a request disposes its content too, so each hop makes its content afresh
            // from the body.
            using var request = new HttpRequestMessage(method, address) { Content = body?.ToContent() };
            foreach (var (name, value) in call.Headers)
                request.Headers.TryAddWithoutValidation(name, value.ReplaceLineEndings(""));
            // Applied on each hop, so that a range asked for is still there after a redirect.
            amend?.Invoke(request.Headers);

            var answer = await connections
                .To(address)
                .SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop);
            if (method == HttpMethod.Head || TargetOf(answer, address) is not { } target)
                return answer;

            answer.Dispose();
            if (!IsAllowed(address, target))
                throw new WebFaultException(
                    WebFault.Stranger,
                    $"{address.Authority} leads on to {target.GetLeftPart(UriPartial.Authority)}, which is not followed."
                );
            // Only 307 and 308 keep method and body. A POST answered with 302 goes on as a GET
            // without a body.
            if (answer.StatusCode is not (HttpStatusCode.TemporaryRedirect or HttpStatusCode.PermanentRedirect))
                (method, body) = (HttpMethod.Get, null);
            address = target;
        }
        throw new HttpRequestException("Redirected too often");
    }

    private static Uri? TargetOf(HttpResponseMessage answer, Uri asked) =>
        answer
            is {
                StatusCode: HttpStatusCode.Moved
                    or HttpStatusCode.Found
                    or HttpStatusCode.SeeOther
                    or HttpStatusCode.TemporaryRedirect
                    or HttpStatusCode.PermanentRedirect,
                Headers.Location: { } location
            }
            ? new Uri(asked, location)
            : null;

    /// <summary>
    /// HTTPS never leads down to HTTP, while HTTP may stay or move up. Calls with default headers
    /// must also stay on the same server.
    /// </summary>
    private bool IsAllowed(Uri from, Uri to) =>
        (to.Scheme == Uri.UriSchemeHttps || (from.Scheme, to.Scheme) == (Uri.UriSchemeHttp, Uri.UriSchemeHttp))
        && (!call.SendsDefaultHeaders || IsSameServer(from, to));

    /// <summary>
    /// Two default ports count as equal, so that a move from HTTP on 80 to HTTPS on 443 stays on
    /// one server; from 8080 to 8443 does not.
    /// </summary>
    private static bool IsSameServer(Uri from, Uri to) =>
        from.Host == to.Host && (from.Port == to.Port || (from.IsDefaultPort && to.IsDefaultPort));
}
