/*
 * Compares the picture paths of a teacher, the children and the classrooms with the files on disk,
 * and returns a download entry for each file that is absent. It only reads the disk and writes to
 * the debug log; fetching the entries is left to the caller.
 */
using Tembra.App.Screens.Pages;

namespace Tembra.App.Screens.Opening;

/// <summary>Finds the photos and class pictures of an account that are not on the device yet.</summary>
internal static class MissingPhotos
{
    private const string TeacherKind = "Teacher";

    /// <summary>
    /// The order is the teacher, then for each room its children and its class picture. A null path
    /// means there is nothing to fetch and is skipped. Only the disk is checked, not the list so
    /// far, so a child in two rooms is listed twice.
    /// </summary>
    public static List<ImageUrl> Of(Teacher teacher)
    {
        List<ImageUrl> missing = [];
        AddPhoto(teacher, TeacherKind);
        foreach (var room in teacher.classrooms)
        {
            room.childs.ForEach(child => AddPhoto(child, "Child"));
            if (CachedPicture.PathOf(room) is { } path && IsMissing(path, "class"))
                missing.Add(new(room.classroom_image_path, path));
        }
        return missing;

        void AddPhoto(User person, string kind)
        {
            if (CachedPicture.PathOf(person) is { } path && IsMissing(path, kind))
                missing.Add(new(person.picture_path, path) { IsOfPerson = true });
        }
    }

    /// <summary>The same for the pictures of the children's avatars.</summary>
    public static List<ImageUrl> AvatarsOf(Teacher teacher)
    {
        List<ImageUrl> missing = [];
        foreach (var child in teacher.classrooms.SelectMany(room => room.childs))
        {
            if (CachedPicture.AvatarPathOf(child) is not { } path || File.Exists(path))
                continue;
            Settings.DebugLog("In LoginController DownloadTeacherFiles Download Avatar Pic: " + Path.GetFileName(path));
            missing.Add(new(child.avatar_icon, path) { IsOfPerson = true });
        }
        return missing;
    }

    /// <summary>
    /// Logs the outcome either way. The kind affects only the wording, with an extra prefix for a
    /// teacher's missing picture.
    /// </summary>
    private static bool IsMissing(string path, string kind)
    {
        var exists = File.Exists(path);
        var note = exists
            ? $"SilentLoginDownloadTeacherFiles : {kind} Pic already exist "
            : $"{(kind == TeacherKind ? "SilentLogin" : "")}DownloadTeacherFiles Download {kind} Pic: ";
        Settings.DebugLog($"In LoginController {note}{Path.GetFileName(path)}");
        return !exists;
    }
}
