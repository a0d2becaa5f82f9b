namespace Tembra.App.Spares;

/// <summary>
/// Runs one replaceable action at the up and down arrows. <see cref="Keyboard.Vertical"/> says which it was.
/// </summary>
public sealed class UpDownArrowManager : Component
{
    public Action? navigation;

    protected override void OnUpdate()
    {
        if (Keyboard.WentDown(Key.Up) || Keyboard.WentDown(Key.Down))
            navigation?.Invoke();
    }
}
