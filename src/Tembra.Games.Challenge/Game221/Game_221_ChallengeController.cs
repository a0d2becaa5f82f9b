/*
 * Runs the cycle of choosing, measuring and confirming. A tap on an animal reaches
 * CheckForAnimalSelection, which marks it and, for a first choice, jumps to the measuring section
 * and opens the input a second later. Pressing the button is the answer, and IsSolved then judges
 * the marked animal. UpdateInteractionOptionData prepares a challenge by clearing the marks,
 * numbering the animals and resetting the stick, while OnIncorrectAnswerFinished clears the marks
 * for another choice. The stick's own controller reads the limits that ResetStick sets here.
 */
namespace Tembra.Games.Challenge.Game221;

/// <summary>
/// The child chooses one of two animals, may measure them with a stick, and confirms the choice with the one option.
/// </summary>
public sealed class Game_221_ChallengeController : HandInController
{
    private const double ChoiceDelay = 1;
    private const double PhotoTime = 0.5;
    private const int Upright = 90;

    /// <summary>By challenge.</summary>
    public required OpportunityOtherReferences[] opportunityOtherReference;
    public required SceneObject stick;
    public required SceneObject leftWall;
    public required SceneObject rightWall;
    public required SceneObject aboveWall;
    public required SceneObject belowWall;

    /// <summary>
    /// True from the first choice until a wrong answer has been dealt with or the next challenge is
    /// set up. It decides the prompt time and the tutorial hand, and makes later taps merely change
    /// the choice.
    /// </summary>
    public bool areAnimalsInteracted;
    public float minX,
        maxX,
        minY,
        maxY;

    /// <summary>An answer is being followed up, and the option is to stay shut.</summary>
    private bool isAnswerSelected;

    /// <summary>
    /// ChallengeId counts from 1 and the array from 0, so an id of 0 would be out of range.
    /// </summary>
    public AnimalReferences[] Animals => opportunityOtherReference[ChallengeId - 1].animalReference;

    /// <summary>In every second challenge the stick stands, to measure heights.</summary>
    public bool IsStickUpright => ChallengeId % 2 == 0;

    public override PlayRules PlayRules { get; } = HandInRules with { WrongAnswers = WrongAnswerRule.FailsUncounted };

    protected override bool ShowsTutorialHand => areAnimalsInteracted;

    public void InitQuestionFinished() => QuestionFinished();

    public void ResetIntroQuestionVariables() => (hostTouchCount, questionNotPrompt, promptOnce) = (0, true, false);

    /// <summary>Shows, during the intro, how the option looks once it is pressed.</summary>
    public void SetIntroAnswer()
    {
        var option = challengeInfoHolder[1].optionInfoHolder[0].interactionObject;
        if (effectManagerInstance.isMouseOverEffect)
            Run(() => VisualEffetManager.MouseOverEffect(option));
        ShowChosen(option, true);
        After(PhotoTime, () => ShowChosen(option, false));
    }

    public void CheckForAnimalSelection(int animalIndex) =>
        Run(async () =>
        {
            audioManagerInstance.PlaySfxAudios(true);
            // Flipping the lowest bit turns 0 into 1 and 1 into 0, which gives the other animal.
            // This works for pairs only.
            Animals[animalIndex ^ 1].Choose(false);
            Animals[animalIndex].Choose(true);
            // A change of mind moves the mark and stops here, so the instruction does not start
            // over.
            if (areAnimalsInteracted)
                return;
            ResetIntroQuestionVariables();
            JumpToSpecificTime(Times.challangeAutoCompleteTime);
            (areAnimalsInteracted, isAnswerSelected) = (true, false);
            // If an answer arrives during this second, OnAnswer sets isAnswerSelected, and the
            // input is not opened again while that answer is followed up.
            await WaitForSecondAsync(ChoiceDelay);
            if (!isAnswerSelected)
                AcceptOptionInput();
        });

