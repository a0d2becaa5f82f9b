namespace Tembra.Engine.Platform;

/// <summary>The system's package installer, on systems where the application may update itself.</summary>
public interface IInstaller
{
    bool HasPermissionForAppInstall { get; }

    /// <summary>
    /// False when it only tells the user where the package lies, so that the application should go on.
    /// </summary>
    bool TakesOver { get; }

    void AskForInstallPermission();

    /// <summary>Hands a package file to the installer, and throws when that cannot be started.</summary>
    void Install(string packagePath);
}
