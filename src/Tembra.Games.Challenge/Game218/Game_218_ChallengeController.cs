/*
 * Runs a game in which objects are dragged from a tray into slots and the full row is handed in.
 * Two records mirror each other: Slots.occupiedByObjID names the object in a slot, and
 * placedAtTargetID names the slot of an object, so a change to one needs a change to the other.
 * The interaction manager reports drops through CheckAndSlotObj and SendPlacedObjBackToInitialPos,
 * which both write slots through Fill. totalObjPlaceCount decides when the green button slides in
 * or out. A wrong or lost answer sends misplaced objects back by the same method as a drag to the
 * tray.
 */
namespace Tembra.Games.Challenge.Game218;

/// <summary>
/// The child puts every object into its slot and hands the row in. Only the misplaced ones go back to the tray.
/// </summary>
public sealed class Game_218_ChallengeController : SlidingButtonController
{
    private const int None = TargetData.None;

    // By challenge.
    public required TargetData[] OppWiseTargetData;
    public required objIdReq[] OppWiseIDReq;
    public required SpriteData[] OppWiseSpriteToAssign;
    public required Sprite[] OppWiseTraySpriteToAssign;
    public required AnimationSet[] OppWiseAnimatorToAssign;

    /// <summary>The objects, which serve every challenge.</summary>
    public required OptionData[] OppOptions;
    public required SpriteRenderer traySpriteRenderer;
    public required Animator[] potAnimtorToModify;
    public required AudioClip greenBtnEnterClip;

    /// <summary>Where an object is taken out again. It is on only while one from a slot is being dragged.</summary>
    public required Collider bottomTargetObjCollider;
    public required SceneObject particleSystemObj;

    public bool isBtnPromptPlaying;
    private bool hasNotedPlaces;

    /// <summary>
    /// ChallengeId counts from 1 and the arrays from 0, so challenge 1 reads entry 0.
    /// </summary>
    public TargetData Slots => OppWiseTargetData[ChallengeId - 1];

    public override bool IsFull => totalObjPlaceCount == OppOptions.Length;

    private int[] Wanted => OppWiseIDReq[ChallengeId - 1].id;

    public int GetTargetIDFromTarget(SceneObject? obj) => Slots.IndexOf(obj);

    public int GetObjIDFromTarget(SceneObject obj) => Slots.occupiedByObjID[GetTargetIDFromTarget(obj)];

    public int GetTargetIDFromObj(SceneObject obj) =>
        OppOptions.Single(thing => thing.optionObj == obj).placedAtTargetID;

    /// <summary>
    /// An object has been let go on a slot. An occupant changes places with it, or is pushed out to the tray.
    /// </summary>
    public void CheckAndSlotObj(Game_218_InteractionManager optionObj, SceneObject collidingObj)
    {
        bottomTargetObjCollider.Enabled = false;
        // All three are read before anything changes, because the steps below overwrite the slot
        // and may raise the count.
        var (wasFull, thing, occupant) = (IsFull, OppOptions[optionObj.sequanceId], GetObjIDFromTarget(collidingObj));
        if (occupant == None)
        {
            particleSystemObj.Active = false;
            (particleSystemObj.Position, particleSystemObj.Active) = (collidingObj.Position, true);
        }
        audioManagerInstance.PlayAudioClip(objDropSfxClip);

        // An object from another slot swaps with the occupant, and the count stays: with object 2
        // in slot 0 and object 1 in slot 3, dropping 2 on slot 3 puts 1 into slot 0. Without an
        // occupant, None empties the old slot. Only an object from the tray on an empty slot
        // raises the count.
        if (thing.isPlaced)
            Fill(thing.placedAtTargetID, occupant);
        else if (occupant == None)
            totalObjPlaceCount++;
        else
        {
            OppOptions[occupant].placedAtTargetID = None;
            MoveObjToIniPosition(OppOptions[occupant].initialPosition, OppOptions[occupant].optionObj);
        }
        // Comes after the swap, which still needs the old placedAtTargetID that this call
        // replaces.
        Fill(GetTargetIDFromTarget(collidingObj), optionObj.sequanceId);
        AcceptOptionInput();

        // A swap within a full row finds wasFull true, so the button does not enter a second time.
        if (IsFull && !wasFull)
        {
            greenBtnAnimator.SetTrigger(SlidingButton.In);
            audioManagerInstance.PlayAudioClip(greenBtnEnterClip);
            isBtnPromptPlaying = true;
            PlayMessagePrompt();
        }
        optionObj.Settle();
    }

