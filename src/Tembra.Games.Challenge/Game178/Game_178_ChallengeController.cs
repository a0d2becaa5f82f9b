/*
 * Keeps track of which building stands on which plot and moves each challenge from its card to its
 * building. StartDragSection opens the second half, after which Segment supplies the building and
 * script times for challenges 2 to 4. A drop arrives in CheckForDDCorrectAnswer and goes through
 * SlotObject to Stand, which updates the occupancy array, and Settle, which redraws the slots from
 * it. Build takes the same two steps when a building is placed without the child. In the free
 * arranging Rearrange swaps places instead, until GreenButtonPressed jumps to the ending.
 */
namespace Tembra.Games.Challenge.Game178;

/// <summary>
/// After a right tap the child puts a building on any free slot of a board. The game ends with all the buildings free
/// to be moved about, which counts as one more challenge passed.
/// </summary>
public sealed class Game_178_ChallengeController : ChallengeController
{
    /// <summary>
    /// Number of the last challenge, and so also the count of challenges. The scene derives its
    /// four rounds and the score of 20 for each challenge from it.
    /// </summary>
    public const int FreeOpportunity = 5;

    /// <summary>Seconds in which a building goes to its plot by itself.</summary>
    public const double BuildingTime = 0.6;

    /// <summary>
    /// Seconds that must pass after the button prompt, or after the timeline last paused, before
    /// the prompt may be repeated.
    /// </summary>
    private const double GreenPromptRest = 15;

    private static readonly Vector2 OnBoard = new(1.3f);

    public required Sprite greenDashSprite;
    public required Sprite blueDashSprite;
    public required IReadOnlyList<SceneObject> boardTargetSlotList;
    public required IReadOnlyList<SceneObject> bottomTargetSlotList;

    /// <summary>By board slot, what stands there.</summary>
    public required SceneObject?[] boardTargetOccupiedByObject;

    // The building that each challenge puts on the board, its prompt, and the section that follows.
    public required SceneObject opp2DragObj;
    /// <summary>
    /// This and the other prompt and reaction values are points on the script's timeline, meant for
    /// JumpToSpecificTime, not durations.
    /// </summary>
    public required double opp2DragSecPromptTime;
    public required double opp2DragReactionTime;
    public required SceneObject opp3DragObj;
    public required double opp3DragSecPromptTime;
    public required double opp3DragReactionTime;
    public required SceneObject opp4DragObj;
    public required double opp4DragSecPromptTime;
    public required double opp4DragReactionTime;

    public required double opp5GreenButtonReactionTime;
    public required AudioClip objSocketAudioClip;
    public required AudioClip greenButtonAudioClip;
    public required SceneObject greenButtonObj;
    public required Animator opp5Animator;
    /// <summary>
    /// False while the cards are asked and true from StartDragSection on. It decides what a prompt,
    /// a shown answer and a time-out mean.
    /// </summary>
    public bool dragSegmentStarted;

    private bool opp5OneObjDragDropComplete;
    /// <summary>
    /// True only while the button clip plays. Settle then leaves out the snap sound, and OnUpdate
    /// watches for the timeline starting again.
    /// </summary>
    private bool greenButtonPromptPlaying;

    public bool IsFreeOpportunity => ChallengeId == FreeOpportunity;
    public override PlayRules PlayRules { get; } = PlayRules.Plain with { RefreshesOptionsAtEnd = false };
    /// <summary>
    /// Null until the drag section starts, because the number is then replaced by 0, and also null
    /// in challenges 1 and 5, which have no building to ask for. In challenge 3, for example, it
    /// turns from null to the opp3 values when StartDragSection runs.
    /// </summary>
    private (SceneObject Building, double Prompt, double Reaction)? Segment =>
        (dragSegmentStarted ? ChallengeId : 0) switch
        {
            2 => (opp2DragObj, opp2DragSecPromptTime, opp2DragReactionTime),
            3 => (opp3DragObj, opp3DragSecPromptTime, opp3DragReactionTime),
            4 => (opp4DragObj, opp4DragSecPromptTime, opp4DragReactionTime),
            _ => null,
        };

    /// <summary>
    /// There is something to do only while the asked building still waits below. Without a segment
    /// the comparison with true gives false, so the free arranging does not count.
    /// </summary>
    protected override bool HasActivity =>
        !IsLost && Segment?.Building.Require<Game_178_InteractionManager>().isOnBottomBoard == true;
    protected override Action? GoOnWithoutChild =>
        () => Run(() => GiveUp(GiveUpRule.TimedOut with { Record = GiveUpRecord.None }));

    protected override void OnChallengeStarting(int challenge) => dragSegmentStarted = false;

