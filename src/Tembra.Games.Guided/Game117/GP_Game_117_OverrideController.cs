using static Tembra.Games.Guided.Game117.GP_Game_117_DragDrop;

namespace Tembra.Games.Guided.Game117;

/// <summary>The child sorts six shells onto two towels and presses the button. Option 0 stands for sorted, and 1 for mixed up.</summary>
public sealed class GP_Game_117_OverrideController : ChallengeController
{
    private const double QuickFade = 0.25;
    public const int Shells = 6;
    private const int RoundThatHintsAgain = 2;
    private const double HintDelay = 3;
    private const double VanishDelay = 1.5;
    private const float Dimmed = 0.5f;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    // By round. A display has a part for each towel, which holds its places.
    public required IReadOnlyList<SceneObject> opp_Towel;
    public required double[] beforeDragAPromptTiming;
    public required double[] afterDragAContinueTiming;
    public required double[] beforeDragBPromptTiming;
    public required double[] afterDragBContinueTiming;

    public required SceneObject submitButton;
    public required Sprite button_Unpressed;
    public required Sprite button_Pressed;
    public required AudioClip placingSound;
    public required SpriteRenderer leftTowelPointer;
    public required SpriteRenderer rightTowelPointer;

    public bool canDrag;

    private readonly List<GP_Game_117_DragDrop> towelLEFT = [];
    private readonly List<GP_Game_117_DragDrop> towelRIGHT = [];

    /// <summary>The next shell that is placed starts the hint.</summary>
    private bool firstShell = true;

    /// <summary>All shells are placed, and the button is the next step.</summary>
    private bool CheckBoardRevealed;
    private bool wrongOnce;

    private bool IsSorted => IsOfOneType(towelLEFT) && IsOfOneType(towelRIGHT);

    protected override bool TakesHostTap => !challengeCompleted && (canDrag || base.TakesHostTap);

    public void AllowDrag()
    {
        canDrag = true;
        PauseTimeline();
        ShowFrontAvatar();
        this.WaitForActivity();
    }

    public void ShowTutorialHand() => Fade(leftTowelPointer, 1, QuickFade);

    public void AllowAnswerSubmission() => SetButton(isOpen: true);

    /// <summary>Says whether the towel took the shell.</summary>
    public bool DropInLeftTowel(GP_Game_117_DragDrop shell) => DropOn(TOWEL.LEFT, towelLEFT, towelRIGHT, shell);

    /// <inheritdoc cref="DropInLeftTowel"/>
    public bool DropInRightTowel(GP_Game_117_DragDrop shell) => DropOn(TOWEL.RIGHT, towelRIGHT, towelLEFT, shell);

    public void SubmitAnswer()
    {
        canDrag = false;
        submitButton.Require<ObjPulse>().StopPulsing();
        submitButton.Picture().Sprite = button_Pressed;
        SetButton(isOpen: false);
        if (IsSorted)
            CorrectAnswerSequence();
        else
            WrongAnswerSequence();
    }

    public override void QuestionFinished()
    {
        if (opportunityCount == 0)
        {
            CheckBoardRevealed = true;
            submitButton.Require<ObjPulse>().StartPulsing();
        }
        AllowAnswerSubmission();
        base.QuestionFinished();
    }

    protected override void OnIncorrectAnswerFinished()
    {
        canDrag = true;
        submitButton.Picture().Sprite = button_Unpressed;
        base.OnIncorrectAnswerFinished();
    }

    public override void PlayMessagePrompt()
    {
        if (CheckBoardRevealed && !firstShell)
        {
            base.PlayMessagePrompt();
            return;
        }
        this.StayInActivity();
        JumpToSpecificTime((firstShell ? beforeDragAPromptTiming : beforeDragBPromptTiming)[opportunityCount]);
    }

    public override void PlayHostCharacterPrompt() => PlayMessagePrompt();

    protected override void OnChallengeStarting(int challenge)
    {
        towelLEFT.Clear();
        towelRIGHT.Clear();
        (opportunityCount, canDrag, CheckBoardRevealed, wrongOnce) = (challenge - 1, false, false, false);
        firstShell |= opportunityCount == RoundThatHintsAgain;
        submitButton.Picture().Sprite = button_Unpressed;
        SetButton(isOpen: false);
    }

