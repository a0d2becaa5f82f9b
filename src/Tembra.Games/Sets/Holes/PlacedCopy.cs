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

    protected override void OnRelease()
    {
        // Who slides along a row, or a part of it, reads it aloud. What is to be elsewhere, she can take anew.
        if (IsInHand && World.Find<HoleRowController>()!.HasBeenRead(Thing))
            Thing.LocalPosition = Vector2.Zero;
        base.OnRelease();
    }

    protected override void OnCancel() => Thing.LocalPosition = Vector2.Zero;
}
