/*
 * Runs the sorting, then hands over to the ribbon ceremony. FirstTraYObjSlide brings up the first
 * things and starts the clock. A dragged thing lights the category nearest to it, and its drop is
 * judged against the nearest target. A correct thing flies to the slot that SortingBoard picks, is
 * counted when it lands, and is replaced in the tray from interactionObjs before its category is
 * tested for a badge. Lists by category share one index, 0 to 4, which Game_633_CateogaryType.Of
 * reads from the thing.
 */
namespace Tembra.Games.Challenge.Game633;

/// <summary>
/// Twenty things are sorted from a tray that refills into five categories, against a time limit. Four in a category
/// earn its badge.
/// </summary>
public sealed class Game_633_ChallengeController : ChallengeController
{
    public const int Categories = 5;
    public const int PerCategory = 4;
    public const double SlideTime = 0.25;

    /// <summary>The names of the headers, by category.</summary>
    public static readonly string[] Headers = ["Clothing", "Food", "Supplies", "Furniture", "Tools"];

    /// <summary>Where a thing waits under its place in the tray.</summary>
    public static readonly Vector2 BelowTray = new(0, -3);

    private const double RefillDelay = 0.05;
    private const double BlinkTime = 0.5;
    private const double FigureFadeTime = 1;

    /// <summary>Four things share a category's board, where each is smaller than in the tray.</summary>
    private const float ScaleInSlot = 0.66f;

    public required SortingBoard board;
    public required RibbonCeremony ceremony;
    public required DragTrayData[] dragTrayData;

    /// <summary>The things that have not been in the tray yet.</summary>
    public required List<SceneObject> interactionObjs;

    // By category.
    public required double[] headerClipJumpTime;
    public required double[] correctJumpTimeForEachCateogary;

    // The tray, and the board behind it.
    public required SceneObject ansTrayPar;
    public required SceneObject trayBoard;
    public required AudioClip socketSound;
    public required AudioClip triumphClip;
    public required Game_633_KeyBoardAccessibility accessibility;

    /// <summary>Both views of the avatar.</summary>
    public required SceneObject[] AvatarMaterial;
    public required SceneObject HostMaterial;

    public bool endGameIsActive;

    private readonly int[] totalAnsForEachCateogary = new int[Categories];
    /// <summary>
    /// By category, true once the badge has been given, whatever the name says about a tray. It
    /// keeps the cheer from playing twice.
    /// </summary>
    private readonly bool[] isAllInTray = new bool[Categories];

    private SceneObject? lastDropped;
    /// <summary>
    /// Null until FirstTraYObjSlide sets it; OnUpdate measures the time limit from here.
    /// </summary>
    private double? oppStartTime;

    /// <summary>
    /// Rises as soon as an answer is found correct, while totalAnsForEachCateogary waits for the
    /// landing. Game_633_GameController scores from it: 15 things give 15 * 100 / 20 = 75.
    /// </summary>
    public int TotalObjInGrid { get; private set; }

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    public static void TrayObjSlideUp(SceneObject slideObj, Vector2 targetPos) =>
        slideObj.MoveLocalTo(targetPos, SlideTime).Ease(Ease.Linear);

    public void TraySlide() => TrayObjSlideUp(ansTrayPar, Vector2.Zero);

    public void FirstTraYObjSlide()
    {
        oppStartTime = Clock.Time;
        foreach (var place in dragTrayData)
            TrayObjSlideUp(place.dragTrayObj, Vector2.Zero);
    }

    public void HIghlightCircleDuringPrompt(int highlightId)
    {
        // An id outside the list gives null and lights nothing, so a prompt may pass one without
        // failing.
        if (board.highLightData.ElementAtOrDefault(highlightId) is { } category)
            ActivateObj(category.circleHighlight);
    }

    public void TurnOnCorrectSlotHighlights()
    {
        if (lastDropped is not null)
            board.HighlightCorrectEmptySlots(lastDropped);
    }

    public void FadeAvatarAndHost(bool fadeout)
    {
        foreach (var figure in AvatarMaterial.Append(HostMaterial))
            figure.FadeTo(fadeout ? 0 : 1, FigureFadeTime).Ease(Ease.Linear);
    }

    public void CheckForHeaderAudioClip(SceneObject optionObj)
    {
        // A name that is not a header gives -1 and is ignored. "Food" gives 1, so the timeline
        // jumps to headerClipJumpTime[1].
        if (Array.IndexOf(Headers, optionObj.Name) is >= 0 and var category)
            JumpToSpecificTime(headerClipJumpTime[category]);
    }

