namespace Tembra.App.Services.Records;

/// <summary>
/// The stored memory of which messages were shown: two parallel lists, of which <see cref="index"/> entries count.
/// </summary>
public sealed class CustomMessageRecordData
{
    public List<string> key = [];
    public List<string> val = [];
    public int index;

    public bool ContainsKey(string k) => key.Contains(k);

    public string? GetKey(int i) => i < index ? key.ElementAtOrDefault(i) : null;

    public string? GetVal(int i) => i < index ? val.ElementAtOrDefault(i) : null;

    public string? GetVal(string k) => GetVal(key.IndexOf(k));

    /// <summary>Adds an entry, or replaces the value of one that is there.</summary>
    public void Add(string k, string v)
    {
        if (key.IndexOf(k) is >= 0 and var position)
        {
            val[position] = v;
            return;
        }

        key.Insert(index, k);
        val.Insert(index++, v);
    }
}

public sealed class CustomMessageDateStore
{
    public string dateFirstShown = "";
    public string dateLastShown = "";
}
