/*
 * Runs the tray game as a state machine around canDrag, draggingDone and the opportunity count,
 * while timeline steps call in to allow dragging, highlight or count. A drop arrives at
 * DroponTray: guided opportunities judge it at once and jump the timeline to the fitting prompt,
 * and the others just collect items until the tray is full. SubmitAnswer then compares the tray
 * with the pattern and reports it as a right or wrong option. OnChallengeStarting must run before
 * anything that reads Tray, because it moves the count from -1 to a valid index.
 */
using static Tembra.Games.Mechanics.TrayItem;

namespace Tembra.Games.Guided.Game138;

/// <summary>
/// The child lays a pattern on a tray. In the first three opportunities each item is judged as it lands; in the last
/// two the whole tray is, when the check mark is tapped.
/// </summary>
public sealed class GP_Game_138_OverrideController : ChallengeController, ITrayGame
{
    public const int GuidedOpportunities = 3;
    public const int OpportunitiesWithHands = 2;
    /// <summary>
    /// These indexes follow the order in which the scene offers its two options: the order first,
    /// then the cart.
    /// </summary>
    private const int RightTray = 0;
    private const int WrongTray = 1;
    private const float Dim = 0.5f;
    private const double HandTime = 0.5;
    private const double HighlightTime = 0.2;
    private const double CountingTime = 1.5;

    /// <summary>Half the way from one place to the next.</summary>
    private const float PlaceReach = 0.75f;

    public required OpportunityData[] opp_Data;
    public required SceneObject checkMarkButton;
    public required AudioClip snapAudioClip;
    public required AudioClip moveBackAudioClip;

    // Sections of the third opportunity, which has a third item.
    public required double wrongAnswerBPrompt;
    public required double beforeCDragPrompt;

    /// <summary>
    /// Timeline steps open dragging, and submitting, counting and losing close it.
    /// </summary>
    public bool canDrag;

    /// <summary>The tray is complete.</summary>
    public bool draggingDone;
    /// <summary>
    /// Starts at -1 because each challenge start adds one before the first use, so the
    /// opportunities are 0 to 4.
    /// </summary>
    private int opportunity_Count = -1;

    private int objects_Highlighted = -1;
    private bool isWrongAnimationPlaying;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    protected override bool HasActivity => canDrag && !draggingDone;
    protected override Action? GoOnWithoutChild => TimeOut;

    protected override bool TakesHostTap => base.TakesHostTap && !isWrongAnimationPlaying;

    private OpportunityData Tray => opp_Data[opportunity_Count];
    private bool IsGuided => opportunity_Count < GuidedOpportunities;
    private bool is_Fifth_Opp => opportunity_Count == 4;

    /// <summary>The first place of a guided opportunity that has no item yet, or -1.</summary>
    private int NextPlace => Array.FindIndex(Tray.object_PlaceonTray, IsEmpty);
    private bool draggingA => NextPlace == 0;
    private bool IsAtThirdItem => NextPlace == 2;

    protected override void OnFeedbackOver(int challenge)
    {
        (canDrag, draggingDone) = (false, true);
        LightButton(false);
    }

    /// <summary>
    /// Until the tray is full, the reminder comes back. Only a child who has erred often is moved on.
    /// </summary>
    protected override void PromptIdleChild()
    {
        base.PromptIdleChild();
        promptOnce = draggingDone || wrongAnsGivenCount >= WrongAnswerLimit;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Tray reads this count, so it is raised before the rest of the state is reset for the new
        // opportunity.
        opportunity_Count++;
        ShowFrontAvatar();
        (objects_Highlighted, canDrag, draggingDone, isWrongAnimationPlaying) = (-1, false, false, false);
        LightButton(false);
    }

    public bool LetsDrag(TrayItem item) => canDrag;

    /// <summary>
    /// Returns whether the tray has dealt with the item. A guided drop gives true even when it is
    /// wrong, because the check has already sent the item back to the cart.
    /// </summary>
    public bool DroponTray(TrayItem item)
    {
        // Whoever goes on may stop and think once more.
        if (IsGuided)
        {
            promptOnce = false;
            CheckAnswerForGuided(item);
            return true;
        }
        if (!Tray.Take(item))
            return false;
        promptOnce = false;
        item.Owner.Position = Tray.object_PlaceonTray[item.SlotNumber].Position;
        audioManagerInstance.PlayAudioClip(snapAudioClip);
        CheckForButton();
        return true;
    }

