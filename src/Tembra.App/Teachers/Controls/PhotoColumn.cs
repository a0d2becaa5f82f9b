using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>The picture of a child, a class or an adult, with what belongs under it.</summary>
public sealed class PhotoColumn : Column
{
    private const float Side = 232;

    private readonly Image photo;

    public PhotoColumn(Sprite picture, params Element[] below)
    {
        photo = new Image(picture)
        {
            Width = Side,
            Height = Side,
            Fit = ImageFit.Cover,
            Radius = Space.CardRadius,
        };
        (Width, Gap, Children) = (Side, Space.Medium, [photo, .. below]);
    }

    public Sprite? Picture
    {
        get => photo.Sprite;
        set => photo.Sprite = value;
    }
}
