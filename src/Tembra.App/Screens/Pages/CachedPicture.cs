using SkiaSharp;
using Tembra.Art.Theme;

namespace Tembra.App.Screens.Pages;

/// <summary>The downloaded pictures of people, classes and schools.</summary>
public static class CachedPicture
{
    /// <summary>Where a person's photo is kept; null without a photo, or when its name is not safe.</summary>
    public static string? PathOf(User person) => SafeFileName.InDataFolder(person.picture_path, $"{person.id}_");

    /// <inheritdoc cref="PathOf(User)"/>
    public static string? PathOf(ClassRoom room) =>
        SafeFileName.InDataFolder(room.classroom_image_path, Constants.CLASSFILE_PREFIX);

    /// <summary>Null for a child who still has the default avatar.</summary>
    public static string? AvatarPathOf(Child child) =>
        child.avatar_icon.Contains("default", StringComparison.OrdinalIgnoreCase)
            ? null
            : SafeFileName.InDataFolder(child.avatar_icon);

    public static Sprite Of(ClassroomImage picture) =>
        Load(SafeFileName.InDataFolder(picture.url, Constants.CLASSFILE_PREFIX)) ?? StandIns.Class;

    public static Sprite Of(User person) => Load(PathOf(person)) ?? StandIns.Child;

    public static Sprite Of(ClassRoom room) => Load(PathOf(room)) ?? StandIns.Class;

    public static Sprite Of(School school) =>
        Load(SafeFileName.InDataFolder(school.school_mage_path, Constants.CLASSFILE_PREFIX)) ?? StandIns.School;

    private static Sprite? Load(string? path) =>
        Read(path) is { } image ? Sprite.FromImage(Path.GetFileName(path)!, image) : null;

    /// <summary>Null when the file is missing or is no picture. It may run off the main thread.</summary>
    public static SKImage? Read(string? path)
    {
        try
        {
            return DataSaver.ReadPicture(path);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("CachedPicture || Load || " + error.Message, Settings.DEBUG_ERROR);
            return null;
        }
    }
}
