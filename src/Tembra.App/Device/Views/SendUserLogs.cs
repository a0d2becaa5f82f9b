/*
 * Collects a message, hands it to a SupportRequest and shows the progress. The send button leads
 * to OnSubmitSendLogs, which validates and starts UploadProcess as a routine; that locks the form,
 * awaits the outcome, removes the dialog and only then passes the outcome to the callback.
 * Cancelling stays possible throughout, so the dialog may be gone before the request ends.
 */
using Tembra.App.Teachers;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>Asks for a message to support, and sends it with the debug logs.</summary>
public sealed class SendUserLogs : ScreenDialog
{
    private readonly TextBox emailInfoInputFeild = new()
    {
        Lines = 4,
        Placeholder = "What happened, and what did you expect?",
    };
    private readonly FormField field;
    private readonly Button sendLogsButton = new PrimaryButton("Send");
    private readonly PercentBar loadingBarObject = new() { Visible = false };
    private readonly Action<string> sent;

    /// <param name="sent">Told what to say once the message has been sent, or queued for later.</param>
    public SendUserLogs(Action<string> sent)
        : base("Send Logs")
    {
        (this.sent, Cancelled) = (sent, OnClickCancel);

        // High enough for the on-screen keyboard to leave all of it in sight.
        (Card.Anchor, Card.Offset) = (Anchor.Top, new(0, Space.Small));
        field = new FormField("Message", emailInfoInputFeild);
        sendLogsButton.Clicked = OnSubmitSendLogs;
        emailInfoInputFeild.EditEnded = _ => ValidateMessage();
        emailInfoInputFeild.FocusChanged = OnSelectMessage;
        Body.Children =
        [
            new Paragraph(
                BackendAccess.CurrentOutbox is { Length: > 0 } folder
                    ? $"Tembra keeps its mail on this computer. Your message and the logs go into this folder, for whoever looks after Tembra here:\n{folder}"
                    : "Tembra's logs go with your message, to help support find the cause."
            ),
            field,
            loadingBarObject,
        ];
        Buttons.Children = [new SecondaryButton("Cancel") { Clicked = OnClickCancel }, sendLogsButton];
    }

    protected override void OnStart()
    {
        base.OnStart();
        Focus.Select(emailInfoInputFeild);
    }

    /// <summary>
    /// The box is locked while sending, so dropsChanges is then false although the box still holds
    /// text.
    /// </summary>
    private void OnClickCancel() =>
        Prompts.Leave(dropsChanges: emailInfoInputFeild is { Interactable: true, Text.Length: > 0 }, Remove);

    private void OnSelectMessage(bool selected)
    {
        if (selected)
            field.Error = "";
    }

    private bool ValidateMessage()
    {
        field.Error = emailInfoInputFeild.Text == "" ? "Please write a message for support." : "";
        return field.Error == "";
    }

    private void OnSubmitSendLogs()
    {
        // Selecting the box clears its error through OnSelectMessage, so this has to come before
        // ValidateMessage, whose new error would otherwise be wiped.
        if (emailInfoInputFeild.Text == "")
            Focus.Select(emailInfoInputFeild);
        if (ValidateMessage() && dataController.user is { } user)
            Routine.Start(() => UploadProcess(user));
    }

    private async Task UploadProcess(User user)
    {
        // Locked before the await, so a second click cannot start another upload.
        sendLogsButton.Interactable = emailInfoInputFeild.Interactable = false;
        loadingBarObject.Visible = true;
        var outcome = await new SupportRequest(user, loadingBarObject.Show, isWanted: () => this.IsAlive()).Send(
            emailInfoInputFeild.Text
        );
        // After a cancel during the await, the dialog is not removed a second time and the
        // callback hears nothing.
        if (this.IsAlive())
        {
            Remove();
            sent(outcome);
        }
    }
}
