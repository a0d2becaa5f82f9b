/*
 * Runs a round in which drops only change how many fruits lie in the basket, and a tap on the
 * green button compares that number with the wanted one. A fruit is not itself moved into the
 * basket: a place there takes on its picture and id and is shown, while the fruit is hidden.
 * CheckForDDCorrectAnswer fills and empties places, the first fruit brings in the button, and
 * CheckForCorrectAns leads to Judge, which jumps to the section for the verdict. The running count
 * and the ids held by the places have to agree when the button is tapped.
 */
namespace Tembra.Games.Sets.Picnic;

/// <summary>
/// The child counts fruits into a basket, may take some out again, and has the green button judge how many there are.
/// </summary>
public sealed class Game_247_ChallengeController(WrongAnswerRule wrongAnswers) : ChallengeController
{
    public const string Entry = "Entry";
    public const string Exit = "Exit";

    /// <summary>
    /// Doubles as a mark: a button with this alpha is still in view, so OfferButton brightens it
    /// without playing the entry again.
    /// </summary>
    private const float Dimmed = 0.5f;
    private const float SeeThrough = 0.4f;
    private const double PeekTime = 4.5;
    private const double WaveInterval = 15;
    private const double OwedPromptDelay = 0.2;
    private const double Moment = 0.05;
    private const double PickingTime = 0.4;

    // By challenge: the sections for too many, too few and just enough, and the prompt for the button.
    public required double[] incorrectAns1Time;
    public required double[] incorrectAns2Time;
    public required double[] oppCorrectTime;
    public required double[] oppWiseButtonPrompt;
    /// <summary>
    /// Read with ChallengeId - 1, like the times above, since challenge ids start at 1.
    /// </summary>
    public required int[] noOfObjectsToDrag;

    public required Collider basket;
    public required Game_247_InteractionManager[] basketObjetTargets;
    public required AudioClip greenBtnPressClip;
    public required HostController bgHostController;
    public required Collider greenButtonCollider;
    public required Animator greenButtonAnimator;
    public required SpriteRenderer boxLidSprite;

    /// <summary>
    /// Lay and TakeOut keep this in step with the basket. GiveBack does not touch it, so whoever
    /// calls GiveBack directly has to set it.
    /// </summary>
    public int currentlyDraggedObjCount;

