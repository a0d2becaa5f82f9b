namespace Tembra.App.Framework.Narration;

/// <summary>Plays, pauses and jumps the one timeline of a game, and knows when the host's voice is on it.</summary>
public class TimeLineManager : Component
{
    private const string VoiceObjectPrefix = "Character";

    /// <summary>A shorter clip is no speech, and moves no mouth.</summary>
    private const float ShortestSpeech = 0.2f;

    public required TimelinePlayer playableDirector;

    /// <summary>The game stands still for the child. A pause made on the player itself does not set this.</summary>
    public bool isTimelinePaused;

    /// <summary>The game time at which it last came to stand still.</summary>
    public double PausedSince { get; private set; }

    /// <summary>
    /// Seconds for which the game has stood still for a child who does nothing. One who holds something is busy.
    /// </summary>
    public double IdleTime =>
        isTimelinePaused && Pointer.Target is not { IsInHand: true }
            ? Clock.Time - Math.Max(PausedSince, StaticGameValues.LastTouchTime)
            : 0;

    /// <summary>How often play has left one section for another.</summary>
    public int Jumps { get; private set; }

    /// <summary>The clips of the host's voice track.</summary>
    private readonly List<TimelineClip> GameClipData = [];

    protected override void OnEnable() => Pointer.Changing += NoteTouch;

    protected override void OnStart() => BuildTrackAudioClipData();

    protected override void OnDisable() => Pointer.Changing -= NoteTouch;

    public void Play()
    {
        isTimelinePaused = false;
        playableDirector.Play();
    }

    public void Pause()
    {
        if (!isTimelinePaused)
            PausedSince = Clock.Time;
        isTimelinePaused = true;
        playableDirector.Pause();
    }

    public void Resume() => Play();

    /// <summary>Leaves what is playing, and plays on from the given time.</summary>
    public void PauseAndJumpToTime(double time)
    {
        Pause();
        Jumps++;
        playableDirector.JumpTo(time);
        Play();
    }

    public void JumpToSpecificTime(double time)
    {
        Jumps++;
        playableDirector.JumpTo(time);
        Resume();
        GameLog.Write("Timeline Resumed");
    }

    public void BuildTrackAudioClipData()
    {
        if (playableDirector.Tracks.ElementAtOrDefault(GetCharacterAudioSourceAudioTrack()) is AudioTrack voice)
            GameClipData.AddRange(voice.Clips);
    }

    /// <summary>The index of the host's voice track, or -1. The first track is never the voice.</summary>
    public int GetCharacterAudioSourceAudioTrack()
    {
        var tracks = playableDirector.Tracks;
        for (int index = 1; index < tracks.Count; index++)
            if (
                !tracks[index].Muted
                && tracks[index].BoundObject?.Name.StartsWith(VoiceObjectPrefix, StringComparison.Ordinal) == true
            )
                return index;
        return -1;
    }

    /// <summary>Whether the playhead lies on the host's speech.</summary>
    public bool CheckIsDirectorOnAudioClip()
    {
        double time = playableDirector.Time;
        foreach (var clip in GameClipData)
            if (clip.Start <= time && time <= clip.End)
                return clip.Duration >= ShortestSpeech;
        return false;
    }

    /// <summary>
    /// Whatever is carried, or can be reached by the keys too, is part of the task, whether or not it answers just now.
    /// </summary>
    private static void NoteTouch()
    {
        var thing = Pointer.Target ?? Pointer.ObjectAt(Pointer.StagePosition);
        if (thing is { IsInHand: true } || thing?.Get<IKeyboardTarget>() is { IsPartOfTheTask: true })
            StaticGameValues.StampTouch();
    }
}
