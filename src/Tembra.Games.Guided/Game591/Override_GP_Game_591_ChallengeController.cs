using Tembra.Games.Guided.Game584;

namespace Tembra.Games.Guided.Game591;

/// <summary>The options come in at a pace of their own.</summary>
public sealed class Override_GP_Game_591_ChallengeController : Override_GP_Game_584_ChallengeController
{
    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, CardFadeTime);
}
