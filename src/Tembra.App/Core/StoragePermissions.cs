namespace Tembra.App.Core;

/// <summary>The permissions behind shared storage, which Android 13 split by kind of media.</summary>
public static class StoragePermissions
{
    private const int FirstLevelWithMediaPermissions = 33;
    private const string Write = "android.permission.WRITE_EXTERNAL_STORAGE";
    private const string Read = "android.permission.READ_EXTERNAL_STORAGE";

    private static readonly string[] Media =
    [
        "android.permission.READ_MEDIA_IMAGES",
        "android.permission.READ_MEDIA_VIDEO",
        "android.permission.READ_MEDIA_AUDIO",
    ];

    public static bool HasUserAuthorizedWrite(int sdkLevel) => Needed(sdkLevel, Write).All(Permissions.IsGranted);

    public static bool HasUserAuthorizedRead(int sdkLevel) => Needed(sdkLevel, Read).All(Permissions.IsGranted);

    /// <summary>Asks for each that is missing, without waiting. Off Android there is nothing to ask for.</summary>
    public static void Request(int sdkLevel, Action<PermissionAnswer>? answered)
    {
        if (sdkLevel == DeviceFacts.NotAndroid)
            return;

        foreach (
            var permission in Needed(sdkLevel, Write, Read).Where(permission => !Permissions.IsGranted(permission))
        )
            Permissions.Request(permission, answered);
    }

    private static string[] Needed(int sdkLevel, params string[] onOlderSystems) =>
        sdkLevel >= FirstLevelWithMediaPermissions ? Media : onOlderSystems;
}
