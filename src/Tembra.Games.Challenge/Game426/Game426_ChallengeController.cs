/*
 * Judges the foods that are dropped on the burger by the order of Options, and flies in the
 * missing layers when the answer is shown. CheckForDDCorrectAnswer sends a drop to AddLayer, to
 * the reaction to a mistake or straight home, and ArriveHome then decides whether input opens
 * again. Placing the swiped food locks input and jumps along the timeline, until OnPromptFinished
 * lifts the lock. ResetBurger has to come before play in a challenge, as it clears the flags of
 * the one before.
 */
namespace Tembra.Games.Challenge.Game426;

/// <summary>
/// The child builds a burger from the bottom up. The options are its foods in order, and each is marked as correct
/// once it has been placed.
/// </summary>
public sealed class Game426_ChallengeController : ChallengeController
{
    /// <summary>
    /// Challenges 1 and 2 keep the count of correct options that they already have; from 3 on,
    /// ResetBurger sets it to ItemsInLongOrder.
    /// </summary>
    private const int ShortOrders = 2;
    private const int ItemsInLongOrder = 6;
    private const double SocketTime = 0.05;
    private const double SkipAfterFinishing = 1;
    private const double ItemInterval = 0.4;

    // By challenge, with the intro's at 0.
    public required IReadOnlyList<SceneObject> options;
    public required IReadOnlyList<ParticleEmitter> sparkles;

    // By challenge, from the first.
    public required IReadOnlyList<int> swipeItemNumber;
    public required IReadOnlyList<Sprite> OrderImage;

    public required AudioClip socketAudio;
    /// <summary>
    /// FinishBurgerOrder ends once this has set off, so options that come after it are not flown
    /// in.
    /// </summary>
    public required SceneObject bun;

    /// <summary>The first shows the order.</summary>
    public required IReadOnlyList<SceneObject> OrderBoardImage;

    public float targetScale = 1.1f;
    public float timeToLerp = 0.4f;

    /// <summary>
    /// Set when the swiped food is first placed in a challenge. If the order holds the same food
    /// again, placing it then causes no second jump.
    /// </summary>
    private bool isFoodSwiped;

    /// <summary>A food is being swiped, and it has not been told yet.</summary>
    private bool disableItemInteraction;
    private float scaleModifier = 1;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public void Enlarge(SceneObject thing) => StartRoutine(() => LerpFunctionToScale(targetScale, timeToLerp, thing));

    public void EnableFoodItem(SceneObject thing) => thing.Active = true;

    public void HideObjectAfterMove(SceneObject thing) => thing.Picture().Alpha = 0;

    /// <summary>
    /// Starts one flight after every ItemInterval without waiting for the last to land: three
    /// missing layers set off after 0.4, 0.8 and 1.2 seconds. It returns as the last one sets off,
    /// so ShowAnswer adds a wait of its own.
    /// </summary>
    public async Task FinishBurgerOrder()
    {
        var burger = Options[0].targetObjData[0].targetObject!.Position;
        // The layer that the gull is to take stands there twice.
        var missing = Options
            .Where(option => !option.IsCorrect && !option.interactionOptionData.shouldStayVisible)
            .DistinctBy(option => option.targetObjData[0].spriteObject);
        foreach (var option in missing)
        {
            var item = option.interactionObject;
            item.Picture().Color = Color.White;
            await WaitForSecondAsync(ItemInterval);
            CompleteOrder(burger, item, option.targetObjData[0].spriteObject);
            if (item == bun)
                return;
        }
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ResetBurger(challenge);
        OrderBoardImage[0].Picture().Sprite = OrderImage[challenge - 1];
        foreach (var part in OrderBoardImage)
            part.Active = true;
    }

