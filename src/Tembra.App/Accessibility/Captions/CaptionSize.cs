namespace Tembra.App.Accessibility.Captions;

/// <summary>
/// The codes for the size of caption text, as a child's record stores them. Any other code means medium.
/// </summary>
public static class CaptionSize
{
    public const int Big = 1;
    public const int Medium = 2;
    public const int Small = 3;

    public static float FontSizeOf(int code) =>
        code switch
        {
            Big => 80,
            Small => 60,
            _ => 70,
        };
}
