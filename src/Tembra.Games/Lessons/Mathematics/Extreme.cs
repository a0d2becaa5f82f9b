namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A number that is the greatest or the least of all offered, whichever of the others a scene picks.</summary>
public sealed record Extreme(int Right, List<int> Others)
{
    private const int FewestOthers = 3;

    public static Extreme Deal(Dealer dealer, bool isGreatest, int least, int most)
    {
        var right = isGreatest ? dealer.Rising(least + FewestOthers, most) : dealer.Rising(least, most - FewestOthers);
        return new(
            right,
            isGreatest ? dealer.NumbersBesides(right, least, right) : dealer.NumbersBesides(right, right, most)
        );
    }
}
