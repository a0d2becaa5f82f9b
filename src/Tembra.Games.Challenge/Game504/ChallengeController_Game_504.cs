namespace Tembra.Games.Challenge.Game504;

/// <summary>The reward alone marks a right answer, and the third wrong one clears the stage.</summary>
public sealed class ChallengeController_Game_504 : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.Celebration;

    public override void Celebrate() { }
}