    public void RemoveFromTray(TrayItem item)
    {
        Tray.RemoveFromTrayGP(item);
        audioManagerInstance.PlayAudioClip(moveBackAudioClip);
        CheckForButton();
    }

    /// <summary>
    /// Items are compared in the order of Tray.objects, up to the first mismatch. With A, B, B, A
    /// in the fourth opportunity, slots 0 and 1 match and are swapped for the tray's own pictures.
    /// Slot 2 should be an A, so the check stops there and the last two items stay active, to be
    /// sent back by CheckTrayOneByOne.
    /// </summary>
    public void SubmitAnswer()
    {
        (canDrag, draggingDone, checkMarkButton.Require<Collider>().Enabled) = (false, true, false);
        checkMarkButton.Require<ObjPulse>().StopPulsing();
        foreach (var (slot, item) in Tray.objects.Index())
        {
            if (item.type != KindAt(slot))
            {
                WrongAnswerSequence();
                return;
            }
            (Tray.object_PlaceonTray[slot].Active, item.Owner.Active) = (true, false);
        }
        CorrectAnswerSequence();
    }

    public void AllowDrag()
    {
        canDrag = true;
        PauseTimeline();
        // The first hand belongs to the first place, and the second to whatever comes after it.
        Fade(draggingA ? Tray.tutHand1 : Tray.tutHand2, 1, HandTime);
    }

    public void AllowBeforePrompt() => canDrag = true;

    public void HighlightItemsOnTray()
    {
        // The first call dims index -1, for which ElementAtOrDefault gives null instead of
        // throwing. The index then moves on by one and that entry is lit.
        Highlight(objects_Highlighted, 0);
        Highlight(++objects_Highlighted, 1);
    }

    public void PutITemsInBag()
    {
        Highlight(objects_Highlighted, 0);
        Array.ForEach(Tray.object_PlaceonTray, entry => entry.Active = true);
        Tray.objects.ForEach(item => item.Owner.Active = false);
    }

    /// <summary>
    /// Holds the timeline while the items are named. CheckTrayOneByOne sets it going again, and
    /// OnMistakeExplained gives dragging back.
    /// </summary>
    public void CountingAfterWrong()
    {
        timeLineControllerInstance.Pause();
        canDrag = false;
        StartRoutine(CheckTrayOneByOne);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        (canDrag, draggingDone, isWrongAnimationPlaying) = (true, false, false);
    }

    public override void PlayMessagePrompt()
    {
        if (!RepeatInstruction())
            base.PlayMessagePrompt();
    }

    protected override void OnLost(int challenge)
    {
        canDrag = false;
        LightButton(false);
        HideHands();
    }

