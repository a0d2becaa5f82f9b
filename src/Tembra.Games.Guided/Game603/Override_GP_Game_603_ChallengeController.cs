namespace Tembra.Games.Guided.Game603;

/// <summary>The digit that belongs in each box, in one challenge.</summary>
public sealed record AnswerSequence(int[] answers);

/// <summary>One box of the written time.</summary>
/// <param name="box">Its frame, seen while it is empty.</param>
/// <param name="numberBox">Takes the drops, and shows the digit.</param>
public sealed record BoxHolder(SceneObject box, SceneObject numberBox, Poof poofAnimation)
{
    public bool isOccupied;
    public int boxNumber;
}

/// <summary>
/// The child writes a clock's time by dragging digits into three boxes, and hands it in. Any box takes any digit, and
/// anything that is handed in earns the game's full marks.
/// </summary>
public sealed class Override_GP_Game_603_ChallengeController : GreenButtonController
{
    public const int GradedChallenges = 3;

    public const int GuidedChallenge = 2;
    private const float Dim = 0.4f;
    private const double QuickFade = 0.25;
    private const double VerdictTime = 0.65;

    /// <summary>What is let go this close to the middle of a box lies in it.</summary>
    private const float Reach = 0.8f;

    /// <summary>The only tiles of the guided challenge.</summary>
    private static readonly int[] GuidedDigits = [0, 3];

    /// <summary>What lies under the tiles: for each digit its card, and then its numeral.</summary>
    public required SpriteRenderer[] optionSprites;
    public required BoxHolder[] optionBoxes;

    /// <summary>By challenge.</summary>
    public required AnswerSequence[] correctAnswerSequences;

    /// <summary>Marks the next box to fill.</summary>
    public required Sprite redBox;
    public required Sprite greyBox;
    public required SpriteRenderer clockShortHand;
    public required SpriteRenderer clockLongHand;
    public required AudioClip numberSocketSound;
    public required AudioClip disappearingPoof;

    /// <summary>How often a hand's blink is repeated.</summary>
    public int clockHandHighlightCycleCount = 5;
    public double clockHandFadeDuration = 0.5;

    private bool isSubmitPromptDone;

    /// <summary>Some hour is written, be it right or wrong.</summary>
    public bool HasHour => optionBoxes[0].isOccupied;

    /// <summary>The digit that was placed last.</summary>
    private int currentSequenceId = -1;

