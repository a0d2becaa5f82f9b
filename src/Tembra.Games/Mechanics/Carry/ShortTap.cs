namespace Tembra.Games.Mechanics;

/// <summary>Tells a tap from a press that is held, as at the start of a drag.</summary>
public static class ShortTap
{
    private const double Longest = 0.35;

    public static bool Since(double pressTime) => Clock.Time - pressTime < Longest;
}
