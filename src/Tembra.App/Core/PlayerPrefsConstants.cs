/*
 * Fixes the texts under which values are stored on a device, so that readers and writers agree on
 * them. Changing a text leaves the value stored under the former one unread, and readers then get
 * their fallback. The spelling follows no single pattern, so a text cannot be worked out from its
 * constant's name.
 */
namespace Tembra.App.Core;

/// <summary>The names of the stored preferences. <see cref="Token"/> alone is kept in <see cref="Secrets"/>.</summary>
public static class PlayerPrefsConstants
{
    /// <summary>
    /// GameVolume reads this and takes full volume, 1, when nothing is stored.
    /// </summary>
    public const string DeviceVolumeLevel = "device_VolumeLevel";
    public const string RecentlyUsedChildID = "RecentlyUsedChildID";
    public const string CacheSetting = "CacheSetting";
    public const string TimeZoneDifference = "time_zone_difference";
    public const string IsLoggedIn = "isLoggedIn";
    public const string TeacherId = "teacher_id";
    public const string SignedInWithCode = "signedInWithCode";
    /// <summary>
    /// DeviceReports sets this to 1 at the start of a capture, before it is known whether the
    /// capture succeeds.
    /// </summary>
    public const string ToCaptureDeviceInfo = "toCaptureDeviceInfo";
    public const string TembraDeviceTypeId = "tembra_device_type_id";
    public const string DeviceId = "device_id";
    public const string DownloadedAndroidUpdate = "DownloadedAndroidUpdate";
    public const string IsNewUser = "isNewUser";
    public const string DeviceSerialNumber = "deviceSerialNumber";
    public const string Token = "token";
    public const string ConfigurableScreensRecord = "ConfigurableScreensRecord";
    public const string AutoUpdateAppVersion = "AutoUpdateAppVersion";
    public const string WebglLoginDate = "WebglLoginDate";
    /// <summary>
    /// RequestHeadersConstants has a constant of the same name with another text, "app-version";
    /// the two are not interchangeable.
    /// </summary>
    public const string AppVersion = "appVersion";
    public const string RecalculateDeviceSerialNumber = "RecalculateDeviceSerialNumber";
    public const string RecentlySelectedSchoolIdCLT = "cltRecentlySelectedSchoolId";
    public const string RecentlySelectedClassIdCLT = "cltRecentlySelectedClassId";
}

/// <summary>Versions of the rule by which the device's serial number is made.</summary>
public static class PlayerPrefsConstantsDefaultValues
{
    /// <summary>
    /// Differs from the default below, so a device that falls back on the default does not match
    /// the expected version.
    /// </summary>
    public const int RecalculateDeviceSerialNumber_Expected = 2;
    public const int RecalculateDeviceSerialNumber_Default = 1;
}
