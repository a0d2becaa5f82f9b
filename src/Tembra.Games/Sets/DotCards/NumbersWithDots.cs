namespace Tembra.Games.Sets.DotCards;

/// <summary>Cards on which the child sees once more how many dots go with which number.</summary>
public static class NumbersWithDots
{
    private const float Width = 230;
    private const float Rims = 46;
    private const float NumberHeight = 86;
    private const float FrameHeight = 84;

    /// <param name="dots">The frames of a round, which the card shows one above the other.</param>
    /// <param name="isNumbered">False where the numbers stand elsewhere.</param>
    public static void ReunitesNumbersWithDots(
        this Stage stage,
        Func<StagedRound, IReadOnlyList<Sprite>> dots,
        float level,
        bool isNumbered = true
    )
    {
        var height = Rims + (isNumbered ? NumberHeight : 0) + dots(stage.Rounds[0]).Count * FrameHeight;
        stage.Reunites(
            round => Card(isNumbered ? (int)round.Right.Choice.Value : null, dots(round), Hue.At(round.Index), height),
            level,
            step: 2.05f,
            size: 1.95f * Math.Max(1, height / Width)
        );
    }

    private static Sprite Card(int? number, IReadOnlyList<Sprite> dots, Hue hue, float height)
    {
        var card = Cards.Blank(hue, Width, height).Sprite;
        return Composed.Painted(
            $"{card.Name} with {number} {string.Join(", ", dots.Select(frame => frame.Name))}",
            Width,
            height,
            canvas =>
            {
                canvas.DrawFitted(card, Composed.Around(0, 0, Width, height));
                if (number is { } written)
                    canvas.DrawFitted(Lettering.Of(written), Composed.Around(0, 64 - height / 2, 180, 78));
                foreach (var (place, frame) in dots.Reverse().Index())
                    canvas.DrawFitted(
                        frame,
                        Composed.Around(0, height / 2 - 66 - place * FrameHeight, 188, FrameHeight - 2)
                    );
            }
        );
    }
}
