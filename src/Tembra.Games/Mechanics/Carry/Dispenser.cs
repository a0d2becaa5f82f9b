namespace Tembra.Games.Mechanics;

/// <summary>
/// An option that stays where it is and hands the child something else to carry, by pointer or by keyboard.
/// </summary>
public abstract class Dispenser<TGame> : GameOption<TGame>, IDraggable
    where TGame : ChallengeController
{
    private Vector2 restingOffset;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    /// <summary>What the child has taken from it and still holds.</summary>
    public SceneObject? Carried { get; private set; }

    protected override bool IsInHand => Carried is not null;

    private BoxCollider Area => Owner.Require<BoxCollider>();

    public override void Press()
    {
        if (!CanBeDragged || Carried is not null)
            return;
        restingOffset = Area.Offset;
        Carried = Dispense(Pointer.Position);
    }

    public override void Drag() => Hold(Pointer.Position);

    /// <summary>
    /// The arrows mean to move this object. The step goes to what is carried, and the hit area follows that.
    /// </summary>
    public void CarryTo(Vector2 position)
    {
        if (Carried is null)
            return;
        Hold(Vector2.Clamp(Carried.Position + position - Owner.Position, Screen.Bounds.Min, Screen.Bounds.Max));
        Area.Offset = Owner.ToLocal(Carried.Position);
    }

    public override void Release()
    {
        if (!CanBeDragged || LetGo() is not { } thing)
            return;
        Game.SetVariablesBeforeAnswerCheck();
        Deliver(thing);
    }

    public override void Tap() { }

    /// <summary>Puts something in the child's hand at that point, or nothing if there is none to be had.</summary>
    protected abstract SceneObject? Dispense(Vector2 at);

    /// <summary>The child has let go. Input is closed until the game opens it again.</summary>
    protected abstract void Deliver(SceneObject thing);

    /// <summary>The game has moved on while the child was still holding the thing, or no child was.</summary>
    protected abstract void Withdraw(SceneObject thing);

    protected override void OnLateUpdate()
    {
        if (!CanBeDragged)
            Cancel();
    }

    protected override void Cancel()
    {
        if (LetGo() is { } thing)
            Withdraw(thing);
    }

    private void Hold(Vector2 position)
    {
        Carried?.Position = position;
    }

    private SceneObject? LetGo()
    {
        var thing = Carried;
        if (thing is not null)
            (Carried, Area.Offset) = (null, restingOffset);
        return thing;
    }
}
