/*
 * Keeps the slots of a colour pattern, moves pieces of a shared pool in and out of them, and
 * judges the row. The interaction managers call CheckAndSlotObj, SendPlacedObjIntoBasket or
 * PutBack when a drag ends. Each slot's occupant, colour and picture are written together by Fill,
 * while totalObjPlaceCount is kept apart and decides through IsFull when the button slides in or
 * out. The pool is reset when a challenge starts; a wrong or lost answer empties only the wrong
 * slots, and ShowAnswer fills what is missing.
 */
namespace Tembra.Games.Challenge.Game194;

/// <summary>
/// The child fills a row of slots with colours and presses the green button. Wrong colours fly back to their leaves.
/// </summary>
public sealed class Game_194_ChallengeController : SlidingButtonController
{
    private const string PlacedLayer = "Water";
    /// <summary>
    /// Pieces that are not in use wait here and stay active, rather than being switched off.
    /// </summary>
    private static readonly Vector2 OutOfSight = new(0, -20);

    // By challenge.
    public required TargetData[] OppWiseTargetData;
    public required ColorReq[] OppWiseColorReq;
    public required OptionSpriteToFade[] OppWiseSpriteToFade;

    /// <summary>
    /// The pool of pieces, which serves every challenge. It has one more than there are slots, to take another's place.
    /// </summary>
    public required OptionData[] OppOptions;

    public required Sprite targetSlotSprite;
    public required SceneObject basketTargetRef;

    /// <summary>
    /// None must stay first, as it is what a new occupiedByColor array holds. The others are the
    /// source's index plus one.
    /// </summary>
    public enum ObjColor
    {
        None,
        Color1,
        Color2,
        Color3,
    }

    public TargetData Slots => OppWiseTargetData[ChallengeId - 1];
    public OptionSpriteToFade Sources => OppWiseSpriteToFade[ChallengeId - 1];
    /// <summary>
    /// Relies on the count alone. A piece flying back to the leaves is still counted until it
    /// lands, although its slot is already empty.
    /// </summary>
    public override bool IsFull => totalObjPlaceCount == Slots.tagetObj.Length;

    /// <summary>No piece is held or in the air.</summary>
    public bool AllIsAtRest =>
        OppOptions.All(piece =>
            piece.Input.Carried is null && !piece.optionObj.Require<TransformAnimation>().startAnim
        );

    /// <summary>
    /// Without the wait for rest, a row could be handed in while a piece is held or flying and the
    /// count does not match the slots.
    /// </summary>
    protected override bool CanHandIn => base.CanHandIn && AllIsAtRest;

    private ObjColor[] Wanted => OppWiseColorReq[ChallengeId - 1].color;

    /// <summary>
    /// The first piece that lies in no slot, or -1 if there is none. The spare piece guarantees a
    /// result even when the row is full.
    /// </summary>
    public int GetAvailableObjIndex() => Array.FindIndex(OppOptions, piece => !piece.isPlaced);

    public void FadeOppSprite(float alpha) =>
        Array.ForEach(Sources.optionSpriteRenderer, source => source.Alpha = alpha);

    protected override void OnChallengeStarting(int challenge)
    {
        totalObjPlaceCount = 0;
        // The id is the piece's place in the pool, by which its own interaction manager finds it
        // again. Slots are not touched here, as each challenge has its own TargetData.
        foreach (var (id, piece) in OppOptions.Index())
        {
            (piece.Input.sequanceId, piece.optionObj.Active) = (id, true);
            PutAway(piece);
        }
    }

    /// <summary>The piece takes the slot from another that lies there, and may come from another slot itself.</summary>
    public void CheckAndSlotObj(OptionData piece, SceneObject collidingObj)
    {
        // Remembered before the count changes, so that the button is triggered only when fullness
        // really changes. With three slots, a third piece in an empty slot gives 3 and brings it
        // in; a new piece on a taken slot of a full row leaves 3 and does nothing.
        var (slot, wasFull) = (Slots.IndexOf(collidingObj), IsFull);
        audioManagerInstance.PlayAudioClip(objDropSfxClip);
        if (piece.isPlaced)
        {
            // The old slot is emptied before the new one is looked at. A piece dropped on its own
            // slot therefore finds it free and does not put itself away: the count goes from 3 to
            // 2 and back to 3.
            Fill(piece.placedAtTargetID, null);
            totalObjPlaceCount--;
        }
        // An empty slot holds -1, for which ElementAtOrDefault gives null. An occupant is put away
        // at once, and the count stays, since one piece replaces another.
        if (OppOptions.ElementAtOrDefault(Slots.occupiedByObjID[slot]) is { } occupant)
            PutAway(occupant);
        else
            totalObjPlaceCount++;

        Fill(slot, piece);
        (piece.placedAtTargetID, piece.optionObj.Position, piece.optionObj.Layer) = (
            slot,
            collidingObj.Position,
            PlacedLayer
        );
        effectManagerInstance.ResetLayerOfOption(piece.optionObj);
        AcceptOptionInput();
        if (IsFull == wasFull)
            return;
        greenBtnAnimator.SetTrigger(IsFull ? SlidingButton.In : SlidingButton.Out);
        if (IsFull)
            PlayMessagePrompt();
    }

