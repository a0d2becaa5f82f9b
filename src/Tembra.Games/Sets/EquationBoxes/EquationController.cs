namespace Tembra.Games.Sets.EquationBoxes;

/// <summary>
/// The child drags numbers into the three boxes of an equation, and the green button has each box judged.
/// </summary>
public abstract class EquationController : ChallengeController
{
    public const int Length = 3;
    protected const double QuickFade = 0.1;
    private const double ButtonFadeTime = 0.35;
    private const float Dim = 0.25f;

    public required EquationBoard board;
    public AudioClip optionClickAudio = Sounds.Snap;
    public AudioClip poofAudio = Sounds.Poof;
    public AudioClip boingSound = Sounds.Boing;

    /// <summary>Whether the button follows the boxes: lit while all are filled, and dim otherwise.</summary>
    protected bool manageGreenButtonCheck;

    /// <summary>By box, the option whose number it got last.</summary>
    private readonly int[] _seqId = new int[Length];
    private bool isButtonLit;

    public bool enableGreenButton => manageGreenButtonCheck && board.answerBox.All(IsFilled);

    /// <summary>Whether a number can be dragged out of its box. While the equation is read out, it stays.</summary>
    public bool AllowsDragOut => !challengeCompleted;

    /// <summary>The option that belongs in the first box, even if another is as right.</summary>
    private int FirstNumber => board.FirstNumbers[ChallengeId - 1];

    /// <summary>By challenge and box, which of the board's backgrounds it has.</summary>
    protected abstract int[][] Backgrounds { get; }

    /// <summary>Seconds for which a filled box is blank before it shows its next number.</summary>
    protected abstract double SwapTime { get; }

    protected SceneObject OptionGroup => board.optionGameObject.InRound(ChallengeId)!;

    protected static readonly PlayRules EquationRules = PlayRules.ThreeTries with
    {
        CelebrationTrigger = "S_Celebration",
    };

    public override PlayRules PlayRules => EquationRules;

    protected override void OnChallengeStarting(int challenge)
    {
        ShowPoofs(false);
        ClearBoxes();
        updateAnswerSprite(challenge - 1);
        OptionGroup.Active = true;
    }

    public void playPoofAudio() => audioManagerInstance.PlayAudioClip(poofAudio);

    public async Task setEquationBeforeAnswerCheck(SceneObject option, SceneObject zone, int sequenceId)
    {
        var box = Options[sequenceId].IndexOfTarget(zone);
        var slot = board.answerBox[box];
        _seqId[box] = sequenceId;
        audioManagerInstance.PlayAudioClip(optionClickAudio);
        if (IsFilled(slot))
        {
            Fade(slot, 0, QuickFade);
            OnSwap(option);
            await WaitForSecondAsync(SwapTime);
            Fade(slot, 1, QuickFade);
        }
        slot.Picture().Sprite = option.Picture().Sprite;
        ArriveHome(option, reopenInput: true);
    }

    /// <summary>
    /// Whether a number that was taken out of its box is let go on one. It goes there, and what lay there comes back.
    /// </summary>
    public bool PassOn(SceneObject slot)
    {
        var from = Array.IndexOf(board.answerBox, slot);
        if (
            board.answerBoxGameObject.Where(slot.Touches).MinBy(box => Vector2.Distance(box.Position, slot.Position))
            is not { } zone
        )
            return false;
        var to = Array.IndexOf(board.answerBoxGameObject, zone);
        audioManagerInstance.PlayAudioClip(optionClickAudio);
        (_seqId[from], _seqId[to]) = (_seqId[to], _seqId[from]);
        var (own, other) = (slot.Picture(), board.answerBox[to].Picture());
        (own.Sprite, other.Sprite) = (other.Sprite, own.Sprite);
        return true;
    }

    public void CheckForDDCorrectAnswerUpdated() =>
        Run(async () =>
        {
            manageGreenButtonCheck = false;
            var answer = TapAnswer(ChallengeId - 1, VerifyDropBoxAnswer());
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            audioManagerInstance.PlaySfxAudios(answer.IsCorrect);
            if (answer.IsCorrect)
            {
                (correctAnsGivenForCurrentChallenge, board.sparkle.Active) = (Length - 1, true);
                if (_seqId[0] != FirstNumber)
                    _ = Run(() => board.answerBox[0].Picture().ChangePlaces(board.answerBox[1].Picture()));
                ScoreDrop(answer);
                JumpToSpecificTime(Times.challangeAutoCompleteTime);
                return;
            }
            ScoreDrop(answer);
            if (!GivesUp)
                PlayFailedOptionPrompt();
            await AfterMistake();
            if (GivesUp)
                SkipAfter3WrongAns();
        });

    /// <summary>Empties every box whose number does not belong in it.</summary>
    public virtual bool VerifyDropBoxAnswer()
    {
        int[] wrong =
        [
            .. Enumerable.Range(0, Length).Where(box => !Options[_seqId[box]].targetObjData[box].isCorrectTarget),
        ];
        Array.ForEach(wrong, Empty);
        return wrong.Length == 0;
    }

    protected virtual void updateAnswerSprite(int challengeIndex)
    {
        foreach (
            var (background, picture) in board.answerBoxGameObject.Zip(
                Backgrounds.ElementAtOrDefault(challengeIndex) ?? []
            )
        )
            background.Picture().Sprite = board.answerBoxSprite[picture];
    }

    /// <summary>An option is about to take the place of another in a box.</summary>
    protected virtual void OnSwap(SceneObject option) { }

    protected virtual Task AfterMistake() => Task.CompletedTask;

    /// <summary>After a right sum, the game's own section has cleared it away.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        if (!IsLost)
            return;
        ResetEquation();
        (board.Pressed.Active, OptionGroup.Active) = (false, false);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (manageGreenButtonCheck)
            manageGreenButton();
    }

    protected void Empty(int box) =>
        (board.answerBox[box].Picture().Sprite, board.answerPoofGameObject[box].Active) = (null, true);

    protected void ClearBoxes() => Array.ForEach(board.answerBox, slot => slot.Picture().Sprite = null);

    protected void ShowPoofs(bool isShown) => Array.ForEach(board.answerPoofGameObject, poof => poof.Active = isShown);

    /// <summary>Clears the equation away in three poofs, and readies the button for the next.</summary>
    protected void ResetEquation()
    {
        ClearBoxes();
        ShowPoofs(true);
        (board.sparkle.Active, manageGreenButtonCheck) = (false, true);
    }

    private static bool IsFilled(SceneObject slot) => slot.Picture().Sprite is not null;

    private void manageGreenButton()
    {
        if (isButtonLit == enableGreenButton)
            return;
        isButtonLit = enableGreenButton;
        board.greenButton.Picture().FadeTo(isButtonLit ? 1 : Dim, ButtonFadeTime);
    }
}
