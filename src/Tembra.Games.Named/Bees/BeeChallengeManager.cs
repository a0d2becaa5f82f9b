namespace Tembra.Games.Named.Bees;

/// <summary>Holds the bee game's opportunities, in playing order.</summary>
public sealed class BeeChallengeManager : Component
{
    public required IReadOnlyList<BeeChallengeData> ChallangeData { get; init; }

    /// <summary>One group of bees, and the times of its sections on the timeline.</summary>
    public sealed class BeeChallengeData
    {
        public required double setUpTime;

        /// <summary>The celebration after the last bee.</summary>
        public required double coTimeOnTL;

        /// <summary>Shows a child who has not found them which bees were called.</summary>
        public required double answerTime;

        /// <summary>The closing section, which plays once the queen has reached her place.</summary>
        public required double skipTime;

        /// <summary>The question, which the open step's number follows.</summary>
        public required AudioClip promptClip;
        public required float promptClipTime;

        /// <summary>The section that shows each step's number. The set-up runs on into the first.</summary>
        public required IReadOnlyList<double> numberTiming;

        /// <summary>The bees, in the order in which they are to be tapped.</summary>
        public required IReadOnlyList<BeeInteractionManager> optionObject;
    }
}
