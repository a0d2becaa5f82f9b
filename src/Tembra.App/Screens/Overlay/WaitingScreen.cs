using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>Blocks the screen with a message while something loads.</summary>
public sealed class WaitingScreen : Modal
{
    private readonly Label overlayTextComponant = new("", TypeScale.Heading.In(Shades.Surface).Centered())
    {
        Name = "Text_Description",
    };

    public WaitingScreen()
    {
        (Name, Visible) = ("Image_Black", false);
        var plate = new Box(Shades.Text, Space.CardRadius);
        Children =
        [
            new Column
            {
                Anchor = Anchor.Center,
                Padding = new(Space.Huge, Space.Wide),
                Gap = Space.Medium,
                Background = plate,
                Children = [new Spinner(Shades.Surface), overlayTextComponant],
            },
        ];
    }

    public string Text => overlayTextComponant.Text;

    internal void Set(bool shown, string text, Color ground) =>
        (overlayTextComponant.Text, Background, Visible) = (text, new Box(ground), shown);
}

/// <summary>Covers the sign-in screen while a stored sign-in or a sign-on code is taken up.</summary>
internal sealed class PreparingScreen : Modal
{
    public PreparingScreen()
    {
        Visible = false;
        Children =
        [
            new Image(Brand.Backdrop),
            new Column
            {
                Anchor = Anchor.Center,
                AlignItems = Align.Center,
                Gap = Space.Large,
                Children =
                [
                    new Image(Brand.Logo) { Width = 360 },
                    new Spinner(Shades.Primary),
                    new Heading("Getting Tembra ready..."),
                ],
            },
        ];
    }
}
