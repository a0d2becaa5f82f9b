using SkiaSharp;
using Tembra.App.Content.Uploads;
using Tembra.Art.Theme;

namespace Tembra.App.Screens.Pages;

/// <summary>The downloaded pictures of people, classes and schools.</summary>
public static class CachedPicture
{
    /// <summary>In the name of a photo or of an avatar's picture, what follows this tells one version from the next.</summary>
    private static readonly string[] VersionMarks = ["_image", "_avatar"];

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

    /// <summary>
    /// Once a person's new picture is there, deletes the earlier ones that the backend has. The name comes from the
    /// backend, so it is compared as text and never used as a pattern.
    /// </summary>
    public static void DeleteOlderCopies(string path)
    {
        var name = Path.GetFileName(path);
        var stems =
            from mark in VersionMarks
            let place = name.LastIndexOf(mark, StringComparison.OrdinalIgnoreCase)
            where place > 0
            select name[..(place + mark.Length)];
        if (stems.FirstOrDefault() is not { } stem)
            return;

        foreach (var file in CommonUtils.GetFiles(Settings.LocalDataPath))
            if (
                Path.GetFileName(file) is var other
                && other != name
                && other.StartsWith(stem, StringComparison.Ordinal)
                && !TransactionAvatarImagesController.IsUnsent(other)
            )
                CommonUtils.DeleteFile(file);
    }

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
