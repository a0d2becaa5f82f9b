/*
 * Works out which catalogue pictures have no file on the device yet and has MasterDataService
 * fetch those. Each public method turns its records into plain addresses, and Missing pairs every
 * address that still lacks a file with its target path. Classroom and school pictures share one
 * file prefix and report progress through DownloadWithProgress, whereas avatars use no prefix and
 * report none. Failures are logged and not thrown on, and a later call picks them up again as long
 * as no file exists at the path.
 */
namespace Tembra.App.Core.Session;

/// <summary>
/// Brings the catalogues' pictures onto the device. One that is there already is never fetched again.
/// </summary>
internal static class MasterPictures
{
    public static Task DownloadClassrooms(List<ClassroomImage> pictures, Action<int, int>? progress) =>
        DownloadWithProgress(
            Missing(
                pictures.Select(picture => picture.url),
                Constants.CLASSFILE_PREFIX,
                "In DataController :: Download class images: ",
                "In DataController :: classroomImage already exist "
            ),
            nameof(DataController.DownloadClassroomImages),
            progress
        );

    public static Task DownloadSchools(List<SchoolImage> pictures, Action<int, int>? progress)
    {
        // An empty list is only noted; the call goes on, finds nothing missing and completes
        // without touching progress.
        if (pictures.Count == 0)
            Settings.DebugLog("SchoolImages not found");

        return DownloadWithProgress(
            Missing(
                pictures.Select(picture => picture.url),
                Constants.CLASSFILE_PREFIX,
                "In DataController :: Download school images: ",
                "School Image already Exist "
            ),
            nameof(DataController.DownloadSchoolImages),
            progress
        );
    }

    public static async Task DownloadAvatars(List<MasterAvatar> avatars)
    {
        var icons = avatars.SelectMany(avatar => avatar.masterAvatarItem).SelectMany(IconsOf);
        // No note for present files is passed, so icons already on the device are skipped without
        // a log line.
        var missing = Missing(icons, "", "In DataController :: Download Avatar images : ");
        if (missing.Count == 0)
            return;

        foreach (var failed in await new MasterDataService().GetAndSaveAllUserImages(missing))
            Settings.DebugLog("in DownloadAvatarImages Result Failed Image : " + failed.url);
    }

    /// <summary>
    /// Flattens one item into its own icon, then each style's icon followed by those of its
    /// colours. An item with 2 styles of 3 colours each yields 1 + 2 × (1 + 3) = 9 addresses.
    /// </summary>
    private static IEnumerable<string> IconsOf(MasterAvatarItem item) =>
        item
            .masterAvatarStyle.SelectMany(style =>
                style
                    .masterAvatarSubStyle.Select(colour => colour.avatar_sub_style_icon)
                    .Prepend(style.avatar_style_icon)
            )
            .Prepend(item.avatar_item_icon);

    /// <summary>Failed pictures advance the progress too, so that a loading screen never waits for them.</summary>
    private static async Task DownloadWithProgress(List<ImageUrl> missing, string operation, Action<int, int>? progress)
    {
        if (missing.Count == 0)
            return;

        var failed = await new MasterDataService().GetAndSaveAllUserImages_TeacherLoading(missing, progress);
        // With three failures the callback gets (0, 3), (1, 3) and (2, 3): the total here is the
        // number of failures, not of pictures asked for.
        for (var i = 0; i < failed.Count; i++)
        {
            Settings.DebugLog($"in {operation} Result Failed Image : {failed[i].url}");
            progress?.Invoke(i, failed.Count);
        }
    }

    private static List<ImageUrl> Missing(
        IEnumerable<string> addresses,
        string prefix,
        string wanted,
        string? present = null
    )
    {
        List<ImageUrl> missing = [];
        // Without Distinct, an address shared by several records would be listed once for each,
        // since its file does not exist yet at any of the checks.
        foreach (var address in addresses.Distinct())
        {
            // An address for which no path in the data folder can be formed is left out without a
            // note.
            if (SafeFileName.InDataFolder(address, prefix) is not { } path)
                continue;

            var exists = File.Exists(path);
            if (!exists)
                missing.Add(new(address, path));
            if ((exists ? present : wanted) is { } note)
                Settings.DebugLog(note + CommonUtils.getOnlyFileName(address));
        }
        return missing;
    }
}
