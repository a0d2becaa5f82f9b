namespace Tembra.Art.Speech;

/// <summary>A line as it is spoken, with the times of its words. Its name is its text.</summary>
public sealed class VoiceClip : AudioClip
{
    private readonly Phrase[] phrases;
    private readonly AudioClip[] recordings;

    internal VoiceClip(Line line, Language language, Speaker speaker, Phrase[] phrases, AudioClip[] recordings)
        : base(Joined(line.Shown(language), recordings, GapIn(language)), leads: true) =>
        (Line, Language, Speaker, this.phrases, this.recordings) = (line, language, speaker, phrases, recordings);

    public Line Line { get; }
    public Language Language { get; }
    public Speaker Speaker { get; }

    public IReadOnlyList<CaptionPhrase> Caption => field ??= [.. TimePhrases()];

    /// <summary>With the silence that the recordings end in, longer in English, sentences are 0.4 s apart.</summary>
    private static double GapIn(Language language) => language == Language.Spanish ? 0.19 : 0.02;

    private IEnumerable<CaptionPhrase> TimePhrases()
    {
        var start = 0.0;
        foreach (var (phrase, recording) in phrases.Zip(recordings))
        {
            yield return CaptionPhrase.Of(phrase, recording, start);
            start += recording.Length + GapIn(Language);
        }
    }
}
