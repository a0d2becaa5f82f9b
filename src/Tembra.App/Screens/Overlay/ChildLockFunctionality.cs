/*
 * Shows a dialog about the child lock, worded for the user's role, and offers a way to the
 * dashboard or to further reading. ShowChildLockPopUp records where it was opened, and
 * ReturnToDashboard uses that later to decide whether a change of screen is needed.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>Explains why a play button does nothing while the child lock is on.</summary>
public sealed class ChildLockFunctionality : Dialog
{
    private readonly Paragraph explanation = new("") { Grow = 1 };

    public ChildLockFunctionality()
        : base("Child Lock Is On")
    {
        Body.Children = [new Row { Gap = Space.Large, Children = [new Badge(Icons.Lock, Tone.Warning), explanation] }];
        Buttons.Children =
        [
            new SecondaryButton("Learn More", Icons.External) { Clicked = LearnMore },
            new PrimaryButton("Return to Dashboard") { Clicked = ReturnToDashboard },
        ];
    }

    /// <summary>
    /// Values start at 1, so before the first opening state is 0 and matches no member.
    /// </summary>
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

        // Only a teacher's dashboard has children to choose from.
        explanation.Text =
            dataController.user?.role == UserRole.Teacher
                ? "It keeps this device to one child. On the dashboard, choose the child who may play, or turn the lock off for everyone."
                : "Nobody can start to play while it is on. Turn it off on the dashboard to let your children play.";
        Show();
    }

    public void CloseChildLockPopup() => Hide();

    private void ReturnToDashboard()
    {
        Hide();
        // Opened on the dashboard, the dialog only has to close, as entering that screen again
        // would be pointless. The other two origins are treated alike.
        if (state != ChildLockState.dashboardState)
            uiController!.GoToDashboardState();
    }

    private void LearnMore()
    {
        // Closes first, so that the dialog is gone when the user comes back from the page.
        Hide();
        NativePlugin.OpenURL(Constants.LEARN_MORE);
    }
}
