/*
 * Keeps track of which shape lies in which slot and judges the row when the button is pressed.
 * ObjectPlaced and ObjRemoveFromMachine fill and free the slots, and OnUpdate lights the button
 * and starts its prompt once none is free. The check moves mismatched shapes from the slots to
 * wrongObject and jumps to a section of the timeline, from which IncorrectAnsReaction flies them
 * home. When the challenge is lost, they slide back and ShowAnswer fills the gaps. AcceptOpInput
 * must have noted the home places before any shape is sent back.
 */
namespace Tembra.Games.Challenge.Game120;

/// <summary>
/// Shapes fill the machine's eight slots, and the check button compares them with the pattern.
/// </summary>
public sealed class Game120_ChallengeConOverrideScript : ChallengeController
{
    public const int Slots = 8;

    private const float Dimmed = 0.5f;
    private const double DimTime = 0.5;
    private const double SlideTime = 0.4;

    public required Game_120_ChallengeData ChallengeData;

    // By slot.
    public required IReadOnlyList<SceneObject> targetObjects;
    public required IReadOnlyList<SceneObject> BottomLineObj;

    /// <summary>By challenge: the prompt while the machine is not full.</summary>
    public required double[] OppPrompt;

    public required AudioClip SocketSound;
    public required SceneObject TarObj;
    public required SceneObject CheckBtn;
    public required SceneObject TutHandObj;

    /// <summary>
    /// By slot, with null for a free one.
    /// </summary>
    private readonly SceneObject?[] testGameObjects = new SceneObject?[Slots];
    /// <summary>
    /// Shapes that the check has taken out of their slots but that are not yet sent home.
    /// </summary>
    private readonly List<SceneObject> wrongObject = [];
    /// <summary>
    /// Home places, in the same order as the current DraggedObj.
    /// </summary>
    private Vector2[] InitPos = [];
    /// <summary>
    /// Keeps OnUpdate from starting the press prompt again on every frame.
    /// </summary>
    private bool isBtnPromptStarted;
    /// <summary>
    /// Null after a reset: it equals neither true nor false, so the next LightButton is sure to set
    /// the button's state.
    /// </summary>
    private bool? isButtonLit;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private bool IsFull => Array.IndexOf(testGameObjects, null) < 0;

    private Game_120_ChallengeData.OptionData Current => ChallengeData.optionData[ChallengeId - 1];

    public void AcceptOpInput()
    {
        InitPos = Array.ConvertAll(Current.DraggedObj, shape => shape.Position);
        AcceptOptionInput();
    }

    public void introQueAsked()
    {
        PauseTimeline();
        ShowFrontAvatar();
        WaitForAnswer();
    }

    /// <summary>
    /// With a slot still free this clears the flag, so that filling the last one starts the press
    /// prompt.
    /// </summary>
    public void SetVarrValue() => isBtnPromptStarted = IsFull;

    public void IncorrectAnsReaction()
    {
        FadeEach(Current.DraggedObj, 1);
        SetVariablesBeforeAnswerCheck();
        wrongObject.ForEach(MoveObjToTarPosition);
        wrongObject.Clear();
    }

    public void OppEndReaction() => FadeEach([.. Current.DraggedObj, .. BottomLineObj], 0, DimTime);

    /// <summary>Puts a shape in the nearest free slot, and says whether there was one.</summary>
    public bool ObjectPlaced(SceneObject shape)
    {
        if (IsFull)
            return false;
        // A free slot is certain here, as a full machine has returned already. A shape dropped on
        // a taken slot goes to the nearest free one, and on a tie to the lower number.
        var slot = Enumerable
            .Range(0, Slots)
            .Where(slot => testGameObjects[slot] is null)
            .MinBy(slot => Vector2.Distance(targetObjects[slot].Position, shape.Position));
        effectManagerInstance.PutDown(shape);
        (testGameObjects[slot], shape.Position) = (shape, targetObjects[slot].Position);
        WaitForAnswer();
        ObjectPlaceSound();
        return true;
    }

    /// <summary>Frees the slot of a shape that has been carried out of it.</summary>
    public void ObjRemoveFromMachine(SceneObject shape)
    {
        // IndexOf gives -1 for a shape that is in no slot, and then there is nothing to free.
        if (Array.IndexOf(testGameObjects, shape) is not (>= 0 and var slot))
            return;
        testGameObjects[slot] = null;
        // The press prompt no longer fits a machine with a gap, so it is stopped, and may start
        // anew when the gap is filled.
        if (isBtnPromptStarted)
            PauseTimeline();
        isBtnPromptStarted = false;
    }

