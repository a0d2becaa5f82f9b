using Tembra.Games.Guided.Game573;

namespace Tembra.Games.Guided.Game614;

/// <summary>Coloured frames, all of which are revealed together.</summary>
public class Override_GP_Game_614_ChallengeController : Override_GP_Game_573_ChallengeController
{
    protected override int? RevealStopsAt => null;
}
