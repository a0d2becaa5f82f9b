using Tembra.Art.Speech;

namespace Tembra.App.Hub.Staging;

/// <summary>Lays the segments of a scene one after another on its timeline, each as long as what is said in it.</summary>
public sealed class Storyboard(GameRig rig, CharacterAnimator lips, Language language)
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

/// <summary>A stretch of a storyboard. It is written from its start to its end before the next is begun.</summary>
public sealed class Segment(Storyboard board, double start)
{
    public double Start => start;

    /// <param name="speaker">Who takes the voice; without one, whoever had it keeps it.</param>
    public Segment Say(Line line, SpeakingHost? speaker = null) => After(() => board.Say(line, speaker));

    public Segment Signal(Action call) => After(() => board.Signal(call));

    /// <summary>Starts an effect, without waiting for its end.</summary>
    public Segment Sound(AudioClip clip) => After(() => board.Sound(clip));

    public Segment Wait(double seconds) => After(() => board.Advance(seconds));

    private Segment After(Action write)
    {
        write();
        return this;
    }
}