    public void SendPlacedObjIntoBasket(OptionData piece, bool shouldResetVariable)
    {
        // Must come before placedAtTargetID is cleared, which still names the slot to empty.
        Fill(piece.placedAtTargetID, null);
        piece.placedAtTargetID = TargetData.None;
        // The count drops only on landing, so this still tells whether the row was full before the
        // piece left.
        if (IsFull)
            greenBtnAnimator.SetTrigger(SlidingButton.Out);
        TransformAnimation.Fly(
            piece.optionObj,
            basketTargetRef.Position,
            withScaling: false,
            _ =>
            {
                PutAway(piece);
                // True when the child gave the piece back, so that input opens again on landing.
                // False when wrong pieces are sent back after an answer.
                if (shouldResetVariable)
                    AcceptOptionInput();
                totalObjPlaceCount--;
            }
        );
    }

    /// <summary>Returns a piece that was let go to no purpose: to its slot, or else out of sight.</summary>
    public void PutBack(OptionData piece)
    {
        if (!piece.isPlaced)
        {
            PutAway(piece);
            return;
        }
        effectManagerInstance.ResetLayerOfOption(piece.optionObj);
        piece.optionObj.Position = Slots.tagetObj[piece.placedAtTargetID].Position;
        // Brings back the picture that Dispense took off the slot. The count needs no change, as
        // the slot was never given up.
        Fill(piece.placedAtTargetID, piece);
    }

    protected override void OnLost(int challenge)
    {
        base.OnLost(challenge);
        SendMisplacedBack();
    }

    /// <summary>The missing pieces fly from their sources to the slots.</summary>
    protected override async Task ShowAnswer()
    {
        // Slots that are already right are skipped. Fill does not put an earlier occupant away, so
        // wrong pieces must have left their slots before.
        foreach (var (slot, color) in Wanted.Index())
        {
            if (Slots.occupiedByColor[slot] == color)
                continue;
            // Color2 comes from source 1, as colours count from one and sources from zero.
            var (piece, source) = (OppOptions[GetAvailableObjIndex()], (int)color - 1);
            piece.optionSprite.Sprite = Sources.optionSpriteToAssign[source];
            piece.optionObj.Position = Sources.optionSpriteRenderer[source].Owner.Position;
            effectManagerInstance.SetLayerOfOption(piece.optionObj);
            var isThere = false;
            TransformAnimation.Fly(
                piece.optionObj,
                Slots.tagetObj[slot].Position,
                withScaling: false,
                _ => isThere = true
            );
            // Pieces go one by one: this one counts as placed only after it lands, and until then
            // GetAvailableObjIndex would hand it out again for the next slot.
            await Wait.Until(() => isThere);
            effectManagerInstance.ResetLayerOfOption(piece.optionObj);
            audioManagerInstance.PlayAudioClip(objDropSfxClip);
            (piece.placedAtTargetID, piece.objColor) = (slot, color);
            Fill(slot, piece);
        }
        HidePieces();
    }

    /// <summary>
    /// Order counts: Color3, Color1 does not solve a row that wants Color1, Color3.
    /// </summary>
    protected override bool IsSolved => Slots.occupiedByColor.SequenceEqual(Wanted);

    protected override void OnCorrect(Answer answer) => HidePieces();

    protected override void OnWrong(Answer answer) => SendMisplacedBack();

    private void SendMisplacedBack()
    {
        // Checking isPlaced first keeps an unplaced piece from indexing Wanted. Sending a piece
        // off changes only that piece, so the running query is not disturbed.
        foreach (
            var piece in OppOptions.Where(piece => piece.isPlaced && piece.objColor != Wanted[piece.placedAtTargetID])
        )
            SendPlacedObjIntoBasket(piece, shouldResetVariable: false);
    }

    /// <summary>
    /// The slots keep showing the colours, as Fill has copied each piece's picture to its slot.
    /// </summary>
    private void HidePieces() => Array.ForEach(OppOptions, piece => piece.optionObj.Active = false);

    /// <summary>
    /// A null piece empties the slot: the index becomes -1, the colour None and the picture the
    /// empty ring. The piece's own placedAtTargetID and the count are left to the caller.
    /// </summary>
    private void Fill(int slot, OptionData? piece) =>
        (Slots.occupiedByObjID[slot], Slots.occupiedByColor[slot], Slots.targetSprite[slot].Sprite) = (
            Array.IndexOf(OppOptions, piece),
            piece?.objColor ?? ObjColor.None,
            piece?.optionSprite.Sprite ?? targetSlotSprite
        );

    /// <summary>
    /// Does not empty the slot the piece lay in; where one is given up, the caller does that
    /// through Fill or replaces the occupant.
    /// </summary>
    private void PutAway(OptionData piece)
    {
        effectManagerInstance.ResetLayerOfOption(piece.optionObj);
        (piece.placedAtTargetID, piece.objColor) = (TargetData.None, ObjColor.None);
        (piece.optionObj.Position, piece.optionObj.Layer) = (OutOfSight, SceneObject.DefaultLayer);
    }

    /// <summary>The slots of one challenge, and which colour each holds.</summary>
    public sealed class TargetData(SceneObject[] slots) : Mechanics.TargetData(slots)
    {
        public readonly ObjColor[] occupiedByColor = new ObjColor[slots.Length];
    }

    /// <summary>One piece of the pool.</summary>
    public sealed class OptionData(SceneObject piece) : SlotPiece(piece)
    {
        public Game_194_InteractionManager Input => optionObj.Require<Game_194_InteractionManager>();

        public ObjColor objColor
        {
            get => Input.interactionObjColor;
            set => Input.interactionObjColor = value;
        }
    }

    /// <summary>By slot, the colour that belongs there.</summary>
    public sealed record ColorReq(ObjColor[] color);

    /// <summary>The colour sources, and the picture that each gives its pieces.</summary>
    public sealed record OptionSpriteToFade(SpriteRenderer[] optionSpriteRenderer, Sprite[] optionSpriteToAssign);
}
