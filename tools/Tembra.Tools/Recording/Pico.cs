/*
 * Speaks Spanish by running pico2wave, which writes a wave file whose samples become a take. Words
 * are first turned into plain spoken text, with titles and marked letters written out. Say then
 * trims the sound and divides its length among the words by weight.
 */
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>The Spanish voice. It reports no word times, so they are estimated from the words' lengths.</summary>
public sealed class Pico : ISpeechEngine
{
    private const int Rate = 16_000;
    private const int WaveHeaderSize = 44;
    private const int Speed = 90;
    private const int NarratorPitch = 105,
        FriendPitch = 76;
    /// <summary>
    /// Each letter's place here is the place of its name in LetterNames, so both must change
    /// together.
    /// </summary>
    private const string Letters = "abcdefghijklmnñopqrstuvwxyz";

    private static readonly string[] LetterNames =
        "a,be,ce,de,e,efe,ge,hache,i,jota,ka,ele,eme,ene,eñe,o,pe,ku,erre,ese,té,u,uve,uve doble,equis,ye,zeta".Split(
            ','
        );

    private static readonly Dictionary<string, string> Titles = new() { ["Dr."] = "doctor", ["Dra."] = "doctora" };

    public Take Say(string[] words, Speaker speaker)
    {
        var spoken = Array.ConvertAll(words, Spoken);
        // Trimmed before the starts are worked out, since silence at the ends would shift them.
        var take = Speak(string.Join(' ', spoken), speaker).Trimmed();
        var weights = Array.ConvertAll(spoken, Weight);
        // A word starts after the share of those before it: "la casa" weighs 3 and 5, so in 16,000
        // samples the starts are 0 and 6,000. The product is a long because it can outgrow an int.
        var starts = weights.Select((_, i) => (int)((long)take.Samples.Length * weights[..i].Sum() / weights.Sum()));
        return take with { WordStarts = [.. starts] };
    }

    public Take Pronounce(string phonemes, Speaker speaker) => Speak($"<phoneme ph='{phonemes}'/>", speaker);

    private static Take Speak(string text, Speaker speaker)
    {
        var pitch = speaker == Speaker.Friend ? FriendPitch : NarratorPitch;
        var wave = ExternalProgram.Output(
            "pico2wave",
            ".wav",
            path => ["-l", "es-ES", "-w", path, $"<speed level='{Speed}'><pitch level='{pitch}'>{text}"]
        );
        return Take.From(MemoryMarshal.Cast<byte, short>(wave.AsSpan(WaveHeaderSize)), Rate, []);
    }

    /// <summary>
    /// Titles must match the whole word, dot included. Angle brackets go because the text is put
    /// inside markup.
    /// </summary>
    private static string Spoken(string word) =>
        string.Concat(
            Markup
                .Mark.Replace(Titles.GetValueOrDefault(word, word), SpokenMark)
                .Where(letter => !"¿¡<>«»“”\"".Contains(letter))
        );

    private static string SpokenMark(Match mark)
    {
        if (!mark.Groups["letter"].Success)
            return mark.Groups["said"].Value;
        var index = Letters.IndexOf(char.ToLowerInvariant(mark.Groups["letter"].Value[0]));
        return index >= 0 ? LetterNames[index] : throw new RecordingException($"Spanish has no letter {mark.Value}.");
    }

    /// <summary>About how long a word takes, in letters.</summary>
    private static int Weight(string word)
    {
        const int Digit = 4,
            Comma = 4;
        // The 1 keeps a word of mere punctuation from weighing nothing; "25," weighs 1 + 4 + 4 + 4
        // = 13.
        return 1
            + word.Sum(letter =>
                char.IsDigit(letter) ? Digit
                : letter is ',' or ':' ? Comma
                : char.IsLetter(letter) ? 1
                : 0
            );
    }
}
