namespace Tembra.App.Hub.Staging;

/// <summary>A thing in the hub that answers a tap, or Enter while it has the focus.</summary>
public class Touchable : Component, IKeyboardTarget
{
    public Action? Touched { get; set; }

    /// <summary>While it is off, fingers and the focus pass over it.</summary>
    public bool IsOn
    {
        get => Owner.Require<Collider>().Enabled;
        set => Owner.Require<Collider>().Enabled = value;
    }

    public void Trigger(string move) => Owner.Require<Animator>().SetTrigger(move);

    public void Tap()
    {
        if (IsOn)
            Touched?.Invoke();
    }

    protected override void OnTap() => Tap();
}

public static class Touchables
{
    public static void Switch(this IEnumerable<Touchable> things, bool on)
    {
        foreach (var thing in things)
            thing.IsOn = on;
    }

    /// <summary>Switches one thing off and all the others on.</summary>
    public static void TurnOnRestOfObject(this IEnumerable<Touchable> things, Touchable touched)
    {
        foreach (var thing in things)
            thing.IsOn = thing != touched;
    }
}
