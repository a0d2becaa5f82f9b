using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>
/// The frame of a grown-ups' screen: a header beside the back button, and its cards below. It grows downwards, so that
/// nothing moves when a message appears.
/// </summary>
public sealed class TeacherPage : Column
{
    /// <summary>For a page with a list, which takes all the room that there is.</summary>
    public const float FullHeight = Screen.Height - FooterState.Thickness - Space.Large - Space.Small;

    public const float PageWidth = 1024;
    public const float Left = (Screen.Width - PageWidth) / 2;

    public TeacherPage(PageHeader header, params Element[] body)
    {
        (Anchor, Width, Gap, Offset) = (Anchor.Top, PageWidth, Space.Large, new(0, Space.Large));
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
