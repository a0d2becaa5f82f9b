namespace Tembra.Games.Challenge.Game540;

/// <summary>A right answer's feedback plays at once.</summary>
public sealed class Game_540_ChallengeController : WigglingOptionsController
{
    public override PlayRules PlayRules { get; } = WigglingOptionsRules with { CorrectHold = 0 };
}
