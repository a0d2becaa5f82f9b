using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Game336;

/// <summary>An object that lies at its first place or on a slot. Its child is the nest that it leaves when it is picked up.</summary>
public sealed class Game_336_InteractionManager : CarriedPiece
{
    public const int NoSlot = -1;

    public required Vector2 initialPosition;
    public int placedAtTargetID = NoSlot;

    /// <summary>The slot that it belongs on, if any.</summary>
    public required int requiredTargetID;

    public bool isPlaced => placedAtTargetID != NoSlot;
    public bool isObjectCorrect => requiredTargetID != NoSlot;

    public void MoveTo(int slot, Vector2 place)
    {
        (placedAtTargetID, Home) = (slot, place);
        Owner.Children[0].Active = !isPlaced;
        FlyHome();
    }

    public void MoveObjToIniPosition() => MoveTo(NoSlot, initialPosition);

    protected override void OnPickUp() => Owner.Children[0].Active = false;

    protected override void LetGo() => ((Game_336_ChallengeManager)challengeControllerInstance).CheckForSlot(this);
}
