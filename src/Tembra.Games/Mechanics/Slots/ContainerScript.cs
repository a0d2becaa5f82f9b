/*
 * In sets a small circle in the middle of a place, and its overlap events keep FilledObject up to
 * date with the picture tagged as draggable there.
 */
namespace Tembra.Games.Mechanics;

/// <summary>Lies in the middle of a place for one picture, and knows which picture covers it.</summary>
public abstract class ContainerScript : Component
{
    private const float Reach = 0.2f;

    public SceneObject? FilledObject
    {
        // A picture destroyed or switched off while it lies here reads as null.
        get => field.IsAlive() && field.IsActive ? field : null;
        private set;
    }

    public static T In<T>(SceneObject place)
        where T : ContainerScript, new()
    {
        var middle = new SceneObject("Container", place) { Tag = FocusTags.GameOptions };
        middle.Add(new CircleCollider { Radius = Reach, TakesPointer = false });
        return middle.Add(new T());
    }

    protected override void OnOverlap(Collider other)
    {
        if (other.Owner.Tag == FocusTags.GameOptionsDD)
            FilledObject = other.Owner;
    }

    protected override void OnOverlapEnd(Collider other)
    {
        // Another picture that leaves must not empty the container.
        if (other.Owner == FilledObject)
            FilledObject = null;
    }

    protected override void OnDisable() => FilledObject = null;
}
