/*
 * Runs both kinds of challenge: tapped answers are left to the base class, while the ordering
 * keeps one tracker per slot and judges them all when the green button is pressed. A dropped card
 * goes through CheckForDDCorrectAnswer, which updates the trackers and moves the cards;
 * ShowMarkers must follow each such change, since it brings markers and button into line. The
 * first time that all slots are full, a prompt lights the button. Cards are known by option index
 * and slots by their place, and Opp4Tracker, correctAnsId and Slots share the same slot order.
 */
namespace Tembra.Games.Challenge.Game626;

/// <summary>
/// The child opens a book and taps answers about it. In challenge 4 they put its events in order instead.
/// </summary>
public sealed class Override_Game_626_ChallengeController : ChallengeTapController
{
    public const int OrderingChallenge = 4;
    public const float SlottedScale = 0.85f;
    public const float LargeScale = 1.5f;
    public const float LastScale = 1.2f;

    public const float Pale = 0.25f;

    private const double MoveTime = 0.5;
    private const double FadeTime = 0.4;
    private const double PressTime = 0.1;

    /// <summary>By slot, the index of the option that belongs there.</summary>
    public required int[] correctAnsId;
    public required Opp4Tracker[] Opp4Tracker;

    /// <summary>By option, what marks its home.</summary>
    public required SceneObject[] InitialPositionsForopp4;
    public required Collider closedBookCollider;
    public required SceneObject bookCover;

    public required SceneObject GreenButton;

    /// <summary>
    /// The latest move of each object, kept so that the next one can stop it.
    /// </summary>
    private readonly Dictionary<SceneObject, Routine> moves = [];
    /// <summary>
    /// Set the first time that all slots are full, and kept from then on: the prompt is played
    /// once, and afterwards ShowMarkers alone lights and dims the button.
    /// </summary>
    private bool jumpToGreenButtonPrompt;

    public bool CanInteractWithBook { get; private set; }

    private static readonly PlayRules OrderingRules = PlayRules.RewardAndSound with
    {
        WrongWiggle = WiggleMoment.Never,
    };

    public override PlayRules PlayRules => IsOrdering ? OrderingRules : PlayRules.RewardAndSound;

    private bool IsOrdering => ChallengeId == OrderingChallenge;

    /// <summary>Every option that is dragged lists the same slots.</summary>
    private IEnumerable<SceneObject> Slots => Options[0].targetObjData.Select(target => target.targetObject!);

    /// <summary>
    /// Flag and collider change together, here and in IntroFinished, so that the book is open to
    /// touch and to the other ways of playing at the same time.
    /// </summary>
    public void BookIsInteractable()
    {
        CanInteractWithBook = closedBookCollider.Enabled = true;
        bookCover.Require<ObjPulse>().StartPulsing();
    }

    public void AfterBookInteraction() => IntroFinished();

    public override void IntroFinished()
    {
        base.IntroFinished();
        CanInteractWithBook = closedBookCollider.Enabled = false;
        bookCover.Require<ObjPulse>().StopPulsing();
    }

    /// <summary>
    /// With all slots full, the prompt to give is the one about the green button and not the one
    /// about the cards.
    /// </summary>
    protected override double PromptTime =>
        IsOrdering && CheckForNullObjForOpp4() ? Times.challangeAutoCompleteTime : Times.challangePromptTime;

