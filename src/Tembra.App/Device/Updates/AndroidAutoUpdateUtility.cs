using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Updates;

/// <summary>
/// The self-update at start-up. A new package is downloaded while start-up goes on, and handed to the installer at the
/// next start. Start-up stops only for an installer that really takes over.
/// </summary>
public sealed class AndroidAutoUpdateUtility : Component
{
    private const int AboveStartScene = 100;
    private const double SecondsToRead = 1;

    private readonly UnknownInstallMessageState requestInstallPopUpUI = new();
    private readonly Dialog InstallationWaitGameObject = new("Installing the update")
    {
        Body = { Children = [new Paragraph("Tembra will close while the new version is installed.")] },
        Cross = { Visible = false },
        Cancelled = null,
    };

    private bool autodownloadInProgress;
    private bool shouldCallInstall;
    private bool haveShownInstallPopup;
    private string localFilePath = "";

    public void StartUpdate()
    {
        if (Preferences.GetString(PlayerPrefsConstants.AutoUpdateAppVersion) == TembraApp.Version)
            Preferences.SetInt(PlayerPrefsConstants.DownloadedAndroidUpdate, 0);
        StartRoutine(DownloadUpdateFilePackageAndroid);
    }

    protected override void OnEnable() => WindowFocus.Current.Changed += OnFocusChanged;

    protected override void OnDisable() => WindowFocus.Current.Changed -= OnFocusChanged;

    private static void GoOnStarting() => dataController.FetchMasterData(shouldDownloadExperiances: true);

    /// <summary>
    /// Start-up may be repeated while a download runs, as when the connection comes back; it goes on then too.
    /// </summary>
    private async Task DownloadUpdateFilePackageAndroid()
    {
        if (autodownloadInProgress)
        {
            UpdatePackage.Note("DownloadFile: already in progress");
            GoOnStarting();
            return;
        }

        Settings.DebugLog("auto update Android DownloadUpdateFilePackage downloadInProgress = true");
        autodownloadInProgress = true;
        UpdatePackage.Note("downloadInProgress = " + await Update());
        autodownloadInProgress = false;
    }

    /// <returns>The outcome, for the log.</returns>
    private async Task<string> Update()
    {
        var package = await UpdatePackage.LookUp();
        var hasSpace = package is { HasSpaceForDownload: true };
        if (
            hasSpace
            && Preferences.GetInt(PlayerPrefsConstants.DownloadedAndroidUpdate) == 1
            && await package!.Verify()
        )
        {
            localFilePath = package.Path;
            await InstallAPK();
            return "false";
        }

        GoOnStarting();
        if (package is not null && !hasSpace)
            return "Not enough space";

        await UpdatePackage.DeleteUnWantedAPKFile();
        if (package is null)
            return "No Updates Found";

        if (await package._GetAndSaveFileWithProgress())
        {
            Preferences.SetInt(PlayerPrefsConstants.DownloadedAndroidUpdate, 1);
            Preferences.SetString(PlayerPrefsConstants.AutoUpdateAppVersion, package.downloadedAPKAppVersion);
            Preferences.Save();
            AppLogs.Debug("So we have downloaded the apk file.... Great news!");
        }

        return "false";
    }

    private async Task InstallAPK()
    {
        var installer = Host.Current.Find<IInstaller>();
        Settings.DebugLog("Do we have the install_packages Permission? " + installer?.HasPermissionForAppInstall);
        if (installer is { HasPermissionForAppInstall: false })
        {
            requestInstallPopUpUI.gotToSettingsButton.Clicked = () =>
            {
                shouldCallInstall = true;
                Settings.DebugLog("Asking for permission here : " + localFilePath);
                installer.AskForInstallPermission();
            };
            Show(requestInstallPopUpUI);
            return;
        }

        requestInstallPopUpUI.Hide();
        if (installer is { TakesOver: true })
        {
            Show(InstallationWaitGameObject);
            await Delay(SecondsToRead);
        }

        haveShownInstallPopup = CommonUtils.installApp24(localFilePath) && installer is { TakesOver: true };
        if (!haveShownInstallPopup)
        {
            InstallationWaitGameObject.Hide();
            GoOnStarting();
        }
    }

    /// <summary>
    /// Back from the system's settings, the install is tried again; once the installer is in front, Tembra ends.
    /// </summary>
    private void OnFocusChanged(bool gained)
    {
        if (gained && shouldCallInstall)
        {
            shouldCallInstall = false;
            StartRoutine(InstallAPK);
        }
        else if (haveShownInstallPopup)
            DataController.ExitApplication();
    }

    private void Show(Dialog dialog)
    {
        if (dialog.Parent is null)
            new SceneObject(dialog.Title.Text, Owner).Add(new Canvas { Order = AboveStartScene, Children = [dialog] });
        dialog.Show();
    }
}
