using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game584;

/// <summary>Framed options and two speakers. One option sways from the end of challenge 2's question.</summary>
public class Override_GP_Game_584_ChallengeController : RotatingCardsController
{
    /// <summary>Whether a right option grows by a tenth.</summary>
    public bool doScale;

    protected override HintMoments HintMoments => HintMoments.AfterQuestion;
    protected override double? GrowTime => doScale ? 0 : null;
    protected static readonly PlayRules GPGame584Rules = PlayRules.Cards with { SkipFadeTime = 0.6, SkipDelay = 0.85 };

    public override PlayRules PlayRules => GPGame584Rules;

    public virtual void FadeOutCorrectOption() =>
        FadeEverySprite(Options.Where(option => option.IsCorrect), 0, CardFadeTime);
}
