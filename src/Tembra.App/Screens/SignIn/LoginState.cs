/*
 * Takes a person from entry to a signed-in account, with or without showing a form. OnStateEnter
 * chooses between a stored sign-in, a waiting sign-on code and the form. The code and the typed
 * password share Submit, whose answer goes to OnLoginResponseUIChanges and, on success, on to
 * GoOn. The form's controls are made with the screen but put on the page only by ShowForm, so
 * emailText.IsLive tells whether the form is out yet.
 */
using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.SignIn;

/// <summary>The sign-in form. It stays out of sight while a stored sign-in or a sign-on code is taken up.</summary>
[ScreenOf(UIState.loginState)]
public sealed class LoginState : BaseState<LoginState.LoginScreenState>
{
    /// <summary>The form that was shown last, to which the pages that explain lead back.</summary>
    private static LoginScreenState lastForm;

    private readonly TextBox emailText = new() { ContentType = ContentType.EmailAddress };
    private readonly PasswordBox passwordText = new();
    private readonly Notice validationText = new();
    private readonly FormField email;
    private readonly FormField password;
    /// <summary>
    /// Blocks a second login while one is under way. Only a refusal that is explained on the form
    /// sets it back to false; after success or a move to the no-internet screen it stays true, so
    /// further presses do nothing.
    /// </summary>
    private bool hasCalledLogin;

    public LoginState() => (email, password) = (new("Email", emailText), new("Password", passwordText));

    public enum LoginScreenState
    {
        LOGIN_NORMAL,

        /// <summary>The teacher screens ask for the password again.</summary>
        LOGIN_MANAGE_CHILDERN,
    }

    /// <summary>
    /// Null while the form is hidden. A usable address, such as one carried over in TypedEmail,
    /// sends the focus straight to the password.
    /// </summary>
    public override Control? FirstFocus =>
        !emailText.IsLive ? null
        : CredentialRules.EmailProblem(emailText.Text) == "" ? passwordText
        : emailText;

    private bool IsRenewal => Arguments == LoginScreenState.LOGIN_MANAGE_CHILDERN;

    /// <summary>
    /// Back from a page that the form has led to. By way of a message, one who logs in again would lose their way.
    /// </summary>
    public static void Return() =>
        controller.GoToLoginState(lastForm, checkForConfigurableScreen: lastForm == LoginScreenState.LOGIN_NORMAL);

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        if (StoredSignIn.Account is { is_active: 0 })
            dataController.LogOutCleanup();

