namespace Tembra.Games.Drawing.Painting.Input;

/// <summary>What a canvas's window shows behind the page.</summary>
public enum ClearMode
{
    SolidColor = 2,
    Nothing = 4,
}

/// <summary>Which part of the page is seen in the canvas's window. It moves and scales the canvas to suit.</summary>
public sealed class CanvasCamera : Renderer
{
    /// <summary>The object that it moves, a child of its own.</summary>
    public required SceneObject Page { get; init; }

    /// <summary>In the object's own units, around its middle.</summary>
    public required Vector2 WindowSize { get; init; }

    public ClearMode cameraFlag
    {
        get;
        set => Change(ref field, value);
    } = ClearMode.SolidColor;

    /// <summary>The point of the page in the middle of the window.</summary>
    public Vector2 Position
    {
        get;
        set => Aim(ref field, value);
    }

    /// <summary>Half the height that is seen, in page units: smaller is closer.</summary>
    public float HalfHeight
    {
        get;
        set => Aim(ref field, value);
    } = 1;

    /// <summary>In degrees.</summary>
    public float Roll
    {
        get;
        set => Aim(ref field, value);
    }

    public float Aspect => WindowSize.X / WindowSize.Y;

    public Vector2 HalfSize => new(HalfHeight * Aspect, HalfHeight);

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, WindowSize);

    protected override Bounds? Reach => Bounds;

    public override void Draw(DrawContext context)
    {
        if (cameraFlag == ClearMode.SolidColor)
            context.Canvas.DrawRect(Composed.Around(0, 0, WindowSize.X, WindowSize.Y), context.Fill(Color));
    }

    private void Aim<T>(ref T field, T value)
    {
        field = value;
        var scale = WindowSize.Y / 2 / HalfHeight;
        (Page.Scale, Page.Rotation) = (new Vector2(scale), -Roll);
        Page.LocalPosition = Vector2.Transform(
            -Position * scale,
            Matrix3x2.CreateRotation(float.DegreesToRadians(-Roll))
        );
    }
}

/// <summary>How a game aims the camera on its canvas, in page units.</summary>
public sealed record ScreenCameraConfigurationParams
{
    public ClearMode cameraFlag { get; init; } = ClearMode.SolidColor;
    public float positionX { get; init; }
    public float positionY { get; init; }

    /// <summary>Half the height that is seen; at 0 the camera keeps its own.</summary>
    public float cameraSize { get; init; }

    public void ApplyTo(CanvasCamera camera)
    {
        (camera.cameraFlag, camera.Position) = (cameraFlag, new Vector2(positionX, positionY));
        if (cameraSize > 0)
            camera.HalfHeight = cameraSize;
    }
}
