namespace Tembra.Games.Guided.Game497;

/// <summary>Who is to tap a book may as well turn over its cover.</summary>
public sealed class LeafedCover : Component
{
    protected override void OnRelease()
    {
        if (!Pointer.IsTap)
            Owner.Require<Tappable>().Tap();
    }
}
