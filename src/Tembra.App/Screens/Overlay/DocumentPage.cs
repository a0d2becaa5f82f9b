using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>The licence or the privacy policy, opened from the footer.</summary>
public sealed class DocumentPage : Dialog
{
    private readonly ScrollView text;

    /// <param name="keyStep">How much of the text an arrow key scrolls by.</param>
    public DocumentPage(string title, string content, float keyStep)
        : base(title, width: 860)
    {
        text = Documents.Reader(content, height: 500, keyStep);
        Body.Children = [text];
        Buttons.Children =
        [
            new Footnote(Documents.Copyright(Clock.Now.Year)) { Grow = 1 },
            new SecondaryButton("Done") { Clicked = Hide },
        ];
    }

    public void Open()
    {
        Show();
        text.Position = 1;
        Focus.Select(text);
    }
}
