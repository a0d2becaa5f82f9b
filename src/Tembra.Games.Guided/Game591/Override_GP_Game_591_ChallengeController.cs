using Tembra.Games.Guided.Hinting;
using Tembra.Games.Guided.Game584;

namespace Tembra.Games.Guided.Game591;

/// <summary>The options come in at a pace of their own.</summary>
public sealed class Override_GP_Game_591_ChallengeController : RotatingCardsController
{
    /// <summary>Whether a right option grows by a tenth.</summary>
    public bool doScale;

    public override PlayRules PlayRules { get; } = PlayRules.Cards with { SkipFadeTime = 0.6, SkipDelay = 0.85 };

    protected override HintMoments HintMoments => HintMoments.AfterQuestion;

    protected override double? GrowTime => doScale ? 0 : null;

    public virtual void FadeOutCorrectOption() =>
        FadeEverySprite(Options.Where(option => option.IsCorrect), 0, CardFadeTime);

    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, CardFadeTime);
}
