namespace Tembra.App.Core;

/// <summary>The backend of this build's target, and the key that it expects. The host supplies both.</summary>
/// <param name="Address">Scheme, host and port, without the "/api" path.</param>
public sealed record BackendAccess(string Address, string ApiKey)
{
    public string Root => Address.TrimEnd('/');

    public override string ToString() => Root;
}
