namespace Tembra.App.Content.Uploads;

/// <summary>Picture files that wait to be uploaded, listed in one record file.</summary>
/// <param name="undeletedPrefix">Begins the log line of a picture that was sent but could not be deleted.</param>
public abstract class PictureQueue<TRecord, TEntry>(
    string key,
    Func<TRecord, List<TEntry>> listOf,
    string faultPrefix,
    string undeletedPrefix
) : UploadPass<TEntry>(faultPrefix)
    where TRecord : class, new()
    where TEntry : class
{
    private TRecord? transaction;

    public override IReadOnlyList<TEntry> Pending => Entries;

    private List<TEntry> Entries => listOf(transaction ??= Load());

    /// <summary>A file that is listed already is not listed again: it is read when it is sent.</summary>
    public void AddAndSave(TEntry entry)
    {
        Settings.DebugLog("Transaction: Save", Settings.DEBUG_INFO2);
        List(entry, Entries);
        DataSaver.SaveData(transaction, key);
    }

    protected abstract string PathOf(TEntry entry);

    /// <summary>The entry for a file in the data folder whose name shows that it waits for this queue; otherwise null.</summary>
    protected abstract TEntry? Claim(string path);

    /// <returns>Whether the backend has the picture.</returns>
    protected abstract Task<bool> Upload(TEntry entry, string fileName, byte[] bytes);

    protected sealed override async Task Send(TEntry entry)
    {
        if (Read(PathOf(entry)) is not var (path, bytes) || !await Upload(entry, Path.GetFileName(path), bytes))
            return;

        // A newer picture that took the file's place during the upload has yet to be sent.
        if (File.Exists(path) && Read(path) is var (_, latest) && !latest.SequenceEqual(bytes))
            return;

        Entries.Remove(entry);
        if (DataSaver.SaveData(transaction, key))
            Delete(path);
    }

    private void Delete(string path)
    {
        try
        {
            AtomicFile.Delete(path);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog(Settings.EnableDebug, undeletedPrefix + error.Message, true, Settings.DEBUG_ERROR);
        }
    }

    /// <summary>A crash between saving a picture and listing it, or a damaged list, must not strand the picture.</summary>
    private TRecord Load()
    {
        var record = DataSaver.LoadData<TRecord>(key) ?? new();
        foreach (var entry in CommonUtils.GetFiles(Constants.appDataPath, "*.png").Select(Claim).OfType<TEntry>())
            List(entry, listOf(record));
        return record;
    }

    private void List(TEntry entry, List<TEntry> entries)
    {
        if (!entries.Exists(listed => Path.GetFileName(PathOf(listed)) == Path.GetFileName(PathOf(entry))))
            entries.Add(entry);
    }

    /// <summary>The data folder may have moved since the entry was made, so the file is looked for there too.</summary>
    private (string Path, byte[] Bytes)? Read(string stored)
    {
        var path =
            Path.IsPathRooted(stored) && File.Exists(stored)
                ? stored
                : Constants.appDataPath + Path.GetFileName(stored);
        try
        {
            return (path, File.ReadAllBytes(path));
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog(FaultPrefix + error.Message, Settings.DEBUG_ERROR);
            return null;
        }
    }
}
