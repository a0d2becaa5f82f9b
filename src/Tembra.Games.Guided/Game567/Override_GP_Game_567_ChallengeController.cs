namespace Tembra.Games.Guided.Game567;

/// <summary>An option is a frame, and it is the picture inside that wiggles.</summary>
public sealed class Override_GP_Game_567_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.PassedByTap with { HintedOption = 1 };

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Part(OptionPart.Picture);
}
