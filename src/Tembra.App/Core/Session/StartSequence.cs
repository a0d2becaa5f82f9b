/*
 * Prepares everything that requests depend on and then either hands over to the self-update or
 * fetches the backend's settings. Run works in a fixed order: the serial number goes into
 * Constants, the default headers copy it from there, and the stored sign-in is resumed with those
 * headers in place. The helpers below each serve one of these steps. If the update routine cannot
 * be started, Run carries on with the normal fetch.
 */
using Tembra.App.Device.Updates;
using Tembra.Engine.Net;

namespace Tembra.App.Core.Session;

/// <summary>
/// Start-up as far as the fetch of the backend's settings: identity, headers, permissions and self-update.
/// </summary>
internal sealed class StartSequence(DataController store)
{
    private const string ProductShortName = "TMB";

    /// <summary>The backend knows this application under its tablet platform's name, wherever it runs.</summary>
    private const string PlatformName = "android";

    public void Run()
    {
        store.androidVersion = DeviceFacts.Current.AndroidSdkLevel;
        Settings.DebugLog("appPackage  Version:  " + TembraApp.Version);
        // The old version must be read before the next line overwrites it, because the comparison
        // at the end of Run decides by it whether to delete the update package.
        var lastVersion = Preferences.GetString(PlayerPrefsConstants.AppVersion);
        Preferences.SetString(PlayerPrefsConstants.AppVersion, TembraApp.Version);
        Constants.deviceSerialNumber = DeviceSerialNumber();
        SetDefaultHeaders();
        StoredSignIn.Resume();
        store.RequestStoragePermissions();
        store.time_zone_difference = Preferences.GetInt(PlayerPrefsConstants.TimeZoneDifference);

        // A Play Store build never tries to update itself, as && stops at the first test. Once the
        // update routine has started, this method must not fetch as well.
        if (!BuildSettings.Load().is_playstore && RunAutoUpdateForAndroid())
        {
            AppLogs.Debug("Fetch data will be called by auto update process");
            return;
        }

        store.FetchMasterData(shouldDownloadExperiances: true);
        // The package that somebody has taken this version from has done its work.
        if (lastVersion != TembraApp.Version)
            UpdatePackage.DeleteUnWantedAPKFile();
    }

    /// <summary>A serial made under an older rule is worked out again, once.</summary>
    private static string DeviceSerialNumber()
    {
        const int currentRule = PlayerPrefsConstantsDefaultValues.RecalculateDeviceSerialNumber_Expected;
        var serial = Preferences.GetString(PlayerPrefsConstants.DeviceSerialNumber);
        var rule = Preferences.GetInt(
            PlayerPrefsConstants.RecalculateDeviceSerialNumber,
            PlayerPrefsConstantsDefaultValues.RecalculateDeviceSerialNumber_Default
        );
        // A stored serial is kept only if it is not empty and its rule number is the current one.
        // Raising the expected number therefore makes each device work out its serial anew at its
        // next start; storing the number with the serial is what limits that to once.
        if (serial != "" && rule == currentRule)
            return serial;

        serial = CommonUtils.GetDeviceSerialNumber();
        Preferences.SetString(PlayerPrefsConstants.DeviceSerialNumber, serial);
        Preferences.SetInt(PlayerPrefsConstants.RecalculateDeviceSerialNumber, currentRule);
        Preferences.Save();
        return serial;
    }

    /// <summary>
    /// The values are copied now, so a later change to Constants.deviceSerialNumber does not reach
    /// the headers. Assigning by key replaces an existing entry, which makes a repeated call
    /// harmless.
    /// </summary>
    private static void SetDefaultHeaders()
    {
        var headers = Http.DefaultHeaders;
        headers[RequestHeadersConstants.TembraVersion] = TembraApp.Version;
        headers[RequestHeadersConstants.AppVersion] = TembraApp.Version;
        headers[RequestHeadersConstants.ProductShortName] = ProductShortName;
        headers[RequestHeadersConstants.DeviceOS] = PlatformName;
        headers[RequestHeadersConstants.KelboAssetId] = Constants.deviceSerialNumber;
        headers[RequestHeadersConstants.SecretKey] = Constants.API_SECURITY_KEY;
    }

    /// <summary>Only the tablets that the maker hands out update themselves.</summary>
    private static bool ShouldProccedForAutoUpdate()
    {
        var device = DeviceFacts.Current;
        bool ModelHas(string word) => device.Model.Contains(word, StringComparison.OrdinalIgnoreCase);
        // The model is compared without regard to case, the device name with it. Model "KELBO"
        // with name "Kelbo_740K" qualifies, with name "kelbo_740k" it does not; for "samsung" the
        // name plays no part.
        return ModelHas("samsung") || (ModelHas("kelbo") && device.Name.Contains("Kelbo_740K"));
    }

    /// <returns>Whether the update routine has taken start-up over.</returns>
    private bool RunAutoUpdateForAndroid()
    {
        if (!ShouldProccedForAutoUpdate())
            return false;

        AppLogs.Debug("Setting shouldProccedForUpdate to true. This should run Auto Update");
        // An update utility that the store already has is reused, otherwise one is added. An
        // exception ends in false, so start-up goes on with the fetch instead of waiting for an
        // update that never began.
        try
        {
            (store.Get<AndroidAutoUpdateUtility>() ?? store.Owner.Add(new AndroidAutoUpdateUtility())).StartUpdate();
            return true;
        }
        catch (Exception error)
        {
            Settings.LogException("Unable to auto update for android + ", error, Settings.DEBUG_INFO3, isError: true);
            return false;
        }
    }
}
