using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Engine.UI;

namespace Tembra.App.Spares;

/// <summary>For a developer's test scene: hands two fields to the keyboard detection.</summary>
public sealed class OnScreenKeyboardTest : Component
{
    public required TextField feild1;
    public required TextField feild2;

    protected override void OnStart()
    {
        KeyboardDetection.instance.SetInputEvents(feild1);
        KeyboardDetection.instance.SetInputEvents(feild2);
    }
}
