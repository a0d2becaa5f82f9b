using System.IO.Compression;
using System.Text;

namespace Tembra.Server.Storage;

/// <summary>
/// What a result holds beyond its columns is kept for whoever wants to look into it, and no endpoint reads it. As text
/// it would take ten times the room. Any Brotli decoder gives the text back.
/// </summary>
internal static class PackedText
{
    /// <summary>Beyond this, each step saves a hundredth and takes several times as long.</summary>
    private const int Quality = 6;

    /// <summary>The encoder looks back over so many bytes, as a power of 2: more than nearly all texts have.</summary>
    private const int Window = 18;

    public static byte[] Of(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var packed = new byte[BrotliEncoder.GetMaxCompressedLength(bytes.Length)];
        return BrotliEncoder.TryCompress(bytes, packed, out var length, Quality, Window)
            ? packed[..length]
            : throw new InvalidOperationException("The text could not be packed.");
    }
}
