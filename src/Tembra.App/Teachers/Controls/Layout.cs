using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>The arrangements that the grown-ups' screens repeat.</summary>
internal static class Layout
{
    /// <summary>Where the keyboard starts in a part of a page that is showing.</summary>
    public static Control? FirstControl(this Element part) =>
        part.Descendants()
            .OfType<Control>()
            .FirstOrDefault(control => control is { Focusable: true, CanInteract: true });

    /// <summary>The main action goes last. A link that comes first begins at the edge of the card above.</summary>
    public static Row Buttons(params Element[] buttons)
    {
        if (buttons[0] is LinkButton link)
            link.Offset = new(-Space.Small, 0);
        return new()
        {
            Gap = Space.Medium,
            Justify = Align.End,
            Children = buttons,
        };
    }

    public static Grid Menu(int columns, params MenuTile[] tiles) =>
        new()
        {
            Columns = columns,
            Gap = Space.Large,
            Children = tiles,
        };

    /// <summary>Fields side by side, equally wide.</summary>
    public static Row Pair(params Element[] fields)
    {
        foreach (var field in fields)
            field.Grow = 1;
        return new()
        {
            Gap = Space.Large,
            AlignItems = Align.Start,
            Children = fields,
        };
    }

    /// <summary>A form with a picture at its side. The picture comes last, so that Tab starts in the form.</summary>
    public static Card FormCard(Element fields, PhotoColumn side)
    {
        fields.Grow = 1;
        return new()
        {
            Children =
            [
                new Row
                {
                    Gap = Space.Wide,
                    AlignItems = Align.Start,
                    Children = [fields, side],
                },
            ],
        };
    }

    /// <summary>A card that gives all its room to a list, under the lists that narrow it.</summary>
    public static Card ListCard(Element filters, TileBoard board)
    {
        (filters.Padding, board.Grow) = (new(Space.Medium, Space.Small, Space.Medium, 0), 1);
        return new()
        {
            Grow = 1,
            Padding = Space.Medium,
            Gap = Space.Small,
            Children = [filters, board],
        };
    }
}
