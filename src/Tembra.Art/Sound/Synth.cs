using System.Runtime.CompilerServices;

namespace Tembra.Art.Sound;

/// <summary>Writes tones and noise into a sound effect. Times are in seconds, pitches in hertz.</summary>
internal sealed class Synth(float[] samples)
{
    private const double Rate = AudioMixer.SampleRate;
    private const double Release = 0.02;
    private const double Peak = 0.6;

    /// <summary>The root mean square of an effect's loudest moment: a little under that of speech.</summary>
    private const double Level = 0.17;
    private const int Moment = AudioMixer.SampleRate / 20;

    private readonly Random random = new(samples.Length);

    /// <summary>An effect, named after the property that holds it and brought to the common level.</summary>
    public static AudioClip Effect(
        double seconds,
        Action<Synth> play,
        double level = 1,
        [CallerMemberName] string name = ""
    ) =>
        AudioClip.Synthesised(
            name,
            seconds,
            samples =>
            {
                play(new Synth(samples));
                Normalise(samples, level);
            }
        );

    /// <summary>The pitch of a note, counted in semitones from middle C.</summary>
    public static double Note(int semitones) => 261.626 * Math.Pow(2, semitones / 12.0);

    public double Between(double least, double most) => double.Lerp(least, most, random.NextDouble());

    /// <summary>A tone that glides from one pitch to another, and may wobble as it goes.</summary>
    public Synth Tone(
        Timbre timbre,
        double at,
        double length,
        double pitch,
        double? to = null,
        double level = 1,
        (double Rate, double Depth) wobble = default
    )
    {
        var phase = 0.0;
        return Add(
            at,
            length,
            timbre.Attack,
            timbre.Decay,
            level,
            time =>
            {
                var frequency = pitch * Math.Pow((to ?? pitch) / pitch, time / length);
                phase += Math.Tau * frequency * (1 + wobble.Depth * Math.Sin(Math.Tau * wobble.Rate * time)) / Rate;
                var value = 0.0;
                foreach (var (ratio, strength) in timbre.Partials)
                    if (ratio * frequency < Rate / 2)
                        value += strength * Math.Sin(phase * ratio);
                return value;
            }
        );
    }

    /// <summary>
    /// Notes one after another, <paramref name="step"/> apart, each ringing for <paramref name="length"/>.
    /// </summary>
    public Synth Notes(Timbre timbre, double step, double length, int[] notes, double at = 0, double level = 1) =>
        Times(notes.Length, step, (i, time) => Tone(timbre, at + time, length, Note(notes[i]), level: level));

    /// <summary>A band of noise that glides from one pitch to another.</summary>
    public Synth Noise(
        double at,
        double length,
        double pitch,
        double? to = null,
        double level = 1,
        double attack = 0.003,
        double decay = 4
    )
    {
        const double Damping = 0.9;
        double low = 0,
            band = 0;
        return Add(
            at,
            length,
            attack,
            decay,
            level,
            time =>
            {
                var tuning = 2 * Math.Sin(Math.PI * pitch * Math.Pow((to ?? pitch) / pitch, time / length) / Rate);
                low += tuning * band;
                band += tuning * (Between(-1, 1) - low - Damping * band);
                return band / Math.Sqrt(tuning);
            }
        );
    }

    /// <summary>Plays something a number of times, giving it its turn and its time.</summary>
    public Synth Times(int count, double step, Action<int, double> play)
    {
        for (var i = 0; i < count; i++)
            play(i, i * step);
        return this;
    }

    private static void Normalise(float[] samples, double level)
    {
        var loudest = samples.Chunk(Moment).Max(moment => Math.Sqrt(moment.Sum(sample => sample * sample) / Moment));
        var gain = (float)(level * Math.Min(Level / loudest, Peak / samples.Max(Math.Abs)));
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= gain;
    }

    private Synth Add(double at, double length, double attack, double decay, double level, Func<double, double> wave)
    {
        var first = AudioMixer.ToSamples(at);
        var count = Math.Min(AudioMixer.ToSamples(length), samples.Length - first);
        for (var i = 0; i < count; i++)
        {
            var time = i / Rate;
            var edges = Math.Min(time / attack, 1) * Math.Min((count - i) / Rate / Release, 1);
            samples[first + i] += (float)(level * edges * Math.Exp(-decay * time / length) * wave(time));
        }
        return this;
    }
}
