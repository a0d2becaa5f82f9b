namespace Tembra.Games.Mechanics.Books;

/// <summary>Also holds the captions of the pages that a book reads aloud while the timeline stands still.</summary>
public abstract class ReadingCaptions : SRTExtractor
{
    /// <summary>In the order of the pages.</summary>
    public required CaptionFile[] extraAudiosText;

    /// <summary>A damaged caption leaves a gap, so that the later pages keep their own.</summary>
    private SRTParser?[] ExtraAudioToPlayParsedSRT = [];

    public void ParseExtraOneShotAudios() =>
        ExtraAudioToPlayParsedSRT = Array.ConvertAll(extraAudiosText, file => file.Parse());

    /// <param name="entry">From 0.</param>
    public void Show(int entry, AudioClip clip, AudioSource voice)
    {
        var renderer = Owner.Require<SRTRenderer>();
        renderer.EndsCodeCaptions = true;
        if (ExtraAudioToPlayParsedSRT[entry] is { } caption)
            renderer.RenderSrtFromCode(caption, clip, voice);
    }
}
