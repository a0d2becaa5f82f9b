namespace Tembra.Art.Speech;

/// <summary>A line as it is spoken, with the times of its words. Its name is its text.</summary>
public sealed class VoiceClip : AudioClip
{
    /// <summary>The breath between two sentences, in seconds.</summary>
    private const double Gap = 0.26;

    private readonly Phrase[] phrases;
    private readonly AudioClip[] recordings;

    internal VoiceClip(Line line, Language language, Speaker speaker, Phrase[] phrases, AudioClip[] recordings)
        : base(Joined(line.Shown(language), recordings, Gap)) =>
        (Line, Language, Speaker, this.phrases, this.recordings) = (line, language, speaker, phrases, recordings);

    public Line Line { get; }
    public Language Language { get; }
    public Speaker Speaker { get; }

    public IReadOnlyList<CaptionPhrase> Caption => field ??= [.. TimePhrases()];

    private IEnumerable<CaptionPhrase> TimePhrases()
    {
        var start = 0.0;
        foreach (var (phrase, recording) in phrases.Zip(recordings))
        {
            yield return CaptionPhrase.Of(phrase, recording, start);
            start += recording.Length + Gap;
        }
    }
}
