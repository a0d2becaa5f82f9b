namespace Tembra.Games.Challenge.Game219;

/// <summary>A tap game beside a basket, whose fruit can be pressed from the end of the question until the answer is praised.</summary>
public sealed class Game219_OverrideScript : ChallengeController
{
    private const double WaveInterval = 15;
    private const double BasketFadeTime = 0.75;

    public required HostController hostHelper;

    /// <summary>By challenge.</summary>
    public required FadeBasketFruit[] oppWiseParentBasketFruit;

    public override PlayRules PlayRules => PlayRules.Returning;

    private SceneObject[] Fruit => oppWiseParentBasketFruit[ChallengeId - 1].fruitBasket;

    public void SoviWaveAnimation() => hostHelper.PlayAnimation("WaveR");

    public void FadeInBasketSprites() => FadeEach(Fruit, 1, BasketFadeTime);

    public void FadeOutBasketSprites() => FadeEach(Fruit, 0, BasketFadeTime);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        foreach (var fruit in Fruit)
            fruit.Add(PolygonCollider.Around(fruit.Picture().Sprite!)).Enabled = false;
    }

    protected override void OnFeedbackOver(int challenge) =>
        Array.ForEach(Fruit, fruit => fruit.Get<PolygonCollider>()?.Destroy());

    protected override void OnQuestionAsked(int challenge) =>
        Array.ForEach(Fruit, fruit => fruit.Get<PolygonCollider>()?.Enabled = true);

    protected override void OnStart()
    {
        base.OnStart();
        Every(WaveInterval, SoviWaveAnimation, firstAfter: 0);
    }

    protected override void ClearOptions()
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOutBasketSprites();
    }

    public sealed record FadeBasketFruit(SceneObject[] fruitBasket);
}
