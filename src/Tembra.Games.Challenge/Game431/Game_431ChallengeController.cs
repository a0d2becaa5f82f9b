/*
 * Runs the rounds in which a thing is turned, sized and dropped on its shadow. RevealOptions ties
 * the slider to the handle of the round, and AcceptAllInputs opens both. A drop comes in through
 * CheckForDDCorrectAnswer, which stores whether the shape is right, and DropAnswer joins that to
 * whether the place is right. The slider has its own switch beside the option input, so the paths
 * that open or close input here must set it too.
 */
namespace Tembra.Games.Challenge.Game431;

/// <summary>
/// An object must be turned, sized and put in its place. After the third wrong drop the game does it itself.
/// </summary>
public sealed class Game_431ChallengeController : ChallengeController
{
    private const double FadeInTime = 0.6;
    private const double SolvingTime = 1;

    /// <summary>For the flight to the shadow, and a look at how the thing fits.</summary>
    private const double SolvedTime = 2;

    /// <summary>What the intro shows.</summary>
    public required SceneObject scaleObjToDisable;
    public required AudioClip scaleAndRotationAudio;
    public required StepSlider scaleSlider;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<ObjDataContainer> objDatas;
    public required float rotationDuration;
    public required float scaleDuration;

    /// <summary>The object that was dropped has the right direction and size.</summary>
    private bool isShapeRight;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { GivesUpOnDrops = true };

    /// <summary>
    /// Challenge ids count from 1, so this must not be read before a challenge has begun.
    /// </summary>
    public ObjDataContainer currentObjData => objDatas[ChallengeId - 1];

    /// <summary>
    /// Lifts a picture above the rest while it is dragged. A picture without a sorting group is
    /// left alone.
    /// </summary>
    public void SetLayerOfOption(SceneObject picture) =>
        picture.Get<SortingGroup>()?.SortingLayer = SortingLayer.Foreground;

    public void ResetLayerOfOption(SceneObject picture) =>
        picture.Get<SortingGroup>()?.SortingLayer = SortingLayer.Default;

    public void FadeInAllOption() => FadeEach(currentObjData.Pictures, 1, FadeInTime);

    public void AcceptAllInputs()
    {
        scaleSlider.Interactable = true;
        AcceptOptionInput();
    }

    public void CheckForDDCorrectAnswer(
        SceneObject optionObj,
        SceneObject? collidingObj,
        int sequenceId,
        RotDirection rotDirection,
        int scaleId
    )
    {
        scaleSlider.Interactable = false;
        // Must be stored before the base check is called, because DropAnswer reads it.
        isShapeRight = rotDirection == currentObjData.correctRotDir && scaleId == currentObjData.correctScaleId;
        CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    public override void IntroFinished()
    {
        base.IntroFinished();
        (scaleObjToDisable.Active, scaleSlider.Group.Active) = (false, true);
    }

    /// <summary>
    /// A checked drop has closed the slider, so it is opened again here.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => scaleSlider.Interactable = true;

    public override void StartEndGameAnimation() =>
        Run(async () =>
        {
            // The fade and the wait use the same time, so the slider is gone when the ending
            // starts.
            FadeScaleSliderCanvas(scaleSlider.Group, FadeSpeed, 0);
            await WaitForSecondAsync(FadeSpeed);
            base.StartEndGameAnimation();
        });

    protected override void RevealOptions()
    {
        var handle = currentObjData.Handle;
        foreach (var picture in currentObjData.Pictures)
            picture.Unseen();
        // Listeners go first, so that setting the value does not call ScaleChange on an earlier
        // handle, with its click and resize. The new handle is joined only after the value is set,
        // for the same reason.
        scaleSlider.RemoveAllListeners();
        scaleSlider.Value = handle.currentScaleId;
        scaleSlider.ValueChanged += handle.ScaleChange;
        handle.CalculateStart();
    }

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        // The right shadow with a wrong size or direction counts as a wrong answer.
        return answer with { IsCorrect = answer.IsCorrect && isShapeRight };
    }

    protected override void ReactToWrongAnswer() { }

    protected override void SettleOption(Answer answer)
    {
        currentObjData.sparkle.Play();
        Array.ForEach(currentObjData.Pictures, ResetLayerOfOption);
        base.SettleOption(answer);
    }

    /// <summary>
    /// A wrong answer on the correct target can only be wrong in size or direction, so it gets the
    /// correction for a misfit. The answer must have a target.
    /// </summary>
    protected override double WrongDropTime(Answer answer) =>
        answer.Target!.isCorrectTarget
            ? answer.Data.overrideQuestionTimeOnTimeline
            : answer.Data.overridePromptTimeOnTimeline;

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        Array.ForEach(currentObjData.Pictures, ResetLayerOfOption);
        base.ArriveHome(option, reopenInput);
        // When input stays closed, the slider stays closed with it.
        if (reopenInput)
            scaleSlider.Interactable = true;
    }

    private static void FadeScaleSliderCanvas(SceneObject group, double duration, float finalAlpha) =>
        group.FadeTo(finalAlpha, duration).Ease(Ease.Linear);

    /// <summary>The thing turns and changes its size, and then flies onto its shadow.</summary>
    protected override async Task ShowAnswer()
    {
        var data = currentObjData;
        // Without listeners the new value moves only the knob. The resize is then started
        // directly, without the click.
        scaleSlider.RemoveAllListeners();
        scaleSlider.Value = data.correctScaleId;
        // Resize must run on the handle, because it moves and scales its own owner and uses the
        // measures that CalculateStart stored there.
        data.Handle.Resize(data.correctScaleId);
        data.Thing.RotateObject(data.correctRotDir);
        // Longer than the turn and the resize, which run side by side, so the thing has its final
        // shape before it flies.
        await WaitForSecondAsync(SolvingTime);

        var target = Options[0].targetObjData.First(place => place.isCorrectTarget);
        TransformAnimation.Fly(
            data.objToRotate,
            target.targetObject!.Position,
            withScaling: false,
            thing =>
            {
                // The picture on the rack appears before the thing is hidden, so the shadow is not
                // seen empty between them.
                target.spriteObject?.Active = true;
                Array.ForEach(data.Pictures, ResetLayerOfOption);
                effectManagerInstance.SetInitialTransformValueOfOption(thing);
                thing.Active = false;
            }
        );
        await WaitForSecondAsync(SolvedTime);
    }
}
