using Tembra.App.Teachers;

namespace Tembra.App.Core;

/// <summary>Opens the portal, help and store pages in the system browser.</summary>
public static class NativePlugin
{
    /// <param name="shown">What to name when no browser opens it, for an address that holds a secret.</param>
    public static void OpenURL(string? address, string? shown = null)
    {
        if (Shell.OpenAddress(address))
            return;

        AppLogs.Warning("NativePlugin || OpenURL || The address could not be opened.");
        Prompts.Tell("Page Not Opened", $"No browser could open this page:\n{shown ?? address}");
    }
}
