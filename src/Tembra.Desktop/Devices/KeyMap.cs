/*
 * Translates an SDL key code into the engine's Key with a single switch that keeps no state. Runs
 * of keys are computed by offset, the others are matched one by one, and a code without an entry
 * becomes Key.None.
 */
namespace Tembra.Desktop.Devices;

/// <summary>The engine's name for each key, by the label that the user's layout gives it.</summary>
internal static class KeyMap
{
    /// <summary>
    /// Each range counts from its first key, so C, two after A, becomes Key.A + 2. This holds only
    /// while the members of Key stand in the same unbroken order. Keypad 0 has its own entry
    /// because SDL numbers it after keypad 9. Both Enter keys give Key.Enter, so they can't be told
    /// apart later.
    /// </summary>
    public static Key Of(SDL_Keycode code) =>
        (uint)code switch
        {
            >= SDLK_A and <= SDLK_Z => Key.A + (int)((uint)code - SDLK_A),
            >= SDLK_0 and <= SDLK_9 => Key.Digit0 + (int)((uint)code - SDLK_0),
            >= SDLK_KP_1 and <= SDLK_KP_9 => Key.Keypad1 + (int)((uint)code - SDLK_KP_1),
            >= SDLK_F1 and <= SDLK_F12 => Key.F1 + (int)((uint)code - SDLK_F1),
            SDLK_KP_0 => Key.Keypad0,
            SDLK_KP_ENTER => Key.Enter,
            SDLK_KP_PLUS => Key.KeypadPlus,
            SDLK_KP_MINUS => Key.KeypadMinus,
            SDLK_LEFT => Key.Left,
            SDLK_RIGHT => Key.Right,
            SDLK_UP => Key.Up,
            SDLK_DOWN => Key.Down,
            SDLK_HOME => Key.Home,
            SDLK_END => Key.End,
            SDLK_PAGEUP => Key.PageUp,
            SDLK_PAGEDOWN => Key.PageDown,
            SDLK_SPACE => Key.Space,
            SDLK_RETURN => Key.Enter,
            SDLK_TAB => Key.Tab,
            SDLK_ESCAPE => Key.Escape,
            SDLK_BACKSPACE => Key.Backspace,
            SDLK_DELETE => Key.Delete,
            SDLK_INSERT => Key.Insert,
            SDLK_MINUS => Key.Minus,
            SDLK_EQUALS => Key.Equal,
            SDLK_COMMA => Key.Comma,
            SDLK_PERIOD => Key.Period,
            SDLK_SLASH => Key.Slash,
            SDLK_LSHIFT => Key.LeftShift,
            SDLK_RSHIFT => Key.RightShift,
            SDLK_LCTRL => Key.LeftControl,
            SDLK_RCTRL => Key.RightControl,
            SDLK_LALT => Key.LeftAlt,
            SDLK_RALT => Key.RightAlt,
            SDLK_LGUI => Key.LeftCommand,
            SDLK_RGUI => Key.RightCommand,
            SDLK_CAPSLOCK => Key.CapsLock,
            _ => Key.None,
        };
}
