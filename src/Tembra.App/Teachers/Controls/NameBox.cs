using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>
/// A field for a person's first or last name. The on-screen keyboard starts it with a capital letter.
/// </summary>
public sealed class NameBox : TextBox
{
    private const int LongestName = 255;

    public NameBox() => (ContentType, MaxLength) = (ContentType.Name, LongestName);

    public bool IsLastName { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        if (Owner.Get<InputFieldScreenKeyboardPanelAdjusterCustomOSK>() is { } rules)
            (rules.isFirstAndLastNameInputField, rules.isLastName) = (true, IsLastName);
    }
}
