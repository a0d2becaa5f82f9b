using Tembra.App.Screens.Pages;

namespace Tembra.App.Screens.Opening;

/// <summary>Finds the photos and class pictures of an account that are not on the device yet.</summary>
internal static class MissingPhotos
{
    /// <summary>In a photo's name, what follows this tells one version from the next.</summary>
    private const string VersionMark = "_image";
    private const string AvatarVersionMark = "_Avatar";
    private const string TeacherKind = "Teacher";

    /// <summary>Lists them, and deletes the older versions of the photos among them.</summary>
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
            if (CachedPicture.PathOf(person) is not { } path || !IsMissing(path, kind))
                return;

            DeleteOlderCopies(path);
            missing.Add(new(person.picture_path, path));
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
            DeleteOlderCopies(path, AvatarVersionMark);
            Settings.DebugLog(
                "In LoginController DownloadTeacherFiles Download Avatar Pic: " + Path.GetFileName(path),
                Settings.DEBUG_INFO2
            );
            missing.Add(new(child.avatar_icon, path));
        }
        return missing;
    }

    /// <summary>The name comes from the backend, so it is compared as text and never used as a pattern.</summary>
    public static void DeleteOlderCopies(string path, string versionMark = VersionMark)
    {
        var name = Path.GetFileName(path);
        if (name.LastIndexOf(versionMark, StringComparison.Ordinal) is not (> 0 and var mark))
            return;

        var stem = name[..(mark + versionMark.Length)];
        foreach (var file in CommonUtils.GetFiles(Settings.LocalDataPath))
        {
            if (Path.GetFileName(file).StartsWith(stem, StringComparison.Ordinal))
                CommonUtils.DeleteFile(file);
        }
    }

    private static bool IsMissing(string path, string kind)
    {
        var exists = File.Exists(path);
        var note = exists
            ? $"SilentLoginDownloadTeacherFiles : {kind} Pic already exist "
            : $"{(kind == TeacherKind ? "SilentLogin" : "")}DownloadTeacherFiles Download {kind} Pic: ";
        Settings.DebugLog($"In LoginController {note}{Path.GetFileName(path)}", Settings.DEBUG_INFO2);
        return !exists;
    }
}
