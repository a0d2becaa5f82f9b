namespace Tembra.Games.Challenge.Game297;

/// <summary>The child may tap wrong as often as they like.</summary>
public sealed class Game_297_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };
}
