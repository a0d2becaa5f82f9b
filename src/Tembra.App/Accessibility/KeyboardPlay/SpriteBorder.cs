using Tembra.Art;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>Fits focus frames to objects. A new frame stays hidden until its object takes the focus.</summary>
public class SpriteBorder
{
    public Color borderColor = Palette.Yellow;
    public float borderWidth = 0.1f;

    /// <summary>How much wider and higher the frame is than the picture.</summary>
    public float offsetDist = 0.3f;

    /// <summary>Frames the object's sprite, if it shows one.</summary>
    public virtual void UpdateBorder(SceneObject obj)
    {
        if (obj.Get<SpriteRenderer>() is { Sprite: not null } picture)
            Arrange(Frame(obj, AreaOf(picture)), picture);
    }

    /// <summary>Frames an area, in the object's own units.</summary>
    public FocusFrame Frame(SceneObject obj, Bounds area)
    {
        var frame = obj.Get<FocusFrame>() ?? obj.Add(new FocusFrame { Enabled = false });
        (frame.Area, frame.Color, frame.Width) = (area.Grown(offsetDist / 2), borderColor, borderWidth);
        return frame;
    }

    /// <summary>
    /// Frames the object's sprite or, for a thing made of several pictures, the area in which it is touched.
    /// </summary>
    public void FrameAnything(SceneObject obj)
    {
        var look = obj.GetInChildren<Renderer>();
        UpdateBorder(obj);
        if (obj.Get<FocusFrame>() is not null || obj.Get<HitArea>() is not { } area)
            return;
        var frame = Frame(obj, area.LocalBounds);
        if (look is not null)
            Arrange(frame, look);

        // A fixture in a corner keeps its whole frame on the screen.
        var room = Screen.Bounds.Grown(-borderWidth);
        if (obj.ScreenSpace)
            frame.Area = Bounds.Of(Within(frame.Area.Min), Within(frame.Area.Max));

        Vector2 Within(Vector2 corner) => obj.ToLocal(room.Clamp(obj.ToWorld(corner)));
    }

    protected virtual Bounds AreaOf(SpriteRenderer picture) => picture.LocalBounds;

    protected virtual void Arrange(FocusFrame frame, Renderer picture) =>
        (frame.SortingLayer, frame.Order) = (picture.SortingLayer, picture.Order);
}
