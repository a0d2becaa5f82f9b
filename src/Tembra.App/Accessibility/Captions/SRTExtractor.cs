using Tembra.Art.Speech;

namespace Tembra.App.Accessibility.Captions;

/// <summary>Finds the voice that is heard, whoever made it speak, and its words.</summary>
public sealed class SRTExtractor(IReadOnlyList<CaptionFile> subtitleFiles) : Component
{
    private readonly Dictionary<string, SRTParser> parsedAudioClips = [];
    private Predicate<AudioClip> hasWords = null!;

    /// <summary>The voice, and how many seconds of it are over.</summary>
    public (AudioClip Clip, double Time)? FindCurrentPlayingClip() => AudioMixer.Current.Latest(hasWords);

    /// <summary>A file of the clip's name holds for its own words.</summary>
    public SRTParser CaptionOf(AudioClip clip) =>
        parsedAudioClips.GetValueOrDefault(clip.Name) ?? CaptionFile.CaptionOf((VoiceClip)clip);

    protected override void OnCreate()
    {
        hasWords = clip => clip is VoiceClip || parsedAudioClips.ContainsKey(clip.Name);
        foreach (var file in subtitleFiles)
            if (file.Parse() is { } caption)
                parsedAudioClips[file.Name] = caption;
    }
}
