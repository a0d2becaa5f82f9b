using System.Buffers.Binary;
using System.Text;

namespace Tembra.Server.Storage;

/// <summary>
/// Reads a table's rows off the pages that hold them, without the pages through which SQLite would reach them. A row
/// counts only if it is whole, and made as the table's rows are.
/// </summary>
internal sealed class LooseRows(DamagedPages pages)
{
    private const int PageHeader = 8;

    /// <summary>The numbers at the beginning of a row may seem to go on behind the page.</summary>
    private const int Margin = 32;

    /// <summary>The server takes in nothing that is longer.</summary>
    private const int LongestValue = 32 << 20;

    private readonly byte[] page = new byte[DamagedPages.Size + Margin];

    public static bool AreOn(ReadOnlySpan<byte> page) => page[0] == 13;

    /// <param name="types">Those of the table's columns. A row from before the last of them were added has fewer values.</param>
    public IEnumerable<object?[]> On(int number, IReadOnlyList<string> types)
    {
        if (!pages.TryRead(number, page.AsSpan(0, DamagedPages.Size)))
            yield break;
        var end = Math.Min(PageHeader + 2 * BinaryPrimitives.ReadUInt16BigEndian(page.AsSpan(3)), DamagedPages.Size);
        for (var pointer = PageHeader; pointer < end; pointer += 2)
            if (Read(BinaryPrimitives.ReadUInt16BigEndian(page.AsSpan(pointer)), types) is { } row)
                yield return row;
    }

    /// <summary>A row begins with its length and its number, and then tells what kind of value is in each column.</summary>
    private object?[]? Read(int place, IReadOnlyList<string> types)
    {
        if (place >= DamagedPages.Size)
            return null;

        var length = ReadNumber(ref place);
        var id = ReadNumber(ref place);
        var start = place;
        var end = start + ReadNumber(ref place);
        List<long> kinds = [];
        var expected = end - start;
        while (place < end && end <= DamagedPages.Size && kinds.Count < types.Count)
        {
            var kind = ReadNumber(ref place);
            if (!Fits(kind, types[kinds.Count]) || LengthOf(kind) > LongestValue)
                return null;
            kinds.Add(kind);
            expected += LengthOf(kind);
        }
        if (
            kinds.Count == 0
            || place != end
            || expected != length
            || ReadContent(start, (int)length) is not { } content
        )
            return null;

        var rest = content.AsSpan(place - start);
        var values = new object?[kinds.Count];
        for (var column = 0; column < values.Length; column++)
        {
            var size = (int)LengthOf(kinds[column]);
            values[column] = Value(kinds[column], rest[..size]);
            rest = rest[size..];
        }
        // Where the first column numbers the rows, it is left empty.
        values[0] ??= id;
        return values;
    }

    /// <summary>Seven bits a byte, of which the last one has no eighth; after eight bytes comes a whole one.</summary>
    private long ReadNumber(ref int place)
    {
        var number = 0L;
        for (var bytes = 0; bytes < 8; bytes++)
        {
            var next = page[place++];
            number = number << 7 | (next & 0x7FL);
            if (next < 0x80)
                return number;
        }
        return number << 8 | page[place++];
    }

    /// <summary>What has no room on the page goes on in others, each of which begins with the number of the next.</summary>
    private byte[]? ReadContent(int start, int length)
    {
        const int most = DamagedPages.Size - 35;
        const int least = 489;
        const int link = sizeof(int);
        const int inFurtherPage = DamagedPages.Size - link;
        var remainder = least + (length - least) % inFurtherPage;
        var here =
            length <= most ? length
            : remainder <= most ? remainder
            : least;
        if (start + here > DamagedPages.Size)
            return null;

        var content = new byte[length];
        page.AsSpan(start, here).CopyTo(content);
        var further = page.AsSpan(start + here, link).ToArray().AsSpan();
        Span<byte> buffer = here < length ? new byte[DamagedPages.Size] : [];
        for (var done = here; done < length; done += inFurtherPage)
        {
            if (!pages.TryRead(BinaryPrimitives.ReadInt32BigEndian(further), buffer))
                return null;
            further = buffer;
            buffer.Slice(link, Math.Min(inFurtherPage, length - done)).CopyTo(content.AsSpan(done));
        }
        return content;
    }

    /// <summary>SQLite keeps any value in any column. One of another type comes from another table, or is damaged. Text may be packed.</summary>
    private static bool Fits(long kind, string type) =>
        kind == 0
        || type switch
        {
            "INTEGER" => kind is >= 1 and <= 4 or 8 or 9,
            "BOOLEAN" => kind is 8 or 9,
            "TEXT" => kind >= 12,
            _ => kind >= 12 && kind % 2 == 0,
        };

    private static long LengthOf(long kind) => kind < 12 ? (kind <= 4 ? kind : 0) : (kind - 12) / 2;

    private static object? Value(long kind, ReadOnlySpan<byte> bytes) =>
        kind switch
        {
            0 => null,
            8 => 0L,
            9 => 1L,
            < 12 => Integer(bytes),
            _ => kind % 2 == 0 ? bytes.ToArray() : Encoding.UTF8.GetString(bytes),
        };

    private static long Integer(ReadOnlySpan<byte> bytes)
    {
        long value = (sbyte)bytes[0];
        foreach (var next in bytes[1..])
            value = value << 8 | next;
        return value;
    }
}
