namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// An input component that Enter works in place of a finger. It need offer only the steps it has. What the keys carry
/// gets the hooks of a finger instead.
/// </summary>
public interface IKeyboardTarget
{
    /// <summary>False for a plaything, which must not keep the host from asking again.</summary>
    bool IsPartOfTheTask => true;

    void Press() { }

    void Drag() { }

    void Tap() { }

    void Release() { }
}
