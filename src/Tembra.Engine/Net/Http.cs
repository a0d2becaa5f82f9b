namespace Tembra.Engine.Net;

/// <summary>
/// The HTTP client. Every call is answered exactly once, on the main thread; a failure is an answer too.
/// </summary>
public sealed class Http : LoopService
{
    private readonly Dictionary<string, string> defaultHeaders = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Transfer> watched = [];
    private readonly Connections connections = new();

    /// <summary>Added to each call as they stand at the moment it is sent.</summary>
    public static IDictionary<string, string> DefaultHeaders => Current.defaultHeaders;

    private static Http Current => GameLoop.Current.Service<Http>();

    public static Task<WebReply> Send(WebCall call) => Current.Exchange(call);

    public override void BeforeUpdate()
    {
        for (var i = 0; i < watched.Count; i++)
            Log.Guard(watched[i].Call.Progress, watched[i].Progress);
    }

    public override void Dispose() => connections.Dispose();

    private async Task<WebReply> Exchange(WebCall call)
    {
        var transfer = new Transfer(WithDefaultHeaders(call), connections);
        if (call.Progress is not null)
            watched.Add(transfer);

        Task<WebReply> Start() => Background.Run(transfer.Run);
        var answer = Host.Current.Find<IHttpInterceptor>()?.Intercept(transfer.Call, Start) ?? Start();

        // Even an answer that is ready at once arrives in a later frame, as a real one would.
        var reply = await (answer.IsCompleted ? Background.Track(answer) : answer);

        watched.Remove(transfer);
        Log.Guard(call.Progress, transfer.Progress with { Fraction = 1 });
        return reply;
    }

    private WebCall WithDefaultHeaders(WebCall call)
    {
        var headers = new Dictionary<string, string>(
            call.SendsDefaultHeaders ? defaultHeaders : [],
            StringComparer.OrdinalIgnoreCase
        );
        foreach (var (name, value) in call.Headers)
            headers[name] = value;
        return call with { Headers = headers };
    }
}
