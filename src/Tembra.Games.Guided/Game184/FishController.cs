namespace Tembra.Games.Guided.Game184;

/// <summary>What the fish game knows of its challenges, in order.</summary>
public sealed record FishController(IReadOnlyList<FishController.FishHandler> fishData)
{
    /// <param name="setUpTime">The section that opens the second opportunity.</param>
    /// <param name="opPromTime">The prompt of the first opportunity.</param>
    /// <param name="coTimeOnTL">The section that praises the first opportunity.</param>
    /// <param name="inCorrectFish">The pictures that are dimmed during the first opportunity.</param>
    public sealed record FishHandler(
        double setUpTime,
        double opPromTime,
        double coTimeOnTL,
        IReadOnlyList<SceneObject> inCorrectFish
    );
}
