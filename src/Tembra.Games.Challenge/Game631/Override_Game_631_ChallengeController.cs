namespace Tembra.Games.Challenge.Game631;

/// <summary>A right option gets a reward where it stands, and a wrong one wiggles.</summary>
public sealed class Override_Game_631_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { ThirdWrongAnswer = null };
}
