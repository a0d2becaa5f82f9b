namespace Tembra.Tools.Composing;

/// <summary>A loop of music. Every pattern has one token to an eighth note: <c>-</c> holds, <c>.</c> rests.</summary>
/// <param name="Tempo">Quarter notes a minute.</param>
/// <param name="Chords">One to a bar, such as <c>C Am F G</c>.</param>
public sealed record Tune(string Name, int Tempo, string Chords, params Player[] Players)
{
    public int EighthsPerBar { get; init; } = 8;

    /// <summary>How late every second eighth comes, as a share of an eighth.</summary>
    public double Swing { get; init; }

    public string[] Bars => Chords.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    public int Eighths => Bars.Length * EighthsPerBar;
    public double Seconds => Eighths / 2.0 * 60 / Tempo;
}
