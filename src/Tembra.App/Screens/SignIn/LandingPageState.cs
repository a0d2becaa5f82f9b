/*
 * Shows a welcome page with a short introduction beside a picture of three characters, or goes
 * directly to the login. Arguments tells where the visitor came from, and decides whether the page
 * is shown, what its main button says and where that button leads. OnStateEnter makes this choice
 * before it builds anything. The button and the back key share OnCLickLoginButton, so both return
 * a visitor to the same place.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.SignIn;

/// <summary>
/// Says what Tembra is: to a new user, and to anyone who asks. Everyone else passes straight on to sign-in.
/// </summary>
[ScreenOf(UIState.landingPageState)]
public sealed class LandingPageState : BaseState<FromState>
{
    private const float HostScale = 0.85f;

    /// <summary>
    /// Made in OnStateEnter, and left null when the page is skipped, so that FirstFocus then has
    /// nothing to offer.
    /// </summary>
    private Button? logInButton;

    public override Control? FirstFocus => logInButton;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        if (!CheckLandingStateNeed())
        {
            controller.GoToLoginState();
            return;
        }

        // Whoever comes from the admin or dashboard screen is signed in already and is offered the
        // way back. A visitor from the login screen still reads "Log In".
        var isSignedIn = Arguments is FromState.adminState or FromState.dashboardState;
        if (!isSignedIn)
            Settings.DebugLog("Show landing page");
        // Without a user there is no timeout, so the page can stay up on a device where nobody has
        // signed in.
        if (dataController.user is not null)
            TimeOutAfter(IdleMinutes, () => controller.GoToClassSelection());
        logInButton = new PrimaryButton(isSignedIn ? "Back to Tembra" : "Log In")
        {
            MinWidth = 200,
            Clicked = OnCLickLoginButton,
        };
        var picture = new Image(Setting.Meadow.Still)
        {
            Width = 520,
            Height = 560,
            Fit = ImageFit.Cover,
            Radius = Space.Wide,
            Background = Looks.Card with { Radius = Space.Wide },
        };
        Page.Add(
            new Row
            {
                Anchor = Anchor.Center,
                Gap = 64,
                Offset = new(0, -FooterState.Thickness / 2),
                Children = [Introduction(logInButton), picture],
            }
        );

        // The places are measured from the picture's own object, under which Stand creates each
        // character. The first two stand equally far to either side, at -1.95 and 1.95, and the
        // third waves from the middle.
        Stand(Character.Sovi, picture, new(-1.95f, -2.3f));
        Stand(Character.Borro, picture, new(1.95f, -2.3f));
        Stand(Character.Zuvo, picture, new(0, -2.9f)).Animator.SetTrigger(Gestures.Wave);
    }

    /// <summary>Whoever asked goes back to where they did.</summary>
    public override void OnBackKey()
    {
        // With defaultBehaviour the page came up by itself, so there is no earlier screen to
        // return to and the key does nothing.
        if (Arguments != FromState.defaultBehaviour)
            OnCLickLoginButton();
    }

    private static Column Introduction(Button logIn) =>
        new()
        {
            Width = 520,
            Gap = Space.Large,
            AlignItems = Align.Start,
            Children =
            [
                new Image(Brand.Logo) { Height = 96, Offset = new(-Space.Medium, 0) },
                new Label("Early learning that feels like play", TypeScale.Display),
                Feature(Icons.Book, "Short narrated games in reading and math, for ages three to six."),
                Feature(Icons.Message, "In English and Spanish, with captions."),
                Feature(Icons.Compass, "Each child's next game follows from the last."),
                new Row
                {
                    Gap = Space.Medium,
                    Padding = new(0, Space.Small),
                    Children = [logIn, PageActions.ExitButton()],
                },
            ],
        };

    private static Row Feature(Sprite icon, string text) =>
        new()
        {
            Gap = Space.Medium,
            Children = [new Badge(icon, size: 48), new Label(text, TypeScale.Body) { Grow = 1 }],
        };

    private static Rig Stand(Character host, Element picture, Vector2 feet)
    {
        var rig = host.Create(picture.Owner);
        (rig.Owner.LocalPosition, rig.Owner.Scale) = (feet, new(HostScale));
        return rig;
    }

    /// <summary>
    /// Anyone who asked for the page gets it, new or not. With defaultBehaviour it takes a new user
    /// without a waiting link code: one who has a code goes on to the login, so that the
    /// introduction does not stand in the way of the link.
    /// </summary>
    private bool CheckLandingStateNeed() =>
        Arguments != FromState.defaultBehaviour || (LoginController.IsNewUser && !ProcessDeepLinkMngr.Instance.HasCode);

    /// <summary>
    /// A visitor from the login goes back through LoginState.Return, not by opening the login as a
    /// new state. Values without a branch of their own, defaultBehaviour among them, open the
    /// login.
    /// </summary>
    private void OnCLickLoginButton()
    {
        if (Arguments == FromState.adminState)
            controller.GoToAdminState();
        else if (Arguments == FromState.dashboardState)
            controller.GoToDashboardState();
        else if (Arguments == FromState.loginState)
            LoginState.Return();
        else
            controller.GoToLoginState();
    }
}
