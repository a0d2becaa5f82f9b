using System.Globalization;

namespace Tembra.App.Content.Uploads;

/// <summary>
/// Records that wait to be sent, oldest first, one to a file. The oldest is in the file named by the key, which is
/// empty when none waits; the others are in files numbered after it. A crash can repeat a record but never lose one.
/// </summary>
/// <param name="holdsSomething">Tells a waiting record from a blank one.</param>
internal sealed class RecordFileQueue<T>(string headKey, Func<T, bool> holdsSomething)
    where T : class
{
    private List<Entry>? entries;
    private int lastNumber;

    public IReadOnlyList<T> Records => Entries.ConvertAll(entry => entry.Record);

    private List<Entry> Entries => entries ??= Load();

    /// <summary>Appends the record, or puts it in the place of the first that it supersedes.</summary>
    public void Add(T record, Func<T, bool>? supersedes = null)
    {
        var place = Entries.FindIndex(entry => supersedes?.Invoke(entry.Record) == true);
        var key =
            place >= 0 ? Entries[place].Key
            : Entries.Count == 0 ? headKey
            : KeyOf(++lastNumber);

        if (place >= 0)
            Entries[place] = new(key, record);
        else
            Entries.Add(new(key, record));
        DataSaver.SaveData(record, key);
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
            Entries[0] = next with { Key = headKey };
        }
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

        return
        [
            .. from key in numbers.Select(KeyOf).Prepend(headKey)
            let record = DataSaver.LoadData<T>(key)
            where record is not null && holdsSomething(record)
            select new Entry(key, record),
        ];
    }

    private string KeyOf(int number) => $"{headKey}_{number}";

    private sealed record Entry(string Key, T Record);
}