    /// <summary>
    /// The flag is set first, so that whatever the following calls cause to be read, such as
    /// Segment or IsDraggable, already answers for the building step.
    /// </summary>
    public void StartDragSection()
    {
        dragSegmentStarted = true;
        SetVariablesBeforeAnswerCheck();
        QuestionFinished();
    }

    public void UpdateTargetSprites()
    {
        foreach (var (index, slot) in boardTargetSlotList.Index())
            (slot.Picture().Sprite, slot.Picture().Enabled) = (
                greenDashSprite,
                boardTargetOccupiedByObject[index] is null
            );
    }

    /// <summary>While something is dragged, the slot that it left looks free and the one under it is blue.</summary>
    public void ShowSlotsFor(Game_178_InteractionManager dragged, SceneObject? under)
    {
        // Resets all slots first, which also clears the blue left on a slot that the building has
        // moved away from. An occupied slot may turn blue but stays invisible, because its picture
        // is disabled.
        UpdateTargetSprites();
        // targetOccupiedID is an index into the board only for a building that stands there. For a
        // waiting one it counts the bottom row and would light up the wrong plot.
        if (!dragged.isOnBottomBoard)
            boardTargetSlotList[dragged.targetOccupiedID].Picture().Enabled = true;
        under?.Picture().Sprite = blueDashSprite;
    }

    /// <summary>
    /// The zone must be one of the board's slots, as IndexOf gives -1 for anything else.
    /// FindDropZone of the buildings chooses from that same list.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        SlotObject(optionObj, boardTargetSlotList.ToList().IndexOf(collidingObj!));

    /// <summary>
    /// Once dragging has begun, the prompt is the building's own section, not the card's question.
    /// In the free arranging there is no segment, so nothing is played here.
    /// </summary>
    public override void PlayMessagePrompt()
    {
        if (!dragSegmentStarted)
            base.PlayMessagePrompt();
        else if (Segment is { } segment)
            JumpToSpecificTime(segment.Prompt);
    }

    protected override Task ShowAnswer() => Segment is { } segment ? Build(segment.Building) : base.ShowAnswer();

    /// <summary>Whoever has not found the card does not come to build, so it turns into its building.</summary>
    public void BuildFrom(SceneObject card, SceneObject building)
    {
        // Once the drag section has begun, ShowAnswer is what places the building. A second Build
        // would take another free plot for it.
        if (dragSegmentStarted)
            return;
        FadeAllOptions(BuildingTime);
        // The yard was hidden when the question began, so the parent is brought back before the
        // building starts from the card's position.
        building.Parent!.Appear(0);
        building.Position = card.Position;
        Run(() => Build(building));
    }

    /// <summary>
    /// Moves the count on from the fourth round to challenge 5, which makes IsFreeOpportunity true.
    /// EndingWatch receives GreenButtonPressed, so the game can also end without a tap on the
    /// button.
    /// </summary>
    public override void StartEndGameAnimation()
    {
        uniGameControllerInstance.currentChallengeId++;
        UpdateTargetSprites();
        base.StartEndGameAnimation();
        World.Find<EndingWatch>()!.Await(GreenButtonPressed);
    }

    public void GreenButtonPressed()
    {
        // The button prompt repeats in an endless loop, and stopping the routines is what ends it.
        StopAllRoutines();
        audioManagerInstance.altCharacterAudioSource?.Stop();
        CloseOptions();
        JumpToSpecificTime(opp5GreenButtonReactionTime);
    }

    /// <summary>
    /// The flags describe a challenge passed without a mistake and must be set before
    /// RecordChallenge, because AddChallengeProgressData reads them.
    /// </summary>
    public void AddDataForLastOpp()
    {
        (wrongSelectedOnce, isChallengeTimeOut, challengeCompleted) = (false, false, true);
        StaticGameValues.ChallengeCount++;
        uniGameControllerInstance.successfullCompleteChallenges++;
        RecordChallenge();
    }

    public override void AddChallengeProgressData(string startTime, string endTime)
    {
        // A time-out counts as a skip only while the card is unanswered. One during the drag
        // section leaves isSkipped false, so the entry then depends on challengeCompleted and its
        // status on wrongSelectedOnce.
        var isSkipped = isChallengeTimeOut && !dragSegmentStarted;
        if (QuestionId > 0 && (isSkipped || challengeCompleted))
            AddGameProgress(
                new()
                {
                    ChallangeID = QuestionId,
                    ChallengeStatus = isSkipped
                        ? nameof(TimeoutCategory.Skip)
                        : ChallengeRecorder.Status(!wrongSelectedOnce),
                    ChallengeStartTime = startTime,
                    ChallengeEndTime = endTime,
                }
            );
        challengeStartTime = GameLog.Now;
    }

