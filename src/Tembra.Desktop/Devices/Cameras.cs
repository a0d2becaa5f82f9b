using SkiaSharp;

namespace Tembra.Desktop.Devices;

/// <summary>This computer's cameras. The system is not asked about them until a screen wants one.</summary>
internal sealed unsafe class Cameras : ICameras
{
    private const SDL_PixelFormat Bgra = SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888;

    private readonly Lazy<bool> isAvailable = new(() => SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA));

    public IReadOnlyList<CameraDevice> Devices => [.. Attached().Select(Describe)];

    /// <summary>The most pixels in a picture of the first camera on that side, or 0 if there is none.</summary>
    public long Pixels(bool isFront)
    {
        var camera = Devices.FirstOrDefault(device => device.IsFrontFacing == isFront);
        var sizes = camera is null ? [] : Sizes((SDL_CameraID)camera.Id);
        return sizes.Select(size => (long)size.Width * size.Height).DefaultIfEmpty().Max();
    }

    public ICameraFeed? Open(CameraDevice device, int width, int height)
    {
        var wanted = new SDL_CameraSpec
        {
            format = Bgra,
            colorspace = SDL_Colorspace.SDL_COLORSPACE_SRGB,
            width = width,
            height = height,
        };
        var id = (SDL_CameraID)device.Id;
        KeepShapeOfCamera(id, ref wanted);
        var camera = SDL_OpenCamera(id, &wanted);
        return camera is null ? null : new Feed(camera);
    }

    /// <summary>
    /// SDL would stretch the picture to any size asked for, so ask for the nearest that the camera has.
    /// </summary>
    private static void KeepShapeOfCamera(SDL_CameraID id, ref SDL_CameraSpec wanted)
    {
        var area = wanted.width * wanted.height;
        (wanted.width, wanted.height) = Sizes(id)
            .DefaultIfEmpty((Width: wanted.width, Height: wanted.height))
            .MinBy(size => Math.Abs(size.Width * size.Height - area));
    }

    private static List<(int Width, int Height)> Sizes(SDL_CameraID id)
    {
        using var formats = SDL_GetCameraSupportedFormats(id);
        return [.. Enumerable.Range(0, formats?.Count ?? 0).Select(i => (formats![i].width, formats[i].height))];
    }

    /// <summary>A webcam that does not say which way it looks is looking at its user.</summary>
    private static CameraDevice Describe(SDL_CameraID id) =>
        new(
            SDL_GetCameraName(id) ?? "Camera",
            SDL_GetCameraPosition(id) != SDL_CameraPosition.SDL_CAMERA_POSITION_BACK_FACING,
            (uint)id
        );

    private List<SDL_CameraID> Attached()
    {
        using var ids = isAvailable.Value ? SDL_GetCameras() : null;
        return [.. Enumerable.Range(0, ids?.Count ?? 0).Select(i => ids![i])];
    }

    private sealed class Feed(SDL_Camera* opened) : ICameraFeed
    {
        private SDL_Camera* camera = opened;

        public int Rotation => 0;

        public bool IsUpsideDown => false;

        public SKImage? TakeFrame()
        {
            var frame = camera is null ? null : SDL_AcquireCameraFrame(camera, null);
            if (frame is null)
                return null;

            var shape = new SKImageInfo(frame->w, frame->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
            var image = SKImage.FromPixelCopy(shape, frame->pixels, frame->pitch);
            SDL_ReleaseCameraFrame(camera, frame);
            return image;
        }

        public void Dispose()
        {
            SDL_CloseCamera(camera);
            camera = null;
        }
    }
}
