using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game503;

/// <summary>Each solid has its name beneath it, and in challenge 2 the cone bounces until the child answers.</summary>
public sealed class GP_Game_503_ChallengeController : SolidsController
{
    public const int ConeChallenge = 2;

    public required Animator op2_ConeBounceAnimator;

    public override PlayRules PlayRules { get; } = SolidsRules with { DemoOption = 1 };

    protected override void OnAnswer(Answer answer)
    {
        if (ChallengeId == ConeChallenge)
            StopBouncing(op2_ConeBounceAnimator);
    }
}

/// <inheritdoc/>
public sealed class GP_Game_503_Interaction : NameTag;

/// <inheritdoc/>
public sealed class GP_Game_503_SpriteBorderOverride : NameTagBorder;
