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

    /// <summary>A window this far below the loudest counts as silence.</summary>
    private const double Quiet = 0.015;

    /// <summary>The level of the windows that hold sound.</summary>
    public double Level
    {
        get
        {
            const double Sounding = 0.1;
            var levels = WindowLevels();
            var floor = levels.DefaultIfEmpty().Max() * Sounding;
            return Math.Sqrt(levels.Where(level => level > floor).DefaultIfEmpty().Average(level => level * level));
        }
    }

    public static Take From(ReadOnlySpan<short> samples, int rate, IEnumerable<int> wordStarts)
    {
        var input = new float[samples.Length];
        for (var i = 0; i < input.Length; i++)
            input[i] = samples[i] / (float)short.MaxValue;

        var factor = (double)AudioMixer.SampleRate / rate;
        var output = new float[(int)(input.Length * factor)];
        var (read, written) = (input.Length, output.Length);
        using var resampler = ResamplerFactory.CreateResampler(1, rate, AudioMixer.SampleRate, ResamplerQuality);
        resampler.Process(0, input.AsSpan(), ref read, output.AsSpan(), ref written);
        return new(output, [.. wordStarts.Select(start => (int)(start * factor))]);
    }

    public static Take Silence(double seconds) => new(new float[AudioMixer.ToSamples(seconds)], []);

    public Take Then(Take next) =>
        new([.. Samples, .. next.Samples], [.. WordStarts, .. next.WordStarts.Select(start => start + Samples.Length)]);

    /// <summary>Without the silence at either end.</summary>
    public Take Trimmed()
    {
        var levels = WindowLevels();
        var floor = levels.DefaultIfEmpty().Max() * Quiet;
        var first = Math.Max(Array.FindIndex(levels, level => level > floor), 0);
        return Cut(first * Window, (Array.FindLastIndex(levels, level => level > floor) + 2) * Window, Window);
    }

    /// <summary>Ends just after the vowel's peak, which leaves a consonant that can be heard alone.</summary>
    public Take WithShortVowel()
    {
        const int Kept = 10 * Window,
            Fade = 6 * Window;
        var levels = WindowLevels();
        return Cut(0, Array.IndexOf(levels, levels.Max()) * Window + Kept, Fade);
    }

    public Take AtLevel(double level)
    {
        var gain = (float)Math.Min(level / Level, Peak / Samples.Max(Math.Abs));
        return this with { Samples = Array.ConvertAll(Samples, sample => sample * gain) };
    }

    private Take Cut(int start, int end, int fade)
    {
        var samples = Samples[start..Math.Min(end, Samples.Length)];
        for (var i = 0; i < Math.Min(fade, samples.Length); i++)
            samples[^(i + 1)] *= (float)i / fade;
        return new(samples, Array.ConvertAll(WordStarts, word => Math.Clamp(word - start, 0, samples.Length)));
    }

    private double[] WindowLevels() => [.. Samples.Chunk(Window).Select(RootMeanSquare)];

    private static double RootMeanSquare(float[] window)
    {
        var energy = 0.0;
        foreach (var sample in window)
            energy += sample * sample;
        return Math.Sqrt(energy / Window);
    }
}
