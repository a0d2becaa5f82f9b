namespace Tembra.App.Content.Uploads;

/// <summary>Picture files that wait to be uploaded, listed in one record file.</summary>
/// <param name="unsettledPrefix">
/// Begins the log line of a picture that was sent, but whose file could not be cleared away.
/// </param>
public abstract class PictureQueue<TRecord, TEntry>(
    string key,
    Func<TRecord, List<TEntry>> listOf,
    string faultPrefix,
    string unsettledPrefix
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
        Settings.DebugLog("Transaction: Save");
        List(entry, Entries);
        DataSaver.SaveData(transaction, key);
    }

    protected abstract string PathOf(TEntry entry);

    /// <summary>
    /// The entry for a file in the data folder whose name shows that it waits for this queue; otherwise null.
    /// </summary>
    protected abstract TEntry? Claim(string path);

    /// <returns>The name under which the backend has the picture; null when it has not taken it.</returns>
    protected abstract Task<string?> Upload(TEntry entry, string fileName, byte[] bytes);

    /// <summary>Clears the file away once the backend has its picture, under the name given.</summary>
    protected virtual void Settle(TEntry entry, string path, string name) => AtomicFile.Delete(path);

    protected sealed override async Task Send(TEntry entry)
    {
        while (
            Read(PathOf(entry)) is var (path, bytes) && await Upload(entry, Path.GetFileName(path), bytes) is { } name
        )
        {
            // A newer picture that took the file's place during the upload is sent too.
            if (File.Exists(path) && !(Read(path) is var (_, latest) && latest.SequenceEqual(bytes)))
                continue;

            Entries.Remove(entry);
            if (DataSaver.SaveData(transaction, key))
                TrySettle(entry, path, name);
            return;
        }
    }

    private void TrySettle(TEntry entry, string path, string name)
    {
        try
        {
            Settle(entry, path, name);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog(unsettledPrefix + error.Message, isError: true);
        }
    }

    /// <summary>
    /// A crash between saving a picture and listing it, or a damaged list, must not strand the picture. One whose file
    /// has gone can never be sent.
    /// </summary>
    private TRecord Load()
    {
        var record = DataSaver.LoadData<TRecord>(key) ?? new();
        listOf(record).RemoveAll(entry => !File.Exists(Locate(PathOf(entry))));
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
    private static string Locate(string stored) =>
        Path.IsPathRooted(stored) && File.Exists(stored) ? stored : Constants.appDataPath + Path.GetFileName(stored);

    private (string Path, byte[] Bytes)? Read(string stored)
    {
        var path = Locate(stored);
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