    /// <summary>
    /// The index of the nearest target is used as a category, so targetObjData must list its areas
    /// in the same order as the board. What lights up is the category under the thing, which need
    /// not be the one it belongs to.
    /// </summary>
    public void HighlightEmptySlots(SceneObject currentObj) =>
        board.HighlightEmptySlots(CheckDistanceAndTransform(currentObj, Game_633_CateogaryType.Of(currentObj)));

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        lastDropped = optionObj;
        // The object that was hit is passed over in favour of the nearest target, so a thing that
        // overlaps two areas is judged by the closer one, the same that was lit during the drag.
        var nearest = Options[sequenceId].targetObjData[CheckDistanceAndTransform(optionObj, sequenceId)];
        base.CheckForDDCorrectAnswer(optionObj, nearest.targetObject, sequenceId);
    }

    protected override void OnMistakeExplained(int challenge) => board.TurnOffAllHighLights();

    protected override void OnLost(int challenge) => board.ActivatAllbadgeOnce();

    public override void StartEndGameAnimation()
    {
        // Set before the rest, because from here on OnUpdate returns at once and
        // Game_633_InteractionManager handles presses and releases as ribbons.
        endGameIsActive = true;
        AcceptOptionInput();
        accessibility.ResetVal();
        FadeOutALLGridObj();
        ceremony.TransformAllBadgeToEndPositions(board.highLightData.Select(category => category.badge));
        base.StartEndGameAnimation();
    }

    /// <summary>The time limit runs from the first things in the tray, but cuts off no child who is at work.</summary>
    protected override void OnUpdate()
    {
        if (endGameIsActive)
            return;
        base.OnUpdate();
        if (IsTimeUp(oppStartTime))
            TimeOut();
    }

    protected override void OnCorrect(Answer answer)
    {
        board.TurnOffAllHighLights();
        TotalObjInGrid++;
    }

    protected override void PlaceOption(Answer answer)
    {
        // An earlier category's cheer must not end the game before the last one's has played.
        if (challengeCompleted)
            timeLineControllerInstance.Pause();
        // The destination is worked out before the flight begins, and that call marks the slot as
        // taken, so a thing dropped during the flight gets the next one.
        TransformAnimation.Fly(
            answer.Object,
            board.CheckForWhereToSendObj(answer.Object),
            withScaling: false,
            thing =>
            {
                _ = thing.ScaleTo(ScaleInSlot, SlideTime);
                audioManagerInstance.PlayAudioClip(socketSound);
                PlayRewardAt(thing.Position);
                // Counted on landing, so that FollowUpDrop finds the fourth thing included when it
                // tests the category.
                totalAnsForEachCateogary[Game_633_CateogaryType.Of(thing)]++;
                CorrectAnsReactionAfterDrag(thing, answer.Index);
            }
        );
    }

    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        await WaitForSecondAsync(RefillDelay);
        // The pause comes before the badge test, since that test may jump the timeline to the
        // category's cheer. Input is accepted again only after both waits, with the tray refilled.
        timeLineControllerInstance.Pause();
        SetARandomInteractionManagerInTray(answer.Object);
        await WaitForSecondAsync(FeedbackDelay);
        CheckForCorrectAnsJumpForEachCateogary(answer.Object);
        AcceptOptionInput();
    }

    private void ActivateObj(SceneObject optObj)
    {
        optObj.Active = true;
        After(BlinkTime, () => optObj.Active = false);
    }

    /// <summary>The index of the option's target that lies nearest to the thing.</summary>
    private int CheckDistanceAndTransform(SceneObject optionObj, int seqId) =>
        Options[seqId]
            .targetObjData.Index()
            .MinBy(target => Vector2.Distance(optionObj.Position, target.Item.targetObject!.Position))
            .Index;

    private void SetARandomInteractionManagerInTray(SceneObject placed)
    {
        // With the reserve used up, the place in the tray simply stays empty.
        if (interactionObjs.Count == 0)
            return;
        var next = Chance.Pick(interactionObjs);
        accessibility.ReplaceGameObject633(placed, next);
        (next.Parent, next.LocalPosition, next.Picture().Color) = (placed.Parent, BelowTray, Color.White);
        // The new thing starts at BelowTray in the place of the one just sorted and slides to that
        // place's origin. This relies on the sorted thing still having its tray place as parent;
        // sending it to a slot changes only its position.
        TrayObjSlideUp(next, Vector2.Zero);
        interactionObjs.Remove(next);
    }

    private void CheckForCorrectAnsJumpForEachCateogary(SceneObject optionObj)
    {
        int category = Game_633_CateogaryType.Of(optionObj);
        // With PerCategory at 4, counts of 1 to 3 stop here and the fourth goes on. The flag stops
        // a later call for the same category.
        if (totalAnsForEachCateogary[category] < PerCategory || isAllInTray[category])
            return;
        var earned = board.highLightData[category];
        (isAllInTray[category], earned.badge.Active, earned.Header.Active) = (true, true, false);
        audioManagerInstance.PlayAudioClip(triumphClip);
        earned.sunburst.Play();
        JumpToSpecificTime(correctJumpTimeForEachCateogary[category]);
    }

    private void FadeOutALLGridObj()
    {
        // Only the first option's targets are switched off, so the options have to share the same
        // areas.
        foreach (var area in Options[0].targetObjData)
            area.targetObject!.Require<Collider>().Enabled = false;
        FadeEach(Options.Select(option => option.interactionObject).Append(trayBoard), 0, SlideTime);
        foreach (var category in board.highLightData)
        {
            category.Header.Active = false;
            category.sunburst.Stop();
            FadeEach([category.circleHighlight, .. category.GridHighlights], 0, SlideTime);
        }
    }
}
