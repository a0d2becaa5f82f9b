using Tembra.Games.Guided.Game581;

namespace Tembra.Games.Guided.Game587;

/// <summary>Framed options under a shadow, which a skip takes away with them.</summary>
public sealed class Override_GP_Game_587_ChallengeController : Override_GP_Game_581_ChallengeController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SpriteRenderer> ShadowSR;

    protected override double WrongWiggleTime => 0.3;
    protected override double HintWiggleTime => 0.65;

    protected override void OnSkip(int challenge) => Fade(ShadowSR[challenge - 1], 0);
}
