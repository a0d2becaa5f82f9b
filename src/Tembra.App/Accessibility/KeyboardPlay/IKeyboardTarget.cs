namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// An input component that the keyboard works in place of a finger. It need offer only the steps it has.
/// </summary>
public interface IKeyboardTarget
{
    void Press() { }

    void Drag() { }

    void Tap() { }

    void Release() { }
}
