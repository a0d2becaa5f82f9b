namespace Tembra.Games.Named.Train;

/// <summary>The train game's opportunities, in the order in which they are played.</summary>
public sealed class TrainChallengeController : Component
{
    public required IReadOnlyList<TrainChallengeData> ChallangeData { get; init; }

    /// <summary>One question about the train, and where its sections start on the timeline.</summary>
    public sealed class TrainChallengeData
    {
        /// <summary>The place of the wagon that answers it, from 0 at the front.</summary>
        public required int myCorrectID;
        public required double setUpTime;
        public required double inCoTimeOnTL;
        public required double opPromTime;
        public required double coTimeOnTL;

        /// <summary>Tells the answer to a child who has given none.</summary>
        public required double skipTimeOnTL;
        public bool wrongAnswerPenlty = true;
    }
}
