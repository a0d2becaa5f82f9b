/*
 * One switch maps a numeric key code to a display name, computing the letters, digits and function
 * keys and listing the rest.
 */
namespace Tembra.App.Spares;

/// <summary>Readable names for the key codes of the USB keyboard usage page.</summary>
public static class GCKeyCodeMapper
{
    /// <summary>
    /// Codes 4 to 29 give A to Z. Code 30 gives 1 and 39 gives 0, since 10 % 10 is 0. Code 58 gives
    /// F1 and 69 gives F12.
    /// </summary>
    public static string GetKeyName(long keyCode) =>
        keyCode switch
        {
            >= 4 and <= 29 => $"{(char)('A' + keyCode - 4)}",
            >= 30 and <= 39 => $"{(keyCode - 29) % 10}",
            40 => "Return",
            41 => "Escape",
            42 => "Delete",
            43 => "Tab",
            44 => "Space",
            57 => "Caps Lock",
            >= 58 and <= 69 => $"F{keyCode - 57}",
            79 => "Right Arrow",
            80 => "Left Arrow",
            81 => "Down Arrow",
            82 => "Up Arrow",
            224 => "Left Control",
            225 => "Left Shift",
            226 => "Left Alt",
            227 => "Left GUI",
            228 => "Right Control",
            229 => "Right Shift",
            230 => "Right Alt",
            231 => "Right GUI",
            _ => $"Unknown ({keyCode})",
        };
}
