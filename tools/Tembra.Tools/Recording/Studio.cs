using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>Turns a phrase into the bytes of its clip.</summary>
public sealed class Studio(VoiceModel model, Delivery delivery)
{
    private const int Bitrate = 12_000;

    /// <summary>How many frames the sound runs ahead of the lengths that the model gives.</summary>
    private const int Ahead = 2;

    /// <summary>How many frames before its first sound a clip starts.</summary>
    private const int LeadIn = 4;

    /// <summary>Letter sounds are cut out of words that are said slowly.</summary>
    private const float SoundSpeed = 0.7f;

    /// <summary>The silence around them, in seconds.</summary>
    private const double SoundPause = 0.1;

    public byte[] Record(Phrase phrase)
    {
        var take = Takes(phrase).Aggregate((said, next) => said.Then(next));
        var times = string.Join(' ', take.WordStarts.Select(start => start / (AudioMixer.SampleRate / 100)));
        return OpusCodec.Encode(take.Samples, Bitrate, isSpeech: true, new() { [Phrase.WordTimesTag] = times });
    }

    /// <summary>A letter's sound is recorded apart from the words around it.</summary>
    private IEnumerable<Take> Takes(Phrase phrase)
    {
        List<string> words = [];
        foreach (var word in Markup.Words(phrase.Text))
        {
            if (Markup.Mark.Match(word).Groups["sound"] is not { Success: true } letters)
            {
                words.Add(word);
                continue;
            }

            if (words.Count > 0)
                yield return Say(words, phrase);
            words.Clear();
            yield return Pronounce(LetterSound.Of(letters.Value, phrase.Language), phrase);
        }

        if (words.Count > 0)
            yield return Say(words, phrase);
    }

    private Take Say(IReadOnlyList<string> words, Phrase phrase)
    {
        var script = Script.Of(words, phrase.Language, Espeak.Sounds).WithSoftStart(phrase.Language);
        var (slowness, length) = delivery.For(words.Count, phrase.Language);
        var style = model.StyleOf(phrase.Language, phrase.Speaker, Math.Max(script.Symbols.Length, length));
        var natural = model.Measure(script.Symbols, style);
        var speeds = Array.ConvertAll(natural, _ => 1f);
        for (var i = 0; i < script.Symbols.Length; i++)
            speeds[i + 1] =
                natural[i + 1] / (float)Pacing.Slowed(script.Symbols[i], natural[i + 1], phrase.Language, slowness);

        var (take, at) = Speak(script.Symbols, script.WordStarts, style, speeds);
        var first = script.Symbols.AsSpan().IndexOfAnyExcept(' ');
        var last = script.Symbols.AsSpan().LastIndexOfAnyExcept($"{Script.Marks} ");
        return take.Cut(Math.Max(at(first) - LeadIn * VoiceModel.Frame, 0), at(last + 1)).AtLevel(Take.SpeechLevel);
    }

    private Take Pronounce(LetterSound sound, Phrase phrase)
    {
        var speeds = Enumerable.Repeat(SoundSpeed, sound.Word.Length + 2).ToArray();
        var style = model.StyleOf(phrase.Language, phrase.Speaker, sound.Word.Length);
        var (take, at) = Speak(sound.Word, [0], style, speeds);
        var (first, count) = sound.Kept.GetOffsetAndLength(sound.Word.Length);
        var cut = take.Cut(at(first), at(first + count) + sound.Release);
        var held = (sound.Length > 0 ? cut.Held(sound.Length) : cut).AtLevel(Take.SpeechLevel * sound.Loudness);
        return Take.Silence(SoundPause).Then(held).Then(Take.Silence(SoundPause));
    }

    /// <summary>Says symbols, and tells when each of them starts, in seconds.</summary>
    private (Take Take, Func<int, double> At) Speak(string symbols, int[] wordStarts, float[] style, float[] speeds)
    {
        var (sound, lengths) = model.Speak(symbols, style, speeds);
        double At(int symbol) => (lengths.Take(symbol + 1).Sum() - Ahead) * VoiceModel.Frame;
        return (Take.From(sound, VoiceModel.Rate, wordStarts.Select(At)), At);
    }
}
