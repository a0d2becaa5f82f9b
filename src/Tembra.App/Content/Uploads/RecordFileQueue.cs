using System.Globalization;

namespace Tembra.App.Content.Uploads;

/// <summary>
/// Records that wait to be sent, oldest first, one to a file. The oldest is in the file named by the key, which is
/// empty when none waits; the others are in files numbered after it. A crash can repeat a record but never lose one.
/// </summary>
/// <param name="identify">What a record has in common with its newer versions only; null for a blank record.</param>
internal sealed class RecordFileQueue<T>(string headKey, Func<T, object?> identify)
    where T : class
{
    private List<Entry>? entries;
    private int lastNumber;

    public IReadOnlyList<T> Records => Entries.ConvertAll(entry => entry.Record);

    private List<Entry> Entries
    {
        get
        {
            if (entries is null)
            {
                entries = Load();
                TakeInLeftovers();
            }
            return entries;
        }
    }

    /// <summary>Appends the record, or puts it in the place of its older version.</summary>
    /// <returns>Whether the record is on the disk.</returns>
    public bool Add(T record)
    {
        SaveAgain();
        var place = Entries.FindIndex(entry => Equals(identify(entry.Record), identify(record)));
        if (place < 0)
        {
            place = Entries.Count;
            Entries.Add(new(place == 0 ? headKey : KeyOf(++lastNumber), record));
        }
        return Save(place, record);
    }

    /// <summary>Saves what an earlier failure of the disk, as when it was full, has left in memory only.</summary>
    public void SaveAgain()
    {
        for (var place = 0; place < Entries.Count; place++)
        {
            if (!Entries[place].IsSaved)
                Save(place, Entries[place].Record);
        }
    }

    /// <summary>Forgets this very record; one that has replaced it meanwhile stays.</summary>
    public void Remove(T record)
    {
        if (Entries.Find(entry => ReferenceEquals(entry.Record, record)) is not { } sent)
            return;

        Entries.Remove(sent);
        if (sent.Key != headKey)
            DataSaver.DeleteRecord(sent.Key);
        else if (Entries is not [var next, ..])
            DataSaver.SaveData(null, headKey);
        else if (DataSaver.SaveData(next.Record, headKey))
        {
            DataSaver.DeleteRecord(next.Key);
            Entries[0] = new(headKey, next.Record) { IsSaved = true };
        }
    }

    private bool Save(int place, T record)
    {
        var key = Entries[place].Key;
        var isSaved = DataSaver.SaveData(record, key);
        Entries[place] = new(key, record) { IsSaved = isSaved };
        return isSaved;
    }

    private List<Entry> Load()
    {
        var numbers = CommonUtils
            .GetFiles(Constants.appDataPath, $"{headKey}_*{DataSaver.RecordExtension}")
            .Select(path => Path.GetFileNameWithoutExtension(path)[(headKey.Length + 1)..])
            .Select(suffix => int.TryParse(suffix, CultureInfo.InvariantCulture, out var number) ? number : 0)
            .Where(number => number > 0)
            .Order()
            .ToList();
        lastNumber = numbers.LastOrDefault();

        Dictionary<object, Entry> found = [];
        foreach (var key in numbers.Select(KeyOf).Prepend(headKey))
        {
            if (DataSaver.LoadData<T>(key) is not { } record)
                DataSaver.SetAside(key);
            else if (identify(record) is { } identity && !found.TryAdd(identity, new(key, record) { IsSaved = true }))
                DataSaver.DeleteRecord(key);
        }
        return [.. found.Values];
    }

    /// <summary>
    /// A crash can leave a whole record just short of its place, and one unreadable before may be readable now.
    /// </summary>
    private void TakeInLeftovers()
    {
        string[] names = [headKey, headKey + "_*"];
        foreach (
            var file in names.SelectMany(name =>
                CommonUtils.GetFiles(Constants.appDataPath, $"{name}{DataSaver.RecordExtension}.*")
            )
        )
        {
            var isUnreadable = file.EndsWith(DataSaver.UnreadableExtension, StringComparison.Ordinal);
            var record = DataSaver.LoadFile<T>(file);
            if (record is null ? isUnreadable : IsNews(record, isUnreadable) && !Add(record))
                continue;
            CommonUtils.DeleteFile(file);
        }
    }

    /// <summary>What a crash cut off was newer than anything saved; what could not be read is older.</summary>
    private bool IsNews(T record, bool isOld) =>
        identify(record) is { } identity
        && !(isOld && Entries.Exists(entry => identity.Equals(identify(entry.Record))));

    private string KeyOf(int number) => $"{headKey}_{number}";

    private sealed record Entry(string Key, T Record)
    {
        public bool IsSaved { get; init; }
    }
}
