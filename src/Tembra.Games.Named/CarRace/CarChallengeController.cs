namespace Tembra.Games.Named.CarRace;

/// <summary>Holds the car game's opportunities, in playing order.</summary>
public sealed class CarChallengeController : Component
{
    public required IReadOnlyList<CarChallengeData> ChallangeData { get; init; }

    /// <summary>One question about the cars, and the times of its sections on the timeline.</summary>
    public sealed class CarChallengeData
    {
        public required double setUpTime;
        public required double inCoTimeOnTL;
        public required double opPromTime;

        /// <summary>Tells the answer to a child who has given none.</summary>
        public required double skipTime;

        /// <summary>Spoken while the right car shines, when the timeline stands still.</summary>
        public required AudioClip praiseClip;

        /// <summary>The answer.</summary>
        public required CarData MyCarData { get; init; }

        /// <param name="MyCorrectID">The id of the car that answers the question.</param>
        public sealed record CarData(int MyCorrectID);
    }
}
