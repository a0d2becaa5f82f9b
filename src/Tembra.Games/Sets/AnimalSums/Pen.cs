namespace Tembra.Games.Sets.AnimalSums;

/// <summary>A place full of animals to count. Their number may as well be put there.</summary>
/// <param name="box">The place of their number in the sum.</param>
public sealed class Pen(int box) : Component
{
    /// <summary>Where a number goes that is let go among as many animals. Any other is not judged for that.</summary>
    public static SceneObject? BoxFor(OptionDataContainer number) =>
        World
            .FindAll<Pen>()
            .Where(pen => pen.Owner.IsPulledOnto())
            .Select(pen => number.targetObjData[pen.Box])
            .FirstOrDefault(box => box is { isCorrectTarget: true, isOccupied: false })
            ?.targetObject;

    private int Box => box;
}
