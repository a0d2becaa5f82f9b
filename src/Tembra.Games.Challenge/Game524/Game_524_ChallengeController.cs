using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game524;

/// <summary>The machine that keeps a door's code.</summary>
public sealed class Game_524_ChallengeController : MachineController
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
