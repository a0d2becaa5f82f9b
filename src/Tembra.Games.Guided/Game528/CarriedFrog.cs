namespace Tembra.Games.Guided.Game528;

/// <summary>Who carries the frog to a lily pad has chosen that one, as by a tap. From anywhere else it leaps back.</summary>
public sealed class CarriedFrog : Component
{
    private const double LeapTime = 0.5;

    private Vector2 bank;
    private Vector2 grip;

    protected override void OnStart() => bank = Owner.Position;

    protected override void OnPress()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        (IsInHand, grip) = (true, Owner.Position - Pointer.Position);
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Ribbit);
    }

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        Owner.Position = Pointer.Position + grip;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        // On a right pad it is called there before it has come back.
        Owner.ArcTo(bank, 1, LeapTime);
        World
            .FindAll<InteractionManager>()
            .FindAll(pad => Owner.Touches(pad.Owner))
            .MinBy(pad => Vector2.Distance(pad.Owner.Position, Owner.Position))
            ?.Tap();
    }

    protected override void OnCancel() => IsInHand = false;
}
