using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>Turns a phrase into the bytes of its clip. The same phrase always gives the same bytes.</summary>
public sealed class Studio
{
    private const int Bitrate = 12_000;
    private const double LeadIn = 0.03,
        LeadOut = 0.06;
    private const double PauseAroundSound = 0.16;
    private const double Inaudible = 0.0003;

    private readonly ISpeechEngine english = new RhVoice();
    private readonly ISpeechEngine spanish = new Pico();

    public byte[] Record(Phrase phrase)
    {
        var speech = Takes(phrase).Aggregate((said, next) => said.Then(Take.Silence(PauseAroundSound)).Then(next));
        var take = Take.Silence(LeadIn).Then(speech).Then(Take.Silence(LeadOut));
        var times = string.Join(' ', take.WordStarts.Select(start => start / (AudioMixer.SampleRate / 100)));
        return OpusCodec.Encode(take.Samples, Bitrate, isSpeech: true, new() { [Phrase.WordTimesTag] = times });
    }

    /// <summary>A letter's sound is recorded apart from the words around it, since many are too faint among them.</summary>
    private IEnumerable<Take> Takes(Phrase phrase)
    {
        var engine = phrase.Language == Language.Spanish ? spanish : english;
        List<string> words = [];
        foreach (var word in Markup.Words(phrase.Text))
        {
            if (Markup.Mark.Match(word).Groups["sound"] is not { Success: true } letters)
            {
                words.Add(word);
                continue;
            }

            if (words.Count > 0)
                yield return Levelled(engine.Say([.. words], phrase.Speaker));
            words.Clear();

            var sound = LetterSound.Of(letters.Value, phrase.Language);
            var take = engine.Pronounce(sound.Phonemes, phrase.Speaker).Trimmed() with { WordStarts = [0] };
            yield return Levelled(sound.NeedsVowel ? take.WithShortVowel() : take, sound.Level);
        }

        if (words.Count > 0)
            yield return Levelled(engine.Say([.. words], phrase.Speaker));
    }

    private static Take Levelled(Take take, double share = 1) =>
        take.Level > Inaudible
            ? take.AtLevel(Take.SpeechLevel * share)
            : throw new RecordingException("It came out silent.");
}
