namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child puts two groups together that make more than ten.</summary>
/// <param name="sums">For a game that needs just these, one for each round.</param>
public sealed class AddingToTwenty(int level, Thing? subject = null, IReadOnlyList<(int, int)>? sums = null)
    : Adding(level, subject)
{
    public override int Months => ByLevel(69, 70, 70, 71);
    public override IReadOnlyList<Lesson> After => [new Adding(level: 4), new TeenNumbers(level: 3)];

    private const int LeastSum = 11;

    protected override int Most => ByLevel(14, 16, 18, 20);

    protected override (int First, int Second) Parts(Dealer dealer)
    {
        if (sums is not null)
            return sums[dealer.Index];
        var sum = dealer.Rising(LeastSum, Most);
        var first = dealer.Between((sum + 1) / 2, sum - 1);
        return (first, sum - first);
    }
}
