namespace Tembra.Engine.Audio;

/// <summary>
/// One sound on its way to the device. It keeps its own place, since the device's clock is not the loop's.
/// </summary>
internal sealed class Channel(AudioClip clip, double startTime)
{
    public const int FastestRate = 4;
    public const int Block = 512;

    /// <summary>
    /// The most by which the gain moves in a sample: a full swing takes 5 ms, so that nothing clicks.
    /// </summary>
    private const float GainStep = 200f / AudioMixer.SampleRate;

    private double cursor = startTime * AudioMixer.SampleRate;
    private float gain;

    // Written by the loop, read by the device.
    public volatile float TargetGain;
    public volatile float Rate = 1;
    public volatile bool Loops;
    public volatile bool IsReleased;

    /// <summary>Adds the next samples, at most a <see cref="Block"/>, to the output.</summary>
    /// <returns>False once there is nothing more to hear.</returns>
    public bool MixInto(Span<float> output)
    {
        var (target, rate, loops) = (IsReleased ? 0 : TargetGain, Rate, Loops);
        if (cursor == 0)
            gain = target;

        var first = (int)cursor;
        if (gain > 0 || target > 0)
        {
            Span<float> input = stackalloc float[(int)(output.Length * rate) + 3];
            clip.Read(first, input);
            for (var at = clip.SampleCount - first; loops && at < input.Length; at += clip.SampleCount)
                clip.Read(0, input[Math.Max(at, 0)..]);

            // Evenly over the block: the steps of a slow fade, one a frame, would be heard as a buzz.
            var most = GainStep * output.Length;
            var (before, after) = (gain, gain + Math.Clamp(target - gain, -most, most));
            for (var i = 0; i < output.Length; i++)
            {
                var place = cursor - first + (double)i * rate;
                var at = (int)place;
                var sample = float.Lerp(input[at], input[at + 1], (float)(place - at));
                output[i] += sample * float.Lerp(before, after, (i + 1f) / output.Length);
            }
            gain = after;
        }

        cursor += (double)output.Length * rate;
        if (loops)
            cursor %= clip.SampleCount;
        return cursor < clip.SampleCount && !(IsReleased && gain == 0);
    }
}
