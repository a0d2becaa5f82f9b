/*
 * Answers an overlap with the ball by playing the bounce sound and pushing the owner's rigid body
 * along the owner's own up direction.
 */
namespace Tembra.Games.Assessment.Game1002;

/// <summary>A thing of the ending that leaps whenever the ball touches it.</summary>
public sealed class EEGame002_BallEndGameBehaviour : Component
{
    public const string BallName = "Ball";

    public float speed = 300;
    public required EE_Game002_IntroFlowManager introControllerInstance;

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name != BallName)
            return;
        var source = introControllerInstance.CircleSoundSource;
        source.Stop();
        source.PlayOneShot(introControllerInstance.BounceAudio);
        // Up turns with the owner: at a Rotation of 90 degrees, (0, 1) becomes (-1, 0) and the
        // push goes left.
        var up = Vector2.Transform(Vector2.UnitY, Matrix3x2.CreateRotation(float.DegreesToRadians(Owner.Rotation)));
        Owner.Require<RigidBody>().AddForce(up * speed);
    }
}
