namespace Tembra.Games.Challenge.Game429;

/// <summary>
/// The sponge before it is torn. Wherever it is pulled, its piece comes off, also if the rest is pulled away from that.
/// </summary>
internal sealed class SpongeEnd : Component
{
    /// <summary>In units.</summary>
    private const float Away = 0.8f;

    public required Game_429InteractionManager Piece { get; init; }

    protected override bool IsInHand => Piece.shouldMove;

    protected override void OnPress() => Piece.Press();

    protected override void OnDrag() => Piece.Drag();

    protected override void OnRelease()
    {
        Piece.IsLeftBehind = Pointer.PressedAt.X - Pointer.Position.X > Away;
        Piece.Release();
    }

    protected override void OnCancel() => Piece.shouldMove = false;
}
