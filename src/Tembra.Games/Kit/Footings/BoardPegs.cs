namespace Tembra.Games.Kit.Footings;

/// <summary>The two clothes pegs by which a board hangs from a line, where posts would stand in the way.</summary>
public sealed class BoardPegs : Renderer
{
    /// <summary>How far from its sides a board's pegs are, as a part of its width.</summary>
    private const float FromSide = 0.2f;

    public override Bounds LocalBounds => default;

    protected override Bounds? Reach => Board.Bounds.Grown(WashingDayArt.Peg.Size.Y);

    protected override int BorrowedLook => HashCode.Combine(Board.Alpha, Board.Sprite);

    private SpriteRenderer Board => Owner.Picture();

    public override void Draw(DrawContext context)
    {
        var board = Board.LocalBounds;
        foreach (var side in (int[])[-1, 1])
            context.DrawSprite(
                WashingDayArt.Peg,
                Color.White.WithAlpha(Board.Alpha),
                Matrix3x2.CreateTranslation(board.Center.X + side * (0.5f - FromSide) * board.Width, board.Max.Y)
            );
    }
}
