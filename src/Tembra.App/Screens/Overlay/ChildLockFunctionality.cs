using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>Explains why a play button does nothing while the child lock is on.</summary>
public sealed class ChildLockFunctionality : Dialog
{
    public ChildLockFunctionality()
        : base("Child Lock Is On")
    {
        var explanation = new Paragraph(
            "This device is locked to one child. To let other children play, turn the child lock off on the dashboard."
        )
        {
            Grow = 1,
        };
        Body.Children = [new Row { Gap = Space.Large, Children = [new Badge(Icons.Lock, Tone.Warning), explanation] }];
        Buttons.Children =
        [
            new SecondaryButton("Learn More", Icons.External) { Clicked = LearnMore },
            new PrimaryButton("Return to Dashboard") { Clicked = ReturnToDashboard },
        ];
    }

    public enum ChildLockState
    {
        dashboardState = 1,
        controlPanelState = 2,
        AddChildState = 3,
    }

    /// <summary>The screen from which it was opened.</summary>
    public ChildLockState state { get; private set; }

    public void ShowChildLockPopUp(ChildLockState origin)
    {
        state = origin;
        Show();
    }

    public void CloseChildLockPopup() => Hide();

    private void ReturnToDashboard()
    {
        Hide();
        if (state != ChildLockState.dashboardState)
            UIController.uiController!.GoToDashboardState();
    }

    private void LearnMore()
    {
        NativePlugin.OpenURL(Constants.LEARN_MORE);
        Hide();
    }
}
