namespace Tembra.Games.Challenge.Game257;

/// <summary>Options are touched by their outlines.</summary>
public sealed class Game257_OverrideScript : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Returning with { WrongReturnTime = null };
}
