using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game612;

/// <summary>The fruits and the pictures of one challenge.</summary>
public sealed record GP_Game_566_TreeFruitsAndEquations(
    SpriteRenderer[] fruits,
    Sprite eqation,
    Sprite answer,
    SceneObject[] fruitsleftOnTree
);

/// <summary>Fruits are picked from a tree into a basket, whose equation takes the right answer in place of its question mark.</summary>
public sealed class Override_GP_Game_612_ChallengeController : CardsController
{
    public const double PickTime = 0.4;
    private const double AnswerDelay = 0.1;
    private const double EndFadeTime = 0.35;
    private const float ShakeReach = 0.2f;

    private static readonly AnimationClip WiggleOptionVertically = new AnimationClip("shake", 0.4f).Move(
        "",
        (0, 0, 0),
        (0.05f, -ShakeReach, 0),
        (0.15f, ShakeReach, 0),
        (0.25f, -ShakeReach, 0),
        (0.35f, ShakeReach, 0),
        (0.4f, 0, 0)
    );

    /// <summary>By challenge.</summary>
    public required GP_Game_566_TreeFruitsAndEquations[] fruitsAndEqations;

    public required Sprite questionMark;
    public required SceneObject eqation;

    /// <summary>The place of the answer in the equation.</summary>
    public required SceneObject questionmark;

    public required Poof answerAnimator;
    public required ParticleEmitter sparkleForAnswer;

    /// <summary>The fruits that are picked in challenge 3.</summary>
    public required SceneObject[] opp3TreeFruits;

    public required Vector2[] lemonsPositionInBasket;

    /// <summary>All that fades as the ending starts.</summary>
    public required SceneObject[] basketAndTree;

    public bool shouldScaleAfterCorrectAnswer;

    /// <summary>The next of the fruits left on the tree to be shaken.</summary>
    private int wiggleId;

    public override PlayRules PlayRules { get; } =
        PlayRules.Cards with
        {
            HintMoments = HintMoments.AfterQuestion,
            SkipFadeTime = 0.6,
            HintTime = 0.65,
        };

    protected override float DimAlpha => 0.25f;

    protected override double? GrowTime => shouldScaleAfterCorrectAnswer ? 0 : null;

    private GP_Game_566_TreeFruitsAndEquations Current => fruitsAndEqations[ChallengeId - 1];

    public void FadeEqation(FruitFade status) => FadeBy(status, [eqation.Picture(), questionmark.Picture()]);

    public void FadeFruits(FruitFade status) => FadeBy(status, Current.fruits);

    public void WiggleFruits()
    {
        if (Current.fruitsleftOnTree is [_, ..] left)
            left[wiggleId++ % left.Length].Play(WiggleOptionVertically);
    }

    public void StartAnimatingOpp3Fruits() => StartRoutine(AnimateFruitsToBasket);

    public override void FadeOutCorrectOption()
    {
        base.FadeOutCorrectOption();
        ResetScale();
        FadeEqation(FruitFade.Out);
        FadeFruits(FruitFade.Out);
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        FadeBasketAndTree();
    }

    protected override void OnChallengeStarting(int challenge) =>
        (eqation.Picture().Sprite, questionmark.Picture().Sprite, wiggleId) = (Current.eqation, questionMark, 0);

    protected override void OnCorrect(Answer answer) => Run(ChangeAnswerSprite);

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        questionmark.Picture().Sprite = Current.answer;
    }

    protected override void OnAnswerSeen(int challenge)
    {
        FadeEqation(FruitFade.OutForSkip);
        FadeFruits(FruitFade.OutForSkip);
    }

    private async Task ChangeAnswerSprite()
    {
        answerAnimator.Play();
        await WaitForSecondAsync(AnswerDelay);
        questionmark.Picture().Sprite = Current.answer;
        await WaitForSecondAsync(AnswerDelay);
        sparkleForAnswer.PlayAt(questionmark.Position);
    }

    private async Task AnimateFruitsToBasket()
    {
        foreach (var (fruit, place) in opp3TreeFruits.Zip(lemonsPositionInBasket))
            await fruit.MoveTo(place, PickTime).Ease(Ease.OutQuad);
    }

    private void ResetScale()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    private void FadeBasketAndTree()
    {
        Array.ForEach(basketAndTree, thing => Fade(thing, 0, EndFadeTime));
        FadeAllOptions(EndFadeTime);
    }

    private void FadeBy(FruitFade status, SpriteRenderer[] pictures) =>
        Array.ForEach(
            pictures,
            picture =>
                Fade(
                    picture,
                    status == FruitFade.In ? 1 : 0,
                    status == FruitFade.OutForSkip ? SkipFadeTime : CardFadeTime
                )
        );
}

public enum FruitFade
{
    In,
    Out,
    OutForSkip,
}