    /// <summary>The first fruit came while the host was speaking, so the button is yet to be introduced.</summary>
    private bool shouldPlayButtonPrompt;
    /// <summary>
    /// The pending closing of the lid, stopped before a new one is started so that an old timer
    /// cannot cut a later peek short.
    /// </summary>
    private Routine? peek;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            JudgesEveryRelease = true,
            WrongAnswers = wrongAnswers,
        };

    /// <summary>In practice the lid gives a look at the right amount, in the two challenges after the first.</summary>
    private bool LidHelps => Rules.IsGuidedPractice && ChallengeId is 2 or 3;

    private SpriteRenderer Button => greenButtonCollider.Owner.Picture();

    public void StarHostHelperaWaveAnimation() => bgHostController.PlayAnimation("WaveR");

    public void CheckForCorrectAns(SceneObject button) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            // A fruit held by another finger is let go first, so that dropping it cannot change
            // the count during the wait before Judge.
            PutBackWhatIsHeld();
            shouldPlayButtonPrompt = false;
            if (LidHelps)
                StartFadeInLid();
            audioManagerInstance.PlayAudioClip(greenBtnPressClip);
            await WaitForSecondAsync(Moment);
            DismissButton(button);
            // With 3 wanted, 5 in the basket give a surplus of 2 and 2 give -1; only 0 is right.
            Judge(currentlyDraggedObjCount - noOfObjectsToDrag[ChallengeId - 1]);
        });

    public void SendFruitFromBasket()
    {
        foreach (var slot in basketObjetTargets.Where(IsOccupied))
            SendPlacedObjBackToInitialPos(slot);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        (currentlyDraggedObjCount, Button.Alpha, shouldPlayButtonPrompt) = (0, 1, false);
        // After a right answer the fruits are still hidden and their places filled, so both are
        // reset before the next count.
        foreach (var option in Options)
            ScriptOf(option.interactionObject).SetPresent(true);
        Array.ForEach(basketObjetTargets, Empty);
    }

    public override void QuestionFinished() =>
        Run(async () =>
        {
            base.QuestionFinished();
            // This is longer than Moment, so a fruit dropped just before the question ended has
            // had time to set the flag that is read next.
            await WaitForSecondAsync(OwedPromptDelay);
            if (shouldPlayButtonPrompt)
                PromptForButton();
            if (LidHelps)
                StartFadeOutLid();
        });

    /// <summary>
    /// A drop is no answer: it only moves a fruit into the basket, or out of it, wherever else it is let go.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A place dropped outside the basket is emptied, and a fruit dropped on it fills the first
        // free place. The rest goes home: a place let go inside the basket, a fruit that missed,
        // or one for which no place is free. Lay reads where the fruit was let go, so ArriveHome
        // has to come last.
        var dragged = ScriptOf(optionObj);
        if (dragged.isBasketObject && !basket.Contains(optionObj.Position))
            TakeOut(dragged);
        else if (
            !dragged.isBasketObject
            && DropAnswer(sequenceId, collidingObj).IsCorrect
            && Array.Find(basketObjetTargets, slot => !IsOccupied(slot)) is { } free
        )
            PutIn(dragged, free);
        else
        {
            SendHome(optionObj, reopenInput: true);
            return;
        }
        // Nothing is seen to go home, so a quick child can have the next at once.
        ArriveHome(optionObj, reopenInput: true);
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        CloseOptions();
        SendFruitFromBasket();
    }

    public override void CorrectAnswerFinished()
    {
        PauseTimeline();
        CallChallengeUpdateDelgate(record: true);
    }

    protected override void OnLost(int challenge) => PutBackWhatIsHeld();

    protected override void OnChallengeEnding(int challenge) => DismissButton(greenButtonCollider.Owner);

    /// <summary>The basket comes to hold as many as were asked for.</summary>
    protected override async Task ShowAnswer()
    {
        var wanted = noOfObjectsToDrag[ChallengeId - 1];
        foreach (var surplus in basketObjetTargets.Where(IsOccupied).Skip(wanted).ToList())
            GiveBack(surplus);
        // Counted afresh, because GiveBack has not lowered the number. With 4 wanted and 6 held,
        // two are given back and the loop is skipped; with 1 held, three more are laid.
        currentlyDraggedObjCount = basketObjetTargets.Count(IsOccupied);
        while (currentlyDraggedObjCount < wanted)
        {
            // The button is an option too, but it is offered after the fruits, so a fruit that is
            // still on the rack is found before it.
            var fruit = Options.Select(option => ScriptOf(option.interactionObject)).First(fruit => fruit.IsPresent);
            Lay(fruit, basketObjetTargets.First(slot => !IsOccupied(slot)));
            await WaitForSecondAsync(PickingTime);
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        Every(WaveInterval, StarHostHelperaWaveAnimation, firstAfter: 0);
    }

    private static bool IsOccupied(Game_247_InteractionManager slot) =>
        slot.representsObjOfID != Game_247_InteractionManager.NoFruit;

    private static Game_247_InteractionManager ScriptOf(SceneObject thing) =>
        thing.Require<Game_247_InteractionManager>();

    private static void Empty(Game_247_InteractionManager slot)
    {
        slot.SetPresent(false);
        slot.representsObjOfID = Game_247_InteractionManager.NoFruit;
    }

    private static void PutBackWhatIsHeld() =>
        World.FindAll<InteractionManager>().ForEach(thing => thing.AbandonDrag());

    private void Judge(int surplus)
    {
        audioManagerInstance.PlaySfxAudios(surplus == 0);
        if (surplus == 0)
        {
            correctAnsGivenForCurrentChallenge++;
            challengeCompleted = HasAllCorrectAnswers;
            CountSuccess();
            PlayAvatarAnimation(CelebrationTrigger);
        }
        else
            CountWrongAnswer();
        RecordAnswer(TapAnswer(0, surplus == 0));
        // A positive surplus leads to the section for too many, a negative one to that for too
        // few.
        JumpToSpecificTime(
            (
                surplus == 0 ? oppCorrectTime
                : surplus > 0 ? incorrectAns1Time
                : incorrectAns2Time
            )[ChallengeId - 1]
        );
    }

    private void PutIn(Game_247_InteractionManager fruit, Game_247_InteractionManager slot)
    {
        Lay(fruit, slot);
        // Lay has already counted the fruit, so 1 means that the basket was empty. That holds
        // again after the child has taken everything out.
        if (currentlyDraggedObjCount == 1)
            Run(OfferButton);
    }

    private void Lay(Game_247_InteractionManager fruit, Game_247_InteractionManager slot)
    {
        fruit.SetPresent(false);
        slot.SetPresent(true);
        (slot.Owner.Picture().Sprite, slot.representsObjOfID) = (fruit.Owner.Picture().Sprite, fruit.sequanceId);
        // The place starts from where the fruit is and glides to its own position, so the swap of
        // the two objects looks like one movement.
        slot.Owner.Play(Motions.From(fruit.Owner.Position - slot.Owner.Position));
        currentlyDraggedObjCount++;
    }

    private void TakeOut(Game_247_InteractionManager slot)
    {
        // The button is only dimmed, not sent away, since the next fruit makes it usable again.
        if (--currentlyDraggedObjCount == 0)
            (Button.Alpha, greenButtonCollider.Enabled) = (Dimmed, false);
        GiveBack(slot);
    }

    private void GiveBack(Game_247_InteractionManager slot)
    {
        // The id has to be used before Empty wipes it, or the hidden fruit could no longer be
        // found.
        ScriptOf(OptionObject(slot.representsObjOfID)).SetPresent(true);
        Empty(slot);
    }

    private void SendPlacedObjBackToInitialPos(Game_247_InteractionManager slot)
    {
        // The place itself flies to the rack, so its position is remembered and restored on
        // landing. The whole basket is being cleared, hence each landing sets the count to 0
        // instead of lowering it.
        var place = slot.Owner.Position;
        TransformAnimation.Fly(
            slot.Owner,
            OptionObject(slot.representsObjOfID).Position,
            withScaling: false,
            _ =>
            {
                GiveBack(slot);
                (slot.Owner.Position, currentlyDraggedObjCount) = (place, 0);
            }
        );
    }

    private async Task OfferButton()
    {
        promptOnce = false;
        if (Button.Alpha != Dimmed)
            greenButtonAnimator.SetTrigger(Entry);
        (Button.Alpha, greenButtonCollider.Enabled) = (1, true);
        AcceptOptionInput();
        await WaitForSecondAsync(Moment);
        // A paused timeline can jump to the prompt at once. Otherwise the prompt is left owing,
        // and QuestionFinished plays it.
        if (timeLineControllerInstance.isTimelinePaused)
            PromptForButton();
        else
            shouldPlayButtonPrompt = true;
    }

    private void PromptForButton()
    {
        shouldPlayButtonPrompt = false;
        AcceptOptionInput();
        JumpToSpecificTime(oppWiseButtonPrompt[ChallengeId - 1]);
    }

    private void DismissButton(SceneObject button)
    {
        // Switched off along with the exit, so that the button takes no second tap while it
        // leaves.
        button.Require<Collider>().Enabled = false;
        greenButtonAnimator.SetTrigger(Exit);
    }

    private void StartFadeOutLid()
    {
        peek?.Stop();
        // The lid turns see-through in one step and is made solid again by the timer, or earlier
        // by a tap on the button.
        boxLidSprite.Alpha = SeeThrough;
        peek = After(PeekTime, StartFadeInLid);
    }

    private void StartFadeInLid()
    {
        peek?.Stop();
        boxLidSprite.Alpha = 1;
    }
}
