namespace Tembra.Games.Mechanics;

/// <summary>
/// The script of things that the child carries. What is carried, the load, is the object itself or something that it
/// hands out, as a pile does. One load is carried at a time, and none is taken up while another is in flight.
/// </summary>
public abstract class CarryingOption<TGame> : GameOption<TGame>, IDraggable
    where TGame : ChallengeController
{
    private Vector2 ownPlace;
    private SceneObject? load;

    public bool CanBeDragged =>
        IsDraggable && StaticGameValues.CanClickGameOptions && Get<Collider>() is { IsLive: true };

    protected abstract override bool IsDraggable { get; }
    protected override bool IsTappable => false;
    protected override bool TakesTap => base.TakesTap && !IsAnythingFlying;

    protected static bool IsAnythingFlying => World.FindAll<TransformAnimation>().Exists(flight => flight.startAnim);

    public override void Press()
    {
        if (shouldMove || !CanBeDragged || IsAnythingFlying)
            return;

        (ownPlace, load) = (Owner.LocalPosition, Take());
        shouldMove = load is not null;
        grabOffset = load == Owner ? Pointer.Position - Owner.Position : Vector2.Zero;
        load?.Position = Owner.Position;
    }

    public override void Drag() => Carry(Pointer.Position - grabOffset);

    /// <summary>
    /// The keyboard steers the object that has the focus, so a pile's handle goes along with its load.
    /// </summary>
    public void CarryTo(Vector2 position)
    {
        if (IsBeingDragged)
            Carry(Owner.Position = position);
    }

    public override void Release()
    {
        if (!IsBeingDragged)
            return;

        LetGo(EndDrag());
    }

    /// <summary>Lifts the load and returns it; null where there is none to take.</summary>
    protected abstract SceneObject? Take();

    protected abstract void LetGo(SceneObject carried);

    /// <summary>
    /// Undoes <see cref="Take"/> at once, because the game has gone on while the child was still holding it, or no
    /// child was.
    /// </summary>
    protected virtual void PutBack(SceneObject carried) => effectManagerInstance.PutDown(carried);

    protected virtual void OnCarried() { }

    protected override void OnUpdate()
    {
        if (!IsBeingDragged)
            Cancel();
    }

    private void Carry(Vector2 position)
    {
        if (!IsBeingDragged)
            return;

        load!.Position = position;
        OnCarried();
    }

    protected override void Cancel()
    {
        if (shouldMove)
            PutBack(EndDrag());
    }

    private SceneObject EndDrag()
    {
        shouldMove = false;
        if (load != Owner)
            Owner.LocalPosition = ownPlace;
        return load!;
    }
}
