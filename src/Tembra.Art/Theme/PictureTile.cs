/*
 * Stacks a picture over a centred caption inside a button whose width follows from the picture,
 * and keeps both elements reachable through properties.
 */
using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A school, a class or a child to choose: a picture with a name under it.</summary>
public class PictureTile : Button
{
    /// <summary>
    /// The 24 added to the width is the padding of 12 on both sides: a picture of 150 makes a tile
    /// of 174.
    /// </summary>
    public PictureTile(string caption, Sprite? picture, float pictureSize = 150)
    {
        Picture = new Image(picture)
        {
            Width = pictureSize,
            Height = pictureSize,
            Fit = ImageFit.Cover,
            Radius = Space.Medium,
            Background = new Box(Shades.Hover, Space.Medium),
        };
        // An empty caption hides the label.
        Caption = new Label(caption, TypeScale.Button.Centered())
        {
            MaxLines = 2,
            Grow = 1,
            Visible = caption.Length > 0,
        };
        (Name, Look, Padding, Width) = (caption, Looks.Tile, 12, pictureSize + 24);
        Children = [new Column { Gap = Space.Small, Children = [Picture, Caption] }];
    }

    public Image Picture { get; }

    public Label Caption { get; }
}
