namespace Tembra.Tools.Recording;

/// <summary>A reason, fit to print, why something could not be recorded.</summary>
public sealed class RecordingException(string message) : Exception(message)
{
    public bool IsMissingTool { get; private init; }

    public static RecordingException NotInstalled(string what) =>
        new($"{what} is not installed. Run: tools/install-sound-tools.sh") { IsMissingTool = true };
}
