namespace Tembra.Engine.Physics;

/// <summary>Lets its object fall, bounce and be pushed, in the shape of its solid colliders.</summary>
public sealed class RigidBody : Component
{
    /// <summary>A kinematic body moves only by its velocity, and nothing pushes it.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float AngularVelocity { get; set; }

    public float Mass { get; set; } = 1;
    public float GravityScale { get; set; } = 1;
    public float Damping { get; set; }
    public bool FixedRotation { get; set; }
    public float Bounciness { get; init; }
    public float Friction { get; init; } = 0.4f;

    /// <summary>Pushes for the length of one fixed step.</summary>
    public void AddForce(Vector2 force) => AddImpulse(force * Clock.FixedDelta);

    public void AddImpulse(Vector2 impulse) => Velocity += IsKinematic ? Vector2.Zero : impulse / Mass;

    private protected override void OnLivenessChanged() => GameLoop.Current.Physics.Dynamics.Track(this);
}
