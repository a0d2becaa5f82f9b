namespace Tembra.Art.Speech;

/// <summary>A word of a caption, with the space before it, and when it is spoken, in seconds into its clip.</summary>
public readonly record struct CaptionWord(string Text, double Start, double End);

/// <summary>A sentence of a caption, and when it is spoken, in seconds into its clip.</summary>
public sealed record CaptionPhrase(string Text, double Start, double End, IReadOnlyList<CaptionWord> Words)
{
    /// <summary>Words whose times the recording does not give are spread evenly over it.</summary>
    internal static CaptionPhrase Of(Phrase phrase, AudioClip recording, double start)
    {
        var texts = Markup.Words(Markup.Shown(phrase.Text));
        var times = recording.Tags.GetValueOrDefault(Phrase.WordTimesTag)?.Split(' ');
        var end = start + recording.Length;

        double StartOf(int word) =>
            word == texts.Length ? end
            : times?.Length == texts.Length && int.TryParse(times[word], out var hundredths)
                ? start + hundredths / 100.0
            : start + recording.Length * word / texts.Length;

        var words = texts
            .Select((text, i) => new CaptionWord(start == 0 && i == 0 ? text : " " + text, StartOf(i), StartOf(i + 1)))
            .ToArray();
        return new(string.Concat(words.Select(word => word.Text)), start, end, words);
    }
}
