namespace Tembra.Tools.Benchmarks;

/// <summary>Something that the <c>bench</c> command measures.</summary>
public abstract class Benchmark(string name)
{
    public string Name => name;

    public abstract IEnumerable<Figure> Measure();
}

/// <summary>One measurement, with the limits that it is meant to keep.</summary>
public sealed record Figure(string What, double Value, string Unit)
{
    public double? AtMost { get; init; }
    public double? AtLeast { get; init; }

    public bool IsMissed => Value > AtMost || Value < AtLeast;

    public string Goal =>
        AtMost is not null ? $"at most {AtMost} {Unit}"
        : AtLeast is not null ? $"at least {AtLeast} {Unit}"
        : "";
}
