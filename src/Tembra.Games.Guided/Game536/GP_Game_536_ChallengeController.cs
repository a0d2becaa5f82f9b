using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game536;

/// <summary>
/// A right card neither grows nor changes its frame, and the hint, which a signal starts, rocks quickly.
/// </summary>
public sealed class GP_Game_536_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } = MiddleCardRules with { HintTime = 0.4 };
}
