namespace Tembra.Games.Challenge.Game347;

/// <summary>
/// Lets the child push a toy about a part of the stage. It stays where it is let go, and answers nothing, unless that is on
/// the right picture. If she touches it and then a place, or has pulled it there before it could be moved, it goes by itself.
/// </summary>
public sealed class ToyInteractionScript : LoosePiece
{
    private const double WayTime = 0.7;

    /// <summary>Seconds from the toy that is touched to its place, and for which an early move is remembered.</summary>
    private const double Pairing = 8;

    /// <summary>In units. Who moves less has only touched it.</summary>
    private const float Far = 0.5f;

    public required Game347_ChallengeOverride challengeControllerInstance;

    /// <summary>How far it goes to either side of the middle.</summary>
    public required float width;

    /// <summary>Its highest and its lowest place.</summary>
    public required Vector2 height;

    public required Action LaidDown;

    private double? laidDownAt;
    private double? touchedAt;

    /// <summary>What the child wants done as soon as the toy can be moved, and since when.</summary>
    private (Action Do, double Time)? wish;

    private Tween? way;

    /// <summary>The finger that has just carried it does not point at it.</summary>
    public bool IsPointedAt =>
        Pointer.LastTarget == Owner && Picture.Bounds.Contains(Pointer.Position) && laidDownAt != Clock.Time;

    public override bool CanBeDragged =>
        StaticGameValues.CanClickGameOptions && challengeControllerInstance.shouldToyMove;

    protected override bool LiesAnywhere => true;

    public void Forget() => (touchedAt, wish) = (null, null);

    protected override void OnUpdate()
    {
        if (Pointer.WentUp && WishNow() is { } now)
            wish = (now, Clock.Time);
        if (wish is not { } next || !CanBeDragged || Pointer.IsDown)
            return;
        wish = null;
        if (Clock.Time - next.Time < Pairing)
            next.Do();
    }

    protected override void OnPickUp() => way?.Stop();

    private Action? WishNow()
    {
        var place = Pointer.Position;
        if (Pointer.LastTarget != Owner)
        {
            var isMeant = Pointer.LastTarget is null && Clock.Time - touchedAt < Pairing && IsInReach(place);
            touchedAt = null;
            return isMeant ? () => GoTo(place) : null;
        }
        if (Vector2.Distance(Pointer.PressedAt, place) < Far)
        {
            touchedAt = Clock.Time;
            return null;
        }
        if (
            challengeControllerInstance.Options.FirstOrDefault(option => option.IsCorrect)?.interactionObject
                is { } answer
            && answer.Get<HitArea>()?.Contains(place) == true
        )
            return answer.Require<InteractionManager>().Tap;
        return laidDownAt == Clock.Time ? null : () => GoTo(place);
    }

    private bool IsInReach(Vector2 place) => Vector2.Distance(place, Constrained(place)) < Far;

    private void GoTo(Vector2 place)
    {
        way = Owner.MoveTo(Constrained(place), WayTime);
        way.Then(() =>
        {
            if (CanBeDragged)
                LaidDown();
        });
    }

    private Vector2 Constrained(Vector2 position) =>
        Vector2.Clamp(position, new(-width, height.Y), new(width, height.X));

    protected override Vector2 Constrain(Vector2 position) => CanBeDragged ? Constrained(position) : Owner.Position;

    protected override bool Deliver()
    {
        laidDownAt = Clock.Time;
        challengeControllerInstance.ResetVerablesAfterDragDrop();
        LaidDown();
        return false;
    }

    protected override void GoBack() { }
}
