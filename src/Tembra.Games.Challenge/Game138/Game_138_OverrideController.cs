/*
 * Runs the dragging of items onto a tray and the handing in by button. Items report to DroponTray
 * and RemoveFromTray, and CheckForButton then lights the button when the tray is full or reopens
 * play when it is not. SubmitAnswer closes input and passes the result on as option 0 or 1. The
 * flags canDrag and draggingDone decide what the child may do and whether time runs out, so they
 * change together with the button's state. OnChallengeStarting must choose the tray before
 * anything else uses it.
 */
namespace Tembra.Games.Challenge.Game138;

/// <summary>
/// The child fills a tray with two kinds of item. The check mark hands it in, as a tap on option 0 or 1.
/// </summary>
public sealed class Game_138_OverrideController : ChallengeController, ITrayGame
{
    private const int RightTray = 0;
    private const int WrongTray = 1;
    private const float Dim = 0.5f;
    private const double LayingTime = 0.6;

    public required OpportunityData[] opp_Data;
    public required SceneObject checkMarkButton;
    public required AudioClip snapAudioClip;
    public required AudioClip moveBackAudioClip;
    public bool canDrag;

    /// <summary>The tray is full, or has been handed in.</summary>
    public bool draggingDone;

    /// <summary>
    /// Counts from 0, while challenges count from 1.
    /// </summary>
    private int opportunity_Count;

    protected override bool HasActivity => canDrag && !draggingDone;

    /// <summary>Until the tray is full, there is nothing to answer, also after a mistake.</summary>
    protected override bool TimesOut => draggingDone;
    private OpportunityData Tray => opp_Data[opportunity_Count];

    /// <summary>
    /// Also true for an empty tray, so callers check the count first. In the fourth challenge slots
    /// 0 to 3 become 0, 0, 1, 2, which gives A, A, B, A; otherwise they give A, B, A, B.
    /// </summary>
    private bool IsRight => Tray.objects.Index().All(slot => slot.Item.type == check_object(slot.Index));

    /// <summary>Its pattern begins with two of the first kind.</summary>
    private bool is_Fourth_Opp => opportunity_Count == 3;

    public void AllowBeforePrompt() => canDrag = true;

    public void AllowDrag()
    {
        canDrag = true;
        timeLineControllerInstance.Pause();
    }

    /// <summary>
    /// The cart must be the current one, so fruit on a cart that is leaving or arriving stays put.
    /// </summary>
    public bool LetsDrag(TrayItem item) => canDrag && item.Owner.IsWithin(Tray.items);

    public bool DroponTray(TrayItem item)
    {
        // The slot number is read only after Take has accepted the item.
        if (!Tray.Take(item))
            return false;
        item.Owner.Position = Tray.object_PlaceonTray[item.SlotNumber].Position;
        CheckForButton(snapAudioClip);
        return true;
    }

    public void RemoveFromTray(TrayItem item)
    {
        Tray.Free(item);
        CheckForButton(moveBackAudioClip);
    }

    public void SubmitAnswer()
    {
        (canDrag, draggingDone, checkMarkButton.Require<Collider>().Enabled) = (false, true, false);
        if (Tray.objects.Count == 0)
            return;
        if (IsRight)
            CorrectAnswerSequence();
        else
            WrongAnswerSequence();
    }

    /// <summary>
    /// Swaps the dragged items for the pictures in the slots, which the scene then animates in slot
    /// order.
    /// </summary>
    public void PutITemsInBag()
    {
        foreach (var slot in Tray.object_PlaceonTray)
            slot.Active = true;
        Tray.objects.ForEach(item => item.Owner.Active = false);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        opportunity_Count = challenge - 1;
        Close(isDone: false);
    }

    protected override void OnFeedbackOver(int challenge) => Close(isDone: true);

    protected override void OnMistakeExplained(int challenge)
    {
        (canDrag, draggingDone) = (true, false);
    }

    protected override void OnLost(int challenge)
    {
        Close(isDone: true);
        TraySlots.BringNextItems(opp_Data, opportunity_Count);
    }

    /// <summary>Fruit after fruit comes from the cart to its own slot, unless the child has laid it rightly.</summary>
    protected override async Task ShowAnswer()
    {
        // A full and right tray needs no laying out, only the swap to pictures.
        if (Tray.objects.Count == Tray.total_slots && IsRight)
        {
            PutITemsInBag();
            return;
        }
        Tray.EmptyTheTray();
        // Gives the items time to glide home before they are picked again.
        await WaitForSecondAsync(LayingTime);
        var cart = Tray.items.Children.Select(item => item.Require<TrayItem>()).ToList();
        foreach (var (slot, picture) in Tray.object_PlaceonTray.Index())
        {
            // Takes the first item left of the kind the slot needs and strikes it off, so that
            // none is used twice. The cart must hold enough of each kind, as a missing one would
            // be null here.
            var item = cart.Find(item => item.type == check_object(slot))!;
            cart.Remove(item);
            await item.Owner.MoveTo(picture.Position, LayingTime);
            audioManagerInstance.PlayAudioClip(snapAudioClip);
            (item.Owner.Active, picture.Active) = (false, true);
        }
    }

    protected override double PromptTime => draggingDone ? base.PromptTime : Tray.beforeDragPromptTiming;

    /// <summary>The kind of item that a slot must hold.</summary>
    private TrayItem.TYPE check_object(int slot) =>
        (is_Fourth_Opp ? Math.Max(0, slot - 1) : slot) % 2 == 0 ? TrayItem.TYPE.Object_A : TrayItem.TYPE.Object_B;

    private void CheckForButton(AudioClip sound)
    {
        audioManagerInstance.PlayAudioClip(sound);
        var isFull = Tray.objects.Count == Tray.total_slots;
        LightButton(isFull);
        // Starts the section that tells the child to press the button.
        if (isFull)
            this.PlayFrom(Tray.afterDragContinue);
        else
        {
            (canDrag, promptOnce) = (true, false);
            if (draggingDone)
                timeLineControllerInstance.Pause();
        }
        // Set last, because the check above needs the old value: taking an item off a full tray
        // must pause the section that began when it filled up.
        draggingDone = isFull;
    }

    private void CorrectAnswerSequence()
    {
        TraySlots.BringNextItems(opp_Data, opportunity_Count);
        CheckForCorrectAnswer(RightTray);
    }

    private void WrongAnswerSequence()
    {
        // Clears draggingDone, so the emptied tray no longer counts as full. OnMistakeExplained
        // allows dragging again later.
        Close(isDone: false);
        Tray.EmptyTheTray();
        CheckForCorrectAnswer(WrongTray);
        audioManagerInstance.PlayAudioClip(moveBackAudioClip);
    }

    /// <summary>
    /// With isDone set, the round counts as handed in; without it, the tray merely waits for
    /// dragging to be allowed.
    /// </summary>
    private void Close(bool isDone)
    {
        (canDrag, draggingDone) = (false, isDone);
        LightButton(false);
    }

    private void LightButton(bool isLit) =>
        (checkMarkButton.Require<Collider>().Enabled, checkMarkButton.Picture().Alpha) = (isLit, isLit ? 1 : Dim);

    /// <summary>The tray of one opportunity, and its sections.</summary>
    public sealed class OpportunityData : TraySlots
    {
        public required double beforeDragPromptTiming;
        public required double afterDragContinue;

        /// <summary>Every item glides back to the cart.</summary>
        public void EmptyTheTray()
        {
            // Loops over a copy, because Free changes the list.
            foreach (var item in objects.ToList())
            {
                item.MoveToOriginalPos();
                Free(item);
            }
        }
    }
}