    public void ResetStick()
    {
        // Ends a drag that is still going on, or the finger would pull the stick away from where
        // it is sent.
        stick.Require<InteractionManager>().shouldMove = false;
        if (IsStickUpright)
        {
            (minY, maxY) = (aboveWall.Position.X - 3, belowWall.Position.X + 3);
            MoveStick(new Vector2(0, -2), Upright);
            return;
        }
        (minX, maxX) = (leftWall.Position.X + 4.5f, rightWall.Position.X - 4.65f);
        // The limits above are needed in the first challenge too, but the scene has already put
        // the stick in its place.
        if (ChallengeId == 1)
            return;
        stick.Require<TransformAnimation>().speed = 5;
        MoveStick(new Vector2(0, -3), 0);
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        ShowChosen(OptionObject(0), false);
        areAnimalsInteracted = false;
        foreach (var (index, animal) in Animals.Index())
        {
            (animal.animalObject.Require<Collider>().Enabled, animal.isInteracted) = (true, false);
            animal.animalObject.Require<Game_221_AnimalInteractionController>().animalIndex = index;
            animal.animalObject.Require<Animator>().Speed = Chance.Range(0.8f, 1f);
        }
        ResetStick();
    }

    protected override double PromptTime =>
        areAnimalsInteracted ? Times.challengeSpecialAnimTime : Times.challangePromptTime;

    protected override void OnIncorrectAnswerFinished()
    {
        // The marks and areAnimalsInteracted must be cleared together. Otherwise the next tap
        // would not count as a first choice, and the stick and the button would stay hidden.
        Array.ForEach(Animals, animal => animal.Choose(false));
        areAnimalsInteracted = false;
        base.OnIncorrectAnswerFinished();
        ShowChosen(OptionObject(0), false);
    }

    protected override Task ShowAnswer()
    {
        Array.ForEach(Animals, animal => animal.Choose(animal.isCorrectAnswer));
        return Task.CompletedTask;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        var edge = Screen.Bounds.Max.X;
        // Half of the wall's scale beyond the edge. ResetStick measures the lying stick's limits
        // from these positions, so a different scale shifts those limits as well.
        leftWall.Position = new Vector2(-leftWall.Scale.X / 2 - edge, 0);
        rightWall.Position = new Vector2(edge + rightWall.Scale.X / 2, 0);
    }

    /// <summary>
    /// With no animal marked, Any finds none, and pressing the button does not solve the challenge.
    /// </summary>
    protected override bool IsSolved =>
        Options[0].IsCorrect && Animals.Any(animal => animal is { isInteracted: true, isCorrectAnswer: true });

    protected override void OnAnswer(Answer answer) => isAnswerSelected = true;

    protected override Task FollowUp(Answer answer)
    {
        ShowChosen(answer.Object, true);
        return base.FollowUp(answer);
    }

    protected override double UnsolvedTime => Times.challangeFailedPromptTime;

    private static void ShowChosen(SceneObject option, bool isChosen) =>
        (
            option.Part(HandInOption.Released.Name).Picture().Enabled,
            option.Part(HandInOption.Pressed.Name).Picture().Enabled
        ) = (!isChosen, isChosen);

    private void MoveStick(Vector2 to, int degrees)
    {
        var mover = stick.Require<TransformAnimation>();
        mover.angleToRotate = degrees;
        // The callback sets the rotation outright, so the stick ends at exactly 0 or 90 degrees.
        mover.MoveTo(to, _ => stick.Rotation = degrees);
    }

    /// <summary>The animals of one challenge, in pairs.</summary>
    public sealed record OpportunityOtherReferences(AnimalReferences[] animalReference);

    public sealed record AnimalReferences(SceneObject animalObject, SceneObject animalHighlight, bool isCorrectAnswer)
    {
        public bool isInteracted;

        /// <summary>
        /// One assignment changes both the frame and the flag, so what the child sees is what
        /// IsSolved judges. The flag also makes a chosen animal refuse further taps.
        /// </summary>
        public void Choose(bool isChosen) => animalHighlight.Picture().Enabled = isInteracted = isChosen;
    }
}
