using System.Text.RegularExpressions;
using Tembra.App.Content.Uploads;
using Tembra.App.Screens.Pages;

namespace Tembra.App.Core;

/// <summary>
/// The files that tell of people: records, photos and avatars. The device keeps only those of whom the signed-in
/// adult's record names, and pictures that have yet to be sent.
/// </summary>
internal static partial class PersonalFiles
{
    public static string RecordOf(int userId) => $"user_{userId}";

    public static string AvatarsOf(int childId) => $"childAvatar_{childId}";

    /// <summary>Deletes what belongs to anybody else; without an account, what belongs to anybody.</summary>
    public static void KeepOnlyThoseOf(Teacher? account)
    {
        var kept = NamesFor(account);
        foreach (var file in CommonUtils.GetFiles(Constants.appDataPath))
            if (IsForeign(file, kept))
                CommonUtils.DeleteFile(file);
    }

    /// <summary>
    /// For a picture that arrives late: its adult may have signed out, or its child left the class, meanwhile.
    /// </summary>
    /// <returns>Whether the file may stay.</returns>
    public static bool KeepIfNamed(string path)
    {
        var isForeign = IsForeign(path, NamesFor(dataController?.user));
        if (isForeign)
            CommonUtils.DeleteFile(path);
        return !isForeign;
    }

    private static bool IsForeign(string path, HashSet<string> kept) =>
        Personal().Match(Path.GetFileName(path)) is { Success: true, Value: var name }
        && !kept.Contains(name)
        && !TransactionAvatarImagesController.IsUnsent(name);

    private static HashSet<string> NamesFor(Teacher? account)
    {
        if (account is null)
            return [];

        List<Child> children = [.. account.classrooms.SelectMany(room => room.childs)];
        return
        [
            RecordOf(account.id) + DataSaver.RecordExtension,
            .. children.Select(child => AvatarsOf(child.id) + DataSaver.RecordExtension),
            .. children
                .Select(CachedPicture.PathOf)
                .Concat(children.Select(CachedPicture.AvatarPathOf))
                .Append(CachedPicture.PathOf(account))
                .OfType<string>()
                .Select(path => Path.GetFileName(path)),
        ];
    }

    /// <summary>
    /// Also finds what a crash has left of such a file while it was being written, which has a longer name.
    /// </summary>
    [GeneratedRegex(@"^(?:(?:user|childAvatar)_\d+\.bin|(?:\d+_|Photo).+?\.(?:png|jpe?g))", RegexOptions.IgnoreCase)]
    private static partial Regex Personal();
}
