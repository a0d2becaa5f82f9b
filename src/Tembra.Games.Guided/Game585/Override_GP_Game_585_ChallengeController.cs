namespace Tembra.Games.Guided.Game585;

/// <summary>Each option is its own frame, and the first rocks after a prompt in challenge 2.</summary>
public sealed class Override_GP_Game_585_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.PassedByTap with { HintedOption = 0 };

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();
}
