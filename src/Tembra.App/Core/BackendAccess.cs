namespace Tembra.App.Core;

/// <summary>The backend of this build's target, and the key that it expects. The host supplies both.</summary>
/// <param name="Address">Scheme, host and port, without the "/api" path.</param>
public sealed record BackendAccess(string Address, string ApiKey)
{
    /// <summary>The folder on this computer in which a backend that sends no mail leaves it, or nothing.</summary>
    public string Outbox { get; init; } = "";

    /// <summary>That folder of the backend in use.</summary>
    public static string CurrentOutbox => Host.Current.Find<BackendAccess>()?.Outbox ?? "";

    public string Root => Address.TrimEnd('/');

    public override string ToString() => Root;
}