    public void MoveObjToTarPosition(SceneObject shape) =>
        TransformAnimation.Fly(
            shape,
            InitPos[Array.IndexOf(Current.DraggedObj, shape)],
            withScaling: false,
            _ =>
            {
                effectManagerInstance.ResetLayerOfOption(shape);
                shape.Scale = Vector2.One;
                AcceptOptionInput();
            }
        );

    public void checkforCorrectAns(int itemSeqId) =>
        Run(async () =>
        {
            // This must come first, since the row is right exactly when nothing was taken out.
            // With one wrong shape in slot 7, the other seven stay where they are for the next
            // try.
            TakeOutMismatches();
            SetVariablesBeforeAnswerCheck();
            var answer = TapAnswer(itemSeqId, isCorrect: wrongObject.Count == 0);
            isBtnPromptStarted = answer.IsCorrect;
            if (answer.IsCorrect)
            {
                ScoreCorrectTap(answer);
                JumpToSpecificTime(Options[0].interactionOptionData.interactionTimeOnTimeline);
                return;
            }

            FadeEach(Current.DraggedObj, Dimmed, DimTime);
            ScoreWrongTap(answer);
            // While tries are left, the wrong section plays and returns the shapes; after the last
            // one the timeline stops instead and the loss is handled.
            if (!GivesUp)
            {
                JumpToSpecificTime(Options[0].interactionOptionData.overrideAutoCompleteTimeOnTimeline);
                return;
            }
            timeLineControllerInstance.Pause();
            await OnThirdMistake();
        });

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        SetSpriteOfObject();
        (isBtnPromptStarted, isButtonLit) = (false, null);
        // Input stays closed until AcceptOpInput, so no shape moves before its home is noted.
        CloseOptions();
    }

    protected override double PromptTime => IsFull ? Times.challangePromptTime : OppPrompt[ChallengeId - 1];

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // This goes first so that the test below sees the button's state for this frame.
        LightButton();
        if (isButtonLit != true || isBtnPromptStarted)
            return;
        isBtnPromptStarted = true;
        PlayMessagePrompt();
    }

    private void LightButton()
    {
        var isLit = IsFull && !challengeCompleted && !IsLost;
        if (isButtonLit == isLit)
            return;
        // The collider goes with the light, so a dimmed button cannot be tapped and only a full
        // row is checked.
        isButtonLit = CheckBtn.Require<Collider>().Enabled = isLit;
        Fade(CheckBtn, isLit ? 1 : Dimmed, isLit ? FadeSpeed : DimTime);
    }

    protected override void OnLost(int challenge)
    {
        TutHandObj.Active = false;
        // Shapes already taken out by the check have left their slots empty, so they are not added
        // twice.
        TakeOutMismatches();
        FadeEach(Current.DraggedObj, 1);
        foreach (var shape in wrongObject)
            shape.MoveTo(InitPos[Array.IndexOf(Current.DraggedObj, shape)], SlideTime);
    }

    /// <summary>The shapes are no answers themselves: the row is.</summary>
    protected override void ClearMistakes() { }

    protected override async Task ShowAnswer()
    {
        for (var slot = 0; slot < Slots; slot++)
        {
            if (testGameObjects[slot] is not null)
                continue;
            // The slots that are still filled match the pattern, so only gaps need a shape. There
            // are five of each kind for four slots, which leaves First one to find. It is entered
            // before it slides, so the next gap cannot pick it too.
            var shape = Current.DraggedObj.First(shape =>
                shape.Picture().Sprite == BottomLineObj[slot].Picture().Sprite && !testGameObjects.Contains(shape)
            );
            testGameObjects[slot] = shape;
            await shape.MoveTo(targetObjects[slot].Position, SlideTime);
            ObjectPlaceSound();
        }
    }

    protected override void OnChallengeEnding(int challenge) => OppEndReaction();

    private void ObjectPlaceSound() => audioManagerInstance.PlayAudioClip(SocketSound);

    private void SetSpriteOfObject()
    {
        Array.Clear(testGameObjects);
        wrongObject.Clear();
        foreach (var (slot, piece) in BottomLineObj.Index())
            piece.Picture().Sprite = slot % 2 == 0 ? Current.FirstShapeSprite : Current.SecondshapeSprite;
        FadeEach(BottomLineObj, 1);
    }

    private void TakeOutMismatches()
    {
        // Afterwards every filled slot matches the pattern, which both the next try and ShowAnswer
        // build on.
        for (var slot = 0; slot < Slots; slot++)
            if (testGameObjects[slot] is { } shape && shape.Picture().Sprite != BottomLineObj[slot].Picture().Sprite)
            {
                wrongObject.Add(shape);
                testGameObjects[slot] = null;
            }
    }
}
