/*
 * Mixes windowed samples of several clips and turns the sum into one magnitude spectrum. Take the
 * shared analyser from For, call Add for each sound, then Finish once, which also empties the sum
 * for the next round.
 */
using NWaves.Transforms;
using NWaves.Windows;

namespace Tembra.Engine.Audio;

/// <summary>The spectrum of the sounds that a source is playing, through a Blackman window.</summary>
internal sealed class SpectrumAnalyser(int size)
{
    private static readonly Dictionary<int, SpectrumAnalyser> ByBinCount = [];

    private readonly RealFft transform = new(size);
    private readonly float[] window = Window.Blackman(size);
    private readonly float[] sum = new float[size];
    private readonly float[] scratch = new float[size];
    private readonly float[] magnitudes = new float[size / 2 + 1];

    public static SpectrumAnalyser For(int binCount)
    {
        // A real transform of twice as many samples yields enough magnitudes: 512 bins take 1024
        // samples, which give 513.
        if (!ByBinCount.TryGetValue(binCount, out var analyser))
            ByBinCount[binCount] = analyser = new(binCount * 2);
        return analyser;
    }

    public void Add(AudioClip clip, double time)
    {
        // Starts half a window early, so that the given time lies where the window weighs most.
        clip.Read(AudioMixer.ToSamples(time) - size / 2, scratch);
        for (var i = 0; i < size; i++)
            sum[i] += scratch[i] * window[i];
    }

    public void Finish(float[] bins)
    {
        transform.MagnitudeSpectrum(sum, magnitudes, normalize: false);
        for (var i = 0; i < bins.Length; i++)
            bins[i] = magnitudes[i] / bins.Length;
        Array.Clear(sum);
    }
}
