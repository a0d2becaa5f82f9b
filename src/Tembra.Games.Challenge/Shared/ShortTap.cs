namespace Tembra.Games.Challenge.Shared;

/// <summary>Tells a tap from a press that is held, as at the start of a drag.</summary>
internal static class ShortTap
{
    private const double Longest = 0.35;

    public static bool Since(double pressTime) => Clock.Time - pressTime < Longest;
}
