namespace Tembra.Games.Challenge.Game593;

/// <summary>A reward or a wiggle answers each tap, and the avatar only watches.</summary>
public sealed class Override_Game_593_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { ThirdWrongAnswer = null };

    public override void Celebrate() { }

    protected override void ReactToWrongAnswer() { }
}
