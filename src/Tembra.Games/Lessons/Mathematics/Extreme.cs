namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A number that is the greatest or the least of all offered, whichever of the others a scene picks.</summary>
public sealed record Extreme(int Right, List<int> Others)
{
    private const int FewestOthers = 3;

    /// <param name="gap">The least difference to any of the others.</param>
    public static Extreme Deal(Dealer dealer, bool isGreatest, int least, int most, int gap = 1)
    {
        var right = isGreatest ? dealer.Rising(least + FewestOthers, most) : dealer.Rising(least, most - FewestOthers);
        return new(
            right,
            isGreatest
                ? dealer.NumbersBesides(right, least, right - gap)
                : dealer.NumbersBesides(right, right + gap, most)
        );
    }
}
