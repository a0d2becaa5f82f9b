namespace Tembra.Games.Challenge.Game580;

/// <summary>
/// Each challenge has its picture on a cloud. The avatar turns to it for a right answer, and never for a wrong one.
/// </summary>
public sealed class Game_580_ChallengeController : ChallengeTapController
{
    public required SpriteRenderer cloud;

    /// <summary>By challenge.</summary>
    public required Sprite[] cloudSprite;

    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { ThirdWrongAnswer = null };

    public override void Celebrate()
    {
        ShowSideAvatar();
        PlayAvatarAnimation(CelebrationTrigger);
    }

    protected override void OnChallengeStarting(int challenge) => cloud.Sprite = cloudSprite[challenge - 1];

    protected override void ReactToWrongAnswer() { }
}
