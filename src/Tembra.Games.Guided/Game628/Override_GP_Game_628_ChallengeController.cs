using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game628;

/// <summary>The hint comes once the question has been asked. Wrong options stay beside the right one, pale.</summary>
public sealed class Override_GP_Game_628_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            HintMoments = HintMoments.AfterQuestion,
            LeavesWrongAt = 0.3f,
        };
}
