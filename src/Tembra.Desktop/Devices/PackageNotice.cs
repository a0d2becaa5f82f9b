using Tembra.Desktop.Display;

namespace Tembra.Desktop.Devices;

/// <summary>A computer's stand-in for a package installer: it says where the update lies, and never runs it.</summary>
internal sealed unsafe class PackageNotice(Window window) : IInstaller
{
    public bool MayInstall => true;

    public bool TakesOver => false;

    public void AskForPermission() { }

    public void Install(string packagePath)
    {
        var text = $"An update has been downloaded. Tembra does not install it; you will find it here:\n{packagePath}";
        if (!SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, "Tembra", text, window.Handle))
            Log.Warning(text);
    }
}
