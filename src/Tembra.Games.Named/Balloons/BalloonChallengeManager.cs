namespace Tembra.Games.Named.Balloons;

/// <summary>The balloon game's opportunities, one for each stop along the road.</summary>
public sealed class BalloonChallengeManager : Component
{
    public required IReadOnlyList<BalloonChallangeData> ChallangeData { get; init; }

    /// <summary>One bunch of balloons, and where its sections start on the timeline.</summary>
    public sealed class BalloonChallangeData
    {
        public required int totalCorrectOptions;

        /// <summary>Where the camera comes to rest.</summary>
        public required SceneObject CamPos;

        /// <summary>The picture of every balloon.</summary>
        public required Sprite balloonObject;
        public required double setUpTime;
        public required double opPromTime;

        /// <summary>Plays after the first right balloon only.</summary>
        public required double coTimeOnTL;
        public required double inCoTimeOnTL;
        public required double oppEndOnTL;
        public required double oppSkipTL;
        public required string ballonCorrectAnimation;
        public required string balloonIncorrectAnimation;
        public bool wrongAnswerPenlty = true;
        public required BalloonData[] balloonData;
    }

    public sealed record BalloonData(bool IsCorrect, Sprite LetterObject);
}
