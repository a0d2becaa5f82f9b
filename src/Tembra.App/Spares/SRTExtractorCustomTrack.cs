namespace Tembra.App.Spares;

/// <summary>Captions for a scene whose narration is played by a <see cref="TimelineAudioManager"/>.</summary>
public class SRTExtractorCustomTrack : SRTExtractor
{
    /// <summary>The name of the object to which such a scene binds its narration track.</summary>
    public const string AudioObjectName = "__Audio";

    public TimelineAudioManager? timelineAudioManager;

    protected override void OnStart()
    {
        timelineAudioManager ??= World.Find<TimelineAudioManager>();
        base.OnStart();
    }

    protected override bool IsTrackBoundToCharacter(ClipTrack track) =>
        track is TimelineAudioManagerControlTrack { BoundObject.Name: AudioObjectName };

    protected override AudioClip? GetAudioClipFromPlayableAsset(TimelineClip cue) =>
        timelineAudioManager?.audioClipList.Find(cue.Name);

    protected override bool HasClipChanged(string? name, AudioClip? clip) => name != currentPlayingClipName;
}

/// <summary>The renderer that goes with an <see cref="SRTExtractorCustomTrack"/>.</summary>
public class SRTRendererCustomTrack : SRTRenderer;
