using Tembra.Engine.Net;

namespace Tembra.Playtesting;

/// <summary>
/// Stands between the application and the backend: remembers every call, and spoils those it is told to.
/// </summary>
public sealed class TestNetwork : IHttpInterceptor
{
    private readonly List<(string UrlPart, Func<WebCall, Func<Task<WebReply>>, Task<WebReply>> Answer)> rules = [];

    public List<WebCall> Calls { get; } = [];

    public List<WebCall> CallsTo(string urlPart) => Calls.FindAll(call => call.Url.Contains(urlPart));

    /// <summary>Calls whose address holds the text get no answer; without a text, all calls.</summary>
    public void Cut(string urlPart = "") => Answer(urlPart, WebReply.NoAnswer("Cannot connect to destination host"));

    /// <summary>Such calls get this status and body, and never reach the backend.</summary>
    public void Answer(string urlPart, int status, string body = "") =>
        Answer(urlPart, WebReply.WithStatus(status, body));

    public void Answer(string urlPart, WebReply reply) =>
        rules.Add(
            (
                urlPart,
                (call, _) =>
                {
                    if (reply.Succeeded && call.SaveTo is { } file)
                        AtomicFile.Write(file, reply.Bytes);
                    return Task.FromResult(reply);
                }
            )
        );

    /// <summary>Such calls get this status when their body holds the text. Others go through.</summary>
    public void AnswerBody(string urlPart, string text, int status) =>
        rules.Add(
            (
                urlPart,
                (call, send) =>
                    call.Body is JsonBody body && body.Text.Contains(text)
                        ? Task.FromResult(WebReply.WithStatus(status, ""))
                        : send()
            )
        );

    /// <summary>Such calls reach the backend, but its answer is lost on the way back.</summary>
    public void LoseAnswers(string urlPart) =>
        rules.Add(
            (
                urlPart,
                async (_, send) =>
                {
                    await send();
                    return WebReply.NoAnswer("Request timeout");
                }
            )
        );

    /// <summary>Such calls hear nothing for as long as they are willing to wait.</summary>
    public void TimeOut(string urlPart) =>
        rules.Add(
            (
                urlPart,
                async (call, _) =>
                {
                    await Wait.RealSeconds(call.TimeoutSeconds is > 0 and var patience ? patience : double.MaxValue);
                    return WebReply.NoAnswer("Request timeout");
                }
            )
        );

    /// <summary>Such calls take that many simulated seconds.</summary>
    public void Delay(string urlPart, double seconds) =>
        rules.Add(
            (
                urlPart,
                async (_, send) =>
                {
                    await Wait.RealSeconds(seconds);
                    return await send();
                }
            )
        );

    /// <summary>Lets every call through again.</summary>
    public void Mend() => rules.Clear();

    Task<WebReply> IHttpInterceptor.Intercept(WebCall call, Func<Task<WebReply>> send)
    {
        Calls.Add(call);
        return rules.FindLast(rule => call.Url.Contains(rule.UrlPart)).Answer?.Invoke(call, send) ?? send();
    }
}
