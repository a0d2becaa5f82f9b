/*
 * Moves rigid bodies by running a physics simulation beside the scene. Each Step drops outdated
 * mirrors, creates missing ones, pushes the scene's state into the simulation, advances it and
 * copies the results back to the rigid bodies and their owners. That order matters, as each stage
 * relies on the one before. Simulation bodies are kept per scene object and fixtures per collider,
 * so that several colliders of one object share a body. InContact reads the contacts that the last
 * step left behind.
 */
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;
using Simulation = nkast.Aether.Physics2D.Dynamics.World;
using Vector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Tembra.Engine.Physics;

/// <summary>Mirrors rigid bodies and solid colliders in the simulation. The scene's objects stay the truth.</summary>
internal sealed class Dynamics
{
    private static readonly Vector2 Gravity = new(0, -9.81f);

    /// <summary>
    /// Has no gravity of its own, because Push adds it to each body by that body's scale.
    /// </summary>
    private readonly Simulation simulation = new(Vector.Zero);
    private readonly List<RigidBody> rigidBodies = [];
    private readonly Dictionary<SceneObject, Body> bodies = [];
    private readonly Dictionary<Collider, Shape> shapes = [];

    /// <summary>
    /// The list is not checked for duplicates, so a body must be reported once for each change of
    /// its liveness.
    /// </summary>
    public void Track(RigidBody body)
    {
        if (body.IsLive)
            rigidBodies.Add(body);
        else
            rigidBodies.Remove(body);
    }

    public void Step(float seconds, List<Collider> colliders)
    {
        DropWhatIsGone();
        // Without rigid bodies nothing can move, so solid colliders are not mirrored until there
        // is one.
        if (rigidBodies.Count == 0)
            return;

        // A collider whose size has changed lost its shape in DropWhatIsGone and gets a new one
        // here.
        foreach (var collider in colliders)
            if (!collider.IsTrigger && !shapes.ContainsKey(collider))
                shapes[collider] = Mirror(collider);
        // A rigid body without a solid collider needs a simulation body too, or the lookup after
        // the step would fail.
        foreach (var rigid in rigidBodies)
            BodyOf(rigid.Owner);
        foreach (var (thing, body) in bodies)
            Push(thing, body, seconds);

        simulation.Step(seconds);

        foreach (var rigid in rigidBodies)
        {
            var body = bodies[rigid.Owner];
            rigid.Owner.Position = From(body.Position);
            rigid.Owner.Rotation = float.RadiansToDegrees(body.Rotation);
            // The velocity comes back with the fall included, which is how speed builds up from
            // step to step.
            rigid.Velocity = From(body.LinearVelocity);
            rigid.AngularVelocity = float.RadiansToDegrees(body.AngularVelocity);
        }
    }

    /// <summary>Solid shapes come to rest a hair apart, so only the simulation knows that they touch.</summary>
    public bool InContact(Collider a, Collider b)
    {
        if (!shapes.ContainsKey(a) || !shapes.ContainsKey(b))
            return false;
        // An edge can exist while only the bounding boxes overlap, so IsTouching is asked as well.
        // Mirror has put the collider into each fixture's Tag.
        for (var edge = bodies[a.Owner].ContactList; edge is not null; edge = edge.Next)
            if (edge.Contact.IsTouching && (edge.Contact.FixtureA.Tag == b || edge.Contact.FixtureB.Tag == b))
                return true;
        return false;
    }

    private static Vector To(Vector2 value) => new(value.X, value.Y);

    private static Vector2 From(Vector value) => new(value.X, value.Y);

    /// <summary>
    /// Takes in the scale but neither position nor rotation, so that moving or turning an object
    /// does not rebuild its shapes. A box of 1 by 1 at world scale 2 measures 2 by 2.
    /// </summary>
    private static Bounds Measure(Collider collider) =>
        collider.LocalBounds.Transformed(Matrix3x2.CreateScale(collider.Owner.WorldScale));

    private static void Push(SceneObject thing, Body body, float seconds)
    {
        var rigid = thing.Get<RigidBody>() is { IsLive: true } live ? live : null;
        // A solid collider without a live rigid body stands still, like a wall.
        body.BodyType =
            rigid is null ? BodyType.Static
            : rigid.IsKinematic ? BodyType.Kinematic
            : BodyType.Dynamic;
        body.SetTransform(To(thing.Position), float.DegreesToRadians(thing.Rotation));
        if (rigid is null)
            return;

        // At gravity scale 1, a step of 0.02 seconds adds -0.1962 to the vertical velocity.
        // Kinematic bodies do not fall.
        var fall = rigid.IsKinematic ? Vector2.Zero : Gravity * rigid.GravityScale * seconds;
        body.FixedRotation = rigid.FixedRotation;
        // Must follow the type and the fixed rotation, since a change of either makes the library
        // compute the mass anew from the fixtures.
        body.Mass = rigid.Mass;
        body.LinearDamping = rigid.Damping;
        body.LinearVelocity = To(rigid.Velocity + fall);
        body.AngularVelocity = float.DegreesToRadians(rigid.AngularVelocity);
    }

    private void DropWhatIsGone()
    {
        // Removing entries from a Dictionary does not upset its running enumeration, so neither
        // loop needs a copy.
        foreach (var (collider, shape) in shapes)
        {
            if (collider is { IsLive: true, IsTrigger: false } && Measure(collider) == shape.Extent)
                continue;
            foreach (var fixture in shape.Fixtures)
                fixture.Body.Remove(fixture);
            shapes.Remove(collider);
        }

        // Runs after the shapes, so that a body which has just lost its last fixture goes too,
        // unless a live rigid body still needs it.
        foreach (var (thing, body) in bodies)
        {
            if (body.FixtureList.Count > 0 || thing.Get<RigidBody>() is { IsLive: true })
                continue;
            simulation.Remove(body);
            bodies.Remove(thing);
        }
    }

    private Body BodyOf(SceneObject thing) =>
        bodies.TryGetValue(thing, out var body) ? body : bodies[thing] = simulation.CreateBody(To(thing.Position));

    private Shape Mirror(Collider collider)
    {
        var (body, extent, scale) = (BodyOf(collider.Owner), Measure(collider), collider.Owner.WorldScale);
        List<Fixture> fixtures = [];
        if (collider is CircleCollider)
        {
            // The extent is already scaled: radius 0.5 at world scale 2 gives a width of 2 and so
            // a radius of 1.
            fixtures.Add(body.CreateCircle(extent.Width / 2, 1, To(extent.Center)));
        }
        else if (extent is { Width: > 0, Height: > 0 })
        {
            // Fixtures carry no scale, so it is worked into the points; position and rotation come
            // from the body. The outline may be concave while the simulation takes only convex
            // polygons, hence the partition.
            var outline = new Vertices(collider.Outline.ToArray().Select(point => To(point * scale)));
            fixtures = body.CreateCompoundPolygon(
                Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Earclip),
                1
            );
        }

        var rigid = collider.Get<RigidBody>();
        foreach (var fixture in fixtures)
            (fixture.Tag, fixture.Restitution, fixture.Friction) = (
                collider,
                rigid?.Bounciness ?? 0,
                rigid?.Friction ?? 0.4f
            );
        return new Shape(fixtures, extent);
    }

    /// <summary>
    /// Extent is the measure at the time of mirroring; DropWhatIsGone compares it with the present
    /// one to find shapes that are out of date.
    /// </summary>
    private sealed record Shape(List<Fixture> Fixtures, Bounds Extent);
}
