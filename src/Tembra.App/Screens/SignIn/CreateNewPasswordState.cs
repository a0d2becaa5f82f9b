/*
 * Takes a new password twice, sends it together with the temporary one, and signs the user in or
 * out by the answer. Errors are set at two moments: leaving a field fills in a missing one through
 * Remark, while OnSetNewPasswordClick works out both afresh and starts Send if there are none.
 * OnCreateNewPasswordResult then goes on with the new account, stays here with a message, or logs
 * out.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.SignIn;

/// <summary>Has a temporary password, which is its argument, replaced by one of the user's own.</summary>
[ScreenOf(UIState.createPasswordState)]
public sealed class CreateNewPasswordState : BaseState<string>
{
    private const string Mismatch = "Your password must match";
    private const int TimeOutMinutes = 5;

    private readonly PasswordBox newPasswordTxt = new();
    private readonly PasswordBox confirmPasswordTxt = new();
    private readonly Notice errText_setNewPassword = new();
    private readonly FormField password;
    private readonly FormField confirmation;

    /// <summary>
    /// The form fields wrap the two boxes, and a C# field initializer cannot refer to another
    /// instance field, so they are joined here.
    /// </summary>
    public CreateNewPasswordState() =>
        (password, confirmation) = (new("New password", newPasswordTxt), new("Confirm password", confirmPasswordTxt));

    public override Control? FirstFocus => newPasswordTxt;

    private string NewPassword => newPasswordTxt.Text;

    private string Confirmation => confirmPasswordTxt.Text;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        newPasswordTxt.EditEnded = text => Remark(password, CredentialRules.PasswordProblem(text));
        confirmPasswordTxt.EditEnded = text =>
        {
            // Remark writes into an empty error alone, so the first problem found wins: "abc"
            // against "abcdef" is called too short, and the mismatch is not mentioned.
            Remark(confirmation, CredentialRules.PasswordProblem(text));
            Remark(confirmation, NewPassword == Confirmation ? "" : Mismatch);
        };
        // Typing in either box takes away the message of the last refused attempt. The handlers
        // are added with +=, as the first box gets a second one below.
        foreach (var field in new[] { newPasswordTxt, confirmPasswordTxt })
            field.Changed += _ => errText_setNewPassword.Text = "";
        // The confirmation may be marked for not matching the old text of the first box, which no
        // longer holds once that changes.
        newPasswordTxt.Changed += _ => confirmation.Error = "";
        newPasswordTxt.Submitted = confirmPasswordTxt.Submitted = OnSetNewPasswordClick;
        Page.Add(
            new FormPage(
                "Create a New Password",
                "Choose one of at least 6 characters.",
                [
                    password,
                    confirmation,
                    errText_setNewPassword,
                    new PrimaryButton("Set Password") { Clicked = OnSetNewPasswordClick },
                ],
                new LinkButton("Return to Login", Icons.Back) { Clicked = OnBackKey },
                new LinkButton(PageActions.ExitText, Icons.Power) { Clicked = OnExitTembraButtonClick }
            )
        );
        TimeOutAfter(TimeOutMinutes, () => controller.LogOut());
    }

    /// <summary>The temporary password may have run out by now.</summary>
    public override void OnBackKey() => controller.LogOut();

    /// <summary>Leaving a field never takes away what a refused submit has said about it.</summary>
    private static void Remark(FormField field, string problem)
    {
        if (field.Error == "")
            field.Error = problem;
    }

    private static void OnExitTembraButtonClick()
    {
        controller.LogOut(shouldGoToLogin: false);
        DataController.ExitApplication();
    }

    private void OnSetNewPasswordClick()
    {
        errText_setNewPassword.Text = "";
        // Assigned directly and not through Remark, so that errors from before are replaced or
        // cleared.
        password.Error = CredentialRules.PasswordProblem(NewPassword);
        // A mismatch is reported just when the first password is itself acceptable. With "abc" and
        // "abd", the first field is marked as too short and the second stays clear, so the user
        // has one thing to put right.
        confirmation.Error =
            Confirmation == "" ? CredentialRules.BlankPassword
            : password.Error == "" && NewPassword != Confirmation ? Mismatch + "."
            : "";
        // Nothing is sent while either field has an error. The password comes first in the list,
        // so it gets the keyboard when both are wrong.
        if (Correction.AreRight(password, confirmation))
            StartRoutine(Send);
    }

    private async Task Send() =>
        OnCreateNewPasswordResult(await new AuthService().SetCreatePassword(Arguments, NewPassword).Awaited());

    private void OnCreateNewPasswordResult(SetCreatePasswordResponse answer)
    {
        Settings.DebugLog("in OnSetNewPasswordResult" + answer.success);

        // An account has to have come back with a user and pass MayGoOn. The second branch needs a
        // failure with a payload, and keeps the user on the form to try again. A failure without a
        // payload, or a success that MayGoOn turns down, ends in the last branch.
        if (answer.HasData && answer.payload.user is { } user && MayGoOn(answer.Data))
            GoOn(user, answer.Data);
        else if (answer is { success: false, payload.message: var message })
        {
            errText_setNewPassword.Text = message == "" ? answer.getError() : message;
            Settings.DebugLog("in OnSetNewPasswordResult Error: " + errText_setNewPassword.Text, Settings.DEBUG_ERROR);
        }
        else
        {
            // Logs out first and shows the message afterwards, over the screen that follows. A
            // success that could not go on gets no message, since the password was changed.
            controller.LogOut();
            if (ConnectionTrouble.ReasonOf(answer) is { Length: > 0 } reason && !answer.success)
                overlayController.ShowMessage("Password Not Changed", reason);
        }
    }

    /// <summary>
    /// An adult starts afresh when yet another password is wanted, or a sign-on link has arrived meanwhile.
    /// </summary>
    private static bool MayGoOn(AuthData account) =>
        account.role == UserRole.Child || (account.resetRequired == 0 && !ProcessDeepLinkMngr.Instance.HasCode);

    private static void GoOn(Teacher user, AuthData account)
    {
        // Comes before the change of screen, because EULAState looks at StoredSignIn.Newcomer as
        // soon as it is entered. A child is sent past the licence, in line with
        // EULAStateController, which counts children as having accepted.
        StoredSignIn.Begin(new(user, account.token, IsWithCode: false));
        if (account.role == UserRole.Child)
            controller.GoToConfigurableScreenState(MessagePoint.SignIn, CustomMessageTypesToSend.postLogin);
        else
            controller.GoToEulaAgreementState(EULAState.EULAScreenState.EULA_NORMAL);
    }
}
