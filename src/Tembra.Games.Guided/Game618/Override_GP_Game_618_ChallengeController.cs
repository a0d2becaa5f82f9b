/*
 * Adapts the rules for middle cards: the hint comes after the question, and RevealTime is 0.75.
 */
using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game618;

public sealed class Override_GP_Game_618_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            HintMoments = HintMoments.AfterQuestion,
            RevealTime = 0.75,
        };
}
