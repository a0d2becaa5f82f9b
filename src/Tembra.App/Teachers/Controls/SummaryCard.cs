/*
 * Sets a picture beside a column of name, details and any further elements, and keeps hold of the
 * photo so that it can be replaced later.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>Shows a child or a class that has just been saved.</summary>
public sealed class SummaryCard : Card
{
    private readonly PhotoColumn photo;

    public SummaryCard(Sprite picture, string name, string details, params Element[] more)
    {
        var words = new Column
        {
            Grow = 1,
            Gap = Space.Medium,
            Children = [new Title(name) { MaxLines = 2 }, new Paragraph(details) { MaxLines = 6 }, .. more],
        };
        photo = new PhotoColumn(picture);
        Children = [new Row { Gap = Space.Huge, Children = [photo, words] }];
    }

    /// <summary>
    /// Can only be set, for a photo that arrives once the card is showing.
    /// </summary>
    public Sprite? Picture
    {
        set => photo.Picture = value;
    }
}
