/*
 * Checks each declared phrase for a clip, for as many word times as the phrase has words, and for
 * a loudness that can be heard.
 */
using Tembra.Playtesting;

namespace Tembra.Games.Tests.Speech;

public sealed class RecordingTests
{
    [Fact]
    public void Every_declared_line_is_recorded_audibly_with_a_time_for_each_word() =>
        Assert.All(
            SpokenLines.Declared(),
            phrase =>
            {
                var clip = AudioClip.Load(phrase.AssetPath);
                Assert.True(clip is not null, $"\"{phrase.Text}\" has no clip. Run: {Voice.RecordCommand}");
                Assert.Equal(Markup.Words(phrase.Text).Length, clip.Tags[Phrase.WordTimesTag].Split(' ').Length);

                // Loudness is sampled 25 times a second: a clip of 2 seconds gives 50 moments,
                // from 0 to 1.96.
                var moments = Enumerable
                    .Range(0, (int)(clip.Length * 25))
                    .Select(moment => clip.LoudnessAt(moment / 25.0));
                Assert.InRange(moments.Max(), 0.2, 1);
            }
        );
}
