/*
 * Shows price tags that keep one set of prices for two challenges, with an arrow for each set. New
 * prices fade in as challenges 3 and 5 start, and the old ones fade out as 2 and 4 end.
 * ChallengeId picks both the prices and the arrow, while a separate running count picks the
 * sprites that ChangeSprite gives out.
 */
namespace Tembra.Games.Challenge.Game553;

/// <summary>The prices stay for two challenges and then change, which a bell tells.</summary>
public sealed class Game_553_ChallengeController : ChallengeTapController
{
    public const int Challenges = 5;

    private const double FadeTime = 0.35;

    public required SceneObject[] priceHolders;

    /// <summary>By challenge.</summary>
    public required PricesOfItems[] oppWisePrices;

    /// <summary>What <see cref="ChangeSprite"/> hands out, one after another.</summary>
    public required Sprite[] sprite;

    /// <summary>One for each set of prices.</summary>
    public required SceneObject[] priceChangeArrows;

    /// <summary>
    /// Nothing here sets it back, so it runs on across challenges, and the sprite array needs an
    /// entry for each call of ChangeSprite.
    /// </summary>
    private int handedOut;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            StopsWiggles = StopsWiggles.All,
            WrongWiggle = WiggleMoment.AfterFollowUp,
            WigglesBelow = WrongAnswerLimit,
            SkipFadeTime = FadeTime,
        };

    /// <summary>
    /// Integer division lets two challenges share an arrow: 1 and 2 give index 0, 3 and 4 give 1,
    /// and 5 gives 2.
    /// </summary>
    private SceneObject Arrow => priceChangeArrows[(ChallengeId - 1) / 2];

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge is 3 or 5)
            UpdatePrices(alpha: 1);
        if (challenge is 1 or 3 or 5)
            FadeInArrows();
    }

    public override void QuestionFinished()
    {
        FadeOutArrows();
        base.QuestionFinished();
    }

    public void ChangeSprite(SceneObject obj)
    {
        obj.Picture().Sprite = sprite[handedOut++];
        if (ChallengeId >= Challenges)
            FadeOutArrows();
    }

    protected override void OnChallengeEnding(int challenge) => TakeOldPricesDown();

    private void TakeOldPricesDown()
    {
        if (ChallengeId is not (2 or 4))
            return;
        // This sets the sprites again from the entry of challenge 2 or 4, so that entry must
        // repeat the prices on show, or the tags would change while they fade.
        UpdatePrices(alpha: 0);
        FadeOutArrows();
    }

    private void UpdatePrices(float alpha)
    {
        // Zip stops at the shorter list, so a tag without a price keeps its sprite and its alpha.
        foreach (var (tag, price) in priceHolders.Zip(oppWisePrices[ChallengeId - 1].itemPrice))
        {
            tag.Picture().Sprite = price;
            Fade(tag, alpha, FadeTime);
        }
    }

    private void FadeInArrows() => Fade(Arrow, 1, FadeTime);

    private void FadeOutArrows() => Fade(Arrow, 0, FadeTime);

    /// <param name="itemPrice">Tag by tag.</param>
    public sealed record PricesOfItems(Sprite[] itemPrice);
}
