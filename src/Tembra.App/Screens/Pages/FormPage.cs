using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Pages;

/// <summary>
/// The frame of the sign-in forms: the logo, a card with the form, and lesser ways on beneath it. It grows downwards.
/// </summary>
public sealed class FormPage : Column
{
    private const float Top = 64;

    public FormPage(string title, string explanation, Element[] form, params Element[] links)
    {
        (Anchor, Width, Gap, Offset) = (Anchor.Top, 500, Space.Medium, new(0, Top));
        var header = new Column { Gap = Space.Tiny, Children = [new Title(title), new Paragraph(explanation)] };
        Children =
        [
            new Image(Brand.Logo) { Height = 80 },
            new Card { Children = [header, .. form] },
            new Row
            {
                Gap = Space.Medium,
                Justify = Align.Center,
                Children = links,
            },
        ];
    }

    protected override void OnCreate()
    {
        foreach (var field in Descendants().OfType<TextField>())
            field.Owner.Add(new InputFieldScreenKeyboardPanelAdjusterCustomOSK { panel = this });
    }

    protected override void OnDisable() => KeyboardDetection.instance.CLoseOnScreenKeyboard();
}
