namespace Tembra.Games.Guided.Hinting;

/// <summary>Cards, most often around a middle one, with two speakers. The skip itself scores and records its challenge.</summary>
public abstract class RotatingCardsController : HintingController
{
    /// <summary>The option that the demonstration chooses.</summary>
    public required int tutorialId;

    /// <summary>The option that rocks in the child's first challenge.</summary>
    public int? continuouslyOptionRotationId;

    public SpriteRenderer? middleObj;

    /// <summary>By challenge.</summary>
    public IReadOnlyList<Sprite> middleSprite = [];

    public override int? FixedDemoOption => tutorialId;
    public override int? HintedOption => continuouslyOptionRotationId;

    protected virtual double CardFadeTime => 0.4;
    protected virtual double MiddleFadeTime => 0.5;
    protected virtual double MiddleSkipFadeTime => MiddleFadeTime;

    public override PlayRules PlayRules => PlayRules.Cards;

    public void WiggleOptions(int optionId) => OptionWiggle(optionId);

    public void FadeMiddleOptions(bool status) => Fade(middleObj, status ? 1 : 0, MiddleFadeTime);

    public void FadeOutCorrectAndMiddleObject()
    {
        FadeMiddleOptions(false);
        FadeOptions(option => option.IsCorrect, CardFadeTime, 0);
    }

    public override void PlaySkipAnimation()
    {
        // A time-out has recorded the missing answer already.
        if (!isChallengeTimeOut)
            RecordNoAnswer();
        base.PlaySkipAnimation();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        if (middleSprite.Count > 0)
            middleObj?.Sprite = middleSprite[challenge - 1];
    }

    protected override void OnSkip(int challenge) => Fade(middleObj, 0, MiddleSkipFadeTime);
}
