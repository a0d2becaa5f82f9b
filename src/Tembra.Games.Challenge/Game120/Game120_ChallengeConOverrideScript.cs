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

    /// <summary>From the middle of a slot. What is let go farther away is meant for the machine as a whole.</summary>
    private const float Reach = 0.65f;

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

    private readonly SceneObject?[] testGameObjects = new SceneObject?[Slots];
    private readonly List<SceneObject> wrongObject = [];
    private Vector2[] InitPos = [];

    /// <summary>Where the child lets go of one shape after the other, and leaves it to the machine to line them up.</summary>
    private Vector2? heap;

    /// <summary>The host still tells what was wrong with the row.</summary>
    private bool isExplaining;
    private bool isBtnPromptStarted;
    private bool? isButtonLit;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public bool HasBegun => Array.Exists(testGameObjects, shape => shape is not null);

    private bool IsFull => Array.IndexOf(testGameObjects, null) < 0;

    private Game_120_ChallengeData.OptionData Current => ChallengeData.optionData[ChallengeId - 1];

    public void AcceptOpInput() => AcceptOptionInput();

    public void introQueAsked()
    {
        PauseTimeline();
        ShowFrontAvatar();
        WaitForAnswer();
    }

    public void SetVarrValue() => isBtnPromptStarted = IsFull;

    public void IncorrectAnsReaction()
    {
        isExplaining = false;
        ClearMismatches();
    }

    public void OppEndReaction() => FadeEach([.. Current.DraggedObj, .. BottomLineObj], 0, DimTime);

    /// <summary>
    /// Puts a shape in the slot that it is let go on, or else in the first free one, and says whether there was one. A
    /// wrong shape makes room for the right one.
    /// </summary>
    public bool ObjectPlaced(SceneObject shape)
    {
        ClearMismatches();
        if (BeginsHeap(shape) is { } first)
        {
            Array.Clear(testGameObjects);
            (heap, testGameObjects[0], first.Position) = (shape.Position, first, targetObjects[0].Position);
        }
        else if (MistakeUnder(shape) is { } mistake)
        {
            testGameObjects[Array.IndexOf(testGameObjects, mistake)] = null;
            MoveObjToTarPosition(mistake);
        }
        if (IsFull)
            return false;
        var isHeaped = heap is { } spot && Vector2.Distance(spot, shape.Position) < Reach;
        var meant = isHeaped ? [] : targetObjects.MeantFor(shape, slot => Fits(shape, slot));
        var slot = meant.FirstOrDefault(
            slot => testGameObjects[slot] is null,
            defaultValue: Array.IndexOf(testGameObjects, null)
        );
        effectManagerInstance.PutDown(shape);
        (testGameObjects[slot], shape.Position) = (shape, targetObjects[slot].Position);
        WaitForAnswer();
        ObjectPlaceSound();
        return true;
    }

    /// <summary>Frees the slot of a shape that has been carried out of it.</summary>
    public void ObjRemoveFromMachine(SceneObject shape)
    {
        wrongObject.Remove(shape);
        if (Array.IndexOf(testGameObjects, shape) is not (>= 0 and var slot))
            return;
        (testGameObjects[slot], heap) = (null, null);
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
                if (!challengeCompleted)
                    ResetVerablesAfterDragDrop();
            }
        );

    public void checkforCorrectAns(int itemSeqId) =>
        Run(async () =>
        {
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

            (isExplaining, heap) = (true, null);
            FadeEach(Current.DraggedObj, Dimmed, DimTime);
            ScoreWrongTap(answer);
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
        (isBtnPromptStarted, isButtonLit, StaticGameValues.CanClickGameOptions) = (false, null, false);
    }

    protected override double PromptTime => IsFull ? Times.challangePromptTime : OppPrompt[ChallengeId - 1];

    protected override void OnUpdate()
    {
        base.OnUpdate();
        LightButton();
        // Who presses the dim button hears what is missing.
        if (Pointer.WentDown && StandsOpen && !IsFull && CheckBtn.Require<Collider>().Contains(Pointer.Position))
            PlayMessagePrompt();
        if (isButtonLit != true || isBtnPromptStarted || (isExplaining && !StandsOpen))
            return;
        isBtnPromptStarted = true;
        PlayMessagePrompt();
    }

    private void LightButton()
    {
        var isLit = IsFull && !challengeCompleted && !IsLost;
        if (isButtonLit == isLit)
            return;
        isButtonLit = CheckBtn.Require<Collider>().Enabled = isLit;
        Fade(CheckBtn, isLit ? 1 : Dimmed, isLit ? FadeSpeed : DimTime);
    }

    protected override void OnLost(int challenge)
    {
        TutHandObj.Active = false;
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
            var shape = Current.DraggedObj.First(shape => Fits(shape, slot) && !testGameObjects.Contains(shape));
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
        (heap, isExplaining) = (null, false);
        InitPos = Array.ConvertAll(Current.DraggedObj, shape => shape.Position);
        foreach (var (slot, piece) in BottomLineObj.Index())
            piece.Picture().Sprite = slot % 2 == 0 ? Current.FirstShapeSprite : Current.SecondshapeSprite;
        FadeEach(BottomLineObj, 1);
    }

    private bool Fits(SceneObject shape, int slot) => shape.Picture().Sprite == BottomLineObj[slot].Picture().Sprite;

    /// <summary>What the second shape is let go on, if the row begins with these two, though in another slot.</summary>
    private SceneObject? BeginsHeap(SceneObject shape) =>
        testGameObjects.OfType<SceneObject>().ToArray() is [var first]
        && Vector2.Distance(first.Position, shape.Position) < Reach
        && Fits(first, 0)
        && Fits(shape, 1)
            ? first
            : null;

    private SceneObject? MistakeUnder(SceneObject shape) =>
        testGameObjects
            .Where(
                (other, slot) =>
                    other is not null
                    && !Fits(other, slot)
                    && Fits(shape, slot)
                    && Vector2.Distance(targetObjects[slot].Position, shape.Position) < Reach
            )
            .FirstOrDefault();

    /// <summary>What was wrong goes back to the floor, at the latest once the child goes on.</summary>
    private void ClearMismatches()
    {
        FadeEach(Current.DraggedObj, 1);
        wrongObject.ForEach(MoveObjToTarPosition);
        wrongObject.Clear();
    }

    private void TakeOutMismatches()
    {
        for (var slot = 0; slot < Slots; slot++)
            if (testGameObjects[slot] is { } shape && !Fits(shape, slot))
            {
                wrongObject.Add(shape);
                testGameObjects[slot] = null;
            }
    }
}
