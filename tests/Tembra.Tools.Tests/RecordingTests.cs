/*
 * Checks two steps on the way from a written line to a recording. The first test turns words into
 * symbols through a small table of sounds that takes the place of a real reader. The second
 * lengthens a pure tone and looks for breaks in the wave.
 */
using Tembra.Art.Speech;
using Tembra.Tools.Recording;

namespace Tembra.Tools.Tests;

public sealed class RecordingTests
{
    [Fact]
    public void A_line_becomes_symbols_with_its_pauses_and_the_start_of_each_word()
    {
        string[] words = ["Find", "[red=blue]", "{A}", "in", "the", "house,", "please!"];
        Dictionary<string, string> sounds = new()
        {
            ["Find"] = "fˈa^ɪnd",
            ["blue"] = "blˈuː",
            ["[['eI]]"] = "ˈe^ɪ",
            ["in"] = "ɪn",
            ["the"] = "ðə",
            ["[[h'aUs]]"] = "hˈa^ʊs",
            ["please"] = "plˈiːz",
        };

        // Two short words are read as one.
        string Read(string text, Language language) =>
            string.Join(' ', Markup.Words(text).Select(word => sounds[word.Trim(',', '!')])).Replace("ɪn ðə", "ɪnðə");
        var script = Script.Of(words, Language.English, Read);

        // The pairs joined by ^ have each become one capital, as a^ɪ becomes I, the length marks
        // are gone, and the comma and exclamation mark have stayed.
        Assert.Equal("fˈInd blˈu ˈA ɪnðə hˈWs, plˈiz!", script.Symbols);
        // Seven words give seven starts, although two of them were read as one: "the" starts at
        // the ð inside ɪnðə.
        Assert.Equal("fbˈɪðhp", string.Concat(script.WordStarts.Select(start => script.Symbols[start])));
    }

    [Theory]
    [InlineData(140)]
    [InlineData(333)]
    public void A_held_sound_goes_on_without_a_break(double pitch)
    {
        double[] wave =
        [
            .. Enumerable.Range(0, 6000).Select(i => Math.Sin(i * pitch * Math.Tau / AudioMixer.SampleRate)),
        ];
        var held = new Take(Array.ConvertAll(wave, sample => (float)sample), [0]).Held(0.4);

        Assert.InRange(held.Samples.Length, AudioMixer.ToSamples(0.4), AudioMixer.ToSamples(0.5));
        // A sine wave changes most where it crosses zero, by about this much from one sample to
        // the next. A bad join would show as a larger step.
        var steepest = pitch * Math.Tau / AudioMixer.SampleRate;
        Assert.All(
            held.Samples.Zip(held.Samples.Skip(1)),
            pair => Assert.InRange(pair.Second - pair.First, -1.5 * steepest, 1.5 * steepest)
        );
        // A join that faded through silence would pass the check of steps, so each full stretch of
        // 480 samples must also be loud somewhere. The last may be too short to tell.
        Assert.All(held.Samples.Chunk(480).SkipLast(1), chunk => Assert.True(chunk.Max(Math.Abs) > 0.5));
    }
}
