namespace Tembra.Games.Sets.EvenGroups;

/// <summary>Groups whose things are equally large in every round, so that all can stand in a row in the end.</summary>
public static class EvenGrouping
{
    /// <param name="most">How many the largest group of the game has.</param>
    public static Round WithEvenGroups(this Round round, Thing thing, int most)
    {
        return round with { Right = Drawn(round.Right), Wrong = Drawn(round.Wrong) };

        Choice[] Drawn(IEnumerable<Choice> groups) =>
            [.. groups.Select(group => group with { Picture = Groups.Of(thing, (int)group.Value, roomFor: most) })];
    }
}
