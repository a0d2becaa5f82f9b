namespace Tembra.Games.Guided.Game585;

/// <summary>The first option rocks after a prompt in challenge 2.</summary>
public sealed class Override_GP_Game_585_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.PassedByTap with { HintedOption = 0 };
}
