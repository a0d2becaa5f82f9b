using Tembra.Games.Guided.Game530;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game531;

/// <summary>A wrong picture wiggles slowly, and the hint starts at the end of a prompt.</summary>
public sealed class GP_Game_531_ChallengeController : Override_GP_Game_530_ChallengeController
{
    protected override HintMoments HintMoments => HintMoments.AfterPrompt;
    protected override double WrongWiggleTime => 1;
}
