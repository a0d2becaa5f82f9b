namespace Tembra.Games.Sets.Holes;

/// <summary>
/// The picture of a copy, which lies in the middle of its hole. It can be carried to another, or out of them all.
/// </summary>
public class PlacedCopy : PlacedThing
{
    protected override SceneObject Thing => Owner.Parent!;

    protected override void OnDrag()
    {
        base.OnDrag();
        if (IsInHand)
            Thing.Require<SortingGroup>().SortingLayer = SortingLayer.Foreground;
    }

    protected override void OnCancel() => Thing.LocalPosition = Vector2.Zero;
}
