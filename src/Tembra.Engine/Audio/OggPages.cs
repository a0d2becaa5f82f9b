/*
 * Cuts an Ogg file into packets and builds such a file page by page. Read first lets PageSize
 * prove that a page is whole, then compares its checksum, and only then follows the segment sizes
 * through the body. Write makes one page for each call, so its caller must number the pages in
 * order and mark the last one: Read stops at that mark alone, and throws if the data ends before
 * it.
 */
using System.Buffers.Binary;

namespace Tembra.Engine.Audio;

/// <summary>The Ogg container (RFC 3533), for files of one stream.</summary>
internal static class OggPages
{
    private const int FlagsOffset = 5,
        PositionOffset = 6,
        NumberOffset = 18,
        ChecksumOffset = 22,
        HeaderSize = 27;
    private const byte FirstPage = 2,
        LastPage = 4;
    private const byte FullSegment = 255;
    private const uint Polynomial = 0x04C11DB7;

    private static readonly uint[] ChecksumTable = [.. Enumerable.Range(0, 256).Select(TableEntry)];

    private static ReadOnlySpan<byte> Magic => "OggS"u8;

    public static List<ReadOnlyMemory<byte>> Read(ReadOnlyMemory<byte> rest, out long lastPosition)
    {
        var packets = new List<ReadOnlyMemory<byte>>();
        var begun = ReadOnlyMemory<byte>.Empty;
        while (true)
        {
            var page = rest[..PageSize(rest.Span)];
            if (Checksum(page.Span) != BinaryPrimitives.ReadUInt32LittleEndian(page.Span[ChecksumOffset..]))
                throw new InvalidDataException("a checksum is wrong.");

            var segments = page.Span.Slice(HeaderSize, page.Span[HeaderSize - 1]);
            var body = page[(HeaderSize + segments.Length)..];
            foreach (var size in segments)
            {
                // A packet of one segment stays a slice of the input, and only a longer one is
                // copied together. What has begun outlives the page, so a packet may run on into
                // the next.
                begun = begun.IsEmpty ? body[..size] : (byte[])[.. begun.Span, .. body.Span[..size]];
                body = body[size..];
                if (size == FullSegment)
                    continue;
                packets.Add(begun);
                begun = default;
            }

            lastPosition = BinaryPrimitives.ReadInt64LittleEndian(page.Span[PositionOffset..]);
            if ((page.Span[FlagsOffset] & LastPage) != 0)
                return packets;
            rest = rest[page.Length..];
        }
    }

    public static void Write(Stream output, int number, ReadOnlyMemory<byte>[] packets, long position, bool isLast)
    {
        List<byte> segments = [],
            body = [];
        foreach (var packet in packets)
        {
            // A packet ends at its first segment below 255, so 600 bytes become 255, 255, 90, and
            // 510 bytes need a closing zero: 255, 255, 0.
            segments.AddRange(Enumerable.Repeat(FullSegment, packet.Length / FullSegment));
            segments.Add((byte)(packet.Length % FullSegment));
            body.AddRange(packet.Span);
        }

        // The count of segments is one byte, so a page with more than 255 of them throws here
        // rather than being written with a wrong count.
        Span<byte> page = (byte[])[.. new byte[HeaderSize - 1], checked((byte)segments.Count), .. segments, .. body];
        Magic.CopyTo(page);
        page[FlagsOffset] = (byte)((number == 0 ? FirstPage : 0) | (isLast ? LastPage : 0));
        BinaryPrimitives.WriteInt64LittleEndian(page[PositionOffset..], position);
        BinaryPrimitives.WriteInt32LittleEndian(page[NumberOffset..], number);
        BinaryPrimitives.WriteUInt32LittleEndian(page[ChecksumOffset..], Checksum(page));
        output.Write(page);
    }

    private static int PageSize(ReadOnlySpan<byte> rest)
    {
        if (rest.Length >= HeaderSize && rest.StartsWith(Magic) && rest.Length >= HeaderSize + rest[HeaderSize - 1])
        {
            var size = HeaderSize;
            // Each segment costs its size byte and its content: sizes 255 and 90 make 27 + 2 + 345
            // = 374 bytes.
            foreach (var segment in rest.Slice(HeaderSize, rest[HeaderSize - 1]))
                size += 1 + segment;
            if (size <= rest.Length)
                return size;
        }
        throw new InvalidDataException("it is not a whole Ogg file.");
    }

    private static uint Checksum(ReadOnlySpan<byte> page)
    {
        var sum = 0u;
        for (var i = 0; i < page.Length; i++)
        {
            // The checksum's own four bytes count as zero, so the sum is the same before and after
            // it is stored.
            var value = i is >= ChecksumOffset and < ChecksumOffset + sizeof(uint) ? 0u : page[i];
            sum = (sum << 8) ^ ChecksumTable[(sum >> 24) ^ value];
        }
        return sum;
    }

    private static uint TableEntry(int index)
    {
        var entry = (uint)index << 24;
        for (var bit = 0; bit < 8; bit++)
            entry = (entry << 1) ^ (entry >> 31 == 0 ? 0 : Polynomial);
        return entry;
    }
}
