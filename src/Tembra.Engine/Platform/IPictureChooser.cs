namespace Tembra.Engine.Platform;

/// <summary>The system's dialog for choosing one picture file.</summary>
public interface IPictureChooser
{
    /// <summary>Answers once, on the main thread, with the file's path, or null when none was chosen.</summary>
    /// <param name="failed">Runs instead when this computer has no such dialog.</param>
    void Choose(Action<string?> chosen, Action failed);
}
