/*
 * Edits recorded speech as arrays of samples, where each edit returns a new take and leaves the
 * old samples alone. Studio brings in the model's sound through From, trims it with Cut, lengthens
 * a letter's sound with Held, sets the loudness with AtLevel and joins pieces with Then. Moments
 * are passed in seconds, but Samples and WordStarts count at AudioMixer.SampleRate.
 */
using Concentus;

namespace Tembra.Tools.Recording;

/// <summary>A stretch of speech at the mixer's rate, with the sample at which each of its words starts.</summary>
public sealed record Take(float[] Samples, int[] WordStarts)
{
    /// <summary>The root mean square of speech, pauses left out.</summary>
    public const double SpeechLevel = 0.14;

    private const float Peak = 0.9f;
    private const int Window = AudioMixer.SampleRate / 100;
    private const int ResamplerQuality = 4;
    private const int FadeIn = AudioMixer.SampleRate / 200,
        FadeOut = AudioMixer.SampleRate / 50;

    /// <summary>The level of the windows that hold sound.</summary>
    public double Level
    {
        get
        {
            const double Sounding = 0.1;
            // Windows of 10 ms that are no louder than a tenth of the loudest are dropped: of 0.2,
            // 0.1 and 0.01 only the first two count, as the floor is 0.02. With no sound at all
            // the level is 0.
            var levels = Samples.Chunk(Window).Select(RootMeanSquare).ToArray();
            var floor = levels.DefaultIfEmpty().Max() * Sounding;
            return Math.Sqrt(levels.Where(level => level > floor).DefaultIfEmpty().Average(level => level * level));
        }
    }

    public static Take From(float[] samples, int rate, IEnumerable<double> wordStarts)
    {
        var factor = (double)AudioMixer.SampleRate / rate;
        var output = new float[(int)(samples.Length * factor)];
        var (read, written) = (samples.Length, output.Length);
        using var resampler = ResamplerFactory.CreateResampler(1, rate, AudioMixer.SampleRate, ResamplerQuality);
        resampler.Process(0, samples.AsSpan(), ref read, output.AsSpan(), ref written);
        return new(output, [.. wordStarts.Select(AudioMixer.ToSamples)]);
    }

    public static Take Silence(double seconds) => new(new float[AudioMixer.ToSamples(seconds)], []);

    public Take Then(Take next) =>
        new([.. Samples, .. next.Samples], [.. WordStarts, .. next.WordStarts.Select(start => start + Samples.Length)]);

    public Take AtLevel(double level)
    {
        // The smaller gain wins, so that no sample passes Peak: raising a level of 0.07 to 0.14
        // asks for 2, but a highest sample of 0.6 allows only 1.5.
        var gain = (float)Math.Min(level / Level, Peak / Samples.Max(Math.Abs));
        return this with { Samples = Array.ConvertAll(Samples, sample => sample * gain) };
    }

    /// <summary>What lies between two moments, in seconds, without a click at either.</summary>
    public Take Cut(double start, double end)
    {
        var first = AudioMixer.ToSamples(start);
        var samples = Samples[first..Math.Min(AudioMixer.ToSamples(end), Samples.Length)];
        for (var i = 0; i < Math.Min(FadeOut, samples.Length); i++)
            samples[^(i + 1)] *= (float)i / FadeOut;
        for (var i = 0; i < Math.Min(FadeIn, samples.Length); i++)
            samples[i] *= (float)i / FadeIn;
        // Words outside the cut move to its nearest end, so their number stays the same.
        return new(samples, Array.ConvertAll(WordStarts, word => Math.Clamp(word - first, 0, samples.Length)));
    }

    /// <summary>
    /// A steady sound made longer: its middle is said again and again, each time from where the wave goes on alike.
    /// </summary>
    public Take Held(double seconds)
    {
        var part = Samples.Length / 8;
        var (start, end) = (2 * part, 6 * part);
        List<float> held = [.. Samples[..end]];
        for (var isLast = false; !isLast; )
        {
            // Counts the least that a last pass adds. With 800 samples and 1500 wanted, part is
            // 100 and held starts at 600; if next is 250 each time, held grows to 850, then 1100,
            // and the last pass brings it to 1550.
            isLast = held.Count + Samples.Length - start - 2 * part >= AudioMixer.ToSamples(seconds);
            var tail = held[^part..];
            var next = Enumerable.Range(start, part).MaxBy(from => Likeness(tail, Samples.AsSpan(from, part)));
            // Fades from the old tail into the matching stretch in place, so held does not grow
            // until the samples after that stretch are added.
            for (var i = 0; i < part; i++)
                held[held.Count - part + i] = float.Lerp(tail[i], Samples[next + i], (float)i / part);
            held.AddRange(Samples[(next + part)..(isLast ? Samples.Length : end)]);
        }
        return this with { Samples = [.. held] };
    }

    private static double Likeness(List<float> one, ReadOnlySpan<float> other)
    {
        double product = 0,
            energy = 1e-9;
        for (var i = 0; i < other.Length; i++)
            (product, energy) = (product + one[i] * other[i], energy + other[i] * other[i]);
        // The energy of the tail is left out because it is the same for each candidate; the tiny
        // start value keeps silence from dividing by zero.
        return product / Math.Sqrt(energy);
    }

    private static double RootMeanSquare(float[] window)
    {
        var energy = 0.0;
        foreach (var sample in window)
            energy += sample * sample;
        // Divides by the full window, so a shorter last chunk counts as if silence filled it.
        return Math.Sqrt(energy / Window);
    }
}
