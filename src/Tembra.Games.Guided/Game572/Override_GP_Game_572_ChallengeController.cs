using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game572;

/// <summary>Framed cards under a middle one. The hint starts by itself when the child's first question ends.</summary>
public sealed class Override_GP_Game_572_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            SkipFadeTime = 0.6,
            HintMoments = HintMoments.AfterQuestion,
        };
}
