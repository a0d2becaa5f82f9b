/*
 * Reads a JSON dictionary at its first use, changes it in memory, and writes it back on Save or
 * Dispose only when something changed.
 */
namespace Tembra.Engine.Platform;

/// <summary>Named texts kept as one JSON file in the data folder. A missing or damaged file holds none.</summary>
internal abstract class KeyValueFile(string fileName) : LoopService
{
    private readonly string path = Path.Combine(Host.Current.DataFolder, fileName);
    private Dictionary<string, string>? values;
    private bool changed;

    private Dictionary<string, string> Values => values ??= Read();

    public string? Get(string key) => Values.GetValueOrDefault(key);

    public void Set(string key, string value)
    {
        // Compares before the assignment below replaces the old value. The |= keeps an earlier
        // unsaved change when this value is the same.
        changed |= Get(key) != value;
        Values[key] = value;
    }

    public void Remove(string key) => changed |= Values.Remove(key);

    public void Save()
    {
        if (!changed)
            return;

        try
        {
            AtomicFile.WriteText(path, Json.Serialize(Values, indented: true));
            // Reached only when the write succeeded, so after a disk failure the next Save tries
            // again.
            changed = false;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Log.Warning($"Could not save {fileName}: {error.Message}");
        }
    }

    public override void Dispose() => Save();

    /// <summary>
    /// Unparsable text gives null as a missing file does, and both become an empty dictionary.
    /// </summary>
    private Dictionary<string, string> Read() =>
        (File.Exists(path) ? Json.TryParse<Dictionary<string, string>>(File.ReadAllText(path)) : null) ?? [];
}
