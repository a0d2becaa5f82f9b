/*
 * Holds one HTTP client for loopback addresses and one for all others, and a token that ends the
 * calls of a run. Route asks for a client at each hop, and Transfer links the token into its own.
 */
using System.Net;
using System.Text;

namespace Tembra.Engine.Net;

/// <summary>The connection pools of one run. Calls to this computer never go through the system's proxy.</summary>
internal sealed class Connections : IDisposable
{
    private readonly HttpClient local = Open(useProxy: false);
    private readonly HttpClient remote = Open(useProxy: true);
    private readonly CancellationTokenSource closing = new();

    public CancellationToken Closing => closing.Token;

    public HttpClient To(Uri address) => address.IsLoopback ? local : remote;

    public void Dispose()
    {
        // Comes before the clients go, so that running transfers end as cancelled.
        closing.Cancel();
        local.Dispose();
        remote.Dispose();
    }

    private static HttpClient Open(bool useProxy) =>
        new(
            new SocketsHttpHandler
            {
                UseProxy = useProxy,
                UseCookies = false,
                AllowAutoRedirect = false,
                AutomaticDecompression = DecompressionMethods.All,
                SslOptions = { RemoteCertificateValidationCallback = CertificateCheck.Pass },
                RequestHeaderEncodingSelector = (_, _) => Encoding.UTF8,
            }
        )
        {
            // Transfer keeps its own limit, which starts anew with each chunk; a fixed one here
            // would cut across it.
            Timeout = Timeout.InfiniteTimeSpan,
        };
}