    protected override bool CanSubmit => optionBoxes.All(box => box.isOccupied);
    protected override bool IsSolved => VerifyCorrectSequence();
    protected override double SolvedTime => Options[0].interactionOptionData.interactionTimeOnTimeline;
    public override PlayRules PlayRules { get; } =
        GreenButtonRules with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = new() { Record = GiveUpRecord.UnderChallenge },
        };

    private IEnumerable<BoxHolder> WrongBoxes =>
        optionBoxes.Where((box, place) => box.boxNumber != correctAnswerSequences[ChallengeId - 1].answers[place]);

    /// <summary>The child may start at once, while the timeline plays on.</summary>
    public override void QuestionFinished() => AcceptOptionInput();

    protected override double PromptTime =>
        isSubmitPromptDone ? Times.challangeAutoCompleteTime : Times.challangePromptTime;

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (Array.FindIndex(optionBoxes, box => box.numberBox == collidingObj) is var place and >= 0)
            PlaceNumber(sequenceId, place);
        SendHome(optionObj, reopenInput: true);
    }

    /// <summary>A written digit can be taken up while the child may write, but for the hour that the host has given.</summary>
    public bool LetsTakeUp(SceneObject number) => StaticGameValues.CanClickGameOptions && BoxOf(number).isOccupied;

    /// <summary>While it is in the hand, its box looks empty.</summary>
    public void TakeUp(SceneObject number) => BoxOf(number).box.Picture().Alpha = 1;

    /// <summary>
    /// A digit has been let go: in another box, beside them, where it is gone, or back in its own. The hour that the
    /// host has given takes none.
    /// </summary>
    public void LetGo(SceneObject number)
    {
        var from = BoxOf(number);
        from.box.Picture().Alpha = 0;
        var to = optionBoxes.MinBy(DistanceTo)!;
        var isBeside = DistanceTo(to) > Reach;
        if (!isBeside && (to == from || !to.numberBox.Require<Collider>().Enabled))
            return;
        number.Picture().Alpha = 0;
        Empty(from);
        isSubmitPromptDone = false;
        if (isBeside)
        {
            audioManagerInstance.PlayAudioClip(disappearingPoof);
            UpdateRedBoxPosition();
        }
        else
            PlaceNumber(from.boxNumber, Array.IndexOf(optionBoxes, to));

        float DistanceTo(BoxHolder box) => Vector2.Distance(box.box.Position, number.Position);
    }

    public void SetSequenceIdForFirst(int sequenceId) => PlaceNumber(sequenceId, 0);

    public void SetSequenceIdForSecond(int sequenceId) => PlaceNumber(sequenceId, 1);

    public void SetSequenceIdForThird(int sequenceId) => PlaceNumber(sequenceId, 2);

    /// <summary>Gives the child the hour, while the host is still speaking.</summary>
    public void SetSequenceIdForFourth(int sequenceId) => SetSequenceIdForFirst(sequenceId);

    public void ToggleFirstTargetForOppTwo(bool enable) =>
        optionBoxes[0].numberBox.Require<Collider>().Enabled = enable;

    /// <summary>Shows how the written time is handed in, which is no answer of the child's.</summary>
    public void HandInDemonstration()
    {
        SetVariablesBeforeAnswerCheck();
        audioManagerInstance.PlaySfxAudios(true);
        CallCorrectAns();
    }

    public void PulseGreenButton() => greenButton.StartPulsing();

    public void FadeClockHand(double fadeDuration) => StartRoutine(() => Blink(clockShortHand, fadeDuration));

    public void FadeMinuteHand() => StartRoutine(() => Blink(clockLongHand, clockHandFadeDuration));

    /// <summary>Offers every digit, or in the guided challenge just its two.</summary>
    public void EnableNumbers()
    {
        foreach (var (digit, option) in Options.Index())
        {
            var isOffered = ChallengeId != GuidedChallenge || GuidedDigits.Contains(digit);
            option.interactionObject.Require<Collider>().Enabled = isOffered;
            foreach (var picture in optionSprites.Skip(2 * digit).Take(2).Append(option.interactionObject.Picture()))
                Fade(picture, isOffered ? 1 : Dim, QuickFade);
        }
    }

    public void DisableNumbersWhenDragging(int indexToIgnore)
    {
        Array.ForEach(optionSprites, picture => Fade(picture, Dim, QuickFade));
        foreach (var (digit, option) in Options.Index())
            Fade(option.interactionObject, digit == indexToIgnore ? 1 : 0, QuickFade);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        SetVariablesBeforeAnswerCheck();
        isSubmitPromptDone = false;
        ResetAllNumbers();
        ToggleFirstTargetForOppTwo(true);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        option.Picture().Enabled = true;
        EnableNumbers();
    }

    protected override int AnswerNumber(bool isSolved) => currentSequenceId + 1;

    /// <summary>The mistake that gives a challenge up is recorded only as that.</summary>
    protected override void ReportAnswer(bool isSolved)
    {
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
        if (isSolved)
            QuestionAnswerResult(ChallengeId, ChallengeRecorder.Right, $"{AnswerNumber(isSolved)}");
        else if (wrongAnsGivenCount == WrongAnswerLimit - 1)
            audioManagerInstance.PlaySfxAudios(false);
        else
            base.ReportAnswer(isSolved);
    }

    protected override void CountSuccess() { }

    protected override void CallCorrectAns()
    {
        PlayRewardAt(greenButton.Owner.Position);
        DisableNumbers();
        base.CallCorrectAns();
    }

    protected override void CallWrongAnswer() => After(VerdictTime, base.CallWrongAnswer);

    protected override void TakeBackMistakes()
    {
        foreach (var box in WrongBoxes)
        {
            Empty(box);
            box.poofAnimation.Play();
        }
        audioManagerInstance.PlayAudioClip(disappearingPoof);
        UpdateRedBoxPosition();
        isSubmitPromptDone = false;
    }

    protected override void OnLost(int challenge) => TakeBackMistakes();

    protected override Task ShowAnswer()
    {
        foreach (var (box, digit) in optionBoxes.Zip(correctAnswerSequences[ChallengeId - 1].answers))
            Write(digit, box);
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => ResetAllNumbers();

    private BoxHolder BoxOf(SceneObject number) => Array.Find(optionBoxes, box => box.numberBox == number)!;

    private bool VerifyCorrectSequence() => !WrongBoxes.Any();

    private void DisableNumbers() => DisableNumbersWhenDragging(indexToIgnore: -1);

    private void PlaceNumber(int sequenceId, int place)
    {
        currentSequenceId = sequenceId;
        OnAfterNumberPlacedInBox(optionBoxes[place]);
    }

    private void OnAfterNumberPlacedInBox(BoxHolder box)
    {
        Write(currentSequenceId, box);
        UpdateRedBoxPosition();
        if (ChallengeId == 1)
            return;
        audioManagerInstance.PlayAudioClip(numberSocketSound);
        if (!CanSubmit || isSubmitPromptDone)
            return;
        isSubmitPromptDone = true;
        PlayMessagePrompt();
    }

    private void Write(int digit, BoxHolder box)
    {
        (box.isOccupied, box.boxNumber, box.box.Picture().Alpha) = (true, digit, 0);
        box.numberBox.Picture().Sprite = OptionObject(digit).Picture().Sprite;
        box.numberBox.Picture().Color = Color.White;
    }

    private void ResetAllNumbers()
    {
        Array.ForEach(optionBoxes, Empty);
        UpdateRedBoxPosition();
    }

    private void Empty(BoxHolder box)
    {
        box.isOccupied = false;
        Fade(box.numberBox, 0, QuickFade);
        Fade(box.box, 1, QuickFade);
    }

    private void UpdateRedBoxPosition()
    {
        var next = Array.Find(optionBoxes, box => !box.isOccupied);
        foreach (var box in optionBoxes)
            box.box.Picture().Sprite = box == next ? redBox : greyBox;
    }

    private async Task Blink(SpriteRenderer hand, double seconds)
    {
        for (var blink = 0; blink <= clockHandHighlightCycleCount; blink++)
        {
            await VisualEffetManager.FadeSprite(hand, seconds, Dim);
            await VisualEffetManager.FadeInSprite(hand, seconds);
        }
    }
}
