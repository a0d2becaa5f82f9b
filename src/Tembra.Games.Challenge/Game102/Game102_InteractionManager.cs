/*
 * Lets a gift be dragged only while the controller's drag segment is open. Let go over the zone,
 * it reveals its hidden likeness and reports to the controller; elsewhere Deliver returns false
 * and nothing is counted.
 */
namespace Tembra.Games.Challenge.Game102;

/// <summary>A thing for the drag segment. In the zone, its placed likeness takes over from it.</summary>
public sealed class Game102_InteractionManager : LoosePiece
{
    public const string Zone = "Drop zone";

    public required SceneObject gameobjectsToToggleActivation;

    private Game102_ChallengeController game102ChallengeController = null!;

    public override bool CanBeDragged => game102ChallengeController.shouldDetectInput;

    private bool isInTrigger => IsOver(Zone);

    protected override void OnCreate() => game102ChallengeController = World.Find<Game102_ChallengeController>()!;

    protected override void OnPickUp() => game102ChallengeController.tutorialHandObject.Hand().Active = false;

    protected override bool Deliver()
    {
        if (!isInTrigger)
            return false;
        MoveObjectTowardsTarget();
        return true;
    }

    private void MoveObjectTowardsTarget()
    {
        // The likeness is shown before counting, because the last count moves straight on to the
        // question.
        ToggleActivationOnSuccessfulDrag();
        game102ChallengeController.CountDrop();
    }

    private void ToggleActivationOnSuccessfulDrag() => gameobjectsToToggleActivation.Active = true;
}
