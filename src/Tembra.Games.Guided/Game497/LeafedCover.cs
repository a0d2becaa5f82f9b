namespace Tembra.Games.Guided.Game497;

/// <summary>
/// Who is to tap a book may as well turn over its cover, and who does so before the host has asked her to the end need not
/// do it again.
/// </summary>
public sealed class LeafedCover : Component
{
    private bool isEarly;

    private Tappable Cover => Owner.Require<Tappable>();

    protected override void OnRelease()
    {
        if (!Cover.IsOpen)
            isEarly = true;
        else if (!Pointer.IsTap)
            Cover.Tap();
    }

    protected override void OnUpdate()
    {
        if (!isEarly || !Cover.IsOpen)
            return;
        isEarly = false;
        Cover.Tap();
    }
}
