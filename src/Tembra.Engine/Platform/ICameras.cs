using SkiaSharp;

namespace Tembra.Engine.Platform;

/// <param name="Id">Tells two cameras of one name apart.</param>
public sealed record CameraDevice(string Name, bool IsFrontFacing, uint Id = 0);

/// <summary>The device's photo cameras.</summary>
public interface ICameras
{
    IReadOnlyList<CameraDevice> Devices { get; }

    /// <summary>
    /// Starts a live picture as near the asked size as the camera gives; null when it cannot be opened.
    /// </summary>
    ICameraFeed? Open(CameraDevice device, int width, int height);
}

/// <summary>A camera's live picture. Disposing it switches the camera off.</summary>
public interface ICameraFeed : IDisposable
{
    /// <summary>Degrees clockwise by which a frame must be turned to stand upright.</summary>
    int Rotation { get; }

    bool IsUpsideDown { get; }

    /// <summary>The frame that arrived since the last call, which the caller then owns; null when none has.</summary>
    SKImage? TakeFrame();
}
