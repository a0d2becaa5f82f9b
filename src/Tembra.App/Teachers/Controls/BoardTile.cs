using Tembra.Art.Theme;

namespace Tembra.App.Teachers.Controls;

/// <summary>A child, a class or a school on a <see cref="TileBoard"/>. Its object is named by its id.</summary>
public class BoardTile : PictureTile
{
    public BoardTile(int id, string caption, Sprite picture, float pictureSize)
        : base(caption, picture, pictureSize)
    {
        (Name, Width) = ($"{id}", null);
        (Caption.Style, Caption.Grow) = (TypeScale.Label.Centered(), 0);
    }

    protected override bool OnKey(KeyStroke stroke)
    {
        if (stroke.Key is not (Key.Left or Key.Right or Key.Up or Key.Down))
            return false;
        Enclosing<TileBoard>()?.Walk(this, stroke.Key);
        return true;
    }
}
