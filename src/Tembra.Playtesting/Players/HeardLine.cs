namespace Tembra.Playtesting.Players;

/// <summary>A spoken line, and what else was heard while it was spoken.</summary>
public sealed class HeardLine(string words)
{
    private readonly Dictionary<string, double> others = [];

    public string Words => words;

    public double Energy { get; private set; }

    /// <summary>By how much the voice is louder than all the rest.</summary>
    public double Decibels => 10 * Math.Log10(Energy / others.Values.Sum());

    /// <summary>What covers the line most.</summary>
    public string Loudest => others.Count == 0 ? "" : others.MaxBy(other => other.Value).Key;

    internal void Add(double energy, IEnumerable<(string Name, double Energy)> rest)
    {
        Energy += energy;
        foreach (var (name, part) in rest)
            others[name] = others.GetValueOrDefault(name) + part;
    }
}
