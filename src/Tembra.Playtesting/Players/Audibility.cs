using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Measures how far each spoken line stands above all other sound: the energy of the voice while it speaks against that
/// of everything else at the same time.
/// </summary>
public sealed class Audibility
{
    /// <summary>
    /// How many decibels a line needs to be understood, and to be followed by the youngest in a classroom.
    /// </summary>
    private static readonly (double Decibels, double ShareOfLines)[] Goals = [(8, 0.99), (15, 0.95)];

    /// <summary>At less energy the voice draws breath.</summary>
    private const double Breath = 1e-4;

    private readonly float[] samples;
    private readonly List<HeardLine> lines = [];
    private Dictionary<(AudioSource, AudioClip), HeardLine> speaking = [];

    public Audibility(TestHost host)
    {
        samples = new float[AudioMixer.ToSamples(host.FrameTime)];
        host.Stepped += _ => Listen();
    }

    public IEnumerable<HeardLine> Lines => lines.Where(line => line.Energy > 0);

    /// <summary>Where too few lines stand as far above the rest as a child needs, or none is heard.</summary>
    public static IEnumerable<string> FaultsOf(IReadOnlyCollection<HeardLine> lines) =>
        from goal in Goals
        let share = lines.Count(line => line.Decibels >= goal.Decibels) / (double)lines.Count
        where !(share >= goal.ShareOfLines)
        select $"{share:0.0%} of the lines stand {goal.Decibels} dB above all other sound, instead of {goal.ShareOfLines:0%}";

    /// <summary>Takes in what sounds until the next frame.</summary>
    private void Listen()
    {
        var sounds = AudioMixer.Current.Heard.Select(one => (one.Source, one.Clip, Energy: EnergyOf(one))).ToList();
        var before = speaking;
        speaking = [];
        foreach (var voice in sounds)
        {
            if (voice.Clip is not VoiceClip)
                continue;
            var key = (voice.Source, voice.Clip);
            if (!before.TryGetValue(key, out var line))
                lines.Add(line = new HeardLine(voice.Clip.Name));
            speaking[key] = line;
            if (voice.Energy > Breath)
                line.Add(voice.Energy, sounds.Where(one => one != voice).Select(one => (one.Clip.Name, one.Energy)));
        }
    }

    private double EnergyOf((AudioSource, AudioClip Clip, double Time, float Gain) sound)
    {
        sound.Clip.Read(AudioMixer.ToSamples(sound.Time), samples);
        return sound.Gain * sound.Gain * samples.Sum(sample => (double)sample * sample) / samples.Length;
    }
}
