using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>
/// A dialog that is open for as long as it exists. The back button and the footer step aside meanwhile.
/// </summary>
public abstract class ScreenDialog : Dialog
{
    private const float PanelWidth = 640;

    protected ScreenDialog(string title)
        : base(title, PanelWidth) => Visible = true;

    protected override void OnStart()
    {
        ShowSharedControls(false);
        Show();
    }

    protected override void OnUpdate()
    {
        if (Focus.Trap == this && !Focus.IsTyping && Keyboard.BackWentDown)
            Cancelled?.Invoke();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ShowSharedControls(true);
    }

    private static void ShowSharedControls(bool shown)
    {
        if (uiController is { } router && router.IsAlive())
            router.backButton.Visible = router.footerPanel.Visible = shown;
    }
}
