namespace Tembra.Games.Challenge.Game429;

/// <summary>The sponge before it is torn. Wherever it is pulled, its piece comes off.</summary>
internal sealed class SpongeEnd : Component
{
    public required Game_429InteractionManager Piece { get; init; }

    protected override bool IsInHand => Piece.shouldMove;

    protected override void OnPress() => Piece.Press();

    protected override void OnDrag() => Piece.Drag();

    protected override void OnRelease() => Piece.Release();

    protected override void OnCancel() => Piece.shouldMove = false;
}
