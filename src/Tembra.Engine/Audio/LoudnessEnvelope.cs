namespace Tembra.Engine.Audio;

/// <summary>
/// A clip's loudness over time, one digit to a window, kept in its file so that a mouth can follow it cheaply.
/// </summary>
internal static class LoudnessEnvelope
{
    public const string Tag = "LOUDNESS";
    public const int Window = AudioMixer.SampleRate / 25;

    /// <summary>The root mean square of a stressed vowel.</summary>
    private const float Loudest = 0.22f;
    private const float Steps = 9;

    public static float Of(ReadOnlySpan<float> window)
    {
        var energy = 0f;
        foreach (var sample in window)
            energy += sample * sample;
        return Math.Min(MathF.Sqrt(energy / window.Length) / Loudest, 1);
    }

    public static string Describe(float[] samples) =>
        string.Concat(samples.Chunk(Window).Select(window => (char)('0' + MathF.Round(Of(window) * Steps))));

    public static float At(string envelope, int sample) =>
        sample >= 0 && sample / Window < envelope.Length ? (envelope[sample / Window] - '0') / Steps : 0;
}
