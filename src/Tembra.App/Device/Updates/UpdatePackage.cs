using System.Security.Cryptography;
using Tembra.Engine.Net;

namespace Tembra.App.Device.Updates;

/// <summary>The newer version that the backend offers, and its file in the data folder.</summary>
internal sealed class UpdatePackage(PackageDetails details, string path)
{
    private const string Extension = ".apk";

    /// <summary>The package, its unpacked contents and some room to spare.</summary>
    private const float RoomPerByte = 2.5f;

    public string downloadedAPKAppVersion => details.appVersion;

    /// <summary>As the system writes it, since a teacher may have to type it.</summary>
    public string Path => System.IO.Path.GetFullPath(path);

    public bool HasSpaceForDownload =>
        DeviceFacts.Current.FreeBytes(Settings.LocalDataPath) > (long)MathF.Round(details.size * RoomPerByte);

    /// <summary>
    /// Null when the lookup fails, nothing is on offer, or the address does not end in a package's plain name.
    /// </summary>
    public static async Task<UpdatePackage?> LookUp()
    {
        var reply = await dataController.masterDataController.ManualUpdate_FetchPackageDetails();
        return reply.HasData && SafeFileName.InDataFolder(reply.Data.downloadURL) is { } path && IsPackage(path)
            ? new UpdatePackage(reply.Data, path)
            : null;
    }

    /// <summary>Notes in the debug log how far the update has come.</summary>
    public static void Note(string state) => Settings.DebugLog("DownloadUpdateFilePackage " + state);

    /// <summary>Deletes every package file of the data folder.</summary>
    public static Task DeleteUnWantedAPKFile() =>
        Task.WhenAll(
            CommonUtils
                .GetFiles(Settings.LocalDataPath)
                .Where(IsPackage)
                .Select(file => Background.Run(() => CommonUtils.DeleteFile(file)))
        );

    /// <summary>Whether the package has arrived whole. One that has not leaves no file.</summary>
    public async Task<bool> _GetAndSaveFileWithProgress(
        Action<float>? progress = null,
        CancellationToken cancellation = default
    )
    {
        NoteStep("b4 www.Send:");
        DataController.RaiseAppEvent(AppEventType.manual_update_event, "Manual download started");
        var sending = Http.Send(
            WebCall.Download(details.downloadURL) with
            {
                SaveTo = path,
                Cancellation = cancellation,
                Progress = now => progress?.Invoke(now.Fraction),
            }
        );
        NoteStep("aftr www.Send:");

        var reply = await sending;
        if (reply.Succeeded)
            NoteStep("completed :");
        else
            Settings.DebugLog(reply.Error, Settings.DEBUG_ERROR);

        var completed = reply.Succeeded && await Verify();
        OnDownloadManualUpdateFileResponse(completed);
        return completed;
    }

    /// <summary>
    /// Whether the file has the length and the checksum that the backend names. One that has not is deleted.
    /// </summary>
    public async Task<bool> Verify()
    {
        if (await Background.Run(IsIntact))
            return true;

        CommonUtils.DeleteFile(path);
        return false;
    }

    private static void OnDownloadManualUpdateFileResponse(bool completed)
    {
        const string prefix = "OnDownloadManualUpdateFileResponse || appPackage Download ";
        Settings.DebugLog($"{prefix}completed: {completed}");
        if (completed)
            DataController.RaiseAppEvent(AppEventType.manual_update_event, "Manual download completed");
        else
            Settings.DebugLog($"{prefix}Suceess -2.0 : {completed}");
    }

    private void NoteStep(string step) =>
        Settings.DebugLog($"{details.downloadURL} Download _GetAndSaveFileWithProgress {step} {path}");

    private static bool IsPackage(string file) =>
        System.IO.Path.GetFileName(file).IndexOf(Extension, StringComparison.Ordinal) > 0;

    private bool IsIntact()
    {
        try
        {
            using var file = File.OpenRead(path);
            return file.Length == details.size
                && (
                    details.mD5CheckSum == ""
                    || Convert
                        .ToHexString(MD5.HashData(file))
                        .Equals(details.mD5CheckSum, StringComparison.OrdinalIgnoreCase)
                );
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            return false;
        }
    }
}
