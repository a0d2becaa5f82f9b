namespace Tembra.App.Framework.Stars;

/// <summary>Puts the playing child's photo into the star set, when the device has one.</summary>
public sealed class StarSetUIController : Component
{
    public required SpriteRenderer childImg;

    protected override void OnStart() => SetChildPicture(dataController?.getLoginChild());

    public void SetChildPicture(Child? curChild)
    {
        if (
            curChild is null or { picture_path: "" }
            || DataSaver.loadImageSprite(curChild.picture_path, $"{curChild.id}_") is not { } photo
        )
            return;
        // The photo fills the round window, whatever its shape.
        float window = childImg.LocalBounds.Width / Math.Min(photo.Size.X, photo.Size.Y);
        childImg.Sprite = photo.WithPivot(0.5f, 0.5f).Fitted(photo.Size.X * window, photo.Size.Y * window);
    }
}
