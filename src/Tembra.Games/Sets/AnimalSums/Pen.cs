namespace Tembra.Games.Sets.AnimalSums;

/// <summary>
/// A place full of animals to count. Their number may as well be put there, or found by a line that leads to it from here.
/// </summary>
/// <param name="box">The place of their number in the sum.</param>
public sealed class Pen(int box) : Component
{
    /// <summary>Where a number goes that is let go among as many animals. Any other is not judged for that.</summary>
    public static SceneObject? BoxFor(OptionDataContainer number) =>
        World
            .FindAll<Pen>()
            .Where(pen => pen.Owner.IsPulledOnto())
            .Select(pen => pen.FreeBoxFor(number))
            .FirstOrDefault(place => place is not null);

    protected override void OnUpdate()
    {
        if (
            Pointer.WentUp
            && StaticGameValues.CanClickGameOptions
            && Owner.Picture().Bounds.Contains(Pointer.PressedAt)
            && Pointer.ObjectAt(Pointer.StagePosition) is { } tile
            && World.Find<AnimalSumController>()!.Options.FirstOrDefault(option => option.interactionObject == tile)
                is { } number
            && FreeBoxFor(number) is { } place
        )
            FetchedAnswers.Fetch(tile, place.Position);
    }

    private SceneObject? FreeBoxFor(OptionDataContainer number) =>
        number.targetObjData[box] is { isCorrectTarget: true, isOccupied: false } place ? place.targetObject : null;
}
