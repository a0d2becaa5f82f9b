namespace Tembra.Games.Challenge.Game538;

/// <summary>Reward and avatar both celebrate a right answer, and the third wrong one clears the stage.</summary>
public sealed class ChallengeController_Game_538 : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.Celebration;
}
