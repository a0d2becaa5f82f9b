using Tembra.Games.Sets.Neighbours;

namespace Tembra.Games.Sets.Thanks;

/// <summary>All whom the child has helped stand together at the end.</summary>
public static class GratefulNeighbours
{
    private const float Tallest = 2.5f;

    /// <summary>How tall a dog or a plant is beside grown people.</summary>
    private const float KneeHigh = 0.68f;

    public static void ReunitesNeighbours(this Stage stage, float level) =>
        stage.Reunites(Beside, level, step: 2.1f, Tallest, isToScale: true);

    private static Sprite Beside(StagedRound round)
    {
        var isPerson =
            !round.Right.Choice.Value.Equals(Pictures.Towel) && !round.Right.Choice.Value.Equals(Pictures.WateringCan);
        var size = isPerson ? Tallest : KneeHigh * Tallest;
        return HelpedArt.After(round.Lesson).Fitted(size, size);
    }
}
