namespace Tembra.App.Accessibility.Forms;

/// <summary>Announces the left and right arrows. <see cref="Keyboard.Horizontal"/> says which it was.</summary>
public sealed class NavigationArrow : Component
{
    public static event Action? ChangeNavigation;

    protected override void OnUpdate()
    {
        if (Keyboard.WentDown(Key.Left) || Keyboard.WentDown(Key.Right))
            ChangeNavigation?.Invoke();
    }
}
