namespace Tembra.Engine.Net;

/// <summary>One HTTP request.</summary>
public sealed record WebCall(HttpMethod Method, string Url)
{
    public const double DefaultTimeoutSeconds = 30;

    public WebBody? Body { get; init; }

    /// <summary>The call fails after this many real seconds in which nothing arrives.</summary>
    public double TimeoutSeconds { get; init; } = DefaultTimeoutSeconds;

    /// <summary>Off for addresses other than the backend's, which must not see its credentials.</summary>
    public bool SendsDefaultHeaders { get; init; } = true;

    /// <summary>The headers sent. They win over default headers of the same name.</summary>
    public IReadOnlyDictionary<string, string> Headers { get; init; } = new Dictionary<string, string>();

    /// <summary>
    /// Where a successful answer's body goes in place of memory. The file appears only when complete.
    /// </summary>
    public string? SaveTo { get; init; }

    /// <summary>Told each frame how much of the answer has arrived, and 1 when the call ends.</summary>
    public Action<WebProgress>? Progress { get; init; }

    public CancellationToken Cancellation { get; init; }

    public static WebCall Get(string url) => new(HttpMethod.Get, url);

    /// <summary>A plain GET, without the default headers.</summary>
    public static WebCall Download(string url) => Get(url) with { SendsDefaultHeaders = false };

    /// <summary>
    /// A plain HEAD, without the default headers. It asks whether anybody answers, so a redirect will do.
    /// </summary>
    public static WebCall Head(string url) => new(HttpMethod.Head, url) { SendsDefaultHeaders = false };

    /// <summary>Leaves out query, headers and body, which may hold secrets.</summary>
    public override string ToString() => $"{Method} {Url.Split('?')[0]}";
}

/// <summary>How much of an answer has arrived. The fraction stays 0 while its length is unknown.</summary>
public readonly record struct WebProgress(float Fraction, long Bytes);
