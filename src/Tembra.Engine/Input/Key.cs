/*
 * Defines the vocabulary that the input queue and keyboard state share: keys, combinable modifier
 * flags, and strokes carrying a key or typed text.
 */
namespace Tembra.Engine.Input;

// csharpier-ignore
public enum Key
{
    /// <summary>
    /// Must stay first: as zero it is what the unassigned typing field in KeyboardState starts
    /// from.
    /// </summary>
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    Keypad0, Keypad1, Keypad2, Keypad3, Keypad4, Keypad5, Keypad6, Keypad7, Keypad8, Keypad9,
    KeypadEnter, KeypadPlus, KeypadMinus,
    Left, Right, Up, Down, Home, End, PageUp, PageDown,
    Space, Enter, Tab, Escape, Backspace, Delete, Insert, Minus, Equal, Comma, Period, Slash,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt, LeftCommand, RightCommand, CapsLock,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <summary>
/// Each flag has its own bit, so held ones join with |: Shift and Alt give 1 | 4 = 5.
/// </summary>
[Flags]
public enum Modifiers
{
    None = 0,
    Shift = 1,
    Control = 2,
    Alt = 4,
    Command = 8,
}

/// <summary>A key going down or repeating, or (with <see cref="Key.None"/>) the text that typing produced.</summary>
public readonly record struct KeyStroke(Key Key, Modifiers Modifiers, bool IsRepeat = false, string Text = "");
