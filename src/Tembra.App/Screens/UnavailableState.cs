using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>Shown for a state that has no screen in this build, so that there is always a way on.</summary>
internal sealed class UnavailableState : BaseState
{
    private readonly MessageCard card = new(
        Icons.Info,
        Tone.Warning,
        "Not Available",
        "This screen is not part of this version of Tembra."
    );

    public override Control? FirstFocus => card.MainButton;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        AppLogs.Warning($"UIController || There is no screen for {controller.stateManager.currentUIState}");
        controller.settingsButton.Active = false;
        var play = new PrimaryButton("Play Tembra", Icons.Play)
        {
            Visible = Session.user is not null,
            Clicked = () => controller.GoToSplashAnimationState(),
        };
        card.Buttons.Children = [PageActions.LogOutButton(), play];
        Page.Add(card);
    }
}
