using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game562;

/// <summary>Only the first request for a hint in the child's first challenge is passed over.</summary>
public sealed class Override_GP_Game_562_ChallengeController : GivenController
{
    protected override bool PassesOverFirstHint => ChallengeId == HintedChallenge;
}
