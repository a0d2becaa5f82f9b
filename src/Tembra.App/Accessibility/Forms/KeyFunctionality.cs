namespace Tembra.App.Accessibility.Forms;

/// <summary>Announces Space, and Delete or Backspace, for screens that tell Space from Enter.</summary>
public sealed class KeyFunctionality : Component
{
    public static event Action? spaceBarSelection;
    public static event Action? deleteBackSelection;

    protected override void OnUpdate()
    {
        if (Keyboard.WentDown(Key.Space))
            spaceBarSelection?.Invoke();
        if (Keyboard.BackWentDown)
            deleteBackSelection?.Invoke();
    }
}
