using Tembra.App.Device.DataBank;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>The events of the last thirty days, newest first, and the way to write to support.</summary>
public sealed class DeviceLogsView : DeviceView
{
    private const int RowsAtATime = 40;
    private const float NearTheEnd = 0.1f;
    private const double PromptSeconds = 5;

    private readonly Column deviceLogContentParent = new();
    private readonly Button sendLogsButton = new PrimaryButton("Send Logs", Icons.Mail);
    private readonly Notice succesPrompt = new(Tone.Good);
    private readonly Action noteSent;
    private List<DeviceLogsEntity> events = [];

    /// <param name="offersSending">False once logs have been sent during this visit to the device screen.</param>
    public DeviceLogsView(bool offersSending, Action noteSent)
        : base("Device Logs", "What has happened in Tembra on this device.")
    {
        this.noteSent = noteSent;
        sendLogsButton.Clicked = OnClickSendLogsButton;
        Header.Add(sendLogsButton);
        if (!offersSending)
            EndSending();
        var list = new Scroller
        {
            Name = "Events",
            Focusable = true,
            Grow = 1,
            Padding = new(Space.Medium, 0),
            Children = [deviceLogContentParent],
            Scrolled = OnScrolled,
        };
        Add(succesPrompt);
        Add(
            new Card
            {
                Grow = 1,
                Padding = Space.Small,
                Gap = 0,
                Children = [DeviceLogItem.Captions(), list],
            }
        );
    }

    protected override void OnStart()
    {
        StartRoutine(GetAndDisplayDeviceLogs);
        Routine.Start(() => DeviceLogsService.SendDeviceLogs(prune: false, logPrefix: "UICONTROLLER : "));
    }

    private async Task GetAndDisplayDeviceLogs()
    {
        events = await DeviceLogsService.GetDeviceLogsFromDB();
        AddRows();
        if (events.Count == 0)
            deviceLogContentParent.Add(new Paragraph("Nothing has been recorded yet.") { Padding = Space.Medium });
    }

    /// <summary>A month can hold thousands of events, so rows are made as the list nears its end.</summary>
    private void OnScrolled(float position)
    {
        if (position < NearTheEnd)
            AddRows();
    }

    private void AddRows()
    {
        foreach (var entry in events.Skip(deviceLogContentParent.Children.Count).Take(RowsAtATime))
            deviceLogContentParent.Add(new DeviceLogItem(entry));
    }

    private void OnClickSendLogsButton()
    {
        Settings.DebugLog($"{Clock.Now}: Clicked on send logs button : ");
        Parent!.Add(new SendUserLogs(ShowSuccessPrompt));
    }

    private void EndSending()
    {
        sendLogsButton.Visible = false;
        Header.Explanation.Text = "You have sent your logs. To send more, open Device Info and Updates again.";
    }

    private void ShowSuccessPrompt(string outcome)
    {
        noteSent();
        EndSending();
        succesPrompt.Text = outcome;
        After(PromptSeconds, () => succesPrompt.Text = "");
    }
}