    public override void Celebrate() => ShowFrontAvatar();

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            int slot = Options[sequenceId].IndexOfTarget(collidingObj);
            // The card leaves its old slot before the new one is looked at. Otherwise a card
            // dropped back on its own slot would be taken for its occupant and sent home.
            ResetTrackerDataAfterDraggingFromTarget(sequenceId);
            if (slot < 0)
                MoveObj(optionObj, InitialPositionsForopp4[sequenceId], MoveTime, scale: 1);
            else
            {
                // A card dropped on a filled slot takes it over: the old one goes home, and the
                // slot stays empty for the half second that this takes.
                if (Opp4Tracker[slot].CurrentObj is { } occupant)
                {
                    MoveObj(occupant, InitialPositionsForopp4[Opp4Tracker[slot].ObjId], MoveTime, scale: 1);
                    Opp4Tracker[slot].ResetVariables();
                    await WaitForSecondAsync(MoveTime);
                }
                MoveObj(optionObj, collidingObj!, MoveTime, SlottedScale);
                Opp4Tracker[slot].SetVariables(optionObj, sequenceId);
                ShowMarkers();
                audioManagerInstance.PlayAudioClip(Sounds.Drop);
            }
            AcceptOptionInput();
            // Input is open again by now, so a later drop simply ends here, with the button
            // already handled by ShowMarkers.
            if (!CheckForNullObjForOpp4() || jumpToGreenButtonPrompt)
                return;
            jumpToGreenButtonPrompt = true;
            PlayFailedOptionPrompt();
        });

    public void ResetTrackerDataAfterDraggingFromTarget(int sequenceId)
    {
        // A card is in one slot at most, so the first match is enough. One that comes from its
        // home matches none, and nothing is reset.
        Array.Find(Opp4Tracker, slot => slot.ObjId == sequenceId)?.ResetVariables();
        ShowMarkers();
    }

    /// <summary>Eases an option to a place and a size, instead of wherever it was going.</summary>
    public void MoveObj(SceneObject optionObj, SceneObject targetObj, double duration, float scale)
    {
        // Two moves at once would both write the place and size, and the card would be pulled
        // between their targets.
        StopMoving(optionObj);
        // Each step starts from where the object is now, not from where it set out, so it closes
        // in quickly: from 0 towards 10, two steps of 0.5 reach 5 and then 7.5. A part of 1 lands
        // on the target.
        moves[optionObj] = StartRoutine(() =>
            VisualEffetManager.Blend(
                optionObj,
                duration,
                part =>
                    (optionObj.Position, optionObj.Scale) = (
                        Vector2.Lerp(optionObj.Position, targetObj.Position, part),
                        Vector2.Lerp(optionObj.Scale, new Vector2(scale), part)
                    )
            )
        );
    }

    public void StopMoving(SceneObject optionObj) => moves.GetValueOrDefault(optionObj)?.Stop();

    public void GreenButtonIsActive() => LightGreenButton(true);

    public void AfterGreenButtonClick() =>
        Run(async () =>
        {
            GreenButton.Get<ObjPulse>()?.StopPulsing();
            GreenButton.Part(Controls.GreenButtonPressed.Name).Active = true;
            await WaitForSecondAsync(PressTime);
            GreenButton.Part(Controls.GreenButtonPressed.Name).Active = false;
        });

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeSpeed, 1);

    /// <summary>
    /// The ordering is answered with one button whatever the cards show, so its index would say
    /// nothing; 1 is recorded for a right order and 0 for a wrong one, except in the tutorial.
    /// </summary>
    public override void RecordAnswer(Answer answer) =>
        base.RecordAnswer(
            IsOrdering && !Rules.isFirstOppTutorial ? answer with { Index = answer.IsCorrect ? 1 : 0 } : answer
        );

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // Safe to do before the base class acts: a right order moves nothing, and a wrong one
        // stays wrong, since an emptied slot holds -1, which matches no option.
        if (IsOrdering)
            SendAllWrongAnsToInitialPosition();
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        SetInitialScale();
        // Also readies LightGreenButton, which does nothing if the collider is already in the
        // state asked for.
        GreenButton.Require<Collider>().Enabled = false;
    }

    /// <summary>
    /// With [2, 0, 1] wanted, only option 2 in the first slot, 0 in the second and 1 in the third
    /// is right. The index tapped is that of the button and plays no part.
    /// </summary>
    protected override bool IsCorrectTap(int index) =>
        IsOrdering ? Opp4Tracker.Select(slot => slot.ObjId).SequenceEqual(correctAnsId) : base.IsCorrectTap(index);

    protected override void OnCorrect(Answer answer)
    {
        // In the ordering the answer's object is the green button, which keeps its size.
        if (!IsOrdering)
            answer.Object.Scale = answer.Object.Require<InteractionManager>().RestingScale * Grown;
    }

    protected override double FeedbackTime(Answer answer) =>
        IsOrdering && !answer.IsCorrect ? answer.Option.targetObjData[0].targetObjIntTime : base.FeedbackTime(answer);

    protected override void OnChallengeEnding(int challenge) => FadeAwayAllOptionsForOpp4();

    private void SetInitialScale()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = new Vector2(
                ChallengeId switch
                {
                    < OrderingChallenge => LargeScale,
                    OrderingChallenge => 1,
                    _ => LastScale,
                }
            );
    }

    /// <summary>Whether every slot is filled.</summary>
    private bool CheckForNullObjForOpp4() => Opp4Tracker.All(slot => slot.CurrentObj is not null);

    private void ShowMarkers()
    {
        foreach (var (slot, tracker) in Slots.Zip(Opp4Tracker))
            slot.Highlight().Active = tracker.CurrentObj is not null;
        // Before the first prompt the button stays pale even with all slots full, so that it
        // lights up as it is spoken of.
        if (jumpToGreenButtonPrompt)
            LightGreenButton(CheckForNullObjForOpp4());
    }

    /// <summary>It is pale, and takes no press, while a place is empty.</summary>
    private void LightGreenButton(bool isLit)
    {
        // Called after every drop, so without this the pulse and the fade would start over each
        // time.
        if (GreenButton.Require<Collider>().Enabled == isLit)
            return;
        GreenButton.Require<Collider>().Enabled = isLit;
        if (isLit)
            GreenButton.Get<ObjPulse>()?.StartPulsing();
        else
            GreenButton.Get<ObjPulse>()?.StopPulsing();
        Fade(GreenButton, isLit ? 1 : Pale, FadeTime);
    }

    private void SendAllWrongAnsToInitialPosition()
    {
        // Cards that are already right stay: with [2, 1, 0] in the slots and [2, 0, 1] wanted,
        // option 2 keeps its place and the other two go home.
        foreach (var (slot, wanted) in Opp4Tracker.Zip(correctAnsId))
            if (slot.CurrentObj is { } misplaced && slot.ObjId != wanted)
            {
                MoveObj(misplaced, InitialPositionsForopp4[slot.ObjId], FadeTime, SlottedScale);
                slot.ResetVariables();
            }
        // Comes after the resets, so that the emptied slots lose their markers and the button goes
        // pale.
        ShowMarkers();
    }

    private void FadeAwayAllOptionsForOpp4()
    {
        if (!IsOrdering)
            return;
        // The options include the button as well as the cards. Their colliders go off at once, so
        // nothing can be dragged or pressed while it fades.
        foreach (var thing in Options.Select(option => option.interactionObject).Concat(Slots))
        {
            Fade(thing, 0, FadeTime);
            thing.Require<Collider>().Enabled = false;
        }
    }
}
