using Tembra.Art.Speech;

namespace Tembra.App.Hub.Staging;

/// <summary>
/// Lays the segments of a scene one after another on its timeline, each as long as what is said in it.
/// </summary>
public sealed class HubScript(GameRig rig, CharacterAnimator lips, Language language)
{
    /// <summary>Keeps a segment's last signal from firing with the next one's first.</summary>
    private const double Gap = 0.5;

    private const double Breath = 0.25;

    private double end = -Gap;

    public Segment Begin() => new(this, end += Gap);

    internal void Advance(double seconds) => end += seconds;

    internal void Signal(Action call) => rig.Signals.Add(end, call);

    internal void Sound(AudioClip clip) => rig.SfxTrack.Add(end, clip);

    internal void Say(Line line, SpeakingHost? speaker)
    {
        if (speaker is not null)
            Signal(() => lips.ChangeMouthSprite(speaker.figure.Mouth));
        end = rig.VoiceTrack.Add(end, Voice.Clip(line, language)).End + Breath;
    }
}

/// <summary>A stretch of a script. It is written from its start to its end before the next is begun.</summary>
public sealed class Segment(HubScript script, double start)
{
    public double Start => start;

    /// <param name="speaker">Who takes the voice; without one, whoever had it keeps it.</param>
    public Segment Say(Line line, SpeakingHost? speaker = null) => After(() => script.Say(line, speaker));

    public Segment Signal(Action call) => After(() => script.Signal(call));

    /// <summary>Starts an effect, without waiting for its end.</summary>
    public Segment Sound(AudioClip clip) => After(() => script.Sound(clip));

    public Segment Wait(double seconds) => After(() => script.Advance(seconds));

    private Segment After(Action write)
    {
        write();
        return this;
    }
}
