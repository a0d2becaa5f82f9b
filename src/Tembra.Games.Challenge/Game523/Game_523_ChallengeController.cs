using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game523;

/// <summary>The machine that says the alphabet.</summary>
public sealed class Game_523_ChallengeController : MachineController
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
