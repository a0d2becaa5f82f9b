namespace Tembra.Games.Sets.FlowerPots;

/// <summary>Pots with sums on them, which bloom once they are found.</summary>
public static class FlowerPots
{
    /// <summary>All of a round that were to be found, side by side.</summary>
    public static Sprite InBloom(this StagedRound round, Thing flower) =>
        Groups.Line([.. round.Lesson.Right.Select(sum => Pot(sum.Picture, flower))]);

    private static Sprite Pot(Sprite sum, Thing flower) =>
        Composed.Painted(
            $"{flower} in the pot of {sum.Name}",
            190,
            260,
            canvas =>
            {
                canvas.DrawFitted(flower, Composed.Around(0, -69, 100, 100));
                Greenery.LabelledPot.With(sum).Draw(canvas, Composed.Around(0, 50, 180, 160));
            }
        );
}