    public override void QuestionFinished()
    {
        AcceptOptionInput();
        TutHandSwitch(true);
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        disableItemInteraction = false;
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        if (answer.Target is null)
            SendHome(optionObj, reopenInput: true);
        else if (CheckForAnswer(optionObj))
            Run(() => AddLayer(answer with { IsCorrect = true }));
        else
        {
            PlayWrongSound(answer);
            CountWrongAnswer();
            Run(() => IncorrectAnsReactionAfterDrag(answer with { IsCorrect = false }));
            SendHome(optionObj, reopenInput: false);
        }
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            CloseOptions();
            effectManagerInstance.ResetLayerOfOption(optionObj);
            Options[objID].tappedOnce = true;
            audioManagerInstance.PlayAudioClip(socketAudio);
            var swiped = Options[swipeItemNumber[ChallengeId - 1]];
            var isSwiped = optionObj == swiped.interactionObject && !isFoodSwiped;
            // Both flags are set before the wait below. Set after it, they could come too late to
            // stop ArriveHome from reopening input.
            isFoodSwiped |= isSwiped;
            disableItemInteraction |= isSwiped;
            await WaitForSecondAsync(SocketTime);
            if (isSwiped)
                JumpToSpecificTime(swiped.interactionOptionData.interactionTimeOnTimeline);
        });

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        CloseOptions();
    }

    protected override void OnChallengeEnding(int challenge) => ClearOrder();

    protected override async Task ShowAnswer()
    {
        await FinishBurgerOrder();
        await WaitForSecondAsync(SkipAfterFinishing);
    }

    /// <summary>While the gull is at work nothing can be taken, or the next food would land in the wrong place.</summary>
    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        // The caller's wish can be overruled here: AddLayer asks to reopen input even after the
        // last layer or the swiped food.
        base.ArriveHome(option, reopenInput && !challengeCompleted && !disableItemInteraction);
        HideObjectAfterMove(option);
    }

    private void ResetBurger(int challenge)
    {
        isFoodSwiped = disableItemInteraction = false;
        CloseOptions();
        if (challenge > ShortOrders)
            Rules.totalCorrectOptionsInEachChallenge = ItemsInLongOrder;
        (options[challenge - 1].Active, options[challenge].Active) = (false, true);
    }

    /// <summary>
    /// Accepts the item if it belongs to the first option that is not yet correct, and marks that
    /// option at once. With A placed out of A, B and C, B is accepted and C is refused, though C is
    /// in the order too. A success moves the order on, so call this once for a drop.
    /// </summary>
    private bool CheckForAnswer(SceneObject item)
    {
        if (Options.FirstOrDefault(option => !option.IsCorrect) is not { } next || next.interactionObject != item)
            return false;
        next.interactionOptionData.isCorrect = next.tappedOnce = true;
        return true;
    }

    private async Task AddLayer(Answer answer)
    {
        CountCorrectAnswer(answer);
        FillTarget(answer);
        HideObjectAfterMove(answer.Object);
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
        RecordAnswer(answer);
        // In an unfinished burger the food goes home at once; after the last layer it goes only
        // when the feedback is over.
        if (challengeCompleted)
        {
            sparkles[ChallengeId].Play();
            Enlarge(options[ChallengeId]);
            PlayCorrectSound(answer);
            timeLineControllerInstance.Pause();
            PlayAvatarAnimation(CelebrationTrigger);
            await WaitForSecondAsync(FeedbackDelay);
            await PlayFeedback(answer);
        }
        SendHome(answer.Object, reopenInput: true);
    }

    private async Task IncorrectAnsReactionAfterDrag(Answer answer)
    {
        if (!GivesUp)
        {
            PlayFailedOptionPrompt();
            RecordAnswer(answer);
            return;
        }
        await OnThirdMistake();
    }

    private void CompleteOrder(Vector2 burger, SceneObject item, SceneObject? layer)
    {
        // Read before the flight moves the food, so that it can be put back in its tray, unseen,
        // as the layer on the burger appears.
        var tray = item.Position;
        TransformAnimation.Fly(
            item,
            burger,
            withScaling: false,
            _ =>
            {
                item.Position = tray;
                layer?.Active = true;
                HideObjectAfterMove(item);
            }
        );
    }

    private Task LerpFunctionToScale(float endValue, double duration, SceneObject thing)
    {
        // The scale is read once, so a blend to 1.1 ends at 1.1 times that size; reading it in the
        // steps would compound the growth.
        var (size, start) = (thing.Scale, scaleModifier);
        return VisualEffetManager.Blend(
            thing,
            duration,
            part => thing.Scale = size * (scaleModifier = float.Lerp(start, endValue, part))
        );
    }

    private void ClearOrder()
    {
        foreach (var thing in OrderBoardImage.Append(options[ChallengeId]))
            thing.Active = false;
    }
}
