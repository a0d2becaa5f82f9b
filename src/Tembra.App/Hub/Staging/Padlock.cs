using Tembra.Art.Journey;
using Tembra.Art.Sketching;

namespace Tembra.App.Hub.Staging;

/// <summary>The lock on something that the child cannot use yet. It rattles when she tries.</summary>
public static class Padlock
{
    private const string Name = "Lock";

    private static readonly Sprite Picture = Drawn.Sprite(Name, Islands.Padlock);
    private static readonly AnimationClip Shake = PropMoves.Wiggle("Shake", 16);

    /// <param name="place">From the thing's origin.</param>
    public static void HangOn(SceneObject thing, Vector2 place = default) =>
        new SceneObject(Name, thing) { LocalPosition = place }.Add(new SpriteRenderer { Sprite = Picture });

    public static void Rattle(SceneObject thing) => thing.Child(Name)?.Play(Shake);
}
