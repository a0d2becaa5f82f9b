using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>Blocks the screen with a message while something loads. Under the latest message, earlier ones wait.</summary>
public sealed class WaitingScreen : Modal
{
    private readonly Label overlayTextComponant = new("", TypeScale.Heading.In(Shades.Surface).Centered())
    {
        Name = "Text_Description",
    };
    private readonly List<Message> messages = [];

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

    internal IDisposable Show(string text, float darkness)
    {
        var message = new Message(this, text, new Box(new Color(0, 0, 0, darkness)));
        messages.Add(message);
        ShowLatest();
        return message;
    }

    internal void Clear()
    {
        messages.Clear();
        ShowLatest();
    }

    private void ShowLatest()
    {
        var latest = messages.LastOrDefault();
        (overlayTextComponant.Text, Background, Visible) = (latest?.Text ?? "", latest?.Ground, latest is not null);
    }

    private sealed class Message(WaitingScreen screen, string text, Box ground) : IDisposable
    {
        public string Text => text;

        public Box Ground => ground;

        public void Dispose()
        {
            if (screen.messages.Remove(this))
                screen.ShowLatest();
        }
    }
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