    /// <summary>Empties an object's slot at once, but counts it as placed until it is back in the tray.</summary>
    public void SendPlacedObjBackToInitialPos(Game_218_InteractionManager optionObj, bool shouldResetVariable)
    {
        bottomTargetObjCollider.Enabled = false;
        var thing = OppOptions[optionObj.sequanceId];
        // Given None, Fill touches no object, so the object's own record is cleared separately,
        // after its slot number has been used.
        Fill(thing.placedAtTargetID, None);
        thing.placedAtTargetID = None;
        // The count still includes this object. When two are sent back at once from a full row of
        // four, both calls find 4 == 4, and the count reaches 2 only after both have landed.
        if (IsFull)
            greenBtnAnimator.SetTrigger(SlidingButton.Out);
        TransformAnimation.Fly(
            optionObj.Owner,
            optionObj.initialPosition,
            withScaling: false,
            _ =>
            {
                optionObj.Settle();
                if (shouldResetVariable)
                    AcceptOptionInput();
                totalObjPlaceCount--;
            }
        );
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // The index in OppOptions becomes the object's id, which the slots store and which also
        // picks its sprite.
        foreach (var (id, thing) in OppOptions.Index())
        {
            (thing.Input.sequanceId, thing.placedAtTargetID) = (id, None);
            (thing.optionObj.LocalPosition, thing.optionObj.Active) = (Vector2.Zero, true);
            thing.optionSprite.Sprite = OppWiseSpriteToAssign[challenge - 1].spriteObj[id];
        }
        Array.ForEach(Slots.targetSprite, picture => picture.Sprite = null);
        traySpriteRenderer.Sprite = OppWiseTraySpriteToAssign[challenge - 1];
        foreach (var pot in potAnimtorToModify)
            (pot.Owner.Picture().Sprite, pot.States) = (null, OppWiseAnimatorToAssign[challenge - 1]);
        (totalObjPlaceCount, isBtnPromptPlaying, hasNotedPlaces, traySpriteRenderer.Enabled) = (0, false, false, true);
    }

    public override void QuestionFinished()
    {
        // Only the first call in a challenge notes the places. Later an object may lie in a slot,
        // and that would be taken for its place in the tray.
        if (!hasNotedPlaces)
            Array.ForEach(OppOptions, thing => thing.initialPosition = thing.optionObj.Position);
        hasNotedPlaces = true;
        base.QuestionFinished();
    }

    protected override void OnPromptFinished()
    {
        isBtnPromptPlaying = false;
        base.OnPromptFinished();
    }

    protected override void OnLost(int challenge)
    {
        base.OnLost(challenge);
        SendMisplacedBack();
    }

    protected override bool IsSolved => Slots.Hold(Wanted);

    /// <summary>The keyboard may still hold an object when a finger presses the button.</summary>
    protected override void OnAnswer(Answer answer)
    {
        base.OnAnswer(answer);
        Array.ForEach(OppOptions, thing => thing.Input.PutBack());
    }

    protected override void OnCorrect(Answer answer)
    {
        // The row stays visible without the objects, because Fill has given their pictures to the
        // slots as well.
        Array.ForEach(OppOptions, thing => thing.optionObj.Active = false);
        ClearTray();
    }

    protected override void OnChallengeEnding(int challenge) => ClearTray();

    private void ClearTray()
    {
        Afterimage.Of(traySpriteRenderer)?.FadeAway(0.25);
        traySpriteRenderer.Enabled = false;
    }

    protected override void OnWrong(Answer answer) => SendMisplacedBack();

    private void SendMisplacedBack()
    {
        foreach (var (id, thing) in OppOptions.Index())
            if (thing.IsMisplaced(id, Wanted))
                SendPlacedObjBackToInitialPos(thing.Input, shouldResetVariable: false);
    }

    private static void MoveObjToIniPosition(Vector2 pos, SceneObject objToMove) =>
        objToMove.Require<TransformAnimation>().MoveTo(pos);

    /// <summary>
    /// Relies on None lying outside the indexes of OppOptions: ElementAtOrDefault then gives null,
    /// the slot loses its picture and no object moves.
    /// </summary>
    private void Fill(int slot, int id)
    {
        var thing = OppOptions.ElementAtOrDefault(id);
        (Slots.occupiedByObjID[slot], Slots.targetSprite[slot].Sprite) = (id, thing?.optionSprite.Sprite);
        if (thing is not null)
            (thing.placedAtTargetID, thing.optionObj.Position) = (slot, Slots.tagetObj[slot].Position);
    }

    /// <summary>One object, and where it lies.</summary>
    public sealed class OptionData(SceneObject thing) : SlotPiece(thing)
    {
        public Game_218_InteractionManager Input => optionObj.Require<Game_218_InteractionManager>();
    }

    /// <summary>By object, its picture in one challenge.</summary>
    public sealed record SpriteData(Sprite[] spriteObj);
}
