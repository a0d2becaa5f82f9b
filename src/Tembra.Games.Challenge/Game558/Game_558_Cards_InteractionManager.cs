/*
 * Runs the handover of a card as one routine, started by OnCardClick when a card is tapped. It
 * pauses the current question, puts the unanswered cards except the picked one back in the deck,
 * empties the host's slot and fills it with the new picture, then jumps to the prompt.
 */
namespace Tembra.Games.Challenge.Game558;

/// <summary>Moves a picked card to the host, sends back the one that was there, and asks the card's question.</summary>
public sealed class Game_558_Cards_InteractionManager : Component
{
    private const double ClearTime = 0.1;
    private const double SwapDelay = 0.12;
    private const double CardFadeTime = 0.35;

    public required SpriteRenderer zuvoChestSprite;
    public SpriteRenderer[] cardSprites = [];

    private Routine? cardFadeManagerCoroutine;

    private Game_558_ChallengeController Game => field ??= World.Find<Game_558_ChallengeController>()!;

    public void OnCardClick(SceneObject card, int cardId)
    {
        // A second pick during the delay cancels the first, so only the latest card arrives.
        cardFadeManagerCoroutine?.Stop();
        cardFadeManagerCoroutine = StartRoutine(() => OnClickedCard(card, cardId));
    }

    private async Task OnClickedCard(SceneObject card, int cardId)
    {
        // The last card's question must not be answered while this one is on its way.
        Game.SetVariablesBeforeAnswerCheck();
        Game.timeLineControllerInstance.Pause();
        Game.ResetInteractionOptionTapValue();
        Game.audioManagerInstance.PlayAudioClip(Sounds.PageTurn);
        foreach (var other in cardSprites)
        {
            var isInDeck = other.Owner != card && !other.Owner.Require<Game_558_CardInteractionHandler>().isAnswerd;
            other.Owner.Require<Collider>().Enabled = isInDeck;
            if (isInDeck)
                (other.Owner.Active, other.Color) = (true, Color.White);
        }
        Game.Fade(zuvoChestSprite, 0, ClearTime);
        // 0.12 seconds outlasts the 0.1 second fade, so the old picture is out of sight when the
        // sprite changes.
        await Delay(SwapDelay);

        // Has to precede the jump below, so that the prompt is this card's.
        Game.uniGameControllerInstance.currentChallengeId = cardId;
        (zuvoChestSprite.Sprite, card.Active) = (card.Picture().Sprite, false);
        Game.Fade(zuvoChestSprite, 1, CardFadeTime);
        Game.timeLineControllerInstance.JumpToSpecificTime(Game.Times.challangePromptTime);
    }
}
