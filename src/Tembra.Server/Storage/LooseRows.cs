using System.Buffers.Binary;

namespace Tembra.Server.Storage;

/// <summary>
/// Reads a table's rows off the pages that hold them, without the pages through which SQLite would reach them. A row
/// counts only if it is whole, and made as the table's rows are.
/// </summary>
internal sealed class LooseRows(DamagedPages pages)
{
    private const byte PageOfRows = 13;
    private const int PageHeader = 8;

    /// <summary>Where a page is damaged, the numbers at the beginning of a row may seem to go on behind it.</summary>
    private const int Margin = 32;

    /// <summary>The server takes in nothing that is longer.</summary>
    private const int LongestValue = 32 << 20;

    private readonly byte[] page = new byte[DamagedPages.Size + Margin];

    public static bool AreOn(ReadOnlySpan<byte> page) => page[0] == PageOfRows;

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

    /// <summary>A row begins with its length and its number. Then it tells what kind of value is in each column.</summary>
    private object?[]? Read(int place, IReadOnlyList<string> types)
    {
        if (place >= DamagedPages.Size)
            return null;

        var length = ReadNumber(ref place);
        var id = ReadNumber(ref place);
        var start = place;
        var end = start + ReadNumber(ref place);
        List<ValueKind> kinds = [];
        while (place < end && end <= DamagedPages.Size && kinds.Count < types.Count)
        {
            var kind = new ValueKind(ReadNumber(ref place));
            if (!kind.Fits(types[kinds.Count]) || kind.Length > LongestValue)
                return null;
            kinds.Add(kind);
        }
        var isWhole = kinds.Count > 0 && place == end && length == end - start + kinds.Sum(kind => kind.Length);
        if (!isWhole || ReadContent(start, (int)length) is not { } content)
            return null;

        var rest = content.AsSpan(place - start);
        var values = new object?[kinds.Count];
        for (var column = 0; column < values.Length; column++)
        {
            var size = (int)kinds[column].Length;
            values[column] = kinds[column].Read(rest[..size]);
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
        const int link = sizeof(int);
        const int inFurtherPage = DamagedPages.Size - link;
        var here = LengthOnFirstPage(length, inFurtherPage);
        if (start + here > DamagedPages.Size)
            return null;

        var content = new byte[length];
        page.AsSpan(start, here).CopyTo(content);
        var next = BinaryPrimitives.ReadInt32BigEndian(page.AsSpan(start + here));
        var further = here < length ? new byte[DamagedPages.Size] : [];
        for (var done = here; done < length; done += inFurtherPage)
        {
            if (!pages.TryRead(next, further))
                return null;
            next = BinaryPrimitives.ReadInt32BigEndian(further);
            further.AsSpan(link, Math.Min(inFurtherPage, length - done)).CopyTo(content.AsSpan(done));
        }
        return content;
    }

    /// <summary>Either all of a row, or as much as leaves the further pages full.</summary>
    private static int LengthOnFirstPage(int length, int inFurtherPage)
    {
        const int most = 4061;
        const int least = 489;
        var remainder = least + (length - least) % inFurtherPage;
        return length <= most ? length
            : remainder <= most ? remainder
            : least;
    }
}
