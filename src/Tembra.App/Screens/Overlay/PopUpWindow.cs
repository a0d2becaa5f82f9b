using Tembra.Art.Theme;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>The shared pop-up. It only ever runs the callbacks of the options that it showed last.</summary>
public sealed class PopUpWindow : Dialog
{
    private readonly Label descriptionText = new(" ", TypeScale.Body);
    private readonly Button mainPopUpButton = new PrimaryButton("");
    private readonly Button otherButton = new SecondaryButton("");
    private readonly TextStyle headingStyle;

    public PopUpWindow()
        : base("")
    {
        headingStyle = Title.Style;
        Body.Children = [descriptionText];
        Buttons.Children = [otherButton, mainPopUpButton];
    }

    public string Description => descriptionText.Text;

    internal void Show(PopUpOtions options)
    {
        descriptionText.Text = options.descriptionMessage;
        descriptionText.Style = descriptionText.Style with { Markup = options.hasMarkup };

        // Without a heading, the text stands in its place.
        var hasHeading = options.headingMessage != "";
        (Title.Text, Title.Style) = hasHeading
            ? (options.headingMessage, headingStyle)
            : (options.descriptionMessage, descriptionText.Style);
        Body.Visible = hasHeading && options.descriptionMessage != "";
        Cross.Visible = options.showcloseButton;
        Cancelled = options.showcloseButton ? Hide + options.crossButtonCallback : null;
        var (first, second) = options.losesWork ? (otherButton, mainPopUpButton) : (mainPopUpButton, otherButton);
        Set(first, options.button1Text, Hide + options.button1Callback);
        Set(second, options.button2Text, options.button2Callback);
        Show();

        // Whoever asked to leave by keyboard goes on with Enter, whichever answer is green.
        Focus.Select(first);
    }

    private static void Set(Button button, string text, Action? action) =>
        (button.Name, button.Text, button.Visible, button.Clicked) = (text, text, text != "", action);
}
