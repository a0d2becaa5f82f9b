namespace Tembra.Games.Sets.MiddleCards;

/// <summary>Cards, most often around a middle one, with two speakers. The skip itself scores and records its challenge.</summary>
public abstract class CardsController : GuidedController
{
    /// <summary>The option that the demonstration chooses.</summary>
    public required int tutorialId;

    /// <summary>The option that rocks in the child's first challenge.</summary>
    public int? continuouslyOptionRotationId;

    /// <summary>Whether a right option grows by a tenth.</summary>
    public bool doScale;

    public SpriteRenderer? middleObj;

    /// <summary>By challenge.</summary>
    public IReadOnlyList<Sprite> middleSprite = [];

    public override PlayRules PlayRules => PlayRules.Cards;
    public override int? FixedDemoOption => tutorialId;
    public override int? HintedOption => continuouslyOptionRotationId ?? base.HintedOption;

    protected override double? GrowTime => doScale ? 0 : base.GrowTime;

    protected virtual double CardFadeTime => 0.4;
    protected virtual double MiddleFadeTime => 0.5;
    protected virtual double MiddleSkipFadeTime => MiddleFadeTime;

    /// <summary>How faintly the cards that are done with stay in sight.</summary>
    protected virtual float DimAlpha => 0;

    public void FadeMiddleOptions(bool status) => Fade(middleObj, status ? 1 : 0, MiddleFadeTime);

    public void FadeOutCorrectAndMiddleObject()
    {
        FadeMiddleOptions(false);
        FadeOptions(option => option.IsCorrect, CardFadeTime, 0);
    }

    public virtual void FadeOutCorrectOption() => FadeOptions(option => option.IsCorrect, CardFadeTime, DimAlpha);

    protected override void OnChallengeStarting(int challenge)
    {
        if (middleSprite.Count > 0)
            middleObj?.Sprite = middleSprite[challenge - 1];
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.IsCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, DimAlpha);
    }

    protected override void ClearOptions()
    {
        if (DimAlpha == 0)
            base.ClearOptions();
        else if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOptions(_ => true, SkipFadeTime, DimAlpha);
    }

    protected override void OnAnswerSeen(int challenge) => Fade(middleObj, 0, MiddleSkipFadeTime);
}
