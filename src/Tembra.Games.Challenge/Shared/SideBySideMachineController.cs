namespace Tembra.Games.Challenge.Shared;

/// <summary>A machine with three windows in a row, which <see cref="Machine.ShowsRow"/> puts in.</summary>
public abstract class SideBySideMachineController : MachineController
{
    // By challenge.
    public Sprite[] leftMachineSprites = [];
    public Sprite[] rightMachineSprites = [];
    public Sprite[] middleMachineSprites = [];

    public SpriteRenderer leftMachineObject = null!;
    public SpriteRenderer rightMachineObject = null!;
    public SpriteRenderer middleMachineObject = null!;

    protected override (SpriteRenderer Window, Sprite[] Pictures)[] Windows =>
        [
            (leftMachineObject, leftMachineSprites),
            (rightMachineObject, rightMachineSprites),
            (middleMachineObject, middleMachineSprites),
        ];
}
