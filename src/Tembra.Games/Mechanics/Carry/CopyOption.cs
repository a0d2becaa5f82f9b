namespace Tembra.Games.Mechanics;

/// <summary>
/// An option that can be used over and over, so that the child seems to drag a copy of it: a faint likeness keeps
/// its place until it is back there.
/// </summary>
public class CopyOption<TGame> : GameOption<TGame>
    where TGame : ChallengeController
{
    private const float Faint = 0.45f;
    private const float AtHome = 0.01f;

    private SceneObject? likeness;

    protected override void PickUp()
    {
        likeness?.Destroy();
        likeness = new SceneObject("Likeness", Owner.Parent) { Position = Owner.Position, Scale = Owner.Scale };
        likeness.Add(new SpriteRenderer { Sprite = Owner.Picture().Sprite, Alpha = Faint });
        base.PickUp();
    }

    protected override void OnLateUpdate()
    {
        if (likeness.IsAlive() && !shouldMove && Vector2.Distance(Owner.Position, likeness.Position) < AtHome)
            likeness.Destroy();
    }
}
