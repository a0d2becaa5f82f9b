namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>Which challenges of a trip are road, and which lie at a crossing.</summary>
/// <param name="IsLong">A short trip ends at its crossing, and a long one drives on from there to a second.</param>
public sealed record Trip(bool IsLong)
{
    /// <summary>The challenge in which a long trip is back on the road.</summary>
    public const int RoadAgain = 7;

    private const int ShortTripCrossing = 6;
    private const int FirstCrossing = 4;
    private const int SecondCrossing = 9;

    public bool IsRoad(int challenge) =>
        IsLong ? challenge is < FirstCrossing or (>= RoadAgain and < SecondCrossing) : challenge < ShortTripCrossing;

    /// <summary>Whether the challenge opens with the drive up to a crossing.</summary>
    public bool Arrives(int challenge) => IsRoad(challenge - 1) && !IsRoad(challenge);

    /// <summary>At the first crossing of a long trip, the light goes out once the question has been asked.</summary>
    public bool IsFromMemory(int challenge) => IsLong && challenge == FirstCrossing;
}
