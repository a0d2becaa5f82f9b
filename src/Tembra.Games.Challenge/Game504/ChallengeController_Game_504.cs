namespace Tembra.Games.Challenge.Game504;

/// <summary>The reward alone marks a right answer, and the third wrong one clears the stage.</summary>
public sealed class ChallengeController_Game_504 : CelebrationController
{
    public override PlayRules PlayRules { get; } = CelebrationRules with { ClearingTime = 0.35 };

    public override void Celebrate() { }
}
