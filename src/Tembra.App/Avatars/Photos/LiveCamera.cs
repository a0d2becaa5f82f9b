using SkiaSharp;

namespace Tembra.App.Avatars.Photos;

/// <summary>The camera of the photo screen, and its latest frame, upright. Without a camera it does nothing.</summary>
public sealed class LiveCamera : IDisposable
{
    private const int FrameWidth = 906;
    private const int FrameHeight = 512;

    private IReadOnlyList<CameraDevice> devices = [];
    private ICameraFeed? activeCameraTexture;
    private int index;
    private bool isPaused;

    public SKImage? Frame { get; private set; }

    public bool IsOpen => activeCameraTexture is not null;

    public bool IsPlaying => IsOpen && !isPaused;

    public bool CanSwitch => devices.Count > 1;

    public bool IsFirst => index == 0;

    public bool FacesFront => IsOpen && devices[index].IsFrontFacing;

    /// <summary>Lists the cameras again and starts the first.</summary>
    public void Reset()
    {
        devices = Host.Current.Find<ICameras>()?.Devices ?? [];
        if (devices.Count == 0)
            Log.Info("No devices cameras found");
        SetActiveCamera(0);
    }

    /// <summary>Goes from the first camera to the second, or back.</summary>
    public void Switch() => SetActiveCamera(IsFirst && CanSwitch ? 1 : 0);

    public void Play() => isPaused = false;

    public void Pause() => isPaused = true;

    /// <summary>Takes the newest frame, and says whether there was one.</summary>
    public bool Advance()
    {
        if (!IsPlaying || activeCameraTexture!.TakeFrame() is not { } frame)
            return false;
        Keep(frame);
        if (activeCameraTexture.IsUpsideDown)
            Keep(Frame!.UpsideDown());
        if (activeCameraTexture.Rotation != 0)
            Keep(Frame!.RotateTexture(activeCameraTexture.Rotation / 90));
        return true;
    }

    public void Dispose()
    {
        activeCameraTexture?.Dispose();
        activeCameraTexture = null;
        Keep(null);
    }

    private void SetActiveCamera(int number)
    {
        Dispose();
        index = number;
        if (number < devices.Count)
            activeCameraTexture = Host.Current.Find<ICameras>()?.Open(devices[number], FrameWidth, FrameHeight);
    }

    private void Keep(SKImage? frame)
    {
        Frame?.Dispose();
        Frame = frame;
    }
}
