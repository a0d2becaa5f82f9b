/*
 * Runs a game of picking fruits, answering and a closing catch. OnOptionsShown resets a challenge
 * with its fruits shut; FruitSectionPause and AcceptFruitInteraction open them, and a released
 * fruit comes in through CheckForDDCorrectAnswerNew, which swaps it for a ready-made one in the
 * basket. The last one ends the picking and opens the answers. In the ending,
 * CallEndSequenceFruits starts the falls, MoveFruitToBasket takes what is caught, and
 * FruitEndSequenceFade clears the rest. FruitDragInteraction is the switch that fruits and
 * keyboard read to tell picking from counting.
 */
namespace Tembra.Games.Challenge.Game612;

/// <summary>One challenge's fruits on the tree, those that it wants in the basket, and what the basket says.</summary>
public sealed record Fruit(
    SceneObject[] FruitList,
    SceneObject[] BasketFruitList,
    Sprite BasketNumberSprite,
    Sprite BasketEquationSprite
);

/// <summary>
/// The child picks fruits into a basket and taps how many are left. At the end they catch falling ones.
/// </summary>
public sealed class Game_612_ChallangeController : ChallengeTapController
{
    private const double FadeTime = 0.35;
    private const double QuickTime = 0.2;
    private const double VanishTime = 0.1;
    private const double DropDelay = 0.05;
    private const float Dim = 0.25f;
    private const float Chosen = 1.2f;
    private const int FirstCaughtOrder = 15;

    /// <summary>By challenge.</summary>
    public required Fruit[] fruits;
    public required Game_612FruitsMoveDown[] fruitsEndSequence;

    /// <summary>Where caught fruits land, in the order of catching.</summary>
    public required SceneObject[] fruitsEndSequencePositions;
    public required SceneObject tree;
    public required SceneObject AvatarHead;
    public required SceneObject Basket;
    public required SpriteRenderer basketNumberObject;
    public required SpriteRenderer basketEquation;
    public required ParticleEmitter outroSparkle;
    public required ParticleEmitter outroSparkleBasket;
    public required Game_612_KeyboardAccessibility game_612_KeyboardAccessibility;

    /// <summary>
    /// Set by a catch and read by ToPlaySparkleOrNot, so an ending without a catch has no sparkle
    /// at the basket.
    /// </summary>
    private bool singleFruitAddedToBasket;
    /// <summary>
    /// Both counters hold the last index used and are raised before use, so -1 makes the first
    /// fruit take place 0. OnOptionsShown restarts this one for the next challenge, but not the
    /// other.
    /// </summary>
    private int fruitBasketCounter = -1;
    private int endSequenceCounter = -1;

    /// <summary>Fruits can be picked.</summary>
    public bool FruitDragInteraction { get; private set; }

