namespace Tembra.Games.Sets.SlotRows;

/// <summary>
/// The child puts every piece into a slot and presses the green button. Only the misplaced pieces go home.
/// </summary>
public sealed class Game180_OverrideScript : HandInController
{
    public const int None = TargetData.None;
    private const double FadeOutTime = 0.75;
    private const double FadeInTime = 1;
    private const double PlacingTime = 0.6;

    /// <summary>What is lifted by more has left the row of pieces.</summary>
    private const float LeastLift = 0.9f;

    /// <summary>In units from the edge of a slot. What is let go no further away has been put there.</summary>
    private const float Beside = 0.4f;

    // By challenge.
    public required double[] wrongAnsTime;
    public required TargetData[] OppWiseTargetData;
    public required objIdReq[] OppWiseIDReq;
    public required bool[] goesRound;

    /// <summary>The pieces, which serve every challenge. A piece's place here is its id.</summary>
    public required OptionData[] OppOptions;

    /// <summary>Of a piece.</summary>
    public required float scaleInSlot;
    public required float scaleAtHome;

    public required SceneObject greenButton;
    public required AudioClip objDropSfxClip;

    /// <summary>What the pieces may also be brought to, if anything.</summary>
    public SceneObject? carrier;

    /// <summary>Where a piece is taken out again. It is on only while one from a slot is being dragged.</summary>
    public required Collider bottomTargetObjCollider;

    /// <summary>A piece on its way home is counted until it arrives.</summary>
    public int totalObjectsPlaced;

    public bool isBtnPromptPlaying;

    /// <summary>The pieces that were touched, the last one last.</summary>
    private readonly List<int> touched = [];

    private bool isLayingOut;

    /// <summary>An idle child has been reminded of the button, which happens once in a round.</summary>
    private bool greenButtonPrompt;

    public TargetData Slots => OppWiseTargetData[ChallengeId - 1];

    private bool IsFull => totalObjectsPlaced == OppOptions.Length;
    private int[] Wanted => OppWiseIDReq[ChallengeId - 1].id;

    public int GetObjIDFromObj(SceneObject obj) => Array.FindIndex(OppOptions, piece => piece.optionObj == obj);

    public int GetTargetIDFromObj(SceneObject obj) =>
        OppOptions.ElementAtOrDefault(GetObjIDFromObj(obj))?.placedAtTargetID ?? None;

    public int GetTargetIDFromTarget(SceneObject? obj) => Slots.IndexOf(obj);

    public int GetObjIDFromTarget(SceneObject obj) =>
        GetTargetIDFromTarget(obj) is var slot and not None ? Slots.occupiedByObjID[slot] : None;

    /// <summary>What lies rightly stays where it is while a finger reads along the slots.</summary>
    public bool IsRead(SceneObject piece) =>
        OppOptions[GetObjIDFromObj(piece)].isPlaced
        && (IsSolved || Slots.occupiedByObjID.Zip(Wanted).All(slot => slot.First == None || slot.First == slot.Second))
        && SlidingFinger.CountPassed(OppOptions.Where(other => other.isPlaced).Select(other => other.optionObj), piece)
            > 0;

    /// <summary>
    /// Whoever sorts the pieces in their own row, under the slots, has put one to the slot above its new place.
    /// </summary>
    public SceneObject? SlotAbove(SceneObject piece)
    {
        var home = OppOptions[GetObjIDFromObj(piece)];
        if (home.isPlaced || Math.Abs(piece.Position.Y - home.initialPosition.Y) > LeastLift)
            return null;
        var slot = Over(piece.Position);
        return slot == Over(home.initialPosition) || Slots.isOccupied(Slots.IndexOf(slot)) ? null : slot;

        SceneObject Over(Vector2 place) => Slots.tagetObj.MinBy(slot => Math.Abs(slot.Position.X - place.X))!;
    }

    /// <summary>
    /// Where a piece goes that is given to somebody, or let go on what carries them all: to the first slot that is free, or
    /// its own already.
    /// </summary>
    public SceneObject? NextOn(SceneObject piece)
    {
        var isAboard = carrier?.Picture().Bounds is { } aboard && (IsOn(aboard) || aboard.Contains(Pointer.Position));
        if (!isAboard && StageCharacter.At(Pointer.Position) is null)
            return null;
        return Slots.tagetObj.Any(slot => IsOn(slot.Picture().Bounds.Grown(Beside)))
            ? null
            : Slots.tagetObj.First(slot =>
                GetObjIDFromTarget(slot) is var occupant && (occupant == None || occupant == GetObjIDFromObj(piece))
            );

        bool IsOn(Bounds place) => place.Contains(piece.Position);
    }

