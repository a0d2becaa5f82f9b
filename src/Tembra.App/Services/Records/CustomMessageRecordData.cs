namespace Tembra.App.Services.Records;

/// <summary>
/// The stored memory of which messages were shown: two parallel lists, of which <see cref="index"/> entries count.
/// </summary>
public sealed class CustomMessageRecordData
{
    public List<string> key = [];
    public List<string> val = [];
    public int index;

    public bool ContainsKey(string message) => key.Contains(message);

    public string? GetKey(int position) => position < index ? key.ElementAtOrDefault(position) : null;

    public string? GetVal(int position) => position < index ? val.ElementAtOrDefault(position) : null;

    public string? GetVal(string message) => GetVal(key.IndexOf(message));

    /// <summary>Adds an entry, or replaces the value of one that is there.</summary>
    public void Add(string message, string value)
    {
        if (key.IndexOf(message) is >= 0 and var position)
        {
            val[position] = value;
            return;
        }

        key.Insert(index, message);
        val.Insert(index++, value);
    }
}

public sealed class CustomMessageDateStore
{
    public string dateFirstShown = "";
    public string dateLastShown = "";
}
