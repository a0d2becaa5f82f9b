/*
 * Judges the card in the host's hand and keeps the deck, the hand and the grid in step. The sprite
 * links the three: zuvoBodyCard holds the picked card's sprite, and an equal sprite marks the same
 * card elsewhere. OpenCards allows picking; a picked card sets the challenge through
 * Game_558_Cards_InteractionManager, and a verdict then reaches CheckForCorrectAnswer.
 * CorrectAnswerReaction files the card before CallChallengeUpdateDelgate empties the hand and
 * counts it, because filing needs the sprite.
 */
namespace Tembra.Games.Challenge.Game558;

/// <summary>
/// The card that the child gives the host decides which challenge is played. Answered or given up, its picture goes
/// to the grid, and the game is over when all have.
/// </summary>
public sealed class Game_558_ChallengeController : ChallengeController
{
    private const double RewardTime = 0.75;
    private const double SlotFadeTime = 0.2;
    private const double GridFadeTime = 0.9;
    private const float Unready = 0.35f;

    public required List<SpriteRenderer> gridSprites;
    public required Poof middlePoof;
    public required Poof answerGridPoof;
    public required AudioClip poofAudio;
    public required SceneObject[] buttons;

    /// <summary>Shows the picture of the card that has been picked, or nothing.</summary>
    public required SpriteRenderer zuvoBodyCard;
    public required SpriteRenderer[] opCards;

    /// <summary>Cards may be picked.</summary>
    public bool questionFinished;
    public int completedChallenge;

    /// <summary>The challenges of the cards on which the child has erred.</summary>
    private readonly HashSet<int> failedCards = [];

    public bool HoldsACard => zuvoBodyCard.Sprite is not null;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void StartCanClickOptions()
    {
        AcceptOptionInput();
        ReadyButtons();
    }

    public void MakeOpCardsClickable()
    {
        foreach (var card in opCards)
        {
            // With an empty hand the sprite is null, so every card with a picture counts as in the
            // deck.
            var isInDeck = card.Sprite != zuvoBodyCard.Sprite;
            (card.Alpha, card.Owner.Require<Collider>().Enabled) = (isInDeck ? 1 : 0, isInDeck);
        }
    }

    /// <summary>A mistake stays with its card, whichever the child turns to.</summary>
    public void ResumeCard(int card) => (wrongAnsGivenCount, wrongSelectedOnce) = (0, failedCards.Contains(card));

    public void setWrongAnsCount(int count) => wrongAnsGivenCount = count;

    protected override void OnChallengeStarting(int challenge) => zuvoBodyCard.Sprite = null;

    protected override double PromptTime => Times.challengeSpecialAnimTime;

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (!HoldsACard)
                return;
            SetVariablesBeforeAnswerCheck();
            // The deck stays shut during the reward's 0.75 seconds, or another pick could change
            // the held sprite before it is filed.
            LetCardsBePicked(false);
            if (IsCorrectTap(itemSeqId))
            {
                audioManagerInstance.PlaySfxAudios(true);
                ShowFrontAvatar();
                timeLineControllerInstance.Pause();
                PlayRewardAt(middlePoof.Position);
                await WaitForSecondAsync(RewardTime);
                CorrectAnswerReaction(zuvoBodyCard.Sprite);
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    public void CorrectAnswerReaction(Sprite? zuvoBodySprite)
    {
        if (gridSprites.FindLast(slot => slot.Sprite == zuvoBodySprite) is not { } slot)
            return;
        audioManagerInstance.PlayAudioClip(poofAudio);
        middlePoof.Play();
        Fade(zuvoBodyCard, 0, SlotFadeTime);
        answerGridPoof.PlayAt(slot.Owner.Position);
        Fade(slot, 1, GridFadeTime);
        // isAnswerd keeps the picker from putting the card back in the deck at the next pick.
        foreach (var card in opCards.Where(card => card.Sprite == zuvoBodySprite))
            (card.Owner.Active, card.Owner.Require<Game_558_CardInteractionHandler>().isAnswerd) = (false, true);
    }

    protected override void OnQuestionAsked(int challenge) => OpenCards();

    protected override void CountWrongAnswer()
    {
        base.CountWrongAnswer();
        // ResumeCard looks here when the card is picked again, and sets wrongSelectedOnce while
        // the count restarts at 0.
        failedCards.Add(ChallengeId);
    }

    /// <summary>
    /// Undoes the lock from CheckForCorrectAnswer, so the child may retry or take another card.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => LetCardsBePicked(true);

    protected override Task ShowAnswer()
    {
        CorrectAnswerReaction(zuvoBodyCard.Sprite);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The count of finished cards, and not the number of the last one, says whether the game is over.
    /// </summary>
    public override void CallChallengeUpdateDelgate(bool record)
    {
        if (record)
        {
            // Must run before the id is changed below, so that the result goes to the card just
            // played.
            RecordChallenge();
            (zuvoBodyCard.Sprite, questionFinished) = (null, false);
            // With 6 challenges, finishing card 6 first gives a count of 1, and the id moves from
            // 6 to 1 so that it does not look like the end. If card 2 is the sixth to finish, the
            // id is set to 6 so that it does.
            if (++completedChallenge >= StaticGameValues.ChallengeCount)
                uniGameControllerInstance.currentChallengeId = StaticGameValues.ChallengeCount;
            else if (ChallengeId >= StaticGameValues.ChallengeCount)
                uniGameControllerInstance.currentChallengeId = 1;
        }
        // The recording is already done above, so the base is told not to repeat it.
        base.CallChallengeUpdateDelgate(record: false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        World.Find<GameInactivityController>()?.isTimerWorking = false;
    }

    protected override void OnOptionsShown(int challenge)
    {
        ManageOptionColliderActivation(false);
        LetCardsBePicked(false);
        ReadyButtons();
        // Before the first card is finished the deck waits for OnQuestionAsked; later it opens as
        // soon as the options show.
        if (completedChallenge == 0)
            return;
        OpenCards();
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    private void OpenCards()
    {
        StartCanClickOptions();
        questionFinished = true;
        LetCardsBePicked(true);
    }

    /// <summary>There is nothing to judge before a card has been picked.</summary>
    private void ReadyButtons()
    {
        foreach (var button in buttons)
        {
            button.Require<Collider>().Enabled = HoldsACard;
            Fade(button, HoldsACard ? 1 : Unready, SlotFadeTime);
        }
    }

    private void LetCardsBePicked(bool can)
    {
        // Skips hidden cards, namely the one in the host's hand and those already filed.
        foreach (var card in opCards.Where(card => card.Owner.Active))
            card.Owner.Require<Collider>().Enabled = can;
    }
}
