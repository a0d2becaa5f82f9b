using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.App.Device.Views;
using Tembra.App.Screens.SignIn;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Accounts;

/// <summary>Asks for the present password and twice for the new one.</summary>
internal sealed class ChangePasswordPanel : ScreenDialog
{
    private readonly PasswordBox currentPasswordText = new();
    private readonly PasswordBox changePasswordText = new();
    private readonly PasswordBox confirmPasswordText = new();

    public ChangePasswordPanel()
        : base("Change Password")
    {
        var closeButton = new SecondaryButton("Cancel") { Clicked = Remove };
        var savePasswordButton = new PrimaryButton("Save Password") { Clicked = OnCLickSaveButtonChangePasswordPanel };
        Cancelled = Remove;
        Body.Children =
        [
            new FormField("Current password", currentPasswordText),
            new FormField("New password", changePasswordText),
            new FormField("Confirm new password", confirmPasswordText),
        ];
        Buttons.Children = [closeButton, savePasswordButton];
        foreach (var field in Fields)
            field.Submitted = OnReturnKey;
    }

    private PasswordBox[] Fields => [currentPasswordText, changePasswordText, confirmPasswordText];

    private PasswordBox? FirstEmpty => Array.Find(Fields, box => box.Text == "");

    private string Problem =>
        FirstEmpty is not null ? "Password fields can not be empty"
        : changePasswordText.Text.Length < CredentialRules.ShortestPassword
            ? $"Your password must be at least {CredentialRules.ShortestPassword} characters"
        : changePasswordText.Text != confirmPasswordText.Text ? "Confirm password does not match"
        : "";

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var field in Fields)
            field.Owner.Add(new InputFieldScreenKeyboardPanelAdjusterCustomOSK { panel = Card });
        Focus.Select(currentPasswordText);
    }

    private void OnReturnKey()
    {
        if (FirstEmpty is { } next)
            Focus.Select(next);
        else
            OnCLickSaveButtonChangePasswordPanel();
    }

    private void OnCLickSaveButtonChangePasswordPanel()
    {
        if (Problem != "")
            Complain(Problem);
        else
            StartRoutine(async () =>
                OnChangePasswordResponse(
                    await new AuthService().ChangePassword(currentPasswordText.Text, confirmPasswordText.Text).Awaited()
                )
            );
    }

    /// <summary>The answer carries the sign-in token, so only its outcome is logged.</summary>
    private void OnChangePasswordResponse(ChangePasswordResponse answer)
    {
        Settings.DebugLog("in OnChangePasswordResponse" + Json.Serialize(new { answer.success, answer.statusCode }));
        if (answer.success)
        {
            Remove();
            Prompts.Tell("Password Changed Successfully", "");
            return;
        }

        Settings.DebugLog("in OnChangePasswordResponse Error: " + answer.Reason(), Settings.DEBUG_ERROR);
        Complain(answer.Reason());
    }

    private void Complain(string problem) => Prompts.Tell("", problem, then: () => Focus.Select(currentPasswordText));
}
