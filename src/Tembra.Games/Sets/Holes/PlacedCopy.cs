namespace Tembra.Games.Sets.Holes;

/// <summary>The picture of a copy, which lies in the middle of its hole.</summary>
public class PlacedCopy : PlacedThing
{
    protected override SceneObject Thing => Owner.Parent!;

    protected override void OnCancel() => Thing.LocalPosition = Vector2.Zero;
}
