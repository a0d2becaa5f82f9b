namespace Tembra.Art.Theme;

/// <summary>The spacing grid and the standard sizes, in stage pixels.</summary>
public static class Space
{
    public const float Tiny = 4;
    public const float Small = 8;
    public const float Medium = 16;
    public const float Large = 24;
    public const float Wide = 32;
    public const float Huge = 48;

    public const float ControlHeight = 52;
    public const float IconSize = 24;
    public const float ControlRadius = 12;
    public const float CardRadius = 24;

    /// <summary>A radius that makes any box a pill or a circle.</summary>
    public const float Round = 1000;
}
