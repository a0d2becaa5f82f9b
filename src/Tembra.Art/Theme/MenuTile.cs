using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>One entry of a menu: an icon, what it is called, and a line on what it does.</summary>
public sealed class MenuTile : Button
{
    public MenuTile(string title, string explanation, Sprite icon, Action? clicked = null)
    {
        var words = new Column
        {
            Grow = 1,
            Gap = Space.Tiny,
            Children = [new Heading(title), new Footnote(explanation)],
        };
        (Name, Look, Padding, Clicked) = (title, Looks.Tile, new(Space.Large, Space.Huge), clicked);
        Children = [new Row { Gap = Space.Medium, Children = [new Badge(icon), words] }];
    }
}
