using Tembra.App.Screens.Pages;

namespace Tembra.App.Screens.Opening;

/// <summary>Finds the photos and class pictures of an account that are not on the device yet.</summary>
internal static class MissingPhotos
{
    /// <summary>In a photo's name, what follows this tells one version from the next.</summary>
    private const string VersionMark = "_image";

    /// <summary>Lists them, and deletes the older versions of the photos among them.</summary>
    public static List<ImageUrl> Of(Teacher teacher)
    {
        List<ImageUrl> missing = [];
        AddPhoto(teacher);
        foreach (var room in teacher.classrooms)
        {
            room.childs.ForEach(AddPhoto);
            if (CachedPicture.PathOf(room) is { } path && !File.Exists(path))
                missing.Add(new(room.classroom_image_path, path));
        }

        return missing;

        void AddPhoto(User person)
        {
            if (CachedPicture.PathOf(person) is not { } path || File.Exists(path))
                return;

            DeleteOlderCopies(Path.GetFileName(path));
            missing.Add(new(person.picture_path, path));
        }
    }

    /// <summary>The name comes from the backend, so it is compared as text and never used as a pattern.</summary>
    private static void DeleteOlderCopies(string name)
    {
        if (name.LastIndexOf(VersionMark, StringComparison.Ordinal) is not (> 0 and var mark))
            return;

        var stem = name[..(mark + VersionMark.Length)];
        foreach (var file in CommonUtils.GetFiles(Settings.LocalDataPath))
        {
            if (Path.GetFileName(file).StartsWith(stem, StringComparison.Ordinal))
                CommonUtils.DeleteFile(file);
        }
    }
}
