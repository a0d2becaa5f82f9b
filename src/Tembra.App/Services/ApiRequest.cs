using System.Net;
using System.Text.Json;
using Tembra.Engine.Net;

namespace Tembra.App.Services;

/// <summary>One call to the backend, from sending it to its single answer.</summary>
internal sealed record ApiRequest(HttpMethod Method, string Url, object? Body)
{
    /// <summary>Replies longer than this, such as the curriculum, are read off the main thread.</summary>
    private const int LongReply = 32 * 1024;

    private Action<float>? Progress { get; init; }

    private string? ReplyLine { get; init; }

    /// <summary>Null passes on the fault's own message.</summary>
    private string? BuildFailure { get; init; } = "Please contact administrator.";

    private string? TransferFailure { get; init; }

    public static ApiRequest Get(string url) => new(HttpMethod.Get, url, null);

    /// <summary>Posts a <see cref="FormBody"/> as it is, and any other record as JSON.</summary>
    public static ApiRequest Post(string url, object body) => new(HttpMethod.Post, url, body);

    public static ApiRequest Put(string url, object body) => new(HttpMethod.Put, url, body);

    public ApiRequest Reporting(Action<float>? progress) => this with { Progress = progress };

    /// <summary>The line that the debug log gets when a readable reply arrives.</summary>
    public ApiRequest Then(string text) => this with { ReplyLine = text };

    public ApiRequest WhenUnbuildable(string? message) => this with { BuildFailure = message };

    public ApiRequest WhenUndelivered(string message) => this with { TransferFailure = message };

    /// <param name="faultPrefix">Begins the log line of a request that cannot be built.</param>
    public async Task<TReply> Send<TReply>(string faultPrefix)
        where TReply : ApiResult, new()
    {
        WebCall call;
        try
        {
            call = Build();
        }
        catch (Exception error)
        {
            Settings.LogException(faultPrefix, error);
            return new() { error = { message = BuildFailure ?? error.Message } };
        }

        var answer = await Http.Send(call);
        var reply =
            !answer.Succeeded ? Failure<TReply>(answer, TransferFailure ?? answer.Error)
            : answer.Bytes.Length > LongReply ? await Background.Run(() => Read<TReply>(answer))
            : Read<TReply>(answer);
        if (reply.statusCode == (int)HttpStatusCode.Unauthorized)
            StoredSignIn.Doubt();
        if (answer.Succeeded && ReplyLine is not null)
            Settings.DebugLog(ReplyLine);
        reply.IsAccepted = reply.success;
        reply.success &= reply.IsComplete;
        return reply;
    }

    private WebCall Build() =>
        new(Method, Url)
        {
            Body = Body is null ? null : Body as WebBody ?? new JsonBody(Body),
            TimeoutSeconds = Body is FormBody ? Constants.reqTimeOut_fileOps : Constants.reqTimeOut_webOps,
            Progress = Progress is null ? null : progress => Progress(progress.Fraction),
        };

    private TReply Read<TReply>(WebReply answer)
        where TReply : ApiResult, new()
    {
        try
        {
            return Json.Parse<TReply>(answer.Text);
        }
        catch (JsonException error)
        {
            return Failure<TReply>(new() { Error = error.Message, Fault = WebFault.Stranger }, error.Message);
        }
    }

    private TReply Failure<TReply>(WebReply answer, string message)
        where TReply : ApiResult, new()
    {
        Settings.DebugLog($"{new WebCall(Method, Url)} failed: {answer.Error}", Settings.DEBUG_WARNING);
        return new()
        {
            statusCode = answer.Status,
            error = { message = message },
            Undelivered = answer,
        };
    }
}
