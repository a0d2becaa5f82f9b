/*
 * Stands in for the platform's installer and shell: Provide registers one object as both, and
 * tests set how it behaves and then read what was installed and whether the app quit.
 */
namespace Tembra.App.Tests.Device;

/// <summary>A tablet's installer and shell, which remember what they were asked.</summary>
internal sealed class FakeInstaller : IInstaller, IShell
{
    public bool HasPermissionForAppInstall { get; set; } = true;
    public bool TakesOver { get; init; } = true;
    public bool IsBroken { get; init; }
    public List<string> Installed { get; } = [];
    public bool HasQuit { get; private set; }

    public FakeInstaller Provide()
    {
        Host.Current.Provide<IInstaller>(this);
        Host.Current.Provide<IShell>(this);
        return this;
    }

    public void AskForInstallPermission() => HasPermissionForAppInstall = true;

    /// <summary>
    /// Keeps the package's content rather than its path, so a later deletion does no harm. When
    /// broken, it throws before anything is added.
    /// </summary>
    public void Install(string packagePath) =>
        Installed.Add(IsBroken ? throw new IOException("No installer") : File.ReadAllText(packagePath));

    public void Quit() => HasQuit = true;

    public bool OpenAddress(Uri address) => true;

    public void KeepAwake(bool awake) { }
}
