namespace Tembra.Games.Sets.AnimalSums;

/// <summary>
/// A place full of animals to count. Their number may as well be put there. Or the child joins the two by a line, or touches
/// one after the other.
/// </summary>
/// <param name="box">The place of their number in the sum.</param>
public sealed class Pen(int box, int count, Bounds area) : Component
{
    /// <summary>Whether they are to be counted now.</summary>
    public Func<bool> When { get; init; } = () => true;

    private static ChallengeController Game => World.Find<ChallengeController>()!;

    /// <summary>Where a number goes that is let go among as many animals. Any other is not judged for that.</summary>
    public static SceneObject? BoxFor(OptionDataContainer number) => BoxFor(number, Pointer.Position);

    protected override void OnStart()
    {
        // One for all pens, so that no touch counts twice.
        if (World.Find<TouchedPairs>() is null)
            Game.Owner.Add(new TouchedPairs(Put));
    }

    private static bool Put(Vector2 thing, Vector2 place) =>
        Game.Options.FirstOrDefault(option => option.interactionObject.Require<HitArea>().Contains(thing)) is { } number
        && BoxFor(number, place) is { } free
        && World.Find<FetchedAnswers>()!.Add(number.interactionObject, free.Position);

    private static SceneObject? BoxFor(OptionDataContainer number, Vector2 place) =>
        World
            .FindAll<Pen>()
            .Where(pen => pen.Takes(number, place))
            .Select(pen => pen.FreeBoxFor(number))
            .FirstOrDefault(free => free is not null);

    private bool Takes(OptionDataContainer number, Vector2 place) =>
        area.Contains(place) && number == Game.Options[count - 1] && When();

    private SceneObject? FreeBoxFor(OptionDataContainer number) =>
        number.targetObjData[box] is { isCorrectTarget: true, isOccupied: false } free ? free.targetObject : null;
}

public static class Pens
{
    /// <summary>
    /// How many there are in all may be put anywhere among them, or between the groups, once nothing else is to be found.
    /// </summary>
    public static void TakesTotal(this StagedRound round, Bounds area, Func<bool> when)
    {
        var groups = round.Lesson.Quantities;
        round.Group.Add(new Pen(groups.Count, groups.Sum(group => group.Count), area) { When = when });
    }
}
