namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Writes a PNG at the end of the frame in which it is asked for. A failure is logged, and leaves no file.
/// </summary>
public abstract class PictureCapture : Component
{
    /// <summary>A picture has been asked for, and is not yet on the disk.</summary>
    public bool takeScreenshotOnNextFrame;

    /// <summary>A full path, or a name in the data folder. Empty after a failure.</summary>
    public string fileName = "";

    private bool isWriting;

    /// <summary>A second request in the same frame replaces the first.</summary>
    public void CaptureScreenshot(string fileName) => (this.fileName, takeScreenshotOnNextFrame) = (fileName, true);

    protected abstract SKImage TakePicture();

    protected override void OnLateUpdate()
    {
        if (takeScreenshotOnNextFrame && !isWriting)
            Run(Write);
    }

    private async Task Write()
    {
        var (name, path) = (fileName, Path.Combine(Settings.LocalDataPath, fileName));
        isWriting = true;
        try
        {
            using var picture = TakePicture();
            await Background.Run(() => AtomicFile.Write(path, ImageCodec.ToPng(picture)));
            GameLog.Write($"++++++++++ Screen Shot Captured +++++++++++ @ Location : {path}");
        }
        catch (Exception failure)
        {
            Log.Error($"Exception Occured While saving screenshot : {failure}");
            name = fileName = "";
        }
        (isWriting, takeScreenshotOnNextFrame) = (false, fileName != name);
    }
}

/// <summary>Takes the painted picture alone, at its own size.</summary>
public class ScreenshotHandler : PictureCapture
{
    /// <summary>The scene's only canvas, unless given.</summary>
    public CanvasController? canvasControllerIntstance;

    protected override SKImage TakePicture() =>
        (canvasControllerIntstance ??= World.Find<CanvasController>())?.Snapshot()
        ?? throw new InvalidOperationException("The scene has no canvas.");
}

/// <summary>Takes the whole stage, without the buttons and captions that lie over it.</summary>
public class StageScreenshotHandler : PictureCapture
{
    protected override SKImage TakePicture() =>
        RenderTarget.CaptureWhere(Camera.Main.View, Screen.Width, Screen.Height, thing => !thing.ScreenSpace);
}
