/*
 * Card rules in which a hint waits until the question has been asked.
 */
using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game631;

public sealed class Override_GP_Game_631_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } = MiddleCardRules with { HintMoments = HintMoments.AfterQuestion };
}
