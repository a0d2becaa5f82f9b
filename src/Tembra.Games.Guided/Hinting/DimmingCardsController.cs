/*
 * Fades cards to DimAlpha instead of out of sight, after a right answer or on a skip, and
 * FadeInAllOptions brings them back to full.
 */
namespace Tembra.Games.Guided.Hinting;

/// <summary>Cards that are never faded right away: those that are done with stay faintly in sight.</summary>
public abstract class DimmingCardsController : RotatingCardsController
{
    protected abstract float DimAlpha { get; }

    protected override HintMoments HintMoments => HintMoments.AfterQuestion;

    public virtual void FadeOutCorrectOption() => FadeOptions(option => option.IsCorrect, CardFadeTime, DimAlpha);

    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, CardFadeTime);

    protected override void FadeRemainingOptions(Answer answer)
    {
        // A wrong answer leaves the cards as they are, and so does a right one when the effect
        // setting is off.
        if (answer.IsCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, DimAlpha);
    }

    protected override void FadeOptionsForSkip()
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOptions(_ => true, SkipFadeTime, DimAlpha);
    }
}
