namespace Tembra.App.Core;

/// <summary>Opens the portal, help and store pages in the system browser.</summary>
public static class NativePlugin
{
    public static void OpenURL(string? address)
    {
        if (!Shell.OpenAddress(address))
            AppLogs.Warning("NativePlugin || OpenURL || Only http and https addresses are opened.");
    }
}
