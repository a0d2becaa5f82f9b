/*
 * Runs a choice between two baskets whose pictures are used again in each round. A starting
 * challenge first swaps in its own contents and then fades the baskets in; an answer plays the
 * sparkle and dims the side not chosen. The scene's signals call the public fades between those
 * moments. Basket pictures are faded separately from the option sprites, so a change to one fade
 * usually needs a look at the other.
 */
namespace Tembra.Games.Assessment.Game008;

/// <summary>Two cards, each with a basket whose contents change. The chosen card sparkles and the other dims.</summary>
public sealed class Refresh_EE_Game_008_ChallengeController : CheckUpController
{
    public const int OpportunityOfFadingCards = 4;

    private const double QuickFade = 0.3;
    private const float Dimmed = 0.65f;

    public required ParticleEmitter sparkle;
    public required SpriteRenderer[] leftBasket;
    public required SpriteRenderer[] rightBasket;

    // What is in the baskets, by opportunity.
    public required SceneObject leftBasketP;
    public required SceneObject rightBasketP;

    protected override void OnChallengeStarting(int challenge)
    {
        ActivateDeactivateBasketObj();
        FadeInBasket();
    }

    public void FadeInBasket() => FadeBaskets(1);

    public void FadeOutBasket() => FadeBaskets(0);

    public void FadeInAllOptions() => FadeInAllOptionSprites();

    public void FadeOutCards()
    {
        foreach (var card in challengeInfoHolder[OpportunityOfFadingCards - 1].optionInfoHolder)
            FadeOutOptionSprites(card, QuickFade, 0);
    }

    protected override void OnAnswer(Answer answer)
    {
        sparkle.PlayAt(answer.Object.Position);
        FadeOtherrOptions(answer);
    }

    private void ActivateDeactivateBasketObj()
    {
        leftBasketP.ShowOnly(leftBasketP.InRound(ChallengeId));
        rightBasketP.ShowOnly(rightBasketP.InRound(ChallengeId));
    }

    private void FadeBaskets(float alpha)
    {
        foreach (var picture in leftBasket.Concat(rightBasket))
            Fade(picture, alpha, QuickFade);
    }

    private void FadeOtherrOptions(Answer answer)
    {
        FadeAllBut(answer, Dimmed, QuickFade);
        // Index 0 is the left option, so the right basket dims, and the other way round. The next
        // FadeInBasket brings the dimmed one back to full.
        foreach (var picture in answer.Index == 0 ? rightBasket : leftBasket)
            Fade(picture, Dimmed, QuickFade);
    }
}
