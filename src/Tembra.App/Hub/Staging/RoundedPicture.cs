/*
 * Shows a picture through a masked square, centred and scaled so that no side of the window stays
 * bare.
 */
namespace Tembra.App.Hub.Staging;

/// <summary>A square window with round corners, which a picture of any shape fills.</summary>
public sealed class RoundedPicture
{
    private readonly SpriteRenderer renderer;
    private readonly float side;

    public RoundedPicture(SceneObject parent, Vector2 place, float side, float cornerRadius)
    {
        this.side = side;
        Frame = new SceneObject("Window", parent) { LocalPosition = place };
        Frame.Add(new Mask { Area = Bounds.Around(Vector2.Zero, new(side)), CornerRadius = cornerRadius });
        renderer = new SceneObject("Picture", Frame).Add(new SpriteRenderer());
    }

    public SceneObject Frame { get; }

    public void Show(Sprite picture)
    {
        // The shorter side is made to match the window and the mask cuts the overhang: with side
        // 1, a 4 by 2 picture becomes 2 by 1.
        var cover = picture.Size * side / Math.Min(picture.Size.X, picture.Size.Y);
        renderer.Sprite = picture.WithPivot(0.5f, 0.5f).Fitted(cover.X, cover.Y);
    }
}
