using System.Net.Http.Headers;
using System.Text;

namespace Tembra.Engine.Net;

/// <summary>How a request ended: with an HTTP answer, or with status 0 and the reason that none came.</summary>
public sealed class WebReply
{
    private const int FirstErrorStatus = 400;

    public int Status { get; init; }

    /// <summary>Empty when the request succeeded.</summary>
    public string Error { get; init; } = "";

    public WebFault Fault { get; init; }

    /// <summary>Empty when the request failed or was saved to a file.</summary>
    public byte[] Bytes { get; init; } = [];

    /// <summary>The answer's headers, by name in any letter case.</summary>
    public IReadOnlyDictionary<string, string> Headers { get; init; } = new Dictionary<string, string>();

    public bool Succeeded => IsSuccess(Status);

    /// <summary>The seconds for which the server asks not to be called again; 0 when it does not say.</summary>
    public double RetryAfter =>
        RetryConditionHeaderValue.TryParse(Headers.GetValueOrDefault("Retry-After"), out var pause)
            ? Math.Max(0, (pause.Delta ?? pause.Date - Clock.UtcNow)?.TotalSeconds ?? 0)
            : 0;

    public string Text => Encoding.UTF8.GetString(Bytes);

    public static WebReply NoAnswer(string reason) => new() { Error = reason };

    public static WebReply WithStatus(int status, string body = "") =>
        new()
        {
            Status = status,
            Bytes = Encoding.UTF8.GetBytes(body),
            Error = IsSuccess(status) ? "" : $"HTTP {status}",
        };

    internal static bool IsSuccess(int status) => status is > 0 and < FirstErrorStatus;
}
