/*
 * Adapts a copy of the tap-passed rules so that option 0 rocks once the scene signals it after the
 * question.
 */
using Tembra.Games.Guided.Sets.TopWords;

namespace Tembra.Games.Guided.Game530;

/// <summary>A signal starts the hint.</summary>
public sealed class Override_GP_Game_530_ChallengeController : TopWordController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintedOption = 0,
            HintMoments = HintMoments.BySignal,
            GrowTime = 0.4,
        };
}
