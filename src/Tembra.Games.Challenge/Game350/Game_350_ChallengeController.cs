/*
 * Keeps track of which shapes fill which slots of the current challenge's figure. A dropped shape
 * comes in through CheckAnsSubmission, which finds a slot, settles the layout if it is the first
 * shape, and shows the slot's picture instead of the shape. Taking a shape out frees its slot, and
 * taking out the last one frees the choice of layout. The count, the chosen layout, OccupiedByObj
 * and each shape's isPlaced describe the same state and must change together.
 */
namespace Tembra.Games.Challenge.Game350;

/// <summary>
/// The child fills an outline with shapes and presses the green button. Where there are several ways to fill it, the
/// first shape chooses one.
/// </summary>
public sealed class Game_350_ChallengeController : HandInController
{
    private const int NoLayout = -1;

    // By challenge.
    public required IReadOnlyList<OppWiseOptionsData> oppWiseRequiredShapeData;
    public required IReadOnlyList<SceneObject> oppWiseTargetArea;
    public required IReadOnlyList<double> oppWiseButtonPromptTime;
    public required IReadOnlyList<double> oppWiseChallengeFailTime;

    public required SceneObject greenButton;
    public required Sprite submitButtonGreenSprite;
    public required Sprite submitButtonYellowSprite;
    public required AudioClip shapeSocketingSoundEffectClip;
    public required AudioClip shapeDesocketingSoundEffectClip;
    public required AudioClip shapeNeutralDropSoundEffectClip;

    /// <summary>
    /// Filled slots of the chosen layout. It is zero exactly when no layout is chosen.
    /// </summary>
    public int noOfShapesPlacedSuccessFully;

    /// <summary>The layout that is being built.</summary>
    public int ansSequenceToCheck = NoLayout;

    public override PlayRules PlayRules { get; } = HandInRules with { ThirdWrongAnswer = null };

    public delegate void DCorreectAns();

    /// <summary>The finished figure has been handed in.</summary>
    public static event DCorreectAns? OnCorrectAnsGiven;

    /// <summary>
    /// ChallengeId counts from 1 and the lists from 0, hence the subtraction here and in the other
    /// lookups.
    /// </summary>
    public SceneObject TargetArea => oppWiseTargetArea[ChallengeId - 1];

    private optionShapeData[] Layouts => oppWiseRequiredShapeData[ChallengeId - 1].OppWiseOptionData;
    /// <summary>
    /// Throws while ansSequenceToCheck is NoLayout, so callers need a placed shape or a check
    /// first.
    /// </summary>
    private optionShapeData Chosen => Layouts[ansSequenceToCheck];

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        (noOfShapesPlacedSuccessFully, ansSequenceToCheck) = (0, NoLayout);
    }

    public void EnableSubmitButton()
    {
        (greenButton.Picture().Sprite, greenButton.Picture().Color) = (submitButtonGreenSprite, Color.White);
        greenButton.Require<Collider>().Enabled = true;
        AcceptOptionInput();
    }

    public void DisableSubmitButton() =>
        (greenButton.Picture().Sprite, greenButton.Require<Collider>().Enabled) = (submitButtonYellowSprite, false);

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        CheckAnsSubmission(optionObj);

    /// <summary>Snaps a shape into the nearest free slot of its type. Where there is none, it stays as it lies.</summary>
    public void CheckAnsSubmission(SceneObject shape)
    {
        var piece = shape.Require<Game_350_InteractionManager>();
        var isFirst = noOfShapesPlacedSuccessFully == 0;
        // The first shape may go into any layout, later ones only into the chosen one. Slots run
        // up to the longest layout, and Takes turns down those a shorter one lacks: with lengths 1
        // and 3, slot 2 is tried in both but can fit only the second. At equal distance the lower
        // slot wins, then the earlier layout.
        var free =
            from slot in Enumerable.Range(0, Layouts.Max(layout => layout.objShapeRequired.Length))
            from layout in Layouts.Index()
            where (isFirst || layout.Index == ansSequenceToCheck) && layout.Item.Takes(slot, piece.optionShapeType)
            orderby Vector2.Distance(layout.Item.spriteToActivate[slot].Position, shape.Position)
            select (Layout: layout.Index, Slot: slot);

        AcceptOptionInput();
        if (free.ToList() is not [var place, ..])
            return;

        // Must come before Chosen is read, which looks up the layout by this index.
        ansSequenceToCheck = place.Layout;
        (Chosen.OccupiedByObj[place.Slot], piece.isPlaced) = (shape, true);
        noOfShapesPlacedSuccessFully++;
        // Finds the slot through OccupiedByObj, so the shape has to be entered there first.
        ReActivateAnsSeqObjInsideTarget(shape);
        audioManagerInstance.PlayAudioClip(shapeSocketingSoundEffectClip);
        // Uses the value taken before the count went up. Later shapes do not jump, so the section
        // does not start over.
        if (isFirst)
            JumpToSpecificTime(oppWiseButtonPromptTime[ChallengeId - 1]);
    }

    /// <summary>
    /// The first test keeps Chosen from being read without a layout.
    /// </summary>
    public bool IsOutlineFull => ansSequenceToCheck != NoLayout && CheckIfAllReqShapesPlaced();

    public bool CheckIfAllReqShapesPlaced() => Chosen.OccupiedByObj.All(shape => shape is not null);

    /// <summary>
    /// The slot stays occupied while its shape is carried, so no other shape can take it and a drop
    /// inside can restore it.
    /// </summary>
    public void DeActivateAnsSeqObjInsideTarget(SceneObject shape) =>
        (Chosen.spriteToActivate[SlotOf(shape)].Active, shape.Picture().Enabled) = (false, true);

    public void ReActivateAnsSeqObjInsideTarget(SceneObject shape)
    {
        var picture = Chosen.spriteToActivate[SlotOf(shape)];
        (picture.Active, shape.Position, shape.Picture().Enabled) = (true, picture.Position, false);
    }

    public void RemovePlacedShapeFromCurrentAnsSeq(SceneObject shape)
    {
        // The shape's slot picture was already hidden when it was picked up, so only the entry has
        // to go.
        Chosen.OccupiedByObj[SlotOf(shape)] = null;
        audioManagerInstance.PlayAudioClip(shapeDesocketingSoundEffectClip);
        // With the last shape gone, a loose one picked up by the loop below may start a different
        // layout.
        if (--noOfShapesPlacedSuccessFully == 0)
            ansSequenceToCheck = NoLayout;

        // What she has laid into the figure instead may fit now.
        foreach (var piece in TargetArea.Parent!.GetAllInChildren<Game_350_InteractionManager>())
            if (piece.LiesLooseInFigure)
                CheckAnsSubmission(piece.Owner);
    }

    protected override bool IsSolved => IsOutlineFull;

    /// <summary>The finished toy follows.</summary>
    protected override Task ShowAnswer() => Task.CompletedTask;

    protected override Task PlayFeedback(Answer answer)
    {
        // A hand-in that completes the challenge makes the decoys fade and turns the button off
        // before the feedback plays, so it cannot be pressed again meanwhile.
        if (challengeCompleted)
        {
            OnCorrectAnsGiven?.Invoke();
            DisableSubmitButton();
        }
        return base.PlayFeedback(answer);
    }

    protected override double UnsolvedTime => oppWiseChallengeFailTime[ChallengeId - 1];

    /// <summary>
    /// Gives -1 for a shape that is not placed, which the callers use as an index and would throw
    /// on.
    /// </summary>
    private int SlotOf(SceneObject shape) => Array.IndexOf(Chosen.OccupiedByObj, shape);
}
