using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A text field of the theme.</summary>
public class TextBox() : TextField(Looks.Skin);

/// <summary>A field for a password, with an eye that shows it.</summary>
public sealed class PasswordBox : TextBox
{
    public PasswordBox()
    {
        var (shut, open) = (new Icon(Icons.EyeOff, Shades.Muted), new Icon(Icons.Eye, Shades.Muted));
        ContentType = ContentType.Password;
        Padding = Padding with { Right = Space.ControlHeight };
        ShowToggle = Add(
            new Toggle
            {
                Name = "Show password",
                Look = Looks.Quiet,
                Width = LeastTouch,
                Height = LeastTouch,
                Anchor = Anchor.Right,
                Offset = new(Space.ControlHeight - Space.Tiny, 0),
                OnMark = shut,
                OffMark = open,
                Children = [shut, open],
                Changed = on => Revealed = on,
            }
        );
    }

    public Toggle ShowToggle { get; }
}

public sealed class ChoiceBox() : Dropdown(Looks.Skin);

public sealed class DateBox() : DatePicker(Looks.Skin);

public sealed class SliderBar() : Slider(Looks.Skin);

/// <summary>A scroll view with room at its edges for the focus ring and the shadows of what it holds.</summary>
public sealed class Scroller : ScrollView
{
    public Scroller()
        : base(Looks.Skin) => Padding = Space.Medium;
}

/// <summary>Set its <see cref="Image.FillAmount"/>.</summary>
public sealed class ProgressBar : Image
{
    public ProgressBar()
    {
        (Height, FillAmount) = (14, 0);
        Background = new Box(Shades.Divider, Space.Round);
        Surface = new Box(Shades.Primary, Space.Round);
    }
}
