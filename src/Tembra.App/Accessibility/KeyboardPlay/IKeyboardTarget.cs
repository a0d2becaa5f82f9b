namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// An input component that Enter works in place of a finger. It need offer only the steps it has. What the keys carry
/// gets the hooks of a finger instead.
/// </summary>
public interface IKeyboardTarget
{
    void Press() { }

    void Drag() { }

    void Tap() { }

    void Release() { }
}
