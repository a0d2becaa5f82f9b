using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game591;

/// <summary>The options come in at a pace of their own.</summary>
public sealed class Override_GP_Game_591_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            SkipFadeTime = 0.6,
            HintMoments = HintMoments.AfterQuestion,
            RevealTime = 0.4,
        };
}
