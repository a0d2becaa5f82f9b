using Tembra.Engine.UI;

namespace Tembra.App.Core.Widgets;

public static class CanvasExtensions
{
    /// <summary>
    /// Makes a picture as tall as its parent, or as its parent is wide when it lies on its side, keeping its shape.
    /// </summary>
    /// <param name="padding">The share of that length to leave free.</param>
    /// <returns>The picture's size.</returns>
    public static Vector2 SizeToParent(this Image image, float padding = 0)
    {
        if (image is not { Parent: { } parent, Sprite: { } picture })
            return image.Size;

        var liesOnItsSide = image.Root is not null && Math.Abs(MathF.Round(image.Owner.Rotation) % 180) == 90;
        var length = liesOnItsSide ? parent.Width ?? parent.Size.X : parent.Height ?? parent.Size.Y;
        var side = length * (1 - padding);
        var size = new Vector2(picture.Size.X / picture.Size.Y * side, side);
        (image.Width, image.Height) = (size.X, size.Y);
        return size;
    }
}