    protected override void OnUpdate()
    {
        // The ending reminds the child of the same.
        if (greenButtonPromptPlaying && !timeLineControllerInstance.isTimelinePaused)
            audioManagerInstance.altCharacterAudioSource?.Stop();
        base.OnUpdate();
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        UpdateTargetSprites();
    }

    /// <summary>A building goes to the first free plot by itself.</summary>
    private async Task Build(SceneObject building)
    {
        // The first free plot from the left: with 0 and 2 taken it is 1. One is always free here,
        // since the fountain and at most two earlier buildings hold three of the five.
        var slot = Array.IndexOf(boardTargetOccupiedByObject, null);
        await building.MoveTo(boardTargetSlotList[slot].Position, BuildingTime);
        Stand(building, slot);
        Settle(building);
    }

    private void SlotObject(SceneObject building, int slot)
    {
        if (IsFreeOpportunity)
            Rearrange(building, slot);
        else if (boardTargetOccupiedByObject[slot] is not null)
            SendHome(building, reopenInput: true);
        else
        {
            // Stand comes before Settle, which redraws the slots from the occupancy array. Segment
            // has a value here because outside the free arranging only the current challenge's
            // building can be dragged.
            Stand(building, slot);
            Settle(building);
            JumpToSpecificTime(Segment!.Value.Reaction);
        }
    }

    /// <summary>Whatever stood in the slot takes the place that the dragged building has left.</summary>
    private void Rearrange(SceneObject building, int slot)
    {
        // The first drop brings the button and starts its prompt. The flag keeps later drops from
        // starting a second loop.
        if (!opp5OneObjDragDropComplete)
        {
            opp5OneObjDragDropComplete = greenButtonObj.Active = true;
            StartRoutine(PlayGreenButtonPrompt);
        }
        // The old place must be used before Stand(building, slot) overwrites targetOccupiedID.
        // Dragging from plot 0 to an occupied plot 3 puts the other building on 0 first, and if
        // plot 3 was empty, null is written to 0 and frees it. A building from the bottom row
        // sends the other one down to its own bottom slot.
        var (input, other) = (building.Require<Game_178_InteractionManager>(), boardTargetOccupiedByObject[slot]);
        if (!input.isOnBottomBoard)
            Stand(other, input.targetOccupiedID);
        else if (other?.Require<Game_178_InteractionManager>() is { } displaced)
        {
            (displaced.isOnBottomBoard, displaced.targetOccupiedID) = (true, input.targetOccupiedID);
            (other.Position, other.Scale) = (bottomTargetSlotList[input.targetOccupiedID].Position, Vector2.One);
        }
        Stand(building, slot);
        Settle(building);
        AcceptOptionInput();
    }

    private void Stand(SceneObject? building, int slot)
    {
        // The array is written even for null, which is how a plot becomes free. Only a real
        // building then has its flag, slot number, position and scale brought into line.
        boardTargetOccupiedByObject[slot] = building;
        if (building?.Require<Game_178_InteractionManager>() is not { } input)
            return;
        (input.isOnBottomBoard, input.targetOccupiedID) = (false, slot);
        (building.Position, building.Scale) = (boardTargetSlotList[slot].Position, OnBoard);
    }

    private void Settle(SceneObject building)
    {
        if (!greenButtonPromptPlaying)
            audioManagerInstance.PlayAudioClip(objSocketAudioClip);
        effectManagerInstance.ResetLayerOfOption(building);
        UpdateTargetSprites();
    }

    private async Task PlayGreenButtonPrompt()
    {
        var timeline = timeLineControllerInstance;
        // The prompt waits until the timeline pauses, so that it does not talk over the script.
        await Wait.Until(() => timeline.isTimelinePaused);
        while (true)
        {
            greenButtonPromptPlaying = true;
            audioManagerInstance.PlayAudioClipForLipSync(greenButtonAudioClip);
            await Delay(greenButtonAudioClip.Length);
            greenButtonPromptPlaying = false;
            // The rest counts from the later of the clip's end and the last pause. The clip must
            // also fit in before the first idle reminder: if it lasted 3 seconds and
            // firstPromptDuration were 10, it could start only while IdleTime is above 0 and below
            // 7.
            var said = Clock.Time;
            // Who has stopped building is asked by the ending.
            await Wait.Until(() =>
                Clock.Time - Math.Max(said, timeline.PausedSince) > GreenPromptRest
                && IdleTime > 0
                && IdleTime + greenButtonAudioClip.Length < Rules.firstPromptDuration
            );
        }
    }
}
