/*
 * Reads the samples of each clip that Sounds and Music offer as a property, and checks their level
 * and how they end.
 */
using Tembra.Art.Sound;

namespace Tembra.Art.Tests.Sound;

public sealed class SoundTests
{
    [Fact]
    public void Every_effect_is_audible_leaves_headroom_and_ends_without_a_click() =>
        Assert.All(
            ClipsOf(typeof(Sounds)),
            clip =>
            {
                var samples = SamplesOf(clip);
                // Full scale is 1, so the loudest sample leaves more than a third unused. An
                // ending far from 0 would be heard as a click.
                Assert.InRange(samples.Max(Math.Abs), 0.08, 0.61);
                Assert.InRange(samples[^1], -0.01, 0.01);
            }
        );

    [Fact]
    public void Every_loop_is_at_the_same_level_and_sounds_right_up_to_its_seam() =>
        Assert.All(
            ClipsOf(typeof(Music)),
            clip =>
            {
                var samples = SamplesOf(clip);
                // The root mean square measures the level over the whole loop, where a peak would
                // tell only of its loudest moment.
                Assert.InRange(Math.Sqrt(samples.Average(sample => sample * sample)), 0.06, 0.09);
                Assert.NotEqual(0, samples[^1]);
            }
        );

    /// <summary>
    /// Reading with a null target needs static properties, and one of another type than AudioClip
    /// fails the cast. A new clip is tested without being listed here.
    /// </summary>
    private static IEnumerable<AudioClip> ClipsOf(System.Type library) =>
        library.GetProperties().Select(property => (AudioClip)property.GetValue(null)!);

    private static float[] SamplesOf(AudioClip clip)
    {
        var samples = new float[clip.SampleCount];
        clip.Read(0, samples);
        return samples;
    }
}