    /// <summary>
    /// Whoever touches all pieces in their order has put them so, and they go to their slots by themselves. In any other order
    /// she may only count them.
    /// </summary>
    public void Touch(int piece)
    {
        if (touched.LastOrDefault(None) != piece)
            touched.Add(piece);
        int[] row = [.. touched.TakeLast(OppOptions.Length)];
        if (StaticGameValues.CanClickGameOptions && totalObjectsPlaced == 0 && !isLayingOut && IsInOrder(row))
            Run(async () =>
            {
                isLayingOut = true;
                await LayOut(row);
                isLayingOut = false;
            });
    }

    public void FadeInGreenButtonPartially() => Fade(greenButton, 0.25f, 0.2);

    public void FadeInGreenButtonCompletely() => Fade(greenButton, 1, 0.25);

    public void FadeOutGreenButton() => Fade(greenButton, 0, FadeOutTime);

    public void FadeOutTargetSprites() => FadeEach(OppWiseTargetData[0].targetSprite, 0, FadeOutTime);

    public void FadeInTargetSprites() => FadeEach(OppWiseTargetData[0].targetSprite, 1, FadeInTime);

    public void FadeOutOptionSprites() => FadeEach(OppOptions.Select(piece => piece.optionSprite), 0, FadeOutTime);

    public void FadeInOptionSprites() => FadeEach(OppOptions.Select(piece => piece.optionSprite), 1, FadeInTime);

