/*
 * Offers the on-screen keyboard when no hardware one was found, and hands each answer to a method
 * of the KeyboardScript it was given, keeping no answer itself.
 */
using Tembra.Art.Theme;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>Asks whether the on-screen keyboard is wanted. The answer lasts until the application ends.</summary>
internal sealed class KeyboardConfirmation : Dialog
{
    public KeyboardConfirmation(KeyboardScript keyboard)
        : base("Use the on-screen keyboard?", width: 720)
    {
        // Dismissing the dialog runs the same method as "Not now", so both must keep the same
        // meaning.
        Cancelled = keyboard.ToggleKeyboardConfirmationPanel;
        Body.Add(new Paragraph("No keyboard was found. Tembra can show one when you touch a field."));
        Buttons.Children =
        [
            new LinkButton("I have an external keyboard") { Clicked = keyboard.IhaveAnExternalKeyboardConfirmation },
            new SecondaryButton("Not now") { Clicked = keyboard.ToggleKeyboardConfirmationPanel },
            new PrimaryButton("Enable keyboard") { Clicked = keyboard.EnableKeyboardActivation },
        ];
    }
}
