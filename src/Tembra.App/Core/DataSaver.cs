using System.Text;
using System.Text.Json;
using SkiaSharp;
using Tembra.App.Content.Uploads;

namespace Tembra.App.Core;

/// <summary>
/// Records kept in the data folder, one file a key: Base64 of ASCII JSON in ".bin" files, or plain JSON under an
/// extension of the caller's choice. A missing or damaged file reads as no record.
/// </summary>
public static class DataSaver
{
    public const string RecordExtension = ".bin";

    /// <summary>Ends the name of a record file that could not be read.</summary>
    public const string UnreadableExtension = ".damaged";

    private const string PlainExtension = ".json";

    /// <summary>Saving no record leaves an empty file.</summary>
    /// <returns>Whether the record is on the disk.</returns>
    public static bool SaveData(object? record, string key)
    {
        var text = record is null ? "" : Convert.ToBase64String(Encoding.ASCII.GetBytes(ToJson(record)));
        var saved = Write(PathOf(key, RecordExtension), text);
        if (saved)
            DeleteFile(key);
        return saved;
    }

    public static bool SaveData(object? record, string key, string extension) =>
        Write(PathOf(key, extension), ToJson(record));

    public static T? LoadData<T>(string key)
        where T : class => LoadFile<T>(PathOf(key, RecordExtension));

    /// <summary>Reads a record file wherever it lies and whatever it is called.</summary>
    public static T? LoadFile<T>(string path)
        where T : class => Read(path, text => Json.Parse<T>(Encoding.UTF8.GetString(Convert.FromBase64String(text))));

    public static T? LoadData<T>(string key, string extension)
        where T : class => Read(PathOf(key, extension), Json.Parse<T>);

    /// <summary>Fills an existing record from the key's plain file, and returns a new one as well.</summary>
    public static T? LoadData<T>(string key, T existing)
        where T : class =>
        Read(
            PathOf(key, PlainExtension),
            text =>
            {
                var fresh = Json.Parse<T>(text);
                Json.Populate(text, existing);
                return fresh;
            }
        );

    public static T? LoadDataFromResources<T>(string key)
        where T : class => Read(OlderPathOf(key + ".txt"), Json.Parse<T>);

    /// <summary>Renames the key's record file, unless it is empty, so that the next save does not replace it.</summary>
    public static void SetAside(string key)
    {
        var path = PathOf(key, RecordExtension);
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > 0 })
                AtomicFile.Move(path, path + UnreadableExtension);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Warn("Failed to set aside " + path, error);
        }
    }

    /// <summary>Deletes the key's record file.</summary>
    public static bool DeleteRecord(string key) => Delete(PathOf(key, RecordExtension));

    /// <summary>Deletes the key's plain ".json" file.</summary>
    public static bool DeleteFile(string key) => Delete(PathOf(key, PlainExtension));

    /// <summary>Refreshes a file of the older "data" folder from the packaged one, and returns its text.</summary>
    public static string RereadFile(string fileName)
    {
        var destination = OlderPathOf(fileName);
        using var packaged = Assets.Open(fileName);
        if (packaged is null)
            AppLogs.WarningWithTimestamp($"LoadDataFromResources || RereadFile || {fileName} is not a packaged file");
        else
            AtomicFile.Write(destination, packaged.CopyTo);
        return CommonUtils.ReadFile(destination);
    }

    public static byte[]? LoadSpritebytes(string? path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    /// <summary>The cached picture of a name or address; null when there is none or it cannot be decoded.</summary>
    public static SKImage? loadImageTexture(string? name, string prefix = "")
    {
        if (SafeFileName.InDataFolder(name, prefix) is not { } path)
            return null;

        Settings.DebugLog("localFile:" + path);
        return ReadPicture(path);
    }

    /// <summary>
    /// Null when there is no such picture. A damaged one is deleted, so that it is fetched again, unless it has yet to
    /// be sent. It may run off the main thread.
    /// </summary>
    public static SKImage? ReadPicture(string? path)
    {
        if (LoadSpritebytes(path) is not { } bytes)
            return null;

        var picture = bytes.Length > 0 ? ImageCodec.Decode(bytes) : null;
        if (picture is null && !TransactionAvatarImagesController.IsUnsent(path!))
            Delete(path!);
        return picture;
    }

    /// <summary>The same picture as a sprite whose pivot is its lower left corner.</summary>
    public static Sprite? loadImageSprite(string? name, string prefix = "") =>
        loadImageTexture(name, prefix) is { } picture ? Sprite.FromImage(name!, picture).WithPivot(0, 0) : null;

    private static string ToJson(object? record) => Json.SerializeAscii(record, indented: true);

    private static string PathOf(string key, string extension) => Constants.appDataPath + Plain(key + extension);

    private static string OlderPathOf(string fileName) =>
        Path.Combine(Host.Current.DataFolder, "data", Plain(fileName));

    private static string Plain(string fileName) =>
        SafeFileName.IsPlain(fileName) ? fileName : throw new ArgumentException($"'{fileName}' is not a file name.");

    private static bool Write(string path, string text)
    {
        try
        {
            AtomicFile.WriteText(path, text);
            AppLogs.DebugWithTimestamp("Saved Data to: " + path);
            return true;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Warn("Failed To PlayerInfo Data to: " + path, error);
            return false;
        }
    }

    private static T? Read<T>(string path, Func<string, T> parse)
        where T : class
    {
        if (!File.Exists(path))
        {
            AppLogs.DebugWithTimestamp("File does not exist " + path);
            return null;
        }

        try
        {
            var record = File.ReadAllText(path) is { Length: > 0 } text ? parse(text) : null;
            AppLogs.DebugWithTimestamp("Loaded Data from: " + path);
            return record;
        }
        catch (Exception error) when (error is FormatException or JsonException || AtomicFile.IsDiskFailure(error))
        {
            Warn("Failed To Load Data from: " + path, error);
            return null;
        }
    }

    private static bool Delete(string path)
    {
        try
        {
            return AtomicFile.Delete(path);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            AppLogs.Warning("Failed To Delete Data: " + error.Message);
            return false;
        }
    }

    /// <summary>
    /// Callers learn only that there is no record, so the reason goes into the log that support reads.
    /// </summary>
    private static void Warn(string what, Exception error)
    {
        Settings.DebugLog($"{what} ex: {error.Message}", Settings.DEBUG_ERROR);
        AppLogs.Warning(what);
        AppLogs.Warning("Error: " + error.Message);
    }
}
