namespace Tembra.Games.Sets.DotCards;

/// <summary>Cards on which the child sees once more how many dots go with which number.</summary>
public static class NumbersWithDots
{
    private const float Width = 230;
    private const float Height = 216;

    public static void ReunitesNumbersWithDots(this Stage stage, float level) =>
        stage.Reunites(
            round => WithDots((int)round.Right.Choice.Value, round.Right.Choice.Picture, Hue.At(round.Index)),
            level,
            step: 2.05f,
            size: 1.95f
        );

    private static Sprite WithDots(int number, Sprite dots, Hue hue)
    {
        var card = Cards.Blank(hue, Width, Height).Sprite;
        return Composed.Painted(
            $"{card.Name} with {number} and {dots.Name}",
            Width,
            Height,
            canvas =>
            {
                canvas.DrawFitted(card, Composed.Around(0, 0, Width, Height));
                canvas.DrawFitted(Lettering.Of(number), Composed.Around(0, -44, 180, 78));
                canvas.DrawFitted(dots, Composed.Around(0, 44, 188, 84));
            }
        );
    }
}
