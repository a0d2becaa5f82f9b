namespace Tembra.Games.Mechanics;

/// <summary>
/// Things that tell something when they are tapped. A finger may as well slide over them, and once it is lifted they tell it
/// one after the other. Each takes one tap, and then no other touch.
/// </summary>
public sealed class PassedOver<T>
    where T : Component, IKeyboardTarget
{
    /// <summary>Since the finger came down.</summary>
    private readonly List<T> passed = [];
    private readonly Queue<T> waiting = [];

    /// <summary>To be told in each frame in which they can be tapped.</summary>
    public void Follow(bool isQuiet)
    {
        if (Pointer.WentDown)
            passed.Clear();
        if (
            (Pointer.IsDown || Pointer.WentUp)
            && Pointer.ObjectAt(Pointer.StagePosition)?.Get<T>() is { } thing
            && !passed.Contains(thing)
        )
            passed.Add(thing);
        if (Pointer.WentUp)
            passed.ForEach(waiting.Enqueue);
        else if (isQuiet && waiting.TryDequeue(out var next) && next.Owner.Require<Collider>().Enabled)
            next.Tap();
    }
}
