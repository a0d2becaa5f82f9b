namespace Tembra.Engine.Timeline;

public sealed record Signal(double Time, Action Call, string Name);

/// <summary>Calls at points in time. Those at the same time fire in the order in which they were added.</summary>
public sealed class SignalTrack : Track
{
    private readonly List<Signal> signals = [];

    public IReadOnlyList<Signal> Signals => signals;

    public override double End => signals.Count == 0 ? 0 : signals.Max(signal => signal.Time);

    public SignalTrack Add(double time, Action call, string? name = null)
    {
        signals.Add(new Signal(time, call, name ?? call.Method.Name));
        return this;
    }
}
