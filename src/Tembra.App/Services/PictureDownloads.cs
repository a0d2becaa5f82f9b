using Tembra.App.Screens.Pages;
using Tembra.Engine.Net;
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>
/// Downloads pictures one after another. Each is written off the main thread, and is whole before the next begins.
/// </summary>
public sealed class PictureDownloads
{
    /// <summary>
    /// After so many time-outs the rest are left for next time, or a school's photos would take an hour to fail.
    /// </summary>
    private const int MostStalls = 2;

    private readonly string logName;
    private readonly string subject;

    private PictureDownloads(string logName, string subject) => (this.logName, this.subject) = (logName, subject);

    internal static PictureDownloads ForCatalogues { get; } =
        new("MastedDataService || GetAndSaveAllClassSchoolImages", "School and Classes");

    internal static PictureDownloads ForPhotos { get; } =
        new("TeacherService || GetAndSaveAllUserImages", "Teacher and Child Photos");

    internal Task<List<ImageUrl>> Run(IEnumerable<ImageUrl> pictures) => Run([.. pictures], onSaved: null);

    internal Task<List<ImageUrl>> RunMeasured(IEnumerable<ImageUrl> pictures, Action<int, int>? progress)
    {
        List<ImageUrl> list = [.. pictures];
        return Run(
            list,
            (picture, bytes, startedAt) =>
            {
                var (size, speed) = DownloadSpeed.Report(bytes, startedAt);
                AppLogs.Debug($"Downloading speed are {subject} : Downloading Speed :{speed}; Size:{size}");
                progress?.Invoke(list.IndexOf(picture), list.Count);
            }
        );
    }

    private async Task<List<ImageUrl>> Run(List<ImageUrl> pictures, Action<ImageUrl, long, double>? onSaved)
    {
        List<ImageUrl> failed = [];
        var stalls = 0;
        foreach (var picture in pictures)
        {
            var start = Clock.RealTime;
            if (stalls < MostStalls && await Download(picture) is { } bytes)
                onSaved?.Invoke(picture, bytes, start);
            else
            {
                failed.Add(picture);
                stalls += Clock.RealTime - start >= WebCall.DefaultTimeoutSeconds ? 1 : 0;
            }
        }

        return failed;
    }

    /// <summary>The size of the saved picture; null when it failed.</summary>
    private async Task<long?> Download(ImageUrl picture)
    {
        long bytes = 0;
        var call = WebCall.Download(picture.url) with
        {
            SaveTo = picture.path,
            Progress = progress => bytes = progress.Bytes,
        };
        var reply =
            SafeFileName.Of(picture.url) is not null && SafeFileName.IsSafe(Path.GetFileName(picture.path))
                ? await Http.Send(call)
                : WebReply.NoAnswer("Not a safe file name");
        if (reply.Succeeded && await Background.Run(() => DeleteUnlessPicture(picture.path)))
            reply = WebReply.NoAnswer("Not a picture");
        if (reply.Succeeded && picture.IsOfPerson && !PersonalFiles.KeepIfNamed(picture.path))
            reply = WebReply.NoAnswer("Not wanted any more");
        var shownAddress = picture.IsOfPerson ? "a photo" : picture.url;
        if (reply.Succeeded)
        {
            DebugLog($" {logName} || Success : {shownAddress}");
            return bytes;
        }

        AppLogs.DebugWithTimestamp($"{logName} || error :{reply.Error}");
        AppLogs.DebugWithTimestamp($"{logName} || error url:  {shownAddress}");
        return null;
    }

    /// <summary>
    /// A file that is there is never fetched again, so a guest network's page must not stay in a photo's place.
    /// </summary>
    private static bool DeleteUnlessPicture(string path)
    {
        using var image = CachedPicture.Read(path);
        if (image is null)
            CommonUtils.DeleteFile(path);
        return image is null;
    }
}
