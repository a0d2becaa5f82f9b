using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game525;

/// <summary>A machine with one window above another, a lamp on top, and a whole word that the timeline shows.</summary>
public sealed class Game_525_ChallengeController : MachineController
{
    // By challenge.
    public required Sprite[] upMachineSprites;
    public required Sprite[] downMachineSprites;
    public required Sprite[] topMachineSprites;
    public required Sprite[] completeWordSprites;

    public required SpriteRenderer upMachineObject;
    public required SpriteRenderer downMachineObject;
    public required SpriteRenderer topMachineObject;
    public required SpriteRenderer CompleteWordMachineObject;

    protected override MachineWindow[] Windows =>
        [
            new(upMachineObject, upMachineSprites),
            new(downMachineObject, downMachineSprites),
            new(topMachineObject, topMachineSprites),
        ];

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        CompleteWordMachineObject.Sprite = completeWordSprites[challenge - 1];
    }
}
