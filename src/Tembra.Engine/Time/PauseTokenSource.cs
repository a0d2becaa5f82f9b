namespace Tembra.Engine.Time;

/// <summary>Lets one routine hold another up at the points where that one asks.</summary>
public sealed class PauseTokenSource
{
    public bool IsPaused { get; set; }

    public Wait WaitWhilePausedAsync() => Wait.Until(() => !IsPaused);
}
