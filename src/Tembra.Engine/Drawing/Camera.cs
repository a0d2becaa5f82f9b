using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>A view of the world from its object's position. The first live one is shown on the stage.</summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";
    private const float RestingHalfHeight = Screen.Height / Screen.PixelsPerUnit / 2;

    /// <summary>The camera that the stage shows. A scene without one gets one at rest.</summary>
    public static Camera Main =>
        World.Find<Camera>() is { Target: null } camera
            ? camera
            : Shown ?? new SceneObject("Main Camera") { Tag = MainTag }.Add(new Camera());

    /// <summary>Half the height of the view, in units: smaller is closer.</summary>
    public float HalfHeight
    {
        get;
        set
        {
            field = value;
            GameLoop.Wake();
        }
    } = RestingHalfHeight;

    public Color Background
    {
        get;
        set
        {
            field = value;
            GameLoop.Wake();
        }
    } = Color.White;

    /// <summary>Object layers that it does not see.</summary>
    public HashSet<string> HiddenLayers { get; } = [];

    /// <summary>Where <see cref="Render"/> draws. A camera with a target is never shown on the stage.</summary>
    public RenderTarget? Target { get; init; }

    /// <summary>What it sees of the world.</summary>
    public Bounds View
    {
        get
        {
            var shape = Target is null ? Screen.Size : new Vector2(Target.Width, Target.Height);
            return Bounds.Around(Owner.Position, shape * (2 * HalfHeight / shape.Y));
        }
    }

    internal static Camera? Shown => GameLoop.Current.DrawOrder.Cameras is [var first, ..] ? first : null;

    /// <summary>From the world to the units of the stage.</summary>
    internal static Matrix3x2 Lens =>
        Shown is { } camera
            ? Matrix3x2.CreateTranslation(-camera.Owner.Position)
                * Matrix3x2.CreateScale(RestingHalfHeight / camera.HalfHeight)
            : Matrix3x2.Identity;

    /// <summary>The point of the world, or of screen space, that lies under a stage pixel.</summary>
    public static Vector2 StageToWorld(Vector2 pixel, bool screenSpace = false) =>
        !screenSpace && Matrix3x2.Invert(Lens, out var inverse)
            ? Vector2.Transform(Screen.ToUnits(pixel), inverse)
            : Screen.ToUnits(pixel);

    public static Vector2 WorldToStage(Vector2 point, bool screenSpace = false) =>
        Screen.ToPixels(screenSpace ? point : Vector2.Transform(point, Lens));

    /// <summary>Draws what it sees into its target, over what is there when the background is clear.</summary>
    public void Render() =>
        Target?.Paint(canvas =>
        {
            canvas.DrawColor(Background, SKBlendMode.SrcOver);
            new Painter().DrawRegion(canvas, View, Target.Width, Target.Height, Sees);
        });

    internal bool Sees(SceneObject thing) => HiddenLayers.Count == 0 || !HiddenLayers.Contains(thing.Layer);

    private protected override void OnLivenessChanged()
    {
        var cameras = GameLoop.Current.DrawOrder.Cameras;
        if (IsLive && Target is null)
            cameras.Add(this);
        else
            cameras.Remove(this);
        GameLoop.Wake();
    }
}
