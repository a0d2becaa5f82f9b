using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Pages;

/// <summary>
/// A card in the middle of the screen: an icon, a heading, an explanation and what can be done about it.
/// </summary>
public sealed class MessageCard : Card
{
    /// <summary>The distance of a last line of text from the buttons.</summary>
    public static readonly Insets AboveButtons = new(0, 0, 0, Space.Medium);

    public MessageCard(Sprite icon, Tone tone, string heading = "", string description = "")
    {
        Heading = new Label(heading, TypeScale.Title.Centered());
        Description = new Label(
            description,
            TypeScale.Body.In(Shades.Muted).Centered().WithMarkup() with
            {
                Size = 21,
            }
        );
        (Width, Anchor, Padding, Offset) = (720, Anchor.Center, Space.Huge, new(0, -FooterState.Thickness / 2));
        Children = [new Badge(icon, tone, size: 88), Heading, Description, Body, Buttons];
    }

    public Label Heading { get; }

    public Label Description { get; }

    public Column Body { get; } = new() { Gap = Space.Medium };

    public Row Buttons { get; } = new() { Gap = Space.Medium, Justify = Align.Center };

    /// <summary>The main action goes last.</summary>
    public Control? MainButton => Buttons.Children.OfType<Control>().LastOrDefault(button => button.Visible);
}
