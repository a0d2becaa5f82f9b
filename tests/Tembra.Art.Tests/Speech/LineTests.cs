/*
 * Checks how the notation of a line becomes shown text and phrases to record, and what Voice gives
 * for a line that has no recording.
 */
using Tembra.Art.Speech;
using Tembra.Headless;

namespace Tembra.Art.Tests.Speech;

public sealed class LineTests
{
    /// <summary>
    /// A bar parts phrases but is shown as a blank, braces and the right side of "=" are kept only
    /// in the phrase, and "Dr." ends no sentence. Empty text has no phrases.
    /// </summary>
    [Theory]
    [InlineData("That is {B}. {B} says /b/!", "That is B. B says /b/!", "That is {B}.", "{B} says /b/!")]
    [InlineData("Cat | hat. Ask Dr. Plimbo.", "Cat hat. Ask Dr. Plimbo.", "Cat", "hat.", "Ask Dr. Plimbo.")]
    [InlineData("¿Ves  [5=cinco]? | ¡Sí!", "¿Ves 5? ¡Sí!", "¿Ves [5=cinco]?", "¡Sí!")]
    [InlineData("", "")]
    public void A_text_is_shown_plainly_and_recorded_by_the_sentence(string text, string shown, params string[] phrases)
    {
        Assert.Equal(shown, Line.Both(text).Shown(Language.English));
        Assert.Equal(phrases, Phrase.Of(Line.Both(text), Language.English).Select(phrase => phrase.Text));
    }

    [Fact]
    public void An_unrecorded_line_names_the_command_and_still_has_a_length_and_a_caption()
    {
        using var host = new TestHost();
        host.ExpectError(Voice.RecordCommand);
        var line = new Line("Nobody says {Q} here.", "Nadie.") + new Line("Nor this.", "Nunca.");

        var clip = Voice.Clip(line, Language.English);

        // One error for each of the two joined lines.
        Assert.Equal(2, host.Logged.Errors.Count());
        Assert.InRange(clip.Length, 1, 5);
        var words = clip.Caption.SelectMany(phrase => phrase.Words).ToList();
        Assert.Equal("Nobody says Q here. Nor this.", string.Concat(words.Select(word => word.Text)));
        // OrderBy is stable, so the lists are equal exactly when no word starts before the one
        // ahead of it.
        Assert.Equal(words.OrderBy(word => word.Start), words);
        Assert.Equal(clip.Length, words[^1].End, 0.001);
    }
}
