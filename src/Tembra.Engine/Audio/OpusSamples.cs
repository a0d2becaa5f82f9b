using Concentus;

namespace Tembra.Engine.Audio;

/// <summary>An Opus file, decoded only as far as it has been heard, so that a long clip starts at once.</summary>
internal sealed class OpusSamples(OpusFile file) : CachedSamples(file.SampleCount)
{
    private const int LongestPacket = AudioMixer.SampleRate * 120 / 1000;

    private readonly string? envelope = file.Tags.GetValueOrDefault(LoudnessEnvelope.Tag);
    private IOpusDecoder? decoder;
    private int nextPacket;
    private int position;

    public override float LoudnessAt(int sample) =>
        envelope is null ? base.LoudnessAt(sample) : LoudnessEnvelope.At(envelope, sample);

    protected override int Produce(int from, int end)
    {
        if (from == 0)
            (decoder, nextPacket, position) = (OpusCodec.NewDecoder(), 0, -file.PreSkip);

        Span<float> decoded = stackalloc float[LongestPacket];
        while (position < end && nextPacket < file.Packets.Count)
        {
            var count = Decode(file.Packets[nextPacket++].Span, decoded);
            var skipped = Math.Clamp(-position, 0, count);
            var kept = Math.Min(count, Count - position) - skipped;
            if (kept > 0)
                Store(position + skipped, decoded.Slice(skipped, kept));
            position += count;
        }

        if (position < Count && nextPacket < file.Packets.Count)
            return position;
        decoder = null;
        return Count;
    }

    private int Decode(ReadOnlySpan<byte> packet, Span<float> into)
    {
        try
        {
            return decoder!.Decode(packet, into, into.Length);
        }
        catch (OpusException)
        {
            // This runs on the sound device's thread, where a bad packet must cost no more than its own sound.
            return 0;
        }
    }
}
