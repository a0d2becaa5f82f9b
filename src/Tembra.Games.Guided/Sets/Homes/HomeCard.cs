/*
 * Composes one square picture for a round: the right answer's picture on a blank card, with the
 * first shown animal drawn over it.
 */
namespace Tembra.Games.Guided.Sets.Homes;

/// <summary>The card of a home, with the animal that lives there at its door.</summary>
public static class HomeCard
{
    public const float Side = 260;
    public const float AnimalSize = 1.3f;

    /// <summary>From the middle of the card.</summary>
    public static readonly Vector2 Doorstep = new(0.6f, -0.75f);

    public static Sprite Of(StagedRound round, Hue hue) =>
        Composed.Painted(
            $"{round.Lesson.Shown[0].Name} at home on {hue}",
            Side,
            Side,
            canvas =>
            {
                canvas.DrawFitted(
                    Cards.Blank(hue, Side, Side).With(round.Right.Choice.Picture),
                    Composed.Around(0, 0, Side, Side)
                );
                // Drawn second, so that the animal lies over the card. Doorstep is in units with y
                // upward, while the canvas takes pixels with y downward, hence the changed sign:
                // -0.75 becomes 0.75 units below the middle.
                canvas.DrawFitted(
                    round.Lesson.Shown[0],
                    Composed.Around(
                        Doorstep.X * Screen.PixelsPerUnit,
                        -Doorstep.Y * Screen.PixelsPerUnit,
                        AnimalSize * Screen.PixelsPerUnit,
                        AnimalSize * Screen.PixelsPerUnit
                    )
                );
            }
        );
}
