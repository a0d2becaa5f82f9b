using static Tembra.Games.Challenge.Game117.Game_117_DragDrop;

namespace Tembra.Games.Challenge.Game117;

/// <summary>
/// The child sorts shells onto two towels, later three, and presses the button. Option 0 stands for sorted, and 1 for
/// mixed up, which puts every shell back on the sand.
/// </summary>
public sealed class Game_117_OverrideController : ChallengeController
{
    private const double QuickFade = 0.25;
    public const int SlotsPerTowel = 6;
    public const int ShellsOfAType = 3;

    private const double AutomaticInputDelay = 0.5;
    private const double VanishDelay = 1.5;
    private const double DeactivateDelay = 0.3;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    // By round. The children of a towel set hold the slots of its left, right and middle towel.
    public required IReadOnlyList<SceneObject[]> opp_Objects;
    public required IReadOnlyList<SceneObject> opp_Towel;
    public required double[] beforeDragPromptTiming;
    public required double[] afterDragContinueTiming;

    public required double tutorialPromptTiming;
    public required double afterTutorialTiming;
    public required SceneObject submitButton;
    public required Sprite button_Unpressed;
    public required Sprite button_Pressed;
    public required AudioClip placingSound;

    public bool canDrag;

    /// <summary>All shells lie on towels, and the button is the next step.</summary>
    public bool CheckBoardRevealed;

    private readonly List<Game_117_DragDrop> towelLEFT = [];
    private readonly List<Game_117_DragDrop> towelRIGHT = [];
    private readonly List<Game_117_DragDrop> towelMIDDLE = [];
    private bool isTutorial = true;

    protected override bool TakesHostTap => isTutorial || canDrag;

    private List<Game_117_DragDrop>[] Towels => [towelLEFT, towelRIGHT, towelMIDDLE];

    private IEnumerable<SceneObject> Slots => opp_Towel[opportunityCount].Children.SelectMany(towel => towel.Children);

    public void WaitForTutorial()
    {
        AllowAnswerSubmission();
        StandStill();
        After(AutomaticInputDelay, AutomaticInput);
    }

    public void AllowDrag()
    {
        canDrag = true;
        StandStill();
    }

    public void AllowAnswerSubmission() => submitButton.Require<Collider>().Enabled = true;

    /// <summary>Says whether the towel took the shell.</summary>
    public bool DropInLeftTowel(Game_117_DragDrop shell) => DropOn(TOWEL.LEFT, shell);

    /// <inheritdoc cref="DropInLeftTowel"/>
    public bool DropInRightTowel(Game_117_DragDrop shell) => DropOn(TOWEL.RIGHT, shell);

    /// <inheritdoc cref="DropInLeftTowel"/>
    public bool DropInMiddleTowel(Game_117_DragDrop shell) => DropOn(TOWEL.MIDDLE, shell);

    public void SubmitAnswer()
    {
        CloseBoard();
        submitButton.Picture().Sprite = button_Pressed;
        ButtonEffect(submitButton);
        if (isTutorial)
        {
            isTutorial = false;
            audioManagerInstance.PlaySfxAudios(true);
            this.PlayFrom(afterTutorialTiming);
        }
        else if (Array.TrueForAll(Towels, towel => towel.DistinctBy(shell => shell.type).Count() <= 1))
            CorrectAnswerSequence();
        else
            WrongAnswerSequence();
    }

    public void ButtonEffect(SceneObject button) => StartRoutine(() => VisualEffetManager.MouseOverEffect(button));

    public override void QuestionFinished()
    {
        AllowAnswerSubmission();
        base.QuestionFinished();
    }

    protected override void OnIncorrectAnswerFinished()
    {
        (CheckBoardRevealed, canDrag, submitButton.Picture().Sprite) = (false, true, button_Unpressed);
        base.OnIncorrectAnswerFinished();
    }

    public override void PlayMessagePrompt()
    {
        if (CheckBoardRevealed)
        {
            base.PlayMessagePrompt();
            return;
        }
        this.StayInActivity();
        JumpToSpecificTime(isTutorial ? tutorialPromptTiming : beforeDragPromptTiming[opportunityCount]);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        Array.ForEach(Towels, towel => towel.Clear());
        (opportunityCount, canDrag, CheckBoardRevealed) = (challenge - 1, false, false);
        submitButton.Picture().Sprite = button_Unpressed;
    }

    /// <summary>The board closes too, or a press during the skip would end the challenge a second time.</summary>
    protected override void OnSkip(int challenge)
    {
        CloseBoard();
        VanishObjects();
    }

    private void StandStill()
    {
        PauseTimeline();
        ShowFrontAvatar();
        this.WaitForActivity();
    }

    private void CloseBoard() => canDrag = submitButton.Require<Collider>().Enabled = false;

    /// <summary>The child may have been quicker.</summary>
    private void AutomaticInput()
    {
        if (isTutorial)
            SubmitAnswer();
    }

    private bool DropOn(TOWEL side, Game_117_DragDrop shell)
    {
        var towel = Towels[(int)side];
        IEnumerable<SceneObject> slots = opp_Towel[opportunityCount].Part(TowelNames[(int)side]).Children;
        var free = (shell.towel == side ? slots : slots.Reverse()).FirstOrDefault(slot => !slot.Active);
        if (free is null || towel.Contains(shell))
            return false;

        audioManagerInstance.PlayAudioClip(placingSound);
        Array.ForEach(Towels, other => other.Remove(shell));
        towel.Add(free.Require<Game_117_DragDrop>());
        towel[^1].Take(shell);
        CheckForButton();
        return true;
    }

    private void CheckForButton()
    {
        if (CheckBoardRevealed || Towels.Sum(towel => towel.Count) < opp_Objects[opportunityCount].Length)
            return;
        CheckBoardRevealed = true;
        this.ContinueAt(afterDragContinueTiming[opportunityCount]);
        ShowSideAvatar();
        audioManagerInstance.ManageBgAudioDown();
    }

    private void CorrectAnswerSequence()
    {
        CheckForCorrectAnswer(0);
        After(VanishDelay, VanishObjects);
    }

    private void WrongAnswerSequence()
    {
        Array.ForEach(Towels, towel => towel.Clear());
        FadeEach(Slots, 0, QuickFade);
        FadeEach(opp_Objects[opportunityCount], 1, QuickFade);
        Array.ForEach(opp_Objects[opportunityCount], shell => shell.Active = true);
        After(DeactivateDelay, DeactivateObjects);
        CheckForCorrectAnswer(1);
    }

    private void DeactivateObjects()
    {
        foreach (var slot in Slots)
            slot.Active = false;
    }

    /// <summary>The shells of the last round stay.</summary>
    private void VanishObjects()
    {
        if (opportunityCount == opp_Towel.Count - 1)
            return;
        foreach (var slot in Slots)
        {
            Fade(slot, 0, QuickFade);
            slot.Require<Collider>().Enabled = false;
        }
    }
}
