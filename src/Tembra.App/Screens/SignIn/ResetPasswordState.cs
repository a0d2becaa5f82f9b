/*
 * Sends a request for a temporary password and then swaps the form for a card that tells where to
 * find it. The button leads through OnCLickResetPassword and Send to
 * ForgotPasswordByEmailResponse, which either explains a failure on the form or builds the card.
 * The address is shared with the sign-in form through LoginController.TypedEmail, and Outbox
 * selects the wording.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.SignIn;

/// <summary>Asks the backend to mail a temporary password.</summary>
[ScreenOf(UIState.resetPasswordState)]
public sealed class ResetPasswordState : BaseState
{
    private const string ReturnText = "Return to Login";
    private const int TimeOutMinutes = 5;

    private readonly TextBox emailText = new()
    {
        ContentType = ContentType.EmailAddress,
        Text = LoginController.TypedEmail,
    };
    private readonly Button resetPasswordButton = new PrimaryButton("Send Temporary Password");
    private readonly Notice errText_resetPassword = new();
    private readonly FormField email;
    /// <summary>
    /// Null as long as the form is showing. Once set, it turns FirstFocus from the address to the
    /// card's button.
    /// </summary>
    private MessageCard? resetPasswordMessagePanel;

    public ResetPasswordState() => email = new("Email", emailText);

    private static string Outbox => BackendAccess.CurrentOutbox;

    public override Control? FirstFocus => resetPasswordMessagePanel?.MainButton ?? emailText;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        emailText.EditEnded = OnTextFieldEndEdit;
        emailText.Changed += text => LoginController.TypedEmail = text;
        emailText.Submitted = resetPasswordButton.Click;
        resetPasswordButton.Clicked = OnCLickResetPassword;
        Page.Add(
            new FormPage(
                "Reset Your Password",
                Outbox == "" ? "We will email you a temporary password." : "You will get a temporary password.",
                [email, errText_resetPassword, resetPasswordButton],
                new LinkButton(ReturnText, Icons.Back) { Clicked = OnCLickBackToLogin },
                PageActions.ExitLink()
            )
        );
        // Unlike the back link, which only navigates, LogOut also cleans up before it leads to the
        // sign-in screen.
        TimeOutAfter(TimeOutMinutes, () => controller.LogOut());
    }

    public override void OnBackKey() => OnCLickBackToLogin();

    private static void OnCLickBackToLogin() => controller.GoToLoginState();

    /// <summary>
    /// Also wipes the last backend reason, which belonged to the request before this edit.
    /// </summary>
    private void OnTextFieldEndEdit(string text) =>
        (errText_resetPassword.Text, email.Error) = ("", CredentialRules.EmailProblem(text));

    private void OnCLickResetPassword()
    {
        errText_resetPassword.Text = "";
        // An error left by OnTextFieldEndEdit stands and stops the request. Without one, a blank
        // address gets a fixed text and any other is checked again.
        if (email.Error == "")
            email.Error = emailText.Text == "" ? "Invalid email address" : CredentialRules.EmailProblem(emailText.Text);
        if (Correction.AreRight(email))
            StartRoutine(Send);
    }

    private async Task Send()
    {
        // Stays off while the answer is awaited, so that a second press does not send a second
        // request. ForgotPasswordByEmailResponse turns it on again before anything else, so a
        // failure can be retried.
        resetPasswordButton.Interactable = false;
        ForgotPasswordByEmailResponse(await new AuthService().ForgotPasswordByEmail(emailText.Text));
    }

    private void ForgotPasswordByEmailResponse(WebBoolResponse answer)
    {
        resetPasswordButton.Interactable = true;
        if (!answer.success)
        {
            errText_resetPassword.Text = ConnectionTrouble.ReasonOf(answer);
            return;
        }

        var (heading, text) =
            Outbox == ""
                ? ("Check Your Email", "Temporary Password Sent to email, Please return to login")
                : (
                    "Look on This Computer",
                    "Tembra keeps its mail on this computer. If the address has an account, the newest file in this folder holds the password:"
                );
        var card = resetPasswordMessagePanel = new MessageCard(Icons.Mail, Tone.Good, heading, text);
        // A local folder is shown when there is one. Otherwise the sender is named, and with
        // EMAIL_FROM empty the card has neither line.
        if (Outbox != "")
            card.Body.Add(new Label(Outbox, TypeScale.Label.Centered()) { Padding = MessageCard.AboveButtons });
        else if (Constants.EMAIL_FROM != "")
            card.Body.Add(
                new Label($"It comes from {Constants.EMAIL_FROM}", TypeScale.Small.Centered())
                {
                    Padding = MessageCard.AboveButtons,
                }
            );
        card.Buttons.Children =
        [
            PageActions.ExitButton(),
            new PrimaryButton(ReturnText) { Clicked = OnCLickBackToLogin },
        ];
        Page.Children = [card];
        // Has to follow the new field, the buttons and the page, because FirstFocus now reads the
        // card's MainButton.
        Focus.Select(FirstFocus);
    }
}
