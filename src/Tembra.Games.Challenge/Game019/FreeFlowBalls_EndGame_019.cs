namespace Tembra.Games.Challenge.Game019;

/// <summary>
/// A ball that jumps when it is pressed. From the last challenge on it is heard whenever it bumps into something.
/// </summary>
public sealed class FreeFlowBalls_EndGame_019 : Component, IKeyboardTarget
{
    /// <summary>Seconds for which it flies high, and for which a child may chase it.</summary>
    private const double FlightTime = 2.5;

    /// <summary>In units, to either side of it.</summary>
    private const float Reach = 0.9f;

    public required AudioSource collisionSoundPlayer;
    public required AudioClip collisionSound;

    /// <summary>The force of a push.</summary>
    public float speed = 800;

    private double pushedAt = double.NegativeInfinity;

    /// <summary>Whoever touches what it flies past means the ball.</summary>
    public bool IsChased =>
        Clock.Time - pushedAt < FlightTime && Math.Abs(Pointer.Position.X - Owner.Position.X) < Reach;

    private RigidBody rb => Owner.Require<RigidBody>();

    void IKeyboardTarget.Tap() => OnPress();

    /// <summary>It may be behind something that takes the touch.</summary>
    protected override void OnUpdate()
    {
        if (Pointer.WentDown && Pointer.LastTarget != Owner && Owner.Require<HitArea>().Contains(Pointer.Position))
            OnPress();
    }

    protected override void OnPress()
    {
        pushedAt = Clock.Time;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Owner.Rotation));
        rb.AddForce(new Vector2(-sin, cos) * speed);
    }

    protected override void OnOverlapBegin(Collider other)
    {
        var game = World.Find<ChallengeController>()!;
        if (other.IsTrigger || game.ChallengeId < game.challengeInfoHolder.Count)
            return;
        collisionSoundPlayer.Stop();
        collisionSoundPlayer.PlayOneShot(collisionSound, GameVolume.Level);
    }
}
