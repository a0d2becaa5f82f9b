namespace Tembra.Games.Challenge.Game019;

/// <summary>
/// A ball that jumps when it is pressed. From the last challenge on it is heard whenever it bumps into something.
/// </summary>
public sealed class FreeFlowBalls_EndGame_019 : Component, IKeyboardTarget
{
    public required AudioSource collisionSoundPlayer;
    public required AudioClip collisionSound;

    /// <summary>The force of a push.</summary>
    public float speed = 800;

    private RigidBody rb => Owner.Require<RigidBody>();

    void IKeyboardTarget.Tap() => OnPress();

    protected override void OnPress()
    {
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
