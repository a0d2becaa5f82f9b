using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Listens whether each sentence is said alone, and to its end unless the child has just done something, and reads
/// along on the caption band.
/// </summary>
public sealed class SpeechCheck
{
    /// <summary>
    /// How far the band may be behind the voice, and what may be missing of a sentence that fades away.
    /// </summary>
    private const double Blink = 0.15;

    /// <summary>A voice that is silent for longer has not just been taken up again.</summary>
    private const double LongestGap = 0.5;

    /// <summary>Within this time, what the child has done may put an end to what is being said.</summary>
    private const double LongestReaction = 2;

    private readonly List<Speech> speeches = [];
    private readonly HashSet<string> faults = [];
    private CaptionBand? band;
    private double lastPress = double.NegativeInfinity;

    public SpeechCheck(TestHost host)
    {
        AudioMixer.Current.Started += Listen;
        host.Stepped += _ => Follow();
    }

    /// <summary>
    /// Unset for random input, whose muddles may cut a sentence short long after the press that led to them.
    /// </summary>
    public bool MindsEnds { get; init; } = true;

    public IReadOnlyCollection<string> Faults => faults;

    /// <summary>Narration that goes on after a pause starts anew, and is the same speech.</summary>
    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is VoiceClip voice && !speeches.Exists(speech => speech.Clip == voice))
            speeches.Add(new(voice, SceneLoader.Active.Name) { LastHeard = Clock.Time });
    }

    private void Follow()
    {
        if (Keyboard.AnyWentDown || Pointer.Touches.Count > 0)
            lastPress = Clock.RealTime;
        speeches.RemoveAll(speech => speech.Scene != SceneLoader.Active.Name || IsOver(speech));
        if (AudioMixer.Current.Latest(clip => clip is VoiceClip) is not var (latest, time))
            return;
        ReadAlong((VoiceClip)latest, time);
        if (AudioMixer.Current.Latest(clip => clip is VoiceClip && clip != latest) is var (other, _))
            faults.Add($"says \"{latest.Name}\" over \"{other.Name}\"");
    }

    private bool IsOver(Speech speech)
    {
        if (AudioMixer.Current.Latest(clip => clip == speech.Clip) is var (_, time))
        {
            if (time < speech.Time - Blink)
                CheckEnd(speech);
            (speech.Time, speech.LastHeard) = (time, Clock.Time);
            return false;
        }
        if (Clock.Time - speech.LastHeard <= LongestGap)
            return false;
        CheckEnd(speech);
        return true;
    }

    private void CheckEnd(Speech speech)
    {
        var cut = speech.Clip.Caption.FirstOrDefault(sentence =>
            speech.Time > sentence.Start + Blink && speech.Time < sentence.End - Blink
        );
        if (MindsEnds && cut is not null && Clock.RealTime - lastPress > LongestReaction + LongestGap)
            faults.Add($"breaks off \"{cut.Text.Trim()}\" after {speech.Time - cut.Start:0.0} s");
    }

    /// <summary>The pages on which a grown-up signs in and a child is chosen have no band.</summary>
    private void ReadAlong(VoiceClip voice, double time)
    {
        if (!band.IsAlive())
            band = World.Find<CaptionBand>(includeInactive: true);
        if (band is null)
            return;
        var shown = Engine.Drawing.Text.Markup.Strip(band.Text);
        var said = string.Concat(
            from sentence in voice.Caption
            from word in sentence.Words
            where word.Start < time - Blink
            select word.Text
        );
        if (said != "" && !(shown.StartsWith(said) && voice.Name.StartsWith(shown)))
            faults.Add($"shows \"{shown}\" while it says \"{voice.Name}\"");
    }

    private sealed record Speech(VoiceClip Clip, string Scene)
    {
        /// <summary>How much of it has been heard.</summary>
        public double Time { get; set; }

        /// <summary>In game time, which stands still while the game is paused.</summary>
        public double LastHeard { get; set; }
    }
}
