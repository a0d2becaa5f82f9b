namespace Tembra.App.Screens;

/// <summary>What the shared pop-up says and does. Without a second text it has one button.</summary>
public sealed record PopUpOtions(
    string headingMessage,
    string descriptionMessage,
    string button1Text,
    string button2Text = ""
)
{
    public bool showcloseButton { get; init; }

    /// <summary>Whether the first answer loses something. The second is then the green one.</summary>
    public bool losesWork { get; init; }

    /// <summary>Only for our own texts: what the backend says is shown as it is.</summary>
    public bool hasMarkup { get; init; }

    public Action? crossButtonCallback { get; init; }

    public Action? button1Callback { get; init; }

    /// <summary>The second button leaves the pop-up open, for this to close when it wants.</summary>
    public Action? button2Callback { get; init; }
}