    /// <summary>The finished row is seen while it is explained.</summary>
    protected override Task ShowAnswer()
    {
        PutITemsInBag();
        // Places that were never filled still have a disabled picture, so making them active would
        // not be enough to show the row.
        Array.ForEach(Tray.object_PlaceonTray, entry => entry.Picture().Enabled = true);
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => BringNextItems();

    /// <summary>
    /// Gives the pattern by slot: A on even and B on odd slots, but in the fifth opportunity an A
    /// in slot 0 and Bs after it.
    /// </summary>
    private TYPE KindAt(int slot) => slot == 0 || (slot % 2 == 0 && !is_Fifth_Opp) ? TYPE.Object_A : TYPE.Object_B;

    /// <summary>False when only the check mark is left to tap.</summary>
    private bool RepeatInstruction()
    {
        if (draggingDone)
            return false;
        CloseOptions();
        // Goes back to the request for the item that is due. With two places filled in a guided
        // opportunity, NextPlace is 2 and the third item's request is played.
        JumpToSpecificTime(
            IsGuided && draggingA ? Tray.beforeADragPromptTiming
            : IsAtThirdItem ? beforeCDragPrompt
            : Tray.beforeBDragPromptTiming
        );
        return true;
    }

    private void CheckForButton()
    {
        var isComplete = Tray.objects.Count == Tray.total_slots;
        LightButton(isComplete);
        if (isComplete)
            JumpToSpecificTime(Times.challangePromptTime);
        else
        {
            canDrag = true;
            if (draggingDone)
                timeLineControllerInstance.Pause();
        }
        // Set last, because the branch above needs the old value: taking an item off a full tray
        // pauses the timeline that the full tray had set going.
        draggingDone = isComplete;
    }

    /// <summary>The next place takes its item wherever it has been let go, and a later one does if it lies there.</summary>
    private void CheckAnswerForGuided(TrayItem item)
    {
        var places = Tray.object_PlaceonTray;
        var under = Array.FindIndex(
            places,
            place => IsEmpty(place) && Vector2.Distance(place.Position, item.Owner.Position) < PlaceReach
        );
        // The place under the item is tried before the next one, and either counts only if its
        // kind fits. On an empty tray a B let go over slot 1 is taken there, but one let go far
        // from all places is wrong, since slot 0 wants an A.
        if (
            new[] { under, NextPlace }.FirstOrDefault(place => place >= 0 && KindAt(place) == item.type, -1)
            is >= 0
                and var own
        )
        {
            CorrectAnswerForGuided(item, places[own]);
            return;
        }
        wrongAnsGivenCount++;
        item.MoveToCart();
        // Only the third opportunity has separate corrections: its first item uses the tray's own,
        // its second wrongAnswerBPrompt, and its third the request itself.
        JumpToSpecificTime(
            opportunity_Count != 2 || draggingA ? Tray.wrongAnswerPromptTiming
            : IsAtThirdItem ? beforeCDragPrompt
            : wrongAnswerBPrompt
        );
    }

    private void CorrectAnswerForGuided(TrayItem item, SceneObject entry)
    {
        item.isPlaced = true;
        (entry.Picture().Enabled, entry.Part(TrayRound.Glow).Picture().Alpha, item.Owner.Active) = (true, 0, false);
        audioManagerInstance.PlayAudioClip(snapAudioClip);
        audioManagerInstance.PlaySfxAudios(true);
        PlayAvatarAnimation("Av_F_Celebration_1");
        HideHands();
        canDrag = false;
        draggingDone = NextPlace < 0;
        if (!draggingDone)
        {
            // The first place can still be empty here, when a later one was filled first, and then
            // the first item is asked for again.
            JumpToSpecificTime(
                draggingA ? Tray.beforeADragPromptTiming
                : IsAtThirdItem ? beforeCDragPrompt
                : Tray.afterADragContinue
            );
            return;
        }
        LightButton(true);
        checkMarkButton.Require<ObjPulse>().StartPulsing();
        JumpToSpecificTime(Times.challangePromptTime);
    }

    private void CorrectAnswerSequence()
    {
        BringNextItems();
        CheckForCorrectAnswer(RightTray);
    }

    private void WrongAnswerSequence()
    {
        (draggingDone, isWrongAnimationPlaying) = (false, true);
        wrongAnsGivenCount++;
        LightButton(false);
        CheckForCorrectAnswer(WrongTray);
    }

    /// <summary>Names the items that were right, and sends the others back.</summary>
    private async Task CheckTrayOneByOne()
    {
        for (var slot = 0; Tray.allItemsOnTray.ElementAtOrDefault(slot) is { Active: true }; slot++)
        {
            Highlight(slot, 1);
            audioManagerInstance.PlayAudioClipForLipSync(
                KindAt(slot) == TYPE.Object_A ? Tray.typeAClip : Tray.typeBClip
            );
            await Delay(CountingTime);
            Highlight(slot, 0);
        }
        timeLineControllerInstance.Play();
        // Items still active are those from the first mismatch on. FindAll returns a new list, so
        // taking items off the tray does not disturb the loop.
        foreach (var item in Tray.objects.FindAll(item => item.Owner.Active))
        {
            item.MoveToOriginalPos();
            Tray.RemoveFromTrayGP(item);
        }
        audioManagerInstance.PlayAudioClip(moveBackAudioClip);
    }

    private static bool IsEmpty(SceneObject place) => !place.Picture().Enabled;

    private void HideHands()
    {
        Fade(Tray.tutHand1, 0, HandTime);
        Fade(Tray.tutHand2, 0, HandTime);
    }

    private void BringNextItems() => TraySlots.BringNextItems(opp_Data, opportunity_Count);

    private void Highlight(int entry, float alpha) =>
        Fade(Tray.allItemsOnTray.ElementAtOrDefault(entry)?.Child(TrayRound.Glow), alpha, HighlightTime);

    /// <summary>
    /// The collider is more than looks: the scene lets the button be tapped only while it is
    /// enabled.
    /// </summary>
    private void LightButton(bool isLit) =>
        (checkMarkButton.Require<Collider>().Enabled, checkMarkButton.Picture().Alpha) = (isLit, isLit ? 1 : Dim);
}
