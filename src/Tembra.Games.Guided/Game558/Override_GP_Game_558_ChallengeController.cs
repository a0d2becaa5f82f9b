namespace Tembra.Games.Guided.Game558;

/// <summary>Of two options, the right one gets a thumbs-up and the other dims.</summary>
public sealed class Override_GP_Game_558_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintedOption = 1,
            LeavesWrongAt = 0.4f,
        };
}
