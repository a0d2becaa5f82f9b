namespace Tembra.Games.Kit.Scripts;

/// <summary>The place at which the timeline is being written.</summary>
internal sealed class Pen(GameRig rig, Language language)
{
    public GameRig Rig => rig;
    public Language Language => language;
    public double Time { get; set; }
    public string Section { get; set; } = "timeline";

    /// <summary>When each thing that has set out is where it goes.</summary>
    public List<double> Arrivals { get; } = [];

    /// <summary>When all are there who join the others.</summary>
    public double Gathered { get; set; }

    /// <summary>What was said last, and from when on.</summary>
    public IReadOnlyList<CaptionPhrase> Said { get; private set; } = [];
    public double SaidAt { get; private set; }

    public void Say(VoiceClip clip, double breath)
    {
        (Said, SaidAt) = (clip.Caption, Time);
        Time = rig.VoiceTrack.Add(Time, clip).End + breath;
    }

    public void Signal(Action call, string name) => rig.Signals.Add(Time, call, $"{Section}: {name}");
}
