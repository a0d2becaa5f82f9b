namespace Tembra.Games.Sets.ShapeBubbles;

public static class ShapeBubble
{
    /// <summary>How much of the bubble's width a shape takes, or of its height.</summary>
    private const float Filled = 0.7f;

    /// <summary>
    /// The shape that the child has found, in a bubble. Turned or not, it is as large as the others in a row.
    /// </summary>
    public static Sprite InBubble(this StagedRound round)
    {
        var (bubble, shape) = (Holders.Bubble.Sprite, round.Right.Choice.Picture);
        var painted = shape.PaintedBounds;
        var scale = Filled * bubble.Size.X / Math.Max(painted.Size.X, painted.Size.Y);
        return Mounting.Compose(bubble, shape, scale, -scale * painted.Center);
    }
}
