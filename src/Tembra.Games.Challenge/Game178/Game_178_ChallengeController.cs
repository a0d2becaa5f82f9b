namespace Tembra.Games.Challenge.Game178;

/// <summary>
/// After a right tap the child puts a building on any free slot of a board. The game ends with all the buildings free
/// to be moved about, which counts as one more challenge passed.
/// </summary>
public sealed class Game_178_ChallengeController : ChallengeController
{
    public const int FreeOpportunity = 5;

    private const double GreenPromptRest = 15;

    /// <summary>Once may be a slip.</summary>
    private const int TapsInVain = 2;

    private static readonly Vector2 OnBoard = new(1.3f);

    public required Sprite greenDashSprite;
    public required Sprite blueDashSprite;
    public required IReadOnlyList<SceneObject> boardTargetSlotList;
    public required IReadOnlyList<SceneObject> bottomTargetSlotList;

    /// <summary>By board slot, what stands there.</summary>
    public required SceneObject?[] boardTargetOccupiedByObject;

    // The building that each challenge puts on the board, its prompt, and the section that follows.
    public required SceneObject opp2DragObj;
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
    public required AudioClip howToCarryAudioClip;
    public required AudioClip anySpotAudioClip;
    public required SceneObject greenButtonObj;
    public required Animator opp5Animator;
    public bool dragSegmentStarted;

    /// <summary>The free slot to which the child has pulled the right card, or -1.</summary>
    private int chosenSlot = -1;

    /// <summary>What goes to the next free slot that is tapped.</summary>
    private SceneObject? pointedOut;

    /// <summary>How often a building was tapped since one was last put anywhere.</summary>
    private int taps;

    private bool opp5OneObjDragDropComplete;
    private bool greenButtonPromptPlaying;

    private static bool IsHostHeard => AudioMixer.Current.Latest(clip => clip.Leads) is not null;
    public bool IsFreeOpportunity => ChallengeId == FreeOpportunity;
    public override PlayRules PlayRules { get; } = PlayRules.Plain with { RefreshesOptionsAtEnd = false };
    private (SceneObject Building, double Prompt, double Reaction)? Segment =>
        (dragSegmentStarted ? ChallengeId : 0) switch
        {
            2 => (opp2DragObj, opp2DragSecPromptTime, opp2DragReactionTime),
            3 => (opp3DragObj, opp3DragSecPromptTime, opp3DragReactionTime),
            4 => (opp4DragObj, opp4DragSecPromptTime, opp4DragReactionTime),
            _ => null,
        };

    protected override void OnChallengeStarting(int challenge) => (dragSegmentStarted, chosenSlot) = (false, -1);

    public void StartDragSection()
    {
        dragSegmentStarted = true;
        SetVariablesBeforeAnswerCheck();
        QuestionFinished();
    }

    /// <summary>She can build while she is told to. If she has pulled the card to a free slot, it is built there.</summary>
    public void StartBuilding()
    {
        StartDragSection();
        if (chosenSlot < 0)
        {
            JumpToSpecificTime(Segment!.Value.Prompt);
            return;
        }
        BuildOn(chosenSlot);
    }

    /// <summary>Nobody has to hear to the end that everything may be moved.</summary>
    /// <param name="spare">The building that still waits for its place.</param>
    public void OpenTown(SceneObject spare)
    {
        dragSegmentStarted = StaticGameValues.CanClickGameOptions = true;
        pointedOut = spare;
    }

    /// <summary>A child who only taps what is to be carried is told how, and else what is to be carried now.</summary>
    public void PointOut(SceneObject building, bool canBeMoved)
    {
        if (canBeMoved)
            pointedOut = building;
        if (++taps < TapsInVain || opp5OneObjDragDropComplete || !timeLineControllerInstance.isTimelinePaused)
            return;
        taps = 0;
        if (canBeMoved)
            audioManagerInstance.PlayAudioClipForLipSync(howToCarryAudioClip);
        else
            PlayMessagePrompt();
    }

    /// <summary>Where a building goes that is let go beside all slots, unless its own is nearer.</summary>
    public SceneObject? FreeSlotNear(Game_178_InteractionManager building)
    {
        var own = (building.isOnBottomBoard ? bottomTargetSlotList : boardTargetSlotList)[building.targetOccupiedID];
        var nearest = boardTargetSlotList
            .Where((_, slot) => boardTargetOccupiedByObject[slot] is null)
            .Append(own)
            .MinBy(slot => Vector2.DistanceSquared(slot.Position, building.Owner.Position));
        return nearest == own ? null : nearest;
    }

    /// <summary>A child whose building goes back is told where it can stand.</summary>
    public void TellWhere()
    {
        if (!IsHostHeard)
            audioManagerInstance.PlayAudioClipForLipSync(anySpotAudioClip);
    }

    /// <summary>Whoever taps a free slot has shown where the building is to stand.</summary>
    private void WatchSlots()
    {
        if (!Pointer.WentUp || Pointer.LastTarget is not null || !StaticGameValues.CanClickGameOptions)
            return;
        var slot = boardTargetSlotList
            .Index()
            .Where(slot => boardTargetOccupiedByObject[slot.Index] is null)
            .Where(slot => slot.Item.Picture().Bounds.Contains(Pointer.Position))
            .Select(slot => slot.Index)
            .FirstOrDefault(-1);
        if (slot < 0)
            return;
        if (Segment is not null)
            BuildOn(slot);
        else if (IsFreeOpportunity && dragSegmentStarted)
        {
            CloseOptions();
            TransformAnimation.Fly(
                pointedOut!,
                boardTargetSlotList[slot].Position,
                withScaling: false,
                building => Rearrange(building, slot)
            );
        }
    }

