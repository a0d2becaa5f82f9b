namespace Tembra.Engine.Physics;

public static class Touching
{
    /// <summary>Whether both have live colliders, whose shapes overlap now.</summary>
    public static bool Touches(this SceneObject thing, SceneObject? other) =>
        other.IsAlive() && thing.Get<Collider>()?.IsTouching(other.Get<Collider>()) == true;
}
