namespace Tembra.Games.Challenge.Game351;

/// <summary>A right answer is highlighted, and the wrong ones stay dim until the next challenge.</summary>
public sealed class Game351_ChallengeController : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Dimming with { Cheer = Cheer.Plain | Cheer.Mark };
}
