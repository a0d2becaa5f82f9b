using Tembra.Engine.UI;

namespace Tembra.App.Spares;

/// <summary>Keeps a drawing game's painting camera inside its object's rectangle of the interface.</summary>
public sealed class RectToCanvasPosition : Component
{
    /// <summary>Fits the camera, given the whole stage pixels that lie outside the rectangle on each side.</summary>
    public required Action<Insets> fitCamera;

    private Bounds? fitted;

    protected override void OnUpdate()
    {
        var area = Owner.Require<Element>().Bounds;
        if (area == fitted)
            return;

        fitted = area;
        var bottomLeft = Camera.WorldToStage(area.Min, Owner.ScreenSpace);
        var topRight = Camera.WorldToStage(area.Max, Owner.ScreenSpace);
        fitCamera(
            new Insets(
                Whole(bottomLeft.X),
                Whole(topRight.Y),
                Whole(Screen.Width - topRight.X),
                Whole(Screen.Height - bottomLeft.Y)
            )
        );
    }

    /// <summary>Drops the fraction, though not one that is only the rounding of the way through world units.</summary>
    private static float Whole(float pixels) => MathF.Truncate(MathF.Round(pixels, 2));
}
