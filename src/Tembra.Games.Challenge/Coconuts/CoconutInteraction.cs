using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Coconuts;

/// <summary>A coconut in its slot on one side, or the one on top of the pile.</summary>
public class CoconutInteraction : CarriedPiece
{
    /// <summary>Null for the pile's.</summary>
    public CoconutSide? rockInteractionType;

    public override bool CanBeDragged =>
        base.CanBeDragged && (rockInteractionType is not null || thisChallengeManager.HasRoom);

    private CoconutController thisChallengeManager => (CoconutController)challengeControllerInstance;

    protected override void LetGo() => thisChallengeManager.Place(this);
}
