namespace Tembra.App.Accessibility.Captions;

/// <summary>Follows the timeline, and hands the narration under the playhead to the <see cref="SRTRenderer"/> beside it.</summary>
public class SRTExtractor : Component
{
    /// <summary>The narrator's voice. Tracks bound to an object of its name are narration.</summary>
    public required AudioSource characterAudioSource;

    /// <summary>One for each name of a narration clip. Left unset, the captions are the clips' own.</summary>
    public IReadOnlyList<CaptionFile>? subtitleFiles;

    public CaptionFile? stopButtonPromptSRTFile;
    public CaptionFile? inactivityPromptSRTFile;
    public SRTParser? stopButtonParsedSRT;
    public SRTParser? inactivityPromptParsedSRT;
    public TimelinePlayer? director;

    /// <summary>Holds the timer of a narration caption.</summary>
    public bool isPaused;

    /// <summary>Ends the caption timer.</summary>
    public bool isCancelled;

    protected string? currentPlayingClipName;
    protected AudioClip? currentPlayingAudioClip;

    private readonly Dictionary<string, SRTParser?> parsedAudioClips = [];
    private List<Narration> narration = [];
    private SRTRenderer srtRenderer = null!;

    public void PauseTimer() => isPaused = true;

    public void ResumeTimer() => isPaused = false;

    public void CancelTimer() => isCancelled = true;

    public void ResetAllBooleans() => isPaused = isCancelled = false;

    public void ResetCurrentPlayingClip() => currentPlayingClipName = null;

    /// <summary>Takes up the caption of the clip under the playhead again, from where it stands.</summary>
    public void ContinueCcFromThePausedState() => HandleClipChange(FindCurrentPlayingClip());

    /// <summary>Keeps the renderer told how far a clip has been spoken. A prompt goes on while the game is paused.</summary>
    public async Task TrackTime(float duration, float elapsed, bool isInvokedFromCode)
    {
        while (elapsed < duration && !isCancelled)
        {
            elapsed +=
                isInvokedFromCode ? Clock.RealDelta
                : isPaused ? 0
                : Clock.Delta;
            srtRenderer.currentDuration = elapsed;
            await Wait.NextFrame;
        }
        if (!isCancelled)
            Log.Info("SRTExtractor: Timer Complete!");
    }

    protected override void OnCreate() => srtRenderer = Owner.Require<SRTRenderer>();

    protected override void OnStart()
    {
        director ??= World.FindByTag(GameTags.MainTimeline)?.Get<TimelinePlayer>() ?? World.Find<TimelinePlayer>();
        if (director is null)
            return;

        PopulateAudioClipsDictionary(director);
        director.Played += ResumeTimer;
        director.Paused += PauseTimer;
        director.Stopped += ResetCurrentPlayingClip;
    }

    protected override void OnUpdate() => HandleTimelinePlayback();

    private void HandleTimelinePlayback()
    {
        if (director is not { IsPlaying: true })
            return;

        // Just after a jump the clip has not begun to sound, and its caption would be taken for finished.
        var found = FindCurrentPlayingClip();
        var isAboutToSound = found is { Cue.IsActive: false, Track.Muted: false } && found.Cue.Covers(director.Time);
        if (!isAboutToSound && HasClipChanged(found?.Cue.Name, found?.Sound))
            HandleClipChange(found);
    }

    protected override void OnDestroy()
    {
        director?.Played -= ResumeTimer;
        director?.Paused -= PauseTimer;
        director?.Stopped -= ResetCurrentPlayingClip;
    }

    protected virtual bool IsTrackBoundToCharacter(ClipTrack track) =>
        track is AudioTrack && track.BoundObject?.Name == characterAudioSource.Owner.Name;

    protected virtual AudioClip? GetAudioClipFromPlayableAsset(TimelineClip cue) => (cue as AudioCue)?.Clip;

    protected virtual bool HasClipChanged(string? name, AudioClip? clip) =>
        name != currentPlayingClipName && clip != currentPlayingAudioClip;

    private void PopulateAudioClipsDictionary(TimelinePlayer timeline)
    {
        narration =
        [
            .. from track in timeline.Tracks.OfType<ClipTrack>()
            where IsTrackBoundToCharacter(track)
            from cue in track.Clips
            let sound = GetAudioClipFromPlayableAsset(cue)
            where sound is not null
            select new Narration(track, cue, sound),
        ];
        FindAndParseFiles();
    }

    private void FindAndParseFiles()
    {
        var clips = narration.DistinctBy(clip => clip.Cue.Name).Count();
        if (subtitleFiles is { } files && clips != files.Count)
        {
            Log.Error(
                $"SRTExtractor: AudioClips length {clips} did not matched with subtitle files length {files.Count}, "
                    + "stopping further execution at PopulateAudioClipsDictionary()"
            );
            return;
        }

        foreach (var file in subtitleFiles ?? [])
            parsedAudioClips[file.Name] = file.Parse();
        ParseStopAndInactivityFile();
    }

    private void ParseStopAndInactivityFile()
    {
        stopButtonParsedSRT ??= stopButtonPromptSRTFile?.Parse();
        inactivityPromptParsedSRT ??= inactivityPromptSRTFile?.Parse();
    }

    private double GetCurrentTimelineTime() => (director?.Time ?? 0) - srtRenderer.handleBufferTimeForCurrentTimeline;

    private static bool IsClipPlaying(double time, double start, double end) => start <= time && time <= end;

    private Narration? FindCurrentPlayingClip()
    {
        var time = GetCurrentTimelineTime();
        foreach (var clip in narration)
            if (IsClipPlaying(time, clip.Cue.Start, clip.Cue.End))
                return clip;
        return null;
    }

    private SRTParser? CaptionOf(Narration spoken) =>
        subtitleFiles is null
            ? CaptionFile.CaptionOf(spoken.Sound)
            : parsedAudioClips.GetValueOrDefault(spoken.Cue.Name);

    private void HandleClipChange(Narration? found)
    {
        Log.Info($"SRTExtractor: Audio clip changed: {found?.Cue.Name}");
        if (found is not null && CaptionOf(found) is { } caption)
        {
            srtRenderer.StartSubtitleFadeIn();
            srtRenderer.StartSubtitleCoroutine(
                caption,
                found.Sound,
                GetCurrentTimelineTime() - found.Cue.Start,
                characterAudioSource,
                isInvokedFromCode: false
            );
        }
        else if (currentPlayingClipName is not null)
        {
            srtRenderer.StartSubtitleFadeOut();
            CancelTimer();
        }
        (currentPlayingClipName, currentPlayingAudioClip) = (found?.Cue.Name, found?.Sound);
    }

    private sealed record Narration(ClipTrack Track, TimelineClip Cue, AudioClip Sound);
}