    private void BuildOn(int slot)
    {
        var (building, _, reaction) = Segment!.Value;
        SetVariablesBeforeAnswerCheck();
        Run(async () =>
        {
            await Build(building, slot);
            JumpToSpecificTime(reaction);
        });
    }

    protected override void OnCorrect(Answer answer) =>
        chosenSlot = boardTargetSlotList
            .Index()
            .Where(slot => boardTargetOccupiedByObject[slot.Index] is null && slot.Item.IsPulledOnto())
            .Select(slot => slot.Index)
            .FirstOrDefault(-1);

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
        UpdateTargetSprites();
        if (!dragged.isOnBottomBoard)
            boardTargetSlotList[dragged.targetOccupiedID].Picture().Enabled = true;
        under?.Picture().Sprite = blueDashSprite;
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        SlotObject(optionObj, boardTargetSlotList.ToList().IndexOf(collidingObj!));

    public override void PlayMessagePrompt()
    {
        if (!dragSegmentStarted)
            base.PlayMessagePrompt();
        else if (Segment is { } segment)
            JumpToSpecificTime(segment.Prompt);
    }

    protected override async Task ShowAnswer()
    {
        if (!dragSegmentStarted)
        {
            await base.ShowAnswer();
            return;
        }
        await Build(Segment!.Value.Building, Array.IndexOf(boardTargetOccupiedByObject, null));
    }

    private async Task Build(SceneObject building, int slot)
    {
        var isThere = false;
        TransformAnimation.Fly(
            building,
            boardTargetSlotList[slot].Position,
            withScaling: false,
            _ =>
            {
                Stand(building, slot);
                Settle(building);
                isThere = true;
            }
        );
        await Wait.Until(() => isThere);
    }

    public override void StartEndGameAnimation()
    {
        uniGameControllerInstance.currentChallengeId++;
        UpdateTargetSprites();
        base.StartEndGameAnimation();
        World.Find<EndingWatch>()!.Await(GreenButtonPressed);
    }

    public void GreenButtonPressed()
    {
        StopAllRoutines();
        audioManagerInstance.altCharacterAudioSource?.Stop();
        DisableInput();
        JumpToSpecificTime(opp5GreenButtonReactionTime);
    }

    public void DisableInput() => StaticGameValues.CanClickGameOptions = false;

    public void AddDataForLastOpp()
    {
        (wrongSelectedOnce, isChallengeTimeOut, challengeCompleted) = (false, false, true);
        StaticGameValues.ChallengeCount++;
        uniGameControllerInstance.successfullCompleteChallenges++;
        RecordChallenge();
    }

    public override void AddChallengeProgressData(string startTime, string endTime)
    {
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
        if (IsFreeOpportunity && !timeLineControllerInstance.isTimelinePaused)
            audioManagerInstance.altCharacterAudioSource?.Stop();
        WatchSlots();
        if (Segment is null)
        {
            base.OnUpdate();
            return;
        }
        var idle = canStartWaitForAnswer ? Clock.Time - StaticGameValues.LastTouchTime : 0;
        if (!promptOnce && idle > Rules.firstPromptDuration)
        {
            PromptIdleChild();
        }
        else if (promptOnce && idle > Rules.maxDurationForChallenge)
            Run(() => GiveUp(GiveUpRule.TimedOut with { Record = GiveUpRecord.None }));
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        UpdateTargetSprites();
    }

    private void SlotObject(SceneObject building, int slot)
    {
        if (IsFreeOpportunity)
            Rearrange(building, slot);
        else if (boardTargetOccupiedByObject[slot] is not null)
        {
            SendHome(building, reopenInput: true);
            PlayMessagePrompt();
        }
        else
        {
            Stand(building, slot);
            Settle(building);
            JumpToSpecificTime(Segment!.Value.Reaction);
        }
    }

    /// <summary>Whatever stood in the slot takes the place that the dragged building has left.</summary>
    private void Rearrange(SceneObject building, int slot)
    {
        if (!opp5OneObjDragDropComplete)
        {
            opp5OneObjDragDropComplete = greenButtonObj.Active = true;
            StartRoutine(PlayGreenButtonPrompt);
        }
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
        ResetVerablesAfterDragDrop();
    }

    private void Stand(SceneObject? building, int slot)
    {
        boardTargetOccupiedByObject[slot] = building;
        if (building?.Require<Game_178_InteractionManager>() is not { } input)
            return;
        (input.isOnBottomBoard, input.targetOccupiedID) = (false, slot);
        (building.Position, building.Scale) = (boardTargetSlotList[slot].Position, OnBoard);
    }

    private void Settle(SceneObject building)
    {
        taps = 0;
        if (!greenButtonPromptPlaying)
            audioManagerInstance.PlayAudioClip(objSocketAudioClip);
        effectManagerInstance.ResetLayerOfOption(building);
        UpdateTargetSprites();
    }

    private async Task PlayGreenButtonPrompt()
    {
        while (true)
        {
            await Wait.Until(() => timeLineControllerInstance.isTimelinePaused && !IsHostHeard);
            greenButtonPromptPlaying = true;
            audioManagerInstance.PlayAudioClipForLipSync(greenButtonAudioClip);
            await Delay(greenButtonAudioClip.Length);
            greenButtonPromptPlaying = false;
            var saidAt = Clock.Time;
            // A reminder ends with the same words.
            await Wait.Until(() =>
                timeLineControllerInstance.isTimelinePaused
                && Clock.Time - Math.Max(saidAt, timeLineControllerInstance.PausedSince) > GreenPromptRest
            );
        }
    }
}
