using Tembra.Art.Journey;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>
/// Blocks the screen with a message while something loads, and with the rocket for a child. Under the latest message,
/// earlier ones wait. Nothing can be touched from the start, but it is seen only once the wait can be felt, unless it
/// hides what is not ready yet.
/// </summary>
public sealed class WaitingScreen : Modal
{
    public const float RocketCardWidth = 320;

    public static readonly Box NightSky = new(Color.Hex("#3A3D9C"), 2 * Space.CardRadius);

    private const float RocketHeight = 200;

    /// <summary>In seconds. A screen that darkened for less would only flicker.</summary>
    private const float Unnoticed = 0.3f;
    private const float FadeTime = 0.2f;

    private static readonly Box Plate = new(Shades.Text, Space.CardRadius);

    private readonly Column card;
    private readonly Spinner spinner = new(Shades.Surface);
    private readonly FlyingRocket rocket = new() { Height = RocketHeight, Fit = ImageFit.Contain };
    private readonly Label overlayTextComponant = new("", TypeScale.Heading.In(Shades.Surface).Centered())
    {
        Name = "Text_Description",
    };
    private readonly List<Message> messages = [];
    private float waited;

    public WaitingScreen()
    {
        (Name, Visible) = ("Image_Black", false);
        Children =
        [
            card = new Column
            {
                Anchor = Anchor.Center,
                MinWidth = RocketCardWidth,
                Padding = new(Space.Huge, Space.Wide),
                Gap = Space.Medium,
                Children = [rocket, spinner, overlayTextComponant],
            },
        ];
    }

    public string Text => overlayTextComponant.Text;

    internal bool ShowsRocket => Visible && rocket.Visible;

    internal IDisposable Show(string text, float darkness)
    {
        var message = new Message(this, text, new Box(new Color(0, 0, 0, darkness)));
        messages.Add(message);
        var isForChild = OverlayController.IsAmongChildren;
        (rocket.Visible, spinner.Visible, card.Background) = (isForChild, !isForChild, isForChild ? NightSky : Plate);
        ShowLatest();
        return message;
    }

    /// <summary>In real time, since a game that is paused may have to wait as well.</summary>
    protected override void OnUpdate()
    {
        waited += Clock.RealDelta;
        Reveal();
    }

    internal void Clear()
    {
        messages.Clear();
        ShowLatest();
    }

    private void ShowLatest()
    {
        var latest = messages.LastOrDefault();
        if (!Visible)
            waited = 0;
        (overlayTextComponant.Text, Background, Visible) = (latest?.Text ?? "", latest?.Ground, latest is not null);
        Reveal();
    }

    private void Reveal() =>
        Owner.Opacity = messages is [.., { HidesAll: true }] ? 1 : Math.Clamp((waited - Unnoticed) / FadeTime, 0, 1);

    /// <summary>It rocks in real time, also while a game is paused.</summary>
    private sealed class FlyingRocket() : Image(Rocket.InFlight)
    {
        private const float DegreesToEitherSide = 5;

        protected override void OnUpdate() =>
            Owner.Rotation = DegreesToEitherSide * (float)Math.Sin(2 * Clock.RealTime);
    }

    private sealed class Message(WaitingScreen screen, string text, Box ground) : IDisposable
    {
        public string Text => text;

        public Box Ground => ground;

        public bool HidesAll => ground.Fill.A == 1;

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
