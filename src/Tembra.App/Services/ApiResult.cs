using System.Diagnostics.CodeAnalysis;
using Tembra.Engine.Net;

namespace Tembra.App.Services;

/// <summary>
/// The envelope of every answer. A request that fails is answered with one too: services never throw.
/// </summary>
public abstract class ApiResult
{
    public bool success;

    /// <summary>
    /// The backend's own code, or the HTTP status of a failed request; 0 when no readable answer came.
    /// </summary>
    public long statusCode;
    public Error error = new();

    /// <summary>Whether the backend has done what it was asked, even if its reply lacks what it should hold.</summary>
    internal bool IsAccepted { get; set; }

    /// <summary>What came in place of a readable reply; null when the backend itself has answered.</summary>
    internal WebReply? Undelivered { get; init; }

    /// <summary>
    /// Whether the reply holds what was asked for; one that does not is no success, whatever it says.
    /// </summary>
    internal abstract bool IsComplete { get; }

    private protected abstract string? PayloadMessage { get; }

    /// <summary>What went wrong, from whichever part of the reply says so.</summary>
    public string getError() => error.message is { Length: > 0 } message ? message : PayloadMessage ?? "";

    public override string ToString() => Json.Serialize(this, indented: true);

    public sealed class Error
    {
        public string message = "";
    }
}

/// <summary>A reply whose payload carries a <typeparamref name="TData"/>.</summary>
public abstract class ApiResult<TData, TPayload> : ApiResult
    where TPayload : Payload<TData>
{
    public TPayload? payload;

    /// <summary>Whether the call succeeded and <see cref="Data"/> can be read.</summary>
    [MemberNotNullWhen(true, nameof(Data), nameof(payload))]
    public bool HasData => success && payload is { data: not null };

    public TData? Data => payload is null ? default : payload.data;

    internal override bool IsComplete => HasData;

    private protected override string? PayloadMessage => payload?.message;
}

public abstract class ApiResult<TData> : ApiResult<TData, Payload<TData>>;

public class Payload<TData>
{
    public string message = "";
    public TData? data;
}

/// <summary>A payload that also carries the signed-in user.</summary>
public sealed class UserPayload<TData, TUser> : Payload<TData>
{
    public TUser? user;
}
