/*
 * Keeps a canvas camera's zoom and position within what the page allows. Init must come first,
 * with Orientation already set, because the camera's roll is set only there. CheckBounds works out
 * one corrective move, and Update then carries it out frame by frame until its time is up or
 * ForceDisableMove stops it.
 */
namespace Tembra.Games.Drawing.Painting.Input;

public enum CameraOrientation
{
    Horizontal,
    Horizontal180,
    Vertical90,
    VerticalMinus90,
}

/// <summary>
/// Fits the page into its window, limits the zoom, and eases the view back when it has left the page.
/// </summary>
public sealed class CameraSizeHandler
{
    public CameraOrientation Orientation;
    public Color BackgroundColor = new(0.5f, 0.5f, 0.5f);

    /// <summary>How far beyond the page's edges the view may rest.</summary>
    public Vector2 CanvasMargin = new(22);

    public float MovementTime = 0.3f;
    public TweenType MovementType = TweenType.EaseInQuad;

    private CanvasCamera camera = null!;
    private CanvasController canvas = null!;
    private bool enabled;
    private Vector2 startPosition;
    private Vector2 cameraMoveVector;
    private float easeTime;

    private bool IsVertical => Orientation is CameraOrientation.Vertical90 or CameraOrientation.VerticalMinus90;

    /// <summary>
    /// The largest half height allowed. In a narrow window the width decides: a page 800 wide at
    /// aspect 0.5 gives 800, which shows 400 to each side.
    /// </summary>
    private float WholePage =>
        IsVertical ? canvas.Width / 2
        : camera.Aspect > 1 ? canvas.Height / 2
        : canvas.Width / camera.Aspect / 2;

    public void Init(CanvasCamera camera, CanvasController canvas)
    {
        (this.camera, this.canvas, camera.Color, camera.Position) = (camera, canvas, BackgroundColor, Vector2.Zero);
        camera.Roll = Orientation switch
        {
            CameraOrientation.Horizontal180 => 180,
            CameraOrientation.Vertical90 => 90,
            CameraOrientation.VerticalMinus90 => -90,
            _ => 0,
        };
        ResetSize();
    }

    public void ResetSize() => SetCameraNewOrthoSize(float.PositiveInfinity);

    /// <summary>
    /// With a whole page of 300 and a maximum zoom of 400 percent, sizes are held between 75 and
    /// 300. The percentage must not be below 100, as Math.Clamp throws when its minimum exceeds its
    /// maximum.
    /// </summary>
    public void SetCameraNewOrthoSize(float size) =>
        camera.HalfHeight = Math.Max(1, Math.Clamp(size, WholePage * 100 / canvas.CamMaxZoomInPercent, WholePage));

    /// <summary>Starts the move that brings the view back within the page.</summary>
    public void CheckBounds()
    {
        var seen = IsVertical ? new Vector2(camera.HalfSize.Y, camera.HalfSize.X) : camera.HalfSize;
        var room = canvas.Size / 2 - seen;
        // An axis on which the view is larger than the page gets no reach and is centred. With
        // room for 300 and a margin of 22, a view at 350 is brought back by 28.
        var reach = new Vector2(room.X < 0 ? 0 : room.X + CanvasMargin.X, room.Y < 0 ? 0 : room.Y + CanvasMargin.Y);
        (startPosition, easeTime) = (camera.Position, 0);
        cameraMoveVector = Vector2.Clamp(startPosition, -reach, reach) - startPosition;
        enabled = cameraMoveVector != Vector2.Zero;
    }

    public void ForceDisableMove() => enabled = false;

    internal void Update()
    {
        if (!enabled)
            return;
        // Tested before the step, so the camera is still placed once after easeTime has passed
        // MovementTime.
        enabled = easeTime <= MovementTime;
        camera.Position = MovementType.ChangeVector(easeTime, startPosition, cameraMoveVector, MovementTime);
        easeTime += Clock.Delta;
    }
}
