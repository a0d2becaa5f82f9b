namespace Tembra.Games.Challenge.HandIn;

/// <summary>
/// A thing that the child arranges before handing in. Its game settles what a drop means at once, and the flight that
/// follows is only for the eye, so nothing that the child does meanwhile can upset the count.
/// </summary>
public abstract class CarriedPiece : InteractionManager, IDraggable
{
    private const float Leaving = 0.5f;

    /// <summary>Where it lies when nobody holds it.</summary>
    public required Vector2 Home;

    private bool isLeaving;

    public virtual bool CanBeDragged => Owner.IsActive && !isLeaving;

    protected override bool IsDraggable => CanBeDragged;
    protected override bool IsTappable => false;

    public override void Press()
    {
        StaticGameValues.StampTouch();
        if (!CanBeDragged || shouldMove || !StaticGameValues.CanClickGameOptions)
            return;
        Owner.Require<TransformAnimation>().startAnim = false;
        Owner.Require<SortingGroup>().SortingLayer = SortingLayer.Foreground;
        audioManagerInstance.PlayAudioClip(Sounds.PickUp);
        shouldMove = true;
        OnPickUp();
    }

    public void CarryTo(Vector2 position)
    {
        if (!IsBeingDragged)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = position;
    }

    public bool IsOver(SceneObject area) => Touches(area);

    /// <summary>Puts it at its home at once, out of the child's hand and out of any flight.</summary>
    public void Rest()
    {
        Owner.Require<TransformAnimation>().startAnim = shouldMove = isLeaving = false;
        Owner.Require<SortingGroup>().SortingLayer = default;
        (Owner.Position, Owner.Opacity) = (Home, 1);
    }

    public void FlyHome() => TransformAnimation.Fly(Owner, Home, withScaling: false, _ => Rest());

    /// <summary>Shows it at a point, from which it flies to its home.</summary>
    public void ArriveFrom(Vector2 point)
    {
        Rest();
        (Owner.Active, Owner.Position) = (true, point);
        FlyHome();
    }

    /// <summary>Flies it faintly to a point, and hides it there.</summary>
    public void LeaveFor(Vector2 point)
    {
        (isLeaving, Owner.Opacity) = (true, Leaving);
        TransformAnimation.Fly(Owner, point, withScaling: false, _ => Vanish());
    }

    public void Vanish()
    {
        Rest();
        Owner.Active = false;
    }

    protected virtual void OnPickUp() { }

    protected abstract void LetGo();

    protected sealed override SceneObject? FindDropZone() => null;

    protected sealed override void Drop(SceneObject? zone)
    {
        challengeControllerInstance.ResetVerablesAfterDragDrop();
        LetGo();
    }
}
