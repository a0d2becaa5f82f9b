namespace Tembra.Games.Named.Birthday;

/// <summary>Holds the birthday game's opportunities, and knows which view of the avatar is on the stage.</summary>
public sealed class BirthdayChallengeController : Component
{
    public SceneObject? activeAvatar;

    public required IReadOnlyList<BirthdayChallengeData> ChallangeData { get; init; }

    protected override void OnEnable() => GameController.OnAvatarSwitch += AvatarSwitch;

    protected override void OnDisable() => GameController.OnAvatarSwitch -= AvatarSwitch;

    private void AvatarSwitch(SceneObject avatar) => activeAvatar = avatar;

    /// <summary>One bunch of balloons, and the times of its sections on the timeline.</summary>
    public sealed class BirthdayChallengeData
    {
        /// <summary>Holds its balloons.</summary>
        public required SceneObject myParent;

        /// <summary>Holds the balloons that came before, which must not be left at the top.</summary>
        public required SceneObject yourParent;

        public required double setUpTime;

        /// <summary>Asks again, after a wrong tap or a tap on the host.</summary>
        public required double inCoTimeOnTL;
        public required double coTimeOnTL;

        /// <summary>Tells the answer once the balloons have left.</summary>
        public required double skipTimeOnTL;
        public required string balloonIncorrectAnimation;

        public required IReadOnlyList<BirthdayBallon> BBalloonData { get; init; }

        /// <param name="ParentObj">What rises.</param>
        /// <param name="BalloonObj">What is tapped.</param>
        /// <param name="OptionObj">What the balloon carries.</param>
        public sealed record BirthdayBallon(
            bool MCorrect,
            int MyID,
            BirthdayBalloonController ParentObj,
            SceneObject BalloonObj,
            Sprite BalloonSprite,
            SceneObject OptionObj,
            Sprite OptionSprite,
            string CorrectAnimation
        );
    }
}
