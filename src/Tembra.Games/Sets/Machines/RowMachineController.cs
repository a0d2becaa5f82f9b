/*
 * Pairs each of the three window renderers with its own sprites, one for each challenge, and hands
 * them over through Windows in the order left, right, middle.
 */
namespace Tembra.Games.Sets.Machines;

/// <summary>A machine with three windows side by side.</summary>
public abstract class RowMachineController : MachineController
{
    // By challenge.
    public required Sprite[] leftMachineSprites,
        middleMachineSprites,
        rightMachineSprites;
    public required SpriteRenderer leftMachineObject,
        middleMachineObject,
        rightMachineObject;

    protected override MachineWindow[] Windows =>
        [
            new(leftMachineObject, leftMachineSprites),
            new(rightMachineObject, rightMachineSprites),
            new(middleMachineObject, middleMachineSprites),
        ];
}
