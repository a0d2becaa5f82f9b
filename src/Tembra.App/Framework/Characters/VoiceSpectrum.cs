namespace Tembra.App.Framework.Characters;

public enum AudioSampleCount
{
    VeryLow = 128,
    Low = 256,
    Medium = 512,
    High = 1024,
}

/// <summary>Tells from the energy in four bands of a voice how wide its speaker's mouth is open.</summary>
public sealed class VoiceSpectrum(
    AudioSampleCount sampleCount = AudioSampleCount.Medium,
    float sensitivityThreshold = 0.43f,
    float vocalTractLengthFactor = 1.21f
)
{
    private const float OuterBandWeight = 0.8f;

    /// <summary>The limits of the bands, in hertz.</summary>
    private static readonly int[] _voiceBoundingFrequencies = [0, 500, 700, 3000, 6000];

    private readonly float[] _samplesRaw = new float[(int)sampleCount];
    private readonly float[] _binEnergy = new float[_voiceBoundingFrequencies.Length - 1];

    /// <summary>From 0 to 1. Each band keeps a fading share of its earlier readings.</summary>
    public float MouthOpenness(AudioSource voice)
    {
        voice.GetSpectrum(_samplesRaw);
        for (int band = 0; band < _binEnergy.Length; band++)
        {
            int from = IndexOf(_voiceBoundingFrequencies[band]);
            int to = IndexOf(_voiceBoundingFrequencies[band + 1]);
            for (int bin = from; bin < to; bin++)
                _binEnergy[band] += Math.Max(Level(_samplesRaw[bin]), 0);
            _binEnergy[band] /= Math.Max(1, to - from);
        }
        return Math.Clamp(_binEnergy[2] + (_binEnergy[1] - _binEnergy[3]) * OuterBandWeight, 0, 1);
    }

    /// <summary>Maps the 140 decibels below -20 onto a range of 1, lifted by the sensitivity.</summary>
    private float Level(float magnitude) => sensitivityThreshold + (20 * MathF.Log10(magnitude) + 20) / 140;

    private int IndexOf(int hertz) =>
        Math.Min(
            _samplesRaw.Length,
            (int)(2f * _samplesRaw.Length / AudioMixer.SampleRate * (int)(hertz * vocalTractLengthFactor))
        );
}
