namespace Tembra.Games.Guided.Game219;

/// <summary>Three challenges about vegetables and a basket. A green frame goes round the right answer.</summary>
public sealed class GP_Game_219_ChallengeController : GuidedController
{
    private const double FadeTime = 0.5;
    private const double BasketDelay = 0.2;
    private const double BasketFadeIn = 0.3;

    public required SceneObject basket;

    /// <summary>By challenge.</summary>
    public required SpriteRenderer[] GreenFrames;

    public required SpriteRenderer[] Opp1Vegetables;
    public required SpriteRenderer[] Opp2Vegetables;
    public required SpriteRenderer[] Opp3Vegetables;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.SecondAfterIntro,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge with { Blank = " " },
        };

    public void FadeInBasket() => Fade(basket, 1, BasketFadeIn);

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    public void FadeOutVegetablesAndOptions()
    {
        var vegetables = ChallengeId switch
        {
            1 => Opp1Vegetables,
            2 => Opp2Vegetables,
            _ => Opp3Vegetables,
        };
        FadeEach([.. vegetables, GreenFrames[ChallengeId - 1]], 0, FadeTime);
        FadeAllOptions(FadeTime);
        if (ChallengeId == GreenFrames.Length)
            After(BasketDelay, () => Fade(basket, 0, FadeTime));
    }

    protected override void OnFeedbackOver(int challenge) => FadeOutVegetablesAndOptions();

    protected override void OnCorrect(Answer answer) => GreenFrames[ChallengeId - 1].Owner.Active = true;

    protected override void ClearOptions() => FadeOutVegetablesAndOptions();
}
