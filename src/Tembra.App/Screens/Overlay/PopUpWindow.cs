using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>The shared pop-up. It only ever runs the callbacks of the options that it showed last.</summary>
public sealed class PopUpWindow : Dialog
{
    private readonly Label descriptionText = new(" ", TypeScale.Body);
    private readonly Button mainPopUpButton = new PrimaryButton("");
    private readonly Button otherButton = new SecondaryButton("");

    public PopUpWindow()
        : base("")
    {
        Body.Children = [descriptionText];
        Buttons.Children = [otherButton, mainPopUpButton];
    }

    public string Description => descriptionText.Text;

    internal void Show(PopUpOtions options)
    {
        Title.Text = options.headingMessage;
        descriptionText.Text = options.descriptionMessage;
        descriptionText.Style = descriptionText.Style with { Markup = options.hasMarkup };
        Cross.Visible = options.showcloseButton;
        Cancelled = options.showcloseButton ? Hide + options.crossButtonCallback : null;
        Set(mainPopUpButton, options.button1Text, Hide + options.button1Callback);
        Set(otherButton, options.button2Text, options.button2Callback);
        Show();
    }

    private static void Set(Button button, string text, Action? action) =>
        (button.Name, button.Text, button.Visible, button.Clicked) = (text, text, text != "", action);
}
