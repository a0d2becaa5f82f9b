using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game584;

/// <summary>Framed options and two speakers. One option sways from the end of challenge 2's question.</summary>
public sealed class Override_GP_Game_584_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            SkipFadeTime = 0.6,
            HintMoments = HintMoments.AfterQuestion,
        };
}
