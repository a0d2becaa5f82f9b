using System.Runtime.Versioning;
using System.Security.AccessControl;
using System.Security.Principal;

namespace Tembra.Engine.Platform;

/// <summary>A folder that only its owner can look into, which closes everything beneath it as well.</summary>
public static class PrivateFolder
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Makes the folder, or closes the one that is there.</summary>
    public static DirectoryInfo Create(string path)
    {
        var folder = OperatingSystem.IsWindows()
            ? Directory.CreateDirectory(path)
            : Directory.CreateDirectory(path, OwnerOnly);
        try
        {
            if (OperatingSystem.IsWindows())
                Close(folder);
            else
                folder.UnixFileMode = OwnerOnly;
        }
        catch (Exception error)
            when (AtomicFile.IsDiskFailure(error) || error is NotSupportedException or InvalidOperationException)
        {
            Log.Warning($"Others may be able to read '{path}': {error.Message}");
        }
        return folder;
    }

    /// <summary>
    /// Lets in whom Windows lets into a user's own folders: the user, the system and its administrators.
    /// </summary>
    [SupportedOSPlatform("windows")]
    private static void Close(DirectoryInfo folder)
    {
        using var user = WindowsIdentity.GetCurrent();
        SecurityIdentifier[] insiders =
        [
            user.User!,
            new(WellKnownSidType.LocalSystemSid, null),
            new(WellKnownSidType.BuiltinAdministratorsSid, null),
        ];
        var rules = folder.GetAccessControl().GetAccessRules(true, true, typeof(SecurityIdentifier));
        if (rules.Cast<FileSystemAccessRule>().All(rule => insiders.Contains(rule.IdentityReference)))
            return;

        var closed = new DirectorySecurity();
        closed.SetAccessRuleProtection(isProtected: true, preserveInheritance: false);
        foreach (var insider in insiders)
            closed.AddAccessRule(
                new(
                    insider,
                    FileSystemRights.FullControl,
                    InheritanceFlags.ContainerInherit | InheritanceFlags.ObjectInherit,
                    PropagationFlags.None,
                    AccessControlType.Allow
                )
            );
        folder.SetAccessControl(closed);
    }
}
