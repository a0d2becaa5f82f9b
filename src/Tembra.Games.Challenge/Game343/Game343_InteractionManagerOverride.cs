namespace Tembra.Games.Challenge.Game343;

/// <summary>
/// An answer, a thing to sort, or a sorted thing, which wiggles under a finger once the sorting is over.
/// </summary>
public sealed class Game343_InteractionManagerOverride : GameOption<Game343_ChallengeOverride>, IDraggable
{
    public enum InteractionType
    {
        OptionObj,
        DraggedObj,
        TouchObj,
    }

    public const string Wiggle = "Wiggle";

    public InteractionType objInteractionType;

    /// <summary>The keyboard stops at a sorted thing too, for as long as it wiggles when touched.</summary>
    public bool CanBeDragged => StaticGameValues.CanClickGameOptions && (IsDraggable || Wiggles);

    protected override bool IsDraggable => objInteractionType == InteractionType.DraggedObj;
    protected override bool IsTappable => objInteractionType == InteractionType.OptionObj;

    private bool Wiggles => objInteractionType == InteractionType.TouchObj && Game.draggedComplete;

    public override void Press()
    {
        base.Press();
        WiggleIfSorted();
    }

    public override void Tap()
    {
        base.Tap();
        WiggleIfSorted();
    }

    public void CarryTo(Vector2 position)
    {
        if (IsBeingDragged)
            Owner.Position = position;
    }

    protected override void PlayPickUpSound() => audioManagerInstance.PlayAudioClip(Sounds.PickUp);

    protected override SceneObject? FindDropZone() =>
        ((SceneObject[])[Game.LeftTarget, Game.RightTarget])
            .Where(Touches)
            .MinBy(side => Math.Abs(side.Position.X - Owner.Position.X));

    private void WiggleIfSorted()
    {
        if (Wiggles && StaticGameValues.CanClickGameOptions && Get<Animator>() is { CurrentState: not Wiggle } animator)
            animator.SetTrigger(Wiggle);
    }
}
