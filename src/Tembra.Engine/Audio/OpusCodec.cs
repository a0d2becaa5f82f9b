using Concentus;
using Concentus.Enums;

namespace Tembra.Engine.Audio;

/// <summary>Opus in managed code alone, so that the same samples give the same bytes on every machine.</summary>
public static class OpusCodec
{
    /// <summary>60 ms: the longest frame, which spends the fewest bytes on framing.</summary>
    private const int Frame = AudioMixer.SampleRate * 60 / 1000;
    private const int LargestPacket = 4000;
    private const int Complexity = 4;

    static OpusCodec() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    /// <summary>Makes an Ogg Opus file of mono samples at the mixer's rate.</summary>
    public static byte[] Encode(
        float[] samples,
        int bitsPerSecond,
        bool isSpeech,
        Dictionary<string, string>? tags = null
    )
    {
        using var encoder = OpusCodecFactory.CreateEncoder(
            AudioMixer.SampleRate,
            1,
            isSpeech ? OpusApplication.OPUS_APPLICATION_VOIP : OpusApplication.OPUS_APPLICATION_AUDIO
        );
        encoder.Bitrate = bitsPerSecond;
        encoder.Complexity = Complexity;
        encoder.SignalType = isSpeech ? OpusSignal.OPUS_SIGNAL_VOICE : OpusSignal.OPUS_SIGNAL_MUSIC;

        tags = new(tags ?? []);
        if (isSpeech)
        {
            // Left to itself the encoder would drop the band that tells s from f.
            encoder.Bandwidth = OpusBandwidth.OPUS_BANDWIDTH_WIDEBAND;
            tags[LoudnessEnvelope.Tag] = LoudnessEnvelope.Describe(samples);
        }

        var padded = new float[(samples.Length + encoder.Lookahead + Frame - 1) / Frame * Frame];
        samples.CopyTo(padded, 0);
        var packets = new List<ReadOnlyMemory<byte>>();
        var packet = new byte[LargestPacket];
        for (var start = 0; start < padded.Length; start += Frame)
            packets.Add(packet[..encoder.Encode(padded.AsSpan(start, Frame), Frame, packet, packet.Length)]);

        return new OpusFile(encoder.Lookahead, samples.Length, tags, packets).Write(Frame);
    }

    internal static IOpusDecoder NewDecoder() => OpusCodecFactory.CreateDecoder(AudioMixer.SampleRate, 1);
}
