namespace Tembra.Games.Challenge.Sets.DriftingClouds;

/// <summary>A letter that moves the cloud on which it lies, and takes taps on one stretch of the way.</summary>
public abstract class DriftingLetter<TGame> : GameOption<TGame>
    where TGame : DriftingCloudsController
{
    // How far along its way the carrier is when taps are taken, when no longer, and when it has passed.
    public required float distanceToAcceptAnswer;
    public required float distanceToNotAcceptAnswer;
    public required float distanceAfterCanUpdate;

    public bool canClickClouds { get; private set; }

    /// <summary>What drifts.</summary>
    protected virtual SceneObject Carrier => Owner.Parent!;

    /// <summary>Whether the row is over once this letter has passed.</summary>
    protected virtual bool EndsRow => Game.Options[^1].interactionObject == Owner;

    public override void Tap()
    {
        if (canClickClouds)
            base.Tap();
    }

    protected override void OnUpdate()
    {
        var carrier = Carrier;
        carrier.LocalPosition -= Game.Pace * Clock.Delta * Vector2.UnitX;
        var x = carrier.LocalPosition.X;
        Owner.Require<Collider>().TakesPointer = canClickClouds =
            x < distanceToAcceptAnswer && x > distanceToNotAcceptAnswer;
        if (x >= distanceAfterCanUpdate)
            return;
        (carrier.LocalPosition, carrier.Active) = (Vector2.Zero, false);
        if (EndsRow)
            Game.CallMethods();
    }
}
