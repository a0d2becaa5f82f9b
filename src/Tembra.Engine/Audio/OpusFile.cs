/*
 * Translates between the bytes of an Ogg Opus file and its sound packets, tags and length. Read
 * gets the packets from OggPages, checks the two headers and takes the length from the last page's
 * position; Write gives each header a page of its own and spreads the sound over the pages after
 * them. Positions in the file include the pre-skip and SampleCount does not, so Read subtracts it
 * and Write adds it.
 */
using System.Buffers.Binary;
using System.Text;

namespace Tembra.Engine.Audio;

/// <summary>The contents of an Ogg Opus file (RFC 7845).</summary>
internal sealed record OpusFile(
    int PreSkip,
    int SampleCount,
    Dictionary<string, string> Tags,
    List<ReadOnlyMemory<byte>> Packets
)
{
    /// <summary>
    /// What Head writes: 8 bytes of magic, 1 + 1 for version and channels, 2 for the pre-skip, 4
    /// for the rate, 2 for the gain and 1 for the mapping.
    /// </summary>
    private const int HeadSize = 19;
    private const int PreSkipOffset = 10;
    private const int HeaderPackets = 2;
    /// <summary>
    /// A page takes at most 255 segments. Packets of up to 1274 bytes need five or fewer, so 48 of
    /// them fill no more than 240.
    /// </summary>
    private const int PacketsPerPage = 48;

    private static ReadOnlySpan<byte> HeadMagic => "OpusHead"u8;
    private static ReadOnlySpan<byte> TagsMagic => "OpusTags"u8;

    public static OpusFile Read(byte[] bytes)
    {
        var packets = OggPages.Read(bytes, out var lastSample);
        if (
            packets is not [{ Length: >= HeadSize } head, var tags, ..]
            || !head.Span.StartsWith(HeadMagic)
            || !tags.Span.StartsWith(TagsMagic)
        )
            throw new InvalidDataException("it holds no Opus stream.");

        int preSkip = BinaryPrimitives.ReadUInt16LittleEndian(head.Span[PreSkipOffset..]);
        // The lower bound also turns away negative positions, and the upper one lets the cast
        // below keep its value.
        if (lastSample < preSkip || lastSample > int.MaxValue)
            throw new InvalidDataException("its length makes no sense.");
        return new(
            preSkip,
            (int)lastSample - preSkip,
            ReadTags(tags.Span[TagsMagic.Length..]),
            packets[HeaderPackets..]
        );
    }

    public byte[] Write(int samplesPerPacket)
    {
        using var output = new MemoryStream();
        OggPages.Write(output, 0, [Head()], 0, isLast: false);
        OggPages.Write(output, 1, [TagsPacket()], 0, isLast: false);

        var (page, written) = (HeaderPackets, 0);
        foreach (var packets in Packets.Chunk(PacketsPerPage))
        {
            written += packets.Length;
            var isLast = written == Packets.Count;
            // The last position cuts off the padding: 48000 samples after a pre-skip of 312 end at
            // 48312, though 17 packets of 2880 hold 48960.
            OggPages.Write(
                output,
                page++,
                packets,
                isLast ? PreSkip + SampleCount : written * samplesPerPacket,
                isLast
            );
        }
        return output.ToArray();
    }

    private static Dictionary<string, string> ReadTags(ReadOnlySpan<byte> rest)
    {
        var tags = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        TakeText(ref rest);
        // Only the first equals sign divides, so a value may contain more of them. A comment
        // without one is passed over, and of two equal keys the later wins.
        for (var left = TakeCount(ref rest); left > 0; left--)
            if (TakeText(ref rest).Split('=', 2) is [var key, var value])
                tags[key] = value;
        return tags;
    }

    private static int TakeCount(ref ReadOnlySpan<byte> rest)
    {
        // Used for text lengths and for the number of comments. Neither can exceed the bytes left,
        // since even an empty comment takes four, so a damaged count fails here and not in a
        // slice.
        if (!BinaryPrimitives.TryReadUInt32LittleEndian(rest, out var count) || count > rest.Length - sizeof(uint))
            throw new InvalidDataException("its comments are cut short.");
        rest = rest[sizeof(uint)..];
        return (int)count;
    }

    private static string TakeText(ref ReadOnlySpan<byte> rest)
    {
        var length = TakeCount(ref rest);
        var text = Encoding.UTF8.GetString(rest[..length]);
        rest = rest[length..];
        return text;
    }

    private byte[] Head() =>
        Packet(writer =>
        {
            const byte Version = 1,
                Channels = 1,
                Mapping = 0;
            const short Gain = 0;
            writer.Write([.. HeadMagic, Version, Channels]);
            writer.Write((ushort)PreSkip);
            writer.Write(AudioMixer.SampleRate);
            writer.Write(Gain);
            writer.Write(Mapping);
        });

    private byte[] TagsPacket() =>
        Packet(writer =>
        {
            const int VendorLength = 0;
            writer.Write(TagsMagic);
            writer.Write(VendorLength);
            writer.Write(Tags.Count);
            foreach (var (key, value) in Tags)
            {
                var comment = Encoding.UTF8.GetBytes($"{key}={value}");
                // The length is in UTF-8 bytes, not characters, as TakeText expects.
                writer.Write(comment.Length);
                writer.Write(comment);
            }
        });

    private static byte[] Packet(Action<BinaryWriter> write)
    {
        using var packet = new MemoryStream();
        using var writer = new BinaryWriter(packet);
        write(writer);
        return packet.ToArray();
    }
}
