namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>Each time its object is shown, writes what the camera beside it sees to a file, and hides again.</summary>
public sealed class ScreenCapture : Component
{
    public string fileName = "defaultFile.png";
    public string outputFolderSuffix = "Paint";

    /// <summary>Is given the file's path.</summary>
    public Action<string>? onSuccessfulCapture;

    /// <param name="camera">One with a target of its own.</param>
    public static SKImage RTImage(Camera camera)
    {
        camera.Render();
        return camera.Target!.Snapshot();
    }

    public void Captureimage()
    {
        var path = Path.Combine(Host.Current.DataFolder, outputFolderSuffix, fileName);
        using var picture = RTImage(Owner.Require<Camera>());
        AtomicFile.Write(path, ImageCodec.ToPng(picture));
        onSuccessfulCapture?.Invoke(path);
        Owner.Active = false;
    }

    protected override void OnEnable() => Captureimage();
}
