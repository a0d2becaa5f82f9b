using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>The frame of a grown-ups' screen: a header over its cards, clear of the back button and the footer.</summary>
public sealed class TeacherPage : Column
{
    /// <summary>For a page with a list, which takes all the room that there is.</summary>
    public const float FullHeight = Screen.Height - FooterState.Thickness - Space.Large - Space.Small;

    private const float PageWidth = 1024;

    public TeacherPage(PageHeader header, params Element[] body)
    {
        (Anchor, Width, Gap) = (Anchor.Center, PageWidth, Space.Large);
        Offset = new(0, (Space.Medium - FooterState.Thickness) / 2);
        header.Explanation.MaxLines = 1;
        Children = [header, .. body];
    }

    protected override void OnCreate()
    {
        foreach (var field in Descendants().OfType<TextField>())
            field.Owner.Add(new InputFieldScreenKeyboardPanelAdjusterCustomOSK { panel = this });
    }

    protected override void OnDisable() => KeyboardDetection.instance.CLoseOnScreenKeyboard();
}
