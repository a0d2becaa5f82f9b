namespace Tembra.Art.Sound;

/// <summary>The colour of a tone: its partials, and how it swells and dies away.</summary>
/// <param name="Attack">Seconds to full level.</param>
/// <param name="Decay">How steeply it fades over its length; 0 holds the level to the end.</param>
/// <param name="Partials">Each partial's frequency and level, relative to the note's.</param>
internal sealed record Timbre(double Attack, double Decay, params (double Ratio, double Level)[] Partials)
{
    public static readonly Timbre Pure = new(0.004, 4, (1, 1));
    public static readonly Timbre Flute = new(0.03, 0.5, (1, 1), (2, 0.15), (3, 0.05));
    public static readonly Timbre Marimba = new(0.002, 6, (1, 1), (4, 0.22), (9.2, 0.04));
    public static readonly Timbre Chime = new(0.002, 5, (1, 1), (2, 0.25), (3, 0.1), (5.4, 0.04));
    public static readonly Timbre Bell = new(0.002, 5, (1, 1), (2.0, 0.5), (2.76, 0.35), (4.07, 0.18), (5.43, 0.1));
    public static readonly Timbre Wood = new(0.001, 9, (1, 1), (2.57, 0.45), (4.4, 0.2));
    public static readonly Timbre Beeper = new(0.005, 0, (1, 1), (3, 0.25), (5, 0.08));
    public static readonly Timbre Brass = new(0.025, 0.6, Harmonics(1, 0.7, 0.5, 0.35, 0.22, 0.14, 0.08, 0.04));
    public static readonly Timbre Buzz = new(0.04, 0, Harmonics(1, 0.8, 0.6, 0.5, 0.4, 0.35, 0.3, 0.2, 0.15, 0.1));
    public static readonly Timbre Nasal = new(0.015, 1, Harmonics(0.3, 0.4, 0.8, 1, 0.9, 0.5, 0.3, 0.35, 0.2, 0.1));

    private static (double, double)[] Harmonics(params double[] levels) =>
        [.. levels.Select((level, i) => (i + 1.0, level))];
}
