namespace Tembra.App.Core;

/// <summary>The names of the headers sent with every request to the backend.</summary>
public static class RequestHeadersConstants
{
    public const string TembraVersion = "tembra_version";
    public const string AppVersion = "app-version";
    public const string ProductShortName = "product-short-name";
    public const string DeviceOS = "device_os";
    public const string KelboAssetId = "kelbo_asset_id";
    public const string SecretKey = "secret_key";
    public const string Authorization = "Authorization";
    public const string ClientRequestId = "client-request-id";
}