    /// <summary>A child who is putting a mistake right gets longer to think.</summary>
    protected override void PromptIdleChild()
    {
        if (!wrongOnce || Clock.Time - StaticGameValues.LastTouchTime > Rules.maxDurationForChallenge)
            base.PromptIdleChild();
    }

    protected override void OnSkip(int challenge)
    {
        canDrag = false;
        SortShells();
        SetButton(isOpen: false);
    }

    private static bool IsOfOneType(List<GP_Game_117_DragDrop> towel) =>
        towel.DistinctBy(shell => shell.type).Count() <= 1;

    private bool DropOn(
        TOWEL side,
        List<GP_Game_117_DragDrop> towel,
        List<GP_Game_117_DragDrop> other,
        GP_Game_117_DragDrop shell
    )
    {
        IEnumerable<SceneObject> places = opp_Towel[opportunityCount].Part($"{side}").Children;
        var free = (shell.towel == side ? places : places.Reverse()).FirstOrDefault(place => !place.Active);
        if (free is null || towel.Contains(shell))
            return false;
        other.Remove(shell);
        towel.Add(free.Require<GP_Game_117_DragDrop>());
        towel[^1].Take(shell);
        audioManagerInstance.PlayAudioClip(placingSound);
        CheckForButton();
        return true;
    }

    private void CheckForButton()
    {
        if (firstShell)
        {
            (canStartWaitForAnswer, firstShell) = (false, false);
            After(HintDelay, FirstShellDrag);
        }
        if (CheckBoardRevealed)
            AllowAnswerSubmission();
        else if (towelLEFT.Count + towelRIGHT.Count == Shells)
        {
            CheckBoardRevealed = true;
            GoOn(afterDragBContinueTiming, pointsRight: false);
            ShowSideAvatar();
        }
    }

    /// <summary>A child who has placed every shell meanwhile needs no hint.</summary>
    private void FirstShellDrag()
    {
        if (!CheckBoardRevealed)
            GoOn(afterDragAContinueTiming, pointsRight: true);
    }

    private void GoOn(double[] timings, bool pointsRight)
    {
        audioManagerInstance.ManageBgAudioDown();
        timeLineControllerInstance.Pause();
        this.ContinueAt(timings[opportunityCount]);
        Fade(leftTowelPointer, 0, QuickFade);
        Fade(rightTowelPointer, pointsRight ? 1 : 0, QuickFade);
    }

    private void CorrectAnswerSequence()
    {
        CheckForCorrectAnswer(0);
        After(VanishDelay, VanishObjects);
    }

    private void WrongAnswerSequence()
    {
        wrongOnce = true;
        CheckForCorrectAnswer(1);
    }

    /// <summary>Shows a child who is stuck how the shells belong together.</summary>
    private void SortShells()
    {
        if (IsSorted)
            return;
        GP_Game_117_DragDrop[] misplaced =
        [
            .. towelLEFT.Where(shell => shell.towel != TOWEL.LEFT),
            .. towelRIGHT.Where(shell => shell.towel != TOWEL.RIGHT),
        ];
        foreach (var shell in misplaced)
            shell.Owner.Active = !(shell.towel == TOWEL.LEFT ? DropInLeftTowel(shell) : DropInRightTowel(shell));
    }

    /// <summary>The shells of the first and of the last round stay.</summary>
    public void VanishObjects()
    {
        if (opportunityCount == 0 || opportunityCount == opp_Towel.Count - 1)
            return;
        foreach (var shell in towelLEFT.Concat(towelRIGHT))
        {
            Fade(shell.Owner, 0, QuickFade);
            shell.Owner.Require<Collider>().Enabled = false;
        }
    }

    private void SetButton(bool isOpen) =>
        (submitButton.Require<Collider>().Enabled, submitButton.Picture().Alpha) = (isOpen, isOpen ? 1 : Dimmed);
}
