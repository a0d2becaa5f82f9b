/*
 * Judges the five challenges and keeps them in step with a book that can cover them. Taps go
 * through the usual answer check, while in the slot challenge drops only place letters and the
 * green button has the whole order judged. CheckSlots follows the letters as they land and lights
 * the button through LightButton. Fetching the book hides the options and holds the timeline at
 * the prompt; putting it away restores what the child had reached. IsBookClick marks that time,
 * and waiting routines check it before they act.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game622;

/// <summary>
/// Four challenges are tapped and the fifth is put in order. A book can be fetched at any time to help.
/// </summary>
public sealed class Override_Game_622_New_ChallengeController : ChallengeTapController
{
    private const float Growth = 0.2f;
    private const float Dim = 0.5f;
    private const double QuickFade = 0.2;
    private const double DimTime = 0.3;
    private const double MarkTime = 0.4;
    private const double SlowFade = 0.5;
    private const double SettleTime = 0.5;
    private const double BookReturnTime = 0.7;

    /// <summary>The marks of the two answers of challenge 2.</summary>
    public required SceneObject[] stars;
    public required AudioClip playPositivesound;
    public required AudioClip GreenButtonSound;

    /// <summary>Hands the slots in.</summary>
    public required SceneObject greenButtonOpp5;

    // The scenery of challenge 5, and that of the others.
    public required SceneObject opp5Obj;
    public required SceneObject allObj;
    public required SceneObject[] targetObj;
    /// <summary>
    /// The scripts of the boxes in targetObj, in the same order.
    /// </summary>
    public required Game_622_Latest_TargetManager[] Game622NewTargetManagers;
    public required SceneObject closeBook;
    public required Game_622_Keyboard_Accessibility Game622Keyboard;

    // By page, the area in which its letter is tapped.
    public required Vector2[] LetterColliderOffset;
    public required Vector2[] LetterColliderSize;

    public bool CanClickTheBook = true;

    /// <summary>The book is in the middle, so a tap on its cover opens it.</summary>
    public bool CloseBookClickChange;

    /// <summary>A page is being read aloud.</summary>
    public bool IsLetterPromotOn;

    /// <summary>The book hides the options.</summary>
    public bool IsBookClick;

    /// <summary>
    /// Written by LightButton alone. It keeps its value while the book is out, although the button
    /// is closed then, so PromptTime can still choose the right prompt afterwards.
    /// </summary>
    private bool IsAllObjFilled;

    public event Action? Game622OnStartChallenge;

    public int WrongAnsGivenCount => wrongAnsGivenCount;

    private static readonly PlayRules TappingRules = PlayRules.Tapped with
    {
        CelebrationTrigger = "S_Celebration",
        SkipFadeTime = SlowFade,
        WrongWiggle = WiggleMoment.BeforeJump,
    };
    /// <summary>
    /// A wrong order is handed in with the button, so there is no single wrong option to shake.
    /// </summary>
    private static readonly PlayRules OrderingRules = TappingRules with { WrongWiggle = WiggleMoment.Never };

    public override PlayRules PlayRules => HasSlots ? OrderingRules : TappingRules;
    protected override bool RunsIdleClock => !IsBookClick;
    protected override bool TakesHostTap => base.TakesHostTap && !IsBookClick;
    /// <summary>
    /// With full slots the question is no longer what to do but to press the button, so the
    /// reminder takes the place of the prompt.
    /// </summary>
    protected override double PromptTime => IsAllObjFilled ? Times.challangeAutoCompleteTime : base.PromptTime;

    private bool HasSlots => ChallengeId == BookRounds.SlotChallenge;
    private bool HasPair => ChallengeId == BookRounds.PairChallenge;
    private SceneObject ButtonPicture => greenButtonOpp5.Part(Controls.GreenButton.Name);

    public void CheckForCorrectAnswerForGreenButton(int itemSeqId) => CheckForCorrectAnswer(itemSeqId);

    /// <summary>A drop only places a letter: nothing is judged before the green button.</summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // The scene marks all targets of the last round as correct, so a drop passes here if it
        // hits a slot, whichever letter it is. Anything else goes home.
        if (DropAnswer(sequenceId, collidingObj) is not { IsCorrect: true, Target.targetObject: { } slot })
        {
            SendBack(optionObj, reopenInput: true);
            return;
        }
        audioManagerInstance.PlayAudioClip(Sounds.Drop);
        MoveObjToAPosition(slot.Position, optionObj, setOppVariable: true);
        // The slot holds one letter, so an earlier one makes room. The test against optionObj
        // keeps a letter that is dropped on its own slot again from being sent away.
        if (slot.Require<Game_622_Latest_TargetManager>().CollidingObj is { } occupant && occupant != optionObj)
            SendBack(occupant, reopenInput: false);
    }

    public void SendBack(SceneObject letter, bool reopenInput)
    {
        var script = letter.Require<Override_Game_622_New_InteractionManager>();
        // ArriveHome leaves the size alone, so it has to be restored here.
        letter.Scale = script.ObjInitialScale;
        MoveObjToAPosition(script.ObjInitailPos, letter, reopenInput);
    }

    public void CheckAllObjectPlaced() => CheckSlots(PlayPromptAfterAllOptionsFilled);

    public void PauseTimeLineToPlayGreenButtonPrompt()
    {
        // Called as the prompt ends. When the slots are full the timeline keeps running, straight
        // into the reminder.
        if (!IsAllObjFilled)
            QuestionFinished();
    }

    public void WiggleObject(SceneObject wiggleThis) => Wiggles.Shake(wiggleThis);

    public void StopWiggle() => Wiggles.StopAll();

    public void PlayAudioLipSyncwithoutimeline(AudioClip audioClip)
    {
        timeLineControllerInstance.Pause();
        audioManagerInstance.PlayAudioClipForLipSync(audioClip);
    }

    public void FadeObjectsWhenClickedCloseBook()
    {
        Game622Keyboard.ReplaceBookElements(closeBook, isbookClicked: true);
        audioManagerInstance.PlayAudioClip(GreenButtonSound);
        // Cuts off what is being said and holds the timeline at the prompt until the book is put
        // away.
        JumpToSpecificTime(Times.challangePromptTime);
        timeLineControllerInstance.Pause();
        IsBookClick = true;
        // Takes the children of the parent, not just the card, so that the star of an answer
        // already found disappears too.
        FadeEach(Options.SelectMany(option => option.interactionObject.Parent!.Children), 0, QuickFade);
        ManageOptionColliderActivation(false);
        if (!HasSlots)
            return;
        ShowSlots(false);
        FadeObject(ButtonPicture);
        greenButtonOpp5.Require<Collider>().Enabled = false;
    }

    public void FadeInObjectsWhenClickedGreenButton() =>
        Run(async () =>
        {
            Game622Keyboard.ReplaceBookElements(closeBook, isbookClicked: false);
            audioManagerInstance.PlayAudioClip(GreenButtonSound);
            // Gives the book time to leave before the options appear. IsBookClick stays set
            // meanwhile, so the idle clock and host taps are still held off.
            await WaitForSecondAsync(BookReturnTime);
            JumpToSpecificTime(PromptTime);
            IsBookClick = false;
            foreach (var option in Options)
            {
                var card = option.interactionObject;
                // In the pair challenge one answer may have been found before the book came. That
                // card returns with its star and stays closed; the others return alone and can be
                // tapped.
                var isFound =
                    option.IsCorrect && card.Require<Override_Game_622_New_InteractionManager>().IsObjectClicked;
                FadeEach(isFound ? card.Parent!.Children : [card], 1, QuickFade);
                card.Require<Collider>().Enabled = !isFound;
            }
            if (!HasSlots)
                return;
            ShowSlots(true);
            // The button was faded out with the slots, so its light must be worked out again. This
            // check plays no reminder, because the jump above has already chosen the prompt.
            CheckAllObjectPlacedNewForBookAnimation();
        });

    protected override void OnOptionsShown(int challenge)
    {
        if (HasSlots)
        {
            (opp5Obj.Active, allObj.Active) = (true, false);
            FadeEach(targetObj, 1, SlowFade);
            Fade(ButtonPicture, Dim, SlowFade);
        }
        // The slot challenge counts one answer too: the whole order, handed in once.
        Rules.totalCorrectOptionsInEachChallenge = HasPair ? 2 : 1;
        foreach (var option in Options)
            option.interactionObject.Scale = new Vector2(BookRounds.Shown);
        Game622OnStartChallenge?.Invoke();
        // Stars are made unseen before they are activated, so that none shows until OnCorrect
        // fades it in.
        foreach (var star in stars)
            star.Unseen().Active = HasPair;
    }

    /// <summary>
    /// With slots the index says nothing, since the button is what was pressed. The order is right
    /// only if all the slots hold their own letters.
    /// </summary>
    protected override bool IsCorrectTap(int index) =>
        HasSlots ? Game622NewTargetManagers.All(slot => slot.IsCorrectObjPlaced) : base.IsCorrectTap(index);

    /// <summary>
    /// Left empty because the sounds come from elsewhere: PlayFeedback plays one for the first of a
    /// pair, and the scene adds one before each round's praise.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnCorrect(Answer answer)
    {
        if (HasSlots)
            return;
        BookRounds.Raise(answer.Object, Growth);
        answer.Object.Scale += new Vector2(Growth);
        if (!HasPair)
            return;
        // A second tap on the same card would otherwise count as the other answer of the pair.
        answer.Object.Require<Collider>().Enabled = false;
        Fade(answer.Object.Parent!.Part(Controls.GoldStar.Name), 1, MarkTime);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        // The first answer of a pair earns only a sound. Input opens again at once, and the praise
        // and the move to the next challenge wait for the second.
        if (answer.IsCorrect && !HasAllCorrectAnswers)
        {
            PauseTimeline();
            AcceptOptionInput();
            audioManagerInstance.PlayAudioClip(playPositivesound);
            return Task.CompletedTask;
        }
        if (answer.IsCorrect)
            foreach (
                var found in HasSlots
                    ? [greenButtonOpp5]
                    : Options.Where(option => option.IsCorrect).Select(option => option.interactionObject)
            )
                PlayRewardAt(found.Position);
        else if (HasSlots)
            TakeBackMistakes();
        return base.PlayFeedback(answer);
    }

    /// <summary>
    /// The names of the times mislead: in the slot challenge challangeFailedPromptTime is where the
    /// praise starts, and challengeSpecialAnimTime where the correction does.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        !HasSlots ? base.FeedbackTime(answer)
        : answer.IsCorrect ? Times.challangeFailedPromptTime
        : Times.challengeSpecialAnimTime;

    /// <summary>The letters that are out of order go into their own slots.</summary>
    protected override async Task ShowAnswer()
    {
        if (!HasSlots)
        {
            await base.ShowAnswer();
            return;
        }
        TakeBackMistakes();
        // The misplaced letters must be home first, or they would still occupy the slots that are
        // filled next.
        await WaitForSecondAsync(SettleTime);
        // The list is fixed before the loop, since letters that arrive change IsCorrectObjPlaced.
        // If the last two of the letters were swapped, both go home and then return one by one,
        // half a second apart.
        foreach (var slot in Game622NewTargetManagers.Where(slot => !slot.IsCorrectObjPlaced).ToList())
        {
            audioManagerInstance.PlayAudioClip(Sounds.Drop);
            slot.CorrectObj.Scale = new Vector2(Override_Game_622_New_InteractionManager.HeldScale);
            MoveObjToAPosition(slot.Owner.Position, slot.CorrectObj, setOppVariable: false);
            await WaitForSecondAsync(SettleTime);
        }
    }

    protected override void OnChallengeEnding(int challenge)
    {
        FadeEach(stars, 0, SlowFade);
        if (HasSlots)
            FadeEach([ButtonPicture, .. targetObj], 0, QuickFade);
    }

    /// <summary>A letter stays where it has arrived, in the size that it has.</summary>
    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        effectManagerInstance.ResetLayerOfOption(option);
        if (reopenInput)
            AcceptOptionInput();
    }

    private void FadeObject(SceneObject obj) => Fade(obj, 0, QuickFade);

    private void ShowSlots(bool isShown)
    {
        FadeEach(targetObj, isShown ? 1 : 0, QuickFade);
        foreach (var slot in targetObj)
            slot.Require<Collider>().Enabled = isShown;
    }

    private void TakeBackMistakes()
    {
        // Letters in their own slots stay. Empty slots are passed over.
        foreach (var slot in Game622NewTargetManagers)
            if (slot is { IsCorrectObjPlaced: false, CollidingObj: { } misplaced })
                SendBack(misplaced, reopenInput: false);
        // A slot is free again, so the button must not be pressed until the letters are complete.
        LightButton(false);
    }

    private void CheckAllObjectPlacedNewForBookAnimation() => CheckSlots(whenFilled: null);

    /// <summary>
    /// Waits for the letters to land. By then the child may have fetched the book, or handed them in.
    /// </summary>
    private void CheckSlots(Action? whenFilled) =>
        Run(async () =>
        {
            await WaitForSecondAsync(SettleTime);
            // Lighting the button now would bring it up over the open book, or reopen it after the
            // answer was handed in.
            if (IsBookClick || challengeCompleted)
                return;
            LightButton(Game622NewTargetManagers.All(slot => slot.IsAlreadyOccupied));
            // LightButton has just updated this, so it tells whether the slots are full at this
            // moment.
            if (IsAllObjFilled)
                whenFilled?.Invoke();
        });

    private void LightButton(bool isLit)
    {
        IsAllObjFilled = greenButtonOpp5.Require<Collider>().Enabled = isLit;
        Fade(ButtonPicture, isLit ? 1 : Dim, isLit ? QuickFade : DimTime);
    }

    private void PlayPromptAfterAllOptionsFilled()
    {
        // If the timeline still runs, the prompt is being spoken and leads to the reminder by
        // itself. Only a waiting game has to jump there.
        if (!timeLineControllerInstance.isTimelinePaused || !StaticGameValues.CanClickGameOptions)
            return;
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }
}
