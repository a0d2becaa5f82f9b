/*
 * Judges text one character at a time, not as a whole, so "1-2" passes as an integer.
 */
namespace Tembra.Engine.UI;

/// <summary>What a text field is for, which decides the letters that it takes.</summary>
public enum ContentType
{
    Standard,
    Name,
    EmailAddress,
    Password,
    IntegerNumber,
    DecimalNumber,
    Pin,
}

internal static class ContentTypes
{
    /// <summary>
    /// Control characters are refused for every type; Standard, Name and Password take all others,
    /// and DecimalNumber takes '.' but no comma.
    /// </summary>
    public static bool Accepts(this ContentType type, char letter) =>
        !char.IsControl(letter)
        && type switch
        {
            ContentType.EmailAddress => !char.IsWhiteSpace(letter),
            ContentType.Pin => char.IsAsciiDigit(letter),
            ContentType.IntegerNumber => char.IsAsciiDigit(letter) || letter == '-',
            ContentType.DecimalNumber => char.IsAsciiDigit(letter) || letter is '-' or '.',
            _ => true,
        };
}
