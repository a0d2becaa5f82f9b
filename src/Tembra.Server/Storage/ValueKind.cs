using System.Text;

namespace Tembra.Server.Storage;

/// <summary>What a row tells of one of its values, before the values themselves: its kind and its length in one number.</summary>
internal readonly record struct ValueKind(long Code)
{
    private const long Null = 0;
    private const long LongestInteger = 4;
    private const long Zero = 8;
    private const long One = 9;

    /// <summary>From here on, bytes and text of each length take turns.</summary>
    private const long Bytes = 12;

    public long Length =>
        Code >= Bytes ? (Code - Bytes) / 2
        : Code <= LongestInteger ? Code
        : 0;

    private bool IsBytes => Code >= Bytes && Code % 2 == 0;

    /// <summary>
    /// SQLite keeps any value in any column. One of another type comes from another table, or is damaged. Text may be packed.
    /// </summary>
    public bool Fits(string type) =>
        Code == Null
        || type switch
        {
            "INTEGER" => Code is > Null and <= LongestInteger or Zero or One,
            "BOOLEAN" => Code is Zero or One,
            "TEXT" => Code >= Bytes,
            _ => IsBytes,
        };

    public object? Read(ReadOnlySpan<byte> value) =>
        Code switch
        {
            Null => null,
            Zero => 0L,
            One => 1L,
            < Bytes => Integer(value),
            _ => IsBytes ? value.ToArray() : Encoding.UTF8.GetString(value),
        };

    private static long Integer(ReadOnlySpan<byte> value)
    {
        long number = (sbyte)value[0];
        foreach (var next in value[1..])
            number = number << 8 | next;
        return number;
    }
}
