using SkiaSharp;

namespace Tembra.Playtesting;

/// <summary>Stands in for the computer's cameras and its file dialog.</summary>
public sealed class TestPhotoSources : ICameras, IPictureChooser
{
    /// <summary>Puts itself in place of both, with one camera for each frame given.</summary>
    public TestPhotoSources(params SKImage[] frames)
    {
        Frames = frames;
        Host.Current.Provide<ICameras>(this);
        Host.Current.Provide<IPictureChooser>(this);
    }

    public IReadOnlyList<CameraDevice> Devices =>
        [.. Frames.Select((_, index) => new CameraDevice($"{index}", IsFrontFacing: AllFaceTheirUser || index > 0))];

    /// <summary>As webcams do; otherwise the first faces away, as a tablet's does.</summary>
    public bool AllFaceTheirUser { get; init; }

    /// <summary>What the dialog answers; null as if it had been closed.</summary>
    public string? ChosenFile { get; set; }

    public bool HasDialog { get; init; } = true;

    public int CamerasOn { get; private set; }

    private SKImage[] Frames { get; }

    public ICameraFeed Open(CameraDevice device, int width, int height)
    {
        CamerasOn++;
        return new Feed(this, Frames[int.Parse(device.Name)]);
    }

    public void Choose(Action<string?> chosen, Action failed)
    {
        if (HasDialog)
            chosen(ChosenFile);
        else
            failed();
    }

    private sealed class Feed(TestPhotoSources sources, SKImage frame) : ICameraFeed
    {
        public int Rotation => 0;

        public bool IsUpsideDown => false;

        public SKImage TakeFrame() => ImageCodec.Resize(frame, frame.Width, frame.Height);

        public void Dispose() => sources.CamerasOn--;
    }
}
