/*
 * Adds pressable fruit and a waving host to the common tap game. The fruit gets its colliders when
 * the option data is updated, and they are switched on only when the question has been asked.
 */
namespace Tembra.Games.Challenge.Game219;

/// <summary>A tap game beside a basket, whose fruit can be pressed once the question has been asked.</summary>
public sealed class Game219_OverrideScript : ChallengeController
{
    private const double WaveInterval = 15;

    public required HostController hostHelper;

    /// <summary>By challenge.</summary>
    public required FadeBasketFruit[] oppWiseParentBasketFruit;

    public override PlayRules PlayRules => PlayRules.Returning;

    private SceneObject[] Fruit => oppWiseParentBasketFruit[ChallengeId - 1].fruitBasket;

    public void SoviWaveAnimation() => hostHelper.PlayAnimation("WaveR");

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        // Added switched off, so that a press on the fruit does nothing while the question is
        // still being put.
        foreach (var fruit in Fruit)
            fruit.Add(PolygonCollider.Around(fruit.Picture().Sprite!)).Enabled = false;
    }

    protected override void OnQuestionAsked(int challenge) =>
        Array.ForEach(Fruit, fruit => fruit.Get<PolygonCollider>()?.Enabled = true);

    protected override void OnStart()
    {
        base.OnStart();
        // The first wave comes at once, the next ones every 15 seconds.
        Every(WaveInterval, SoviWaveAnimation, firstAfter: 0);
    }

    public sealed record FadeBasketFruit(SceneObject[] fruitBasket);
}
