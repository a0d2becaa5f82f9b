using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>
/// A view of the device screen: a heading beside the back button, and its content down to the footer.
/// </summary>
public abstract class DeviceView : Column
{
    protected DeviceView(string title, string explanation)
    {
        Padding = new(Space.Wide, Space.Large, Space.Wide, FooterState.Thickness + Space.Medium);
        Gap = Space.Large;
        Header = Add(new PageHeader(title, explanation) { Padding = new(TeacherPage.Left - Space.Wide, 0, 0, 0) });
    }

    public virtual Control? FirstFocus => this.FirstControl();

    protected PageHeader Header { get; }
}
