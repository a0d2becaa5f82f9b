namespace Tembra.Art.Speech;

/// <summary>Finds the recordings of spoken lines.</summary>
public static class Voice
{
    public const string RecordCommand = "dotnet run --project tools/Tembra.Tools -- voice";

    private const double SecondsPerLetter = 0.07;
    private const double ShortestPhrase = 0.3;

    private static readonly WeakCache<Phrase, AudioClip> Recordings = new();
    private static readonly WeakCache<(Line, Language, Speaker), VoiceClip> Clips = new();
    private static HashSet<Phrase>? wanted;

    /// <summary>
    /// Told of each sentence that has no recording. That is an error, unless a tool only tries games out.
    /// </summary>
    public static Action<string> Complain { get; set; } = Log.Error;

    /// <summary>
    /// The line, spoken. A sentence with no recording is complained of, and is silent for about as long as it would
    /// take.
    /// </summary>
    public static VoiceClip Clip(Line line, Language language, Speaker speaker = Speaker.Narrator)
    {
        if (wanted is null && Clips.Find((line, language, speaker)) is { } known)
            return known;

        Phrase[] phrases = [.. Phrase.Of(line, language, speaker)];
        wanted?.UnionWith(phrases);
        var clip = new VoiceClip(line, language, speaker, phrases, [.. phrases.Select(RecordingOf)]);
        var isRecorded = phrases.All(phrase => Recordings.Find(phrase) is not null);
        return isRecorded ? Clips.Keep((line, language, speaker), clip) : clip;
    }

    /// <summary>
    /// Every phrase that <paramref name="work"/> asks for. Meanwhile a missing recording is no error.
    /// </summary>
    public static IReadOnlySet<Phrase> AskedForBy(Action work)
    {
        var phrases = wanted = [];
        try
        {
            work();
            return phrases;
        }
        finally
        {
            wanted = null;
        }
    }

    private static AudioClip RecordingOf(Phrase phrase)
    {
        if (Recordings.Find(phrase) is { } recording)
            return recording;
        if (AudioClip.Load(phrase.AssetPath) is { } loaded)
            return Recordings.Keep(phrase, loaded);

        if (wanted is null)
            Complain($"No {phrase.Language} recording of \"{phrase.Text}\" ({phrase.AssetPath}). Run: {RecordCommand}");
        return AudioClip.Silence(phrase.Text, ShortestPhrase + phrase.Text.Length * SecondsPerLetter);
    }
}
