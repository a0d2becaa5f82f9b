using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A card over a dimmed screen, hidden until it is shown. Its cross, like Escape, cancels it.</summary>
public class Dialog : Modal
{
    public Dialog(string title, float width = 560)
    {
        Title = new Title(title) { Grow = 1, Style = TypeScale.Title with { Size = 28 } };
        Cross = new IconButton("Close", Icons.Close)
        {
            IsAside = true,
            Offset = new(Space.Small, -Space.Tiny),
            Clicked = () => Cancelled?.Invoke(),
        };
        (Visible, Padding, Background, Cancelled) = (false, Space.Wide, new Box(Shades.Scrim), Hide);
        Children =
        [
            Card = new Card
            {
                Width = width,
                Anchor = Anchor.Center,
                Children = [new Row { AlignItems = Align.Start, Children = [Title, Cross] }, Body, Buttons],
            },
        ];
    }

    public Card Card { get; }

    public Label Title { get; }

    public Button Cross { get; }

    /// <summary>The main action goes last, and is the one that gets the focus.</summary>
    public Row Buttons { get; } =
        new()
        {
            Gap = Space.Medium,
            Justify = Align.End,
            Padding = new(0, Space.Small, 0, 0),
        };

    public Column Body { get; } = new() { Gap = Space.Medium };

    public void Show()
    {
        Visible = true;
        Focus.Select(Buttons.Children.OfType<Control>().LastOrDefault(button => button.CanInteract) ?? Cross);
    }

    public void Hide() => Visible = false;
}
