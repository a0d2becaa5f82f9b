/*
 * Serves both the things that are tapped and the leaves that are dragged, told apart by
 * objectInteraction. Press starts a drag and Release ends it, with shouldMove as the state between
 * them, while Constrain limits where a leaf may go. Two static events steer it from outside: a new
 * challenge sends leaves back to where they were created, and the end game unlocks those that were
 * held back.
 */
namespace Tembra.Games.Challenge.Game048;

/// <summary>A thing to find, or a leaf that stays wherever the child drags it until the next challenge.</summary>
public sealed class Game_048_InteractionManager : GameOption<Game_048_ChallengeController>, IDraggable
{
    public enum InteractionType
    {
        Tap,
        DragDrop,
    }

    private const float Horizon = 0.75f;

    public InteractionType objectInteraction;
    private const double BlowingTime = 0.4;

    public bool activateOnlyForEndGame;

    private bool isInteractable = true;
    private Vector2 leafInitialPosition;

    public bool CanBeDragged => IsDraggable && StaticGameValues.CanClickGameOptions;

    protected override bool LiesAnywhere => true;
    protected override bool IsDraggable => isInteractable && objectInteraction == InteractionType.DragDrop;
    protected override bool IsTappable => isInteractable && objectInteraction == InteractionType.Tap;

    /// <summary>
    /// Things to tap are left out, because a found one has to stay in its socket when the next
    /// challenge starts.
    /// </summary>
    public void ResetLeafPosition()
    {
        if (objectInteraction != InteractionType.DragDrop)
            return;
        // Ends a drag that is still held, which would otherwise compete with the move back.
        shouldMove = false;
        Owner.MoveTo(leafInitialPosition, BlowingTime);
    }

    public void SetInteractable() => isInteractable = true;

    public override void Press()
    {
        // A second press during a drag is ignored, so grabOffset keeps its first value.
        if (!CanBeDragged || shouldMove)
            return;
        audioManagerInstance.PlayAudioClip(Sounds.Rustle);
        (Game.tutorialHandForEndGame.Active, shouldMove, grabOffset) = (false, true, Pointer.Position - Owner.Position);

        // Whoever searches on may stop and think once more.
        Game.promptOnce = false;
    }

    public override void Release() => shouldMove = false;

    /// <summary>Leaves lie on the ground, and never in the sky.</summary>
    protected override Vector2 Constrain(Vector2 position) =>
        new Bounds(Screen.Bounds.Min, Screen.Bounds.Max with { Y = Horizon }).Clamp(position);

    protected override void SubmitTap()
    {
        effectManagerInstance.SetLayerOfOption(Owner);
        base.SubmitTap();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (leafInitialPosition, isInteractable) = (Owner.Position, !activateOnlyForEndGame);
    }

    protected override void OnEnable()
    {
        // Both events are static and outlive the scene's objects, so each subscription needs its
        // counterpart in OnDisable.
        GameController.OnChallengeStart += ResetLeafPosition;
        Game_048_ChallengeController.OnEndGameStarted += SetInteractable;
    }

    protected override void OnDisable()
    {
        GameController.OnChallengeStart -= ResetLeafPosition;
        Game_048_ChallengeController.OnEndGameStarted -= SetInteractable;
    }
}
