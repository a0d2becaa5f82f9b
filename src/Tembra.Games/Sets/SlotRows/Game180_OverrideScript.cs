/*
 * Runs the slot game: it records which piece lies in which slot, lights the green button once all
 * are placed, and supplies HandInController with the verdict and the reactions to it. The pieces'
 * interaction managers call CheckForSlot or SendPlacedObjectBackToInitialPosition when a piece is
 * dropped. Both go through Vacate, which keeps slot pictures, slot records and button in step. The
 * pieces serve all challenges, while Slots and Wanted are picked by ChallengeId, so
 * OnChallengeStarting has to clear what the pieces remember.
 */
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

    // By challenge.
    public required double[] wrongAnsTime;
    public required TargetData[] OppWiseTargetData;
    public required objIdReq[] OppWiseIDReq;

    /// <summary>The pieces, which serve every challenge. A piece's place here is its id.</summary>
    public required OptionData[] OppOptions;

    /// <summary>Of a piece.</summary>
    public required float scaleInSlot;
    public required float scaleAtHome;

    public required SceneObject greenButton;
    public required AudioClip objDropSfxClip;

    /// <summary>Where a piece is taken out again. It is on only while one from a slot is being dragged.</summary>
    public required Collider bottomTargetObjCollider;

    /// <summary>A piece on its way home is counted until it arrives.</summary>
    public int totalObjectsPlaced;

    /// <summary>
    /// True from the moment the row becomes full until the prompt ends or a piece is dropped on the
    /// bottom area, where Drop uses it to decide whether to pause the timeline.
    /// </summary>
    public bool isBtnPromptPlaying;

    /// <summary>The lit button is left to press.</summary>
    protected override bool HasActivity => isGreenButtonActive && !challengeCompleted;
    protected override Action? GoOnWithoutChild => TimeOut;

    /// <summary>
    /// ChallengeId counts from 1, the arrays from 0.
    /// </summary>
    public TargetData Slots => OppWiseTargetData[ChallengeId - 1];

    private bool IsFull => totalObjectsPlaced == OppOptions.Length;
    /// <summary>
    /// The index is the slot and the value the id of the piece that belongs there: {2, 0, 1} wants
    /// piece 2 in slot 0.
    /// </summary>
    private int[] Wanted => OppWiseIDReq[ChallengeId - 1].id;

    public int GetObjIDFromObj(SceneObject obj) => Array.FindIndex(OppOptions, piece => piece.optionObj == obj);

    /// <summary>
    /// An object that is no piece has index -1, for which ElementAtOrDefault gives null, and so the
    /// result is None.
    /// </summary>
    public int GetTargetIDFromObj(SceneObject obj) =>
        OppOptions.ElementAtOrDefault(GetObjIDFromObj(obj))?.placedAtTargetID ?? None;

    public int GetTargetIDFromTarget(SceneObject? obj) => Slots.IndexOf(obj);

    /// <summary>
    /// None if the object is no slot. CheckForSlot looks the result up with ElementAtOrDefault, so
    /// None must stay outside the range of piece ids.
    /// </summary>
    public int GetObjIDFromTarget(SceneObject obj) =>
        GetTargetIDFromTarget(obj) is var slot and not None ? Slots.occupiedByObjID[slot] : None;

    public void FadeInGreenButtonPartially() => Fade(greenButton, 0.25f, 0.2);

    public void FadeInGreenButtonCompletely() => Fade(greenButton, 1, 0.25);

    public void FadeOutGreenButton() => Fade(greenButton, 0, FadeOutTime);

    /// <summary>
    /// The first challenge's sprites do for all, because SlotRow builds each TargetData on the same
    /// slot objects.
    /// </summary>
    public void FadeOutTargetSprites() => FadeEach(OppWiseTargetData[0].targetSprite, 0, FadeOutTime);

    public void FadeInTargetSprites() => FadeEach(OppWiseTargetData[0].targetSprite, 1, FadeInTime);

    public void FadeOutOptionSprites() => FadeEach(OppOptions.Select(piece => piece.optionSprite), 0, FadeOutTime);

    public void FadeInOptionSprites() => FadeEach(OppOptions.Select(piece => piece.optionSprite), 1, FadeInTime);

    public void TurnOnTargetAndObjectCollider()
    {
        // Zip stops at the shorter list, so there must be as many slots as pieces for all
        // colliders to come on.
        foreach (var (piece, slot) in OppOptions.Zip(Slots.tagetObj))
            piece.optionObj.Require<Collider>().Enabled = slot.Require<Collider>().Enabled = true;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Takes the present positions as home, so the pieces must be back in their row by now. The
        // id has to equal the index in OppOptions, by which pieces are looked up everywhere else.
        foreach (var (id, piece) in OppOptions.Index())
            (piece.initialPosition, piece.Input.sequanceId, piece.placedAtTargetID) = (
                piece.optionObj.Position,
                id,
                None
            );
        // Slots filled in an earlier challenge had their pictures switched off, and the same
        // objects are used again.
        foreach (var slot in Slots.targetSprite)
            slot.Enabled = true;
        (isGreenButtonActive, isBtnPromptPlaying, totalObjectsPlaced) = (false, false, 0);
    }

    /// <summary>A piece has been let go on a slot other than its own. Whatever lay there goes home.</summary>
    public void CheckForSlot(SceneObject optionObj, SceneObject collidingObj)
    {
        bottomTargetObjCollider.Enabled = false;
        // The piece is counted before it is known whether it was counted already; the two blocks
        // below take back what is too much. With three pieces placed, moving one onto another goes
        // 3, 4, 3, 2: the occupant leaves, and the moved piece had been counted twice.
        var (id, slot, countBefore) = (
            GetObjIDFromObj(optionObj),
            GetTargetIDFromTarget(collidingObj),
            totalObjectsPlaced++
        );
        audioManagerInstance.PlayAudioClip(objDropSfxClip);
        // The occupant is another piece, since Drop never passes a piece's own slot. It is
        // discounted at once, so its flight gets no callback that lowers the count.
        if (OppOptions.ElementAtOrDefault(GetObjIDFromTarget(collidingObj)) is { } occupant)
        {
            Vacate(occupant);
            totalObjectsPlaced--;
            MoveObjToIniPosition(occupant.initialPosition, occupant.optionObj, setOppVariable: true);
        }
        // The old slot must be freed before Put overwrites the piece's record of it.
        if (OppOptions[id].isPlaced)
        {
            Vacate(OppOptions[id]);
            totalObjectsPlaced--;
        }

        Slots.Put(OppOptions[id], id, slot);
        // Comes after Vacate, which has switched this picture on again if the slot was occupied.
        Slots.targetSprite[slot].Enabled = false;
        (optionObj.Position, optionObj.Scale) = (collidingObj.Position, new Vector2(scaleInSlot));
        AcceptOptionInput();
        // The second test guards against a piece still flying home. If A of three has left slot 0
        // but is still counted, moving B there goes 3, 4, 3: the count looks full but has not
        // risen, so the button stays dim.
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
        // The slot is free at once, but the count falls only when the piece lands.
        GlideHome(optionObj, piece.Input.initialPosition, shouldResetVariable, () => totalObjectsPlaced--);
    }

    protected override void OnPromptFinished()
    {
        isBtnPromptPlaying = false;
        base.OnPromptFinished();
    }

    protected override bool IsSolved => Slots.Hold(Wanted);

    protected override double UnsolvedTime => wrongAnsTime[ChallengeId - 1];

    protected override void OnAnswer(Answer answer) => EndArranging();

    protected override void OnWrong(Answer answer)
    {
        // With two of four pieces misplaced, the count falls from 4 to 2 as they land, and the
        // button can light again once both are placed anew. These flights don't reopen input
        // themselves.
        foreach (var (id, piece) in OppOptions.Index())
            if (piece.IsMisplaced(id, Wanted))
                SendPlacedObjectBackToInitialPosition(piece.optionObj, shouldResetVariable: false);
    }

    protected override void OnLost(int challenge) => EndArranging();

    /// <summary>Every piece goes to the slot in which it belongs.</summary>
    protected override async Task ShowAnswer()
    {
        // Goes slot by slot and waits for one piece to arrive before the next sets off, while its
        // scaling runs alongside. Only positions and pictures change; the slot records stay as the
        // child left them.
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
                // The flight runs without scaling, so the size changes from that in a slot to that
                // at home on landing.
                piece.Scale = new Vector2(scaleAtHome);
                if (reopenInput)
                    AcceptOptionInput();
                arrived?.Invoke();
            }
        );

    private void Vacate(OptionData piece)
    {
        // Must run before Free, while the piece still knows its slot. A piece that lies nowhere
        // has no slot picture to bring back.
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
        // With this off, Release on the button does nothing, so a row can't be handed in twice.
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
