using Tembra.App.Device.Updates;
using Tembra.Art.Theme;
using Tembra.Engine.Net;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>Looks for a newer version, downloads it with a progress bar, and hands it to the installer.</summary>
public sealed class DeviceUpdatesCheckView : ScreenDialog
{
    private const double PatienceSeconds = 6;
    private const double FullBarSeconds = 1;
    private const string StorePage = "market://details?id=com.kelbo.tembra";

    private readonly Paragraph message = new("One moment, please.");
    private readonly PercentBar progress = new() { Visible = false };
    private readonly Button okayBtn = new PrimaryButton("Okay") { Visible = false };
    private readonly Action NoUpdateTabEvent;
    private readonly CancellationTokenSource closing = new();

    public DeviceUpdatesCheckView(Action NoUpdateTabEvent)
        : base("Checking for updates...")
    {
        okayBtn.Clicked = Cancelled = this.NoUpdateTabEvent = NoUpdateTabEvent;
        Body.Children = [message, progress];
        Buttons.Children = [okayBtn];
    }

    protected override void OnStart()
    {
        base.OnStart();
        StartRoutine(DeviInfoAndUpdates_CheckForUpdates);
    }

    /// <summary>The download goes with the dialog, so that a second check never runs beside it.</summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        closing.Cancel();
    }

    private async Task DeviInfoAndUpdates_CheckForUpdates()
    {
        if (!await CheckIfOnline())
            Conclude("No Updates Found", ConnectionTrouble.Unreachable);
        else if (Constants.is_PlayStore)
        {
            Host.Current.Find<IShell>()?.OpenAddress(new Uri(StorePage));
            NoUpdateTabEvent();
        }
        else
            await DownloadUpdateFilePackage();
    }

    private static async Task<bool> CheckIfOnline()
    {
        var reply = await Http.Send(
            WebCall.Download(Constants.no_internet_kelbo_server_url) with
            {
                TimeoutSeconds = PatienceSeconds,
            }
        );
        DataController.RaiseAppEvent(
            AppEventType.internet_event,
            reply.Succeeded ? "Internet connection present" : "Internet connection not present"
        );
        Settings.DebugLog("in CheckIfOnline:" + reply.Succeeded);
        return reply.Succeeded;
    }

    private async Task DownloadUpdateFilePackage()
    {
        UpdatePackage.Note("downloadInProgress = true");
        if (await UpdatePackage.LookUp() is { } package)
        {
            await DownloadAndInstall(package);
            UpdatePackage.Note("downloadInProgress = false");
            return;
        }

        DataController.RaiseAppEvent(AppEventType.manual_update_event, "No Updates Found");
        UpdatePackage.Note("downloadInProgress = No Updates Found");
        Conclude("No Updates Found", $"You have Tembra v{TembraApp.Version}, and no newer version is on offer.");
    }

    private async Task DownloadAndInstall(UpdatePackage package)
    {
        (Title.Text, progress.Visible) = ($"Downloading Tembra v{package.downloadedAPKAppVersion}...", true);
        if (!await package._GetAndSaveFileWithProgress(progress.Show, closing.Token))
        {
            Conclude("The update failed", "The download did not arrive whole, so it was not kept. Please try again.");
            return;
        }

        await Delay(FullBarSeconds);
        UpdatePackage.Note("_GetAndSaveFileWithProgress = COMPLETE");
        if (!CommonUtils.installApp24(package.Path))
        {
            Conclude("The update failed", "The update was downloaded, but the installer could not be opened.");
            return;
        }

        // Otherwise nothing installs it, and the stand-in for an installer has said where it lies.
        if (Host.Current.Find<IInstaller>() is not { TakesOver: true })
        {
            NoUpdateTabEvent();
            return;
        }

        okayBtn.Clicked = DataController.ExitApplication;
        Conclude(
            "Update downloaded",
            "Update Complete!! Please Re-launch the application to Complete the Installation"
        );
    }

    private void Conclude(string title, string text)
    {
        (Title.Text, message.Text, progress.Visible, okayBtn.Visible) = (title, text, false, true);
        Show();
    }
}
