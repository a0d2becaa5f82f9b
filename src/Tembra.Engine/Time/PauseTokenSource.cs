namespace Tembra.Engine.Time;

/// <summary>Lets routines hold another up at the points where that one asks.</summary>
public sealed class PauseTokenSource
{
    private readonly HashSet<Hold> holds = [];
    private bool isSwitchedOn;

    /// <summary>Setting it works a switch of its own: it lifts nobody's hold.</summary>
    public bool IsPaused
    {
        get => isSwitchedOn || holds.Count > 0;
        set => isSwitchedOn = value;
    }

    public Wait WaitWhilePausedAsync() => Wait.Until(() => !IsPaused);

    /// <summary>Pauses until the result is disposed of, whatever others do meanwhile.</summary>
    public IDisposable Pause() => new Hold(this);

    private sealed class Hold : IDisposable
    {
        private readonly PauseTokenSource source;

        public Hold(PauseTokenSource source) => (this.source = source).holds.Add(this);

        public void Dispose() => source.holds.Remove(this);
    }
}
