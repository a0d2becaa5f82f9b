namespace Tembra.Games.Named.Welcome;

/// <summary>The key with which the child learns to drag. Let go anywhere but at the door, it floats back.</summary>
public sealed class DoorKey : Component, IDraggable
{
    private const double ReturnTime = 0.4;
    private const double FlightTime = 0.6;

    public required SceneObject door;
    public required Vector2 keyhole;

    /// <summary>Called once the key is in the lock.</summary>
    public required Action unlocked;

    private SceneObject? hand;
    private Vector2 home;
    private Vector2 grabOffset;
    private Routine? returning;

    public bool CanBeDragged { get; private set; }

    /// <summary>Hands the key to the child, with a hand that shows the way whenever it is not being held.</summary>
    public void Offer(SceneObject demonstration) =>
        (hand, home, CanBeDragged, demonstration.Active) = (demonstration, Owner.Position, true, true);

    /// <summary>Helps a child who has not brought it to the lock, but takes it out of nobody's hand.</summary>
    public void Help() =>
        StartRoutine(async () =>
        {
            await Wait.While(() => IsInHand);
            FlyToLock();
        });

    /// <summary>Takes it the rest of the way; for a child who cannot drag yet, all of it.</summary>
    private void FlyToLock()
    {
        if (!CanBeDragged)
            return;
        (CanBeDragged, IsInHand, hand!.Active) = (false, false, false);
        returning?.Stop();
        StartRoutine(async () =>
        {
            await Owner.MoveTo(keyhole, FlightTime);
            unlocked();
        });
    }

    public void Press()
    {
        if (!CanBeDragged)
            return;
        returning?.Stop();
        (IsInHand, grabOffset, hand!.Active) = (true, Pointer.Position - Owner.Position, false);
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.PickUp);
    }

    public void Release()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        if (Owner.Require<Collider>().Bounds.Overlaps(door.Require<Collider>().Bounds))
            FlyToLock();
        else
            returning = StartRoutine(FloatHome);
    }

    protected override void OnPress() => Press();

    protected override void OnRelease() => Release();

    protected override void OnDrag()
    {
        if (IsInHand)
            Owner.Position = Pointer.Position - grabOffset;
    }

    private async Task FloatHome()
    {
        var from = Owner.Position;
        await VisualEffetManager.Blend(Owner, ReturnTime, part => Owner.Position = Vector2.Lerp(from, home, part));
        hand!.Active = true;
    }
}