        // A renewal skips CheckLoginStatus, since a stored account would otherwise carry the
        // teacher past the password that is being asked for. For others the call comes before the
        // test for a code, because it also cleans up the old sign-in when a code is waiting.
        if (!IsRenewal && LoginController.CheckLoginStatus())
            StartRoutine(GoToSplashScren);
        else if (ProcessDeepLinkMngr.Instance.HasCode)
            StartRoutine(SignInWithCode);
        else
            ShowForm();
    }

    public override void OnBackKey()
    {
        if (IsRenewal)
            OnCLickManageChildrenBackButton();
    }

    /// <summary>
    /// GoToSplashScren does not take the overlay down itself, so leaving the screen does it.
    /// </summary>
    public override void OnStateExit() => overlayController.SetPrepareToTembr(false);

    private static void OnCLickResetPassword() => controller.GoToResetPassword();

    private static void OnCLickWhatIsTembra() => controller.GoToLandingPage(FromState.loginState);

    private static void OnClickGetHelpButton() => controller.GoToGetHelpScreenState(FromState.loginState);

    private static void OnCLickManageChildrenBackButton() => controller.GoToDashboardState();

    private static void GoToMessages(bool goToEula, bool goToEulaKids = false) =>
        controller.GoToConfigurableScreenState(
            MessagePoint.SignIn,
            CustomMessageTypesToSend.postLogin,
            goToEula,
            goToEulaKids
        );

    private static async Task GoToSplashScren()
    {
        overlayController.SetPrepareToTembr(true);
        dataController.SilentCaptureDeviceInfo();
        dataController.isDeviceInfoCaptured = true;
        await Wait.EndOfFrame;
        GoToMessages(goToEula: StoredSignIn.Newcomer is not null);
    }

    private async Task SignInWithCode()
    {
        overlayController.SetPrepareToTembr(true);
        await Submit();
    }

    private void ShowForm()
    {
        lastForm = Arguments;
        if (IsRenewal)
            TimeOutAfter(IdleMinutes, () => controller.GoToClassSelection());
        emailText.Submitted = passwordText.Submitted = OnCLickLogin;
        emailText.Text = LoginController.TypedEmail;
        emailText.Changed += text => LoginController.TypedEmail = text;
        (controller.backButton.Visible, controller.backButton.Clicked) = (IsRenewal, OnCLickManageChildrenBackButton);
        Page.Add(
            new FormPage(
                IsRenewal ? "Log In Again" : "Welcome",
                IsRenewal
                    ? "It is a while since you logged in. Your password keeps children out of the Teacher Area."
                    : "Log in with your Tembra account.",
                [
                    email,
                    password,
                    validationText,
                    new PrimaryButton("Log In") { Clicked = OnCLickLogin },
                    new LinkButton("Forgot your password?")
                    {
                        Visible = !IsRenewal,
                        AlignSelf = Align.Center,
                        Clicked = OnCLickResetPassword,
                    },
                ],
                new LinkButton("What is Tembra?", Icons.Info) { Clicked = OnCLickWhatIsTembra },
                new LinkButton("Get Help", Icons.Help) { Clicked = OnClickGetHelpButton },
                PageActions.ExitLink()
            )
        );
        Focus.Select(FirstFocus);
    }

    private void OnCLickLogin()
    {
        if (hasCalledLogin || !Validate())
            return;

        hasCalledLogin = true;
        KeyboardDetection.instance.CLoseOnScreenKeyboard();
        FetchablesManager.Instance?.GetLeastUsedGames();
        StartRoutine(async () =>
        {
            using (overlayController.ShowSyncing())
                await Submit();
            if (!hasCalledLogin)
                password.Correct();
        });
    }

    private async Task Submit()
    {
        // Must be read before the call: SignInWithCode in LoginController can drop the code, after
        // which HasCode would be false and a code sign-in would pass for a typed one. Null stands
        // for a sign-in by code, in GoOn as well.
        var typedPassword = ProcessDeepLinkMngr.Instance.HasCode ? null : passwordText.Text;
        OnLoginResponseUIChanges(await LoginController.OnLoginSubmit(emailText.Text, passwordText.Text), typedPassword);
    }

    /// <summary>One fault at a time: a blank address, then the password, then the form of the address.</summary>
    private bool Validate()
    {
        validationText.Text = "";
        // An empty string means no error. A blank address leaves the password unjudged, so the
        // next line finds no password error and looks at the address. With a filled address and a
        // refused password, only the password is marked.
        password.Error = emailText.Text == "" ? "" : CredentialRules.PasswordProblem(passwordText.Text);
        email.Error = password.Error == "" ? CredentialRules.EmailProblem(emailText.Text) : "";
        return Correction.AreRight(email, password);
    }

    private void OnLoginResponseUIChanges(AuthResponse answer, string? typedPassword)
    {
        overlayController.SetPrepareToTembr(false);
        if (answer.HasData && answer.payload.user is { } user)
        {
            GoOn(user, answer.Data, typedPassword);
            return;
        }

        dataController.SilentCaptureDeviceInfo();
        var isGuestNetwork = emailText.IsLive && ConnectionTrouble.IsGuestNetwork(answer);
        // Status 0 means that the backend was not reached. The guest network explanation needs the
        // form, so a code sign-in with status 0 goes to the no-internet screen, while a typed one
        // on a guest network falls through to the message below.
        if (answer.statusCode == 0 && !isGuestNetwork)
        {
            controller.GoToNoInternetState(NoInternetState.UserType.Adult);
            return;
        }

        hasCalledLogin = false;
        validationText.Text = ConnectionTrouble.ReasonOf(answer) is { Length: > 0 } message
            ? message
            : "Please contact administrator.";
        // After a failed code the form appears for the first time. It holds the same
        // validationText, so the reason set above is shown with it.
        if (!emailText.IsLive)
            ShowForm();
    }

    private void GoOn(Teacher user, AuthData account, string? typedPassword)
    {
        var isChild = account.role == UserRole.Child;

        // With a temporary password nobody is signed in, or a restart would get past its change. Only the request for
        // that carries the token.
        if (!isChild && account.resetRequired == 1 && typedPassword is not null)
        {
            StoredSignIn.End(keepsCode: true);
            new AuthService().silentLogin(account.token);
            // The temporary password goes along as the current one, which is why a code sign-in,
            // having none, skips this branch.
            controller.GoToCreateNewPassword(typedPassword);
            return;
        }

        StoredSignIn.Begin(new(user, account.token, IsWithCode: typedPassword is null));
        // A child passes false for both, an adult on the normal form true and false, and an adult
        // renewing true for both.
        GoToMessages(goToEula: !isChild, goToEulaKids: !isChild && IsRenewal);
    }
}
