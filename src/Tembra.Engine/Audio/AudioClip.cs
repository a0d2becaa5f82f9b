namespace Tembra.Engine.Audio;

/// <summary>A mono sound. Its length is known at once; its samples are made only when somebody listens.</summary>
public class AudioClip
{
    private static readonly Dictionary<string, string> NoTags = [];

    private AudioClip(string name, SampleSource samples) => (Name, Samples) = (name, samples);

    /// <summary>The sound of another clip, for a subclass that knows more about it.</summary>
    protected AudioClip(AudioClip sound, bool leads)
        : this(sound.Name, sound.Samples) => Leads = leads;

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length => Samples.Count / (float)AudioMixer.SampleRate;

    public int SampleCount => Samples.Count;

    /// <summary>Other sounds step back for it, since the child has to understand it.</summary>
    public bool Leads { get; }

    /// <summary>The comments of the file that the clip came from.</summary>
    public IReadOnlyDictionary<string, string> Tags { get; private init; } = NoTags;

    internal SampleSource Samples { get; }

    /// <summary>
    /// An Ogg Opus asset, or null when it is missing. A damaged file is logged and counts as missing.
    /// </summary>
    public static AudioClip? Load(string assetPath)
    {
        if (Assets.ReadBytes(assetPath) is not { } bytes)
            return null;

        try
        {
            return FromOpus(Path.GetFileNameWithoutExtension(assetPath), bytes);
        }
        catch (InvalidDataException damage)
        {
            Log.Error($"The sound {assetPath} is damaged: {damage.Message}");
            return null;
        }
    }

    /// <exception cref="InvalidDataException">The bytes are not a whole Ogg Opus file.</exception>
    public static AudioClip FromOpus(string name, byte[] bytes)
    {
        var file = OpusFile.Read(bytes);
        return new(name, new OpusSamples(file)) { Tags = file.Tags };
    }

    /// <summary>
    /// A clip whose samples <paramref name="render"/> writes into a silent buffer when they are needed.
    /// </summary>
    public static AudioClip Synthesised(string name, double seconds, Action<float[]> render) =>
        new(name, new SynthesisedSamples(AudioMixer.ToSamples(seconds), render));

    public static AudioClip Silence(string name, double seconds) =>
        new(name, new JoinedSamples([], AudioMixer.ToSamples(seconds)));

    /// <summary>The clips one after another, with a silent gap between them.</summary>
    public static AudioClip Joined(string name, IReadOnlyList<AudioClip> clips, double gapSeconds = 0)
    {
        var parts = new (int Start, SampleSource Samples)[clips.Count];
        var end = 0;
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i] = (i == 0 ? 0 : end + AudioMixer.ToSamples(gapSeconds), clips[i].Samples);
            end = parts[i].Start + clips[i].SampleCount;
        }
        return new(name, new JoinedSamples(parts, end));
    }

    /// <summary>The same sound as part of a question: one that the child has to recognise.</summary>
    public AudioClip ToRecognise() => new(this, leads: true);

    /// <summary>Copies samples from <paramref name="start"/> on. What lies outside the clip is silence.</summary>
    public void Read(int start, Span<float> into) => Samples.Read(start, into);

    /// <summary>How loud the clip is at a time, from 0 to 1. For a recorded clip this decodes nothing.</summary>
    public float LoudnessAt(double seconds) => Samples.LoudnessAt(AudioMixer.ToSamples(seconds));

    public override string ToString() => Name;
}
