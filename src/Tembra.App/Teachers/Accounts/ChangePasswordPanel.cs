/*
 * Checks three password fields on the device and then asks the auth service to change the
 * password. The save button and the return key both end in OnCLickSaveButtonChangePasswordPanel,
 * which tests for emptiness, length and equality in that order, so that one kind of problem is
 * reported at a time. A failed check or a refusal leaves the dialog open and leads back to a
 * field; only success removes it.
 */
using System.Net;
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
    private readonly FormField current;
    private readonly FormField wanted;
    private readonly FormField confirmation;

    public ChangePasswordPanel()
        : base("Change Password")
    {
        var closeButton = new SecondaryButton("Cancel") { Clicked = Remove };
        var savePasswordButton = new PrimaryButton("Save Password") { Clicked = OnCLickSaveButtonChangePasswordPanel };
        Cancelled = Remove;
        (current, wanted, confirmation) = (
            new("Current password", currentPasswordText),
            new("New password", changePasswordText),
            new("Confirm new password", confirmPasswordText)
        );
        Body.Children = [current, wanted, confirmation];
        Buttons.Children = [closeButton, savePasswordButton];
        currentPasswordText.Submitted = changePasswordText.Submitted = confirmPasswordText.Submitted = OnReturnKey;
    }

    /// <summary>
    /// Worked out afresh on each read and in the order of the form, so the first element is the
    /// topmost empty field. The cast holds because the constructor gives each of the three fields a
    /// PasswordBox.
    /// </summary>
    private FormField[] Empty =>
        Array.FindAll([current, wanted, confirmation], asked => ((PasswordBox)asked.Input).Text == "");

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var field in new[] { current, wanted, confirmation })
            field.Input.Owner.Add(new InputFieldScreenKeyboardPanelAdjusterCustomOSK { panel = Card });
        Focus.Select(currentPasswordText);
    }

    private void OnReturnKey()
    {
        // Return leads to the first field that is still empty and saves once there is none. With
        // only the current password filled in, Empty is [wanted, confirmation], so the adult goes
        // on to wanted.
        if (Empty is [var next, ..])
            next.Correct();
        else
            OnCLickSaveButtonChangePasswordPanel();
    }

    private void OnCLickSaveButtonChangePasswordPanel()
    {
        if (Empty is [_, ..] empty)
            Complain("Password fields can not be empty", empty);
        else if (changePasswordText.Text.Length < CredentialRules.ShortestPassword)
            Complain($"Your password must be at least {CredentialRules.ShortestPassword} characters", wanted);
        else if (changePasswordText.Text != confirmPasswordText.Text)
            Complain("Confirm password does not match", confirmation);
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
        // Unauthorized is taken to mean that the current password was wrong, so that field is
        // marked. After other failures no field is marked, but the adult still returns to it.
        if (answer.statusCode == (int)HttpStatusCode.Unauthorized)
            Complain(answer.Reason(), current);
        else
            Prompts.Tell("", answer.Reason(), then: current.Correct);
    }

    private static void Complain(string problem, params FormField[] fields)
    {
        // Every field passed is marked, but the adult is sent back to the first, so a caller has
        // to pass at least one.
        foreach (var field in fields)
            field.Error = problem;
        Prompts.Tell("", problem, then: fields[0].Correct);
    }
}
