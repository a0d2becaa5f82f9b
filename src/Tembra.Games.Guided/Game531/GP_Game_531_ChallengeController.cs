using Tembra.Games.Guided.Sets.TopWords;

namespace Tembra.Games.Guided.Game531;

/// <summary>A wrong picture wiggles slowly, and the hint starts at the end of a prompt.</summary>
public sealed class GP_Game_531_ChallengeController : TopWordController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintedOption = 0,
            GrowTime = 0.4,
            WiggleTime = 1,
        };
}