    public void TurnOnTargetAndObjectCollider()
    {
        foreach (var (piece, slot) in OppOptions.Zip(Slots.tagetObj))
            piece.optionObj.Require<Collider>().Enabled = slot.Require<Collider>().Enabled = true;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (id, piece) in OppOptions.Index())
            (piece.initialPosition, piece.Input.sequanceId, piece.placedAtTargetID) = (
                piece.optionObj.Position,
                id,
                None
            );
        foreach (var slot in Slots.targetSprite)
            slot.Enabled = true;
        (isGreenButtonActive, isBtnPromptPlaying, greenButtonPrompt, totalObjectsPlaced) = (false, false, false, 0);
        touched.Clear();
        isLayingOut = false;
    }

    /// <summary>A piece has been let go on a slot other than its own. Whatever lay there goes home.</summary>
    public void CheckForSlot(SceneObject optionObj, SceneObject collidingObj)
    {
        bottomTargetObjCollider.Enabled = false;
        var (id, slot, countBefore) = (
            GetObjIDFromObj(optionObj),
            GetTargetIDFromTarget(collidingObj),
            totalObjectsPlaced++
        );
        audioManagerInstance.PlayAudioClip(objDropSfxClip);
        if (OppOptions.ElementAtOrDefault(GetObjIDFromTarget(collidingObj)) is { } occupant)
        {
            Vacate(occupant);
            totalObjectsPlaced--;
            MoveObjToIniPosition(occupant.initialPosition, occupant.optionObj, setOppVariable: true);
        }
        if (OppOptions[id].isPlaced)
        {
            Vacate(OppOptions[id]);
            totalObjectsPlaced--;
        }

        Slots.Put(OppOptions[id], id, slot);
        Slots.targetSprite[slot].Enabled = false;
        (optionObj.Position, optionObj.Scale) = (collidingObj.Position, new Vector2(scaleInSlot));
        ResetVerablesAfterDragDrop();
        if (IsFull && totalObjectsPlaced != countBefore)
        {
            isBtnPromptPlaying = isGreenButtonActive = true;
            FadeInGreenButtonCompletely();
            greenButton.Require<ObjPulse>().StartPulsing();
            PlayMessagePrompt();
        }
        effectManagerInstance.ResetLayerOfOption(optionObj);
    }

    public void SendPlacedObjectBackToInitialPosition(SceneObject optionObj, bool shouldResetVariable)
    {
        bottomTargetObjCollider.Enabled = false;
        var piece = OppOptions[GetObjIDFromObj(optionObj)];
        Vacate(piece);
        GlideHome(optionObj, piece.Input.initialPosition, shouldResetVariable, () => totalObjectsPlaced--);
    }

    protected override void OnPromptFinished()
    {
        isBtnPromptPlaying = false;
        base.OnPromptFinished();
    }

    protected override void OnUpdate()
    {
        if (!isGreenButtonActive)
        {
            base.OnUpdate();
            return;
        }
        if (challengeCompleted || !canStartWaitForAnswer)
            return;
        var idle = Clock.Time - StaticGameValues.LastTouchTime;
        if (greenButtonPrompt && idle > Rules.maxDurationForChallenge)
            TimeOut();
        else if (!greenButtonPrompt && idle > Rules.firstPromptDuration)
        {
            var hadPrompted = promptOnce;
            PromptIdleChild();
            (greenButtonPrompt, promptOnce) = (true, hadPrompted);
        }
    }

    protected override bool IsSolved => IsInOrder(Slots.occupiedByObjID);

    protected override double UnsolvedTime => wrongAnsTime[ChallengeId - 1];

    protected override void OnAnswer(Answer answer) => EndArranging();

    protected override void OnWrong(Answer answer)
    {
        foreach (var (id, piece) in OppOptions.Index())
            if (piece.IsMisplaced(id, Wanted))
                SendPlacedObjectBackToInitialPosition(piece.optionObj, shouldResetVariable: false);
    }

    protected override void OnLost(int challenge) => EndArranging();

    /// <summary>Every piece goes to the slot in which it belongs.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var (slot, id) in Wanted.Index())
        {
            if (Slots.occupiedByObjID[slot] == id)
                continue;
            var piece = OppOptions[id].optionObj;
            _ = piece.ScaleTo(scaleInSlot, PlacingTime);
            await piece.MoveTo(Slots.tagetObj[slot].Position, PlacingTime);
            Slots.targetSprite[slot].Enabled = false;
            audioManagerInstance.PlayAudioClip(objDropSfxClip);
        }
    }

    protected override void ClearOptions()
    {
        EndArranging();
        FadeOutTargetSprites();
        FadeOutOptionSprites();
        FadeOutGreenButton();
    }

    /// <summary>What goes round may be begun anywhere.</summary>
    private bool IsInOrder(IEnumerable<int> row) =>
        Enumerable
            .Range(0, goesRound[ChallengeId - 1] ? Wanted.Length : 1)
            .Any(first => row.SequenceEqual([.. Wanted[first..], .. Wanted[..first]]));

    /// <summary>One after the other, until she goes on herself.</summary>
    private async Task LayOut(int[] row)
    {
        foreach (var (placed, (piece, slot)) in row.Select(id => OppOptions[id]).Zip(Slots.tagetObj).Index())
            // A touch takes it out of its way, but not out of the order that she has shown.
            while (!piece.isPlaced)
            {
                await Wait.While(() => Pointer.IsDown);
                if (!StaticGameValues.CanClickGameOptions || totalObjectsPlaced != placed)
                    return;
                FetchedAnswers.Fetch(piece.optionObj, slot.Position);
                // Another finger has it.
                if (Pointer.TakenByKey != piece.optionObj)
                    return;
                await Wait.While(() => Pointer.TakenByKey == piece.optionObj);
            }
    }

    private void MoveObjToIniPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        GlideHome(objToMove, pos, setOppVariable);

    private void GlideHome(SceneObject piece, Vector2 home, bool reopenInput, Action? arrived = null) =>
        TransformAnimation.Fly(
            piece,
            home,
            withScaling: false,
            _ =>
            {
                effectManagerInstance.ResetLayerOfOption(piece);
                piece.Scale = new Vector2(scaleAtHome);
                if (reopenInput)
                    ResetVerablesAfterDragDrop();
                arrived?.Invoke();
            }
        );

    private void Vacate(OptionData piece)
    {
        if (piece.isPlaced)
            Slots.targetSprite[piece.placedAtTargetID].Enabled = true;
        Slots.Free(piece);
        GreenBtnOff();
    }

    private void GreenBtnOff()
    {
        isGreenButtonActive = false;
        FadeInGreenButtonPartially();
        greenButton.Require<ObjPulse>().StopPulsing();
    }

    /// <summary>A finger may still hold a piece when the keyboard presses the button, or when time runs out.</summary>
    private void EndArranging()
    {
        isGreenButtonActive = false;
        greenButton.Require<ObjPulse>().StopPulsing();
        Array.ForEach(OppOptions, piece => piece.Input.AbandonDrag());
    }

    /// <summary>One piece, and where it lies.</summary>
    public sealed class OptionData(SceneObject piece) : SlotPiece(piece)
    {
        public Game180_InteractionManager Input => optionObj.Require<Game180_InteractionManager>();
    }
}
