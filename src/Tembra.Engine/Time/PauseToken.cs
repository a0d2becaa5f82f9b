namespace Tembra.Engine.Time;

/// <summary>Lets one routine hold another up at the points where that one asks.</summary>
public sealed class PauseToken
{
    public bool IsPaused { get; set; }

    public Wait WaitWhilePaused() => Wait.Until(() => !IsPaused);
}