    /// <summary>Falling fruits can be caught.</summary>
    public bool StartFruitFalling { get; set; }

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            WrongWiggle = WiggleMoment.Never,
            TimesOut = false,
        };

    /// <summary>
    /// ChallengeId counts from 1, the array from 0: challenge 3 uses fruits[2]. It is looked up on
    /// each use, so it changes as soon as ChallengeId moves on.
    /// </summary>
    private Fruit Harvest => fruits[ChallengeId - 1];

    protected override bool HasActivity => FruitDragInteraction;

    public override void PlayMessagePrompt()
    {
        // While picking is open, the fruits still on the tree shake; picked ones are inactive and
        // left out. Otherwise the timeline jumps ahead instead of repeating the prompt.
        if (FruitDragInteraction)
        {
            base.PlayMessagePrompt();
            foreach (var fruit in Harvest.FruitList.Where(fruit => fruit.Active))
                Wiggles.Shake(fruit);
            return;
        }
        SetVariablesForPromptTime();
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    public override void StartEndGameAnimation()
    {
        FadeTree(0);
        // The challenge count has moved on by now, so the options are the last challenge's.
        foreach (var option in challengeInfoHolder[^1].optionInfoHolder)
            FadeOutOptionSprites(option, FadeTime, 0);
        base.StartEndGameAnimation();
    }

    public void FruitSectionPause()
    {
        // This sets the flag but not the colliders, which OnOptionsShown has shut and
        // AcceptFruitInteraction turns on.
        PauseTimeline();
        FruitDragInteraction = true;
    }

    public void AcceptFruitInteraction()
    {
        FruitDragInteraction = true;
        ControlFruitColliders(true);
    }

    public void FadeTree(float FadeValue) => Fade(tree, FadeValue, FadeTime);

    public void FadeFruits(float FadeValue) =>
        FadeEach([.. Harvest.FruitList, .. Harvest.BasketFruitList], FadeValue, FadeTime);

    /// <summary>
    /// Filling the basket leaves these colliders on, so a fruit left on the tree can still be
    /// tapped to count it; OnAnswer shuts them.
    /// </summary>
    public void ControlFruitColliders(bool IsTrue)
    {
        foreach (var fruit in Harvest.FruitList)
            fruit.Require<Collider>().Enabled = IsTrue;
    }

    /// <summary>A fruit that is let go anywhere goes into the basket.</summary>
    public void CheckForDDCorrectAnswerNew(SceneObject optionObj) =>
        Run(async () =>
        {
            // With three places in the basket, the counter goes 0, 1, 2, and the third drop finds
            // the last place, so the basket is full. Callers must not drop more fruits than there
            // are places, as the index would run past the array.
            var inBasket = Harvest.BasketFruitList[++fruitBasketCounter];

            // Shut at once, so that no further fruit is picked for a basket that is full.
            var isFull = inBasket == Harvest.BasketFruitList[^1];
            FruitDragInteraction = !isFull;
            if (isFull)
                timeLineControllerInstance.Pause();
            // The tree's fruit goes now, and its double in the basket appears after the short
            // delay, together with the sound.
            optionObj.Active = false;
            effectManagerInstance.PutDown(optionObj);
            await WaitForSecondAsync(DropDelay);
            inBasket.Active = true;
            audioManagerInstance.PlayAudioClip(Sounds.Drop);
            if (!isFull)
                return;
            ShowSpriteImmediately(FadeTime);
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
            AcceptOptionInput();
            hostTouchCount = 0;
        });

    public void CallEndSequenceFruits() => Array.ForEach(fruitsEndSequence, fruit => fruit.CallLerping());

    public void MoveFruitToBasket(SceneObject fruitObj)
    {
        // A catch takes the next landing place, so there must be at least as many places as fruits
        // that can be caught.
        endSequenceCounter++;
        MoveObjToAPositionNew(fruitsEndSequencePositions[endSequenceCounter].Position, fruitObj, endSequenceCounter);
    }

    public void FruitEndSequenceFade()
    {
        foreach (var fruit in fruitsEndSequence)
        {
            // A caught fruit has no MovingDown, so it stays visible in the basket while the missed
            // ones vanish. Caught or not, they lose their colliders, and the keyboard lets go of
            // its focus.
            if (fruit.MovingDown is not null)
                Fade(fruit.Owner, 0, VanishTime);
            fruit.Owner.Require<Collider>().Enabled = false;
        }
        game_612_KeyboardAccessibility.UnHighlightTheObjectNew();
    }

    public void ToPlaySparkleOrNot()
    {
        if (singleFruitAddedToBasket)
            outroSparkleBasket.Play();
    }

    public void PlaceBasketInHead() => Basket.Reparent(AvatarHead);

    public void UnHighlightSame(SceneObject Obj) => game_612_KeyboardAccessibility.UnHighlightTheSameObjectNew(Obj);

    /// <summary>While fruits are picked, the prompt leaves the answers shut.</summary>
    protected override void PromptIdleChild()
    {
        if (promptOnce)
            return;
        CallOptionVisibilityDelegate();
        PlayMessagePrompt();
        ShowSideAvatar();
    }

    protected override void OnOptionsShown(int challenge)
    {
        (basketNumberObject.Sprite, basketEquation.Sprite) = (Harvest.BasketNumberSprite, Harvest.BasketEquationSprite);
        (FruitDragInteraction, fruitBasketCounter) = (false, -1);
        Fade(basketEquation, 1, FadeTime);
        // A harvest is shown or hidden through the parent of its first fruit, so FruitList must
        // not be empty and challenges must not share that parent.
        foreach (var harvest in fruits)
            harvest.FruitList[0].Parent!.Active = harvest == Harvest;
        FadeFruits(1);
        ControlFruitColliders(false);
    }

    protected override void OnAnswer(Answer answer) => ControlFruitColliders(false);

    protected override void OnCorrect(Answer answer)
    {
        challengeCompleted = true;
        Resize(answer.Object, Chosen, QuickTime);
        Fade(basketNumberObject, 1, QuickTime);
    }

    protected override void SparkleFor(Answer answer) => sparkle?.PlayAt(basketNumberObject.Owner.Position);

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : Times.challangeFailedPromptTime;

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
        {
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 0);
            StillFruits();
        }
        return base.PlayFeedback(answer);
    }

    protected override void FadeCorrectOptions()
    {
        FadeOptions(option => option.IsCorrect, FadeSpeed, Dim);
        FadeEach([basketNumberObject, basketEquation], 0, FadeTime);
        FadeFruits(0);
        // Undoes the growth to 1.2 that OnCorrect gave the chosen option.
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    /// <summary>The sum gets its result.</summary>
    protected override Task ShowAnswer()
    {
        Fade(basketNumberObject, 1, QuickTime);
        return base.ShowAnswer();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        StillFruits();
        FadeEach(
            [basketNumberObject.Owner, basketEquation.Owner, .. Harvest.FruitList, .. Harvest.BasketFruitList],
            0,
            SkipFadeTime
        );
    }

    private void StillFruits() =>
        Array.ForEach(Harvest.FruitList, fruit => fruit.Require<Game_612_InteractionManager>().FruitWiggleStop());

    /// <summary>
    /// Add is the number of the catch, from 0: the third gets order 15 + 2 = 17, higher than the
    /// two before it. The collider goes off so that a fruit in the basket takes no more touches.
    /// </summary>
    private void MoveObjToAPositionNew(Vector2 pos, SceneObject objToMove, int Add) =>
        TransformAnimation.Fly(
            objToMove,
            pos,
            withScaling: false,
            fruit =>
            {
                fruit.Require<SortingGroup>().Order = FirstCaughtOrder + Add;
                fruit.Reparent(fruitsEndSequencePositions[0].Parent);
                fruit.Require<Collider>().Enabled = false;
                outroSparkle.PlayAt(fruit.Position);
                audioManagerInstance.PlaySfxAudios(true);
                singleFruitAddedToBasket = true;
            }
        );
}
