namespace Tembra.Games.Challenge.Game546;

/// <summary>As game 544, but the options take their time to come and go.</summary>
public sealed class Game_546_ChallengeController : ChallengeTapController
{
    private const double RevealTime = 0.35;

    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip with { CorrectHold = PlayRules.UsualHold };

    public override void Celebrate() => ShowFrontAvatar();

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(RevealTime);
}
