using Tembra.Games.Sets.ShellSorting;

namespace Tembra.Games.Challenge.Game117;

/// <summary>
/// The shells go onto two towels, and later three. Those that are mixed up go back to the sand.
/// </summary>
public sealed class Game_117_OverrideController : TowelController
{
    public const int SlotsPerTowel = 6;
    public const int ShellsOfAType = 3;

    private const double AutomaticInputDelay = 0.5;
    private const double DeactivateDelay = 0.3;
    private const double SortingPace = 0.3;

    // By round.
    public required IReadOnlyList<SceneObject[]> opp_Objects;
    public required double[] beforeDragPromptTiming;
    public required double[] afterDragContinueTiming;

    public required double tutorialPromptTiming;
    public required double afterTutorialTiming;

    private bool isTutorial = true;

    /// <summary>The section in which the host asks.</summary>
    private int? question;

    public bool IsAsking => question == timeLineControllerInstance.Jumps;

    protected override bool TimesOut => CheckBoardRevealed;

    protected override bool HasActivity => (isTutorial || canDrag) && !CheckBoardRevealed;

    private IEnumerable<SceneObject> Slots => opp_Towel[opportunityCount].Children.SelectMany(towel => towel.Children);

    /// <summary>The child may sort while the host asks, and need not hear him out.</summary>
    public void BeginEarly() => (question, canDrag) = (timeLineControllerInstance.Jumps, true);

    /// <summary>She may also sort what has gone back while he explains, once it is gone from the towels.</summary>
    public void SortOn() => After(DeactivateDelay, () => canDrag = true);

    public void WaitForTutorial()
    {
        AllowAnswerSubmission();
        StandStill();
        After(AutomaticInputDelay, AutomaticInput);
    }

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
        else if (IsSorted)
            CorrectAnswerSequence();
        else
            WrongAnswerSequence();
    }

    public void ButtonEffect(SceneObject button) => StartRoutine(() => VisualEffetManager.MouseOverEffect(button));

    protected override void OnMistakeExplained(int challenge)
    {
        base.OnMistakeExplained(challenge);
        CheckBoardRevealed = false;
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        CheckForButton();
    }

    protected override double PromptTime =>
        CheckBoardRevealed ? base.PromptTime
        : isTutorial ? tutorialPromptTiming
        : beforeDragPromptTiming[opportunityCount];

    /// <summary>Who has done it all, and only forgets the button, is right.</summary>
    protected override void TimeOut()
    {
        if (IsSorted)
            SubmitAnswer();
        else
            base.TimeOut();
    }

    /// <summary>A press during the skip would end the challenge a second time.</summary>
    protected override void OnLost(int challenge) => CloseBoard();

    /// <summary>The shells go back to the sand, and from there each to the towel of its kind.</summary>
    protected override async Task ShowAnswer()
    {
        ClearTowels();
        await WaitForSecondAsync(DeactivateDelay + QuickFade);
        CheckBoardRevealed = true;
        foreach (var shell in opp_Objects[opportunityCount].Select(shell => shell.Require<TowelShell>()))
        {
            DropOn(shell.towel, shell);
            shell.Owner.Active = false;
            await WaitForSecondAsync(SortingPace);
        }
    }

    protected override void CheckForButton()
    {
        if (IsLost || Towels.Sum(towel => towel.Count) < opp_Objects[opportunityCount].Length)
            return;
        if (CheckBoardRevealed)
        {
            // Whoever has put it right while the host explains need not wait for him.
            AllowAnswerSubmission();
            return;
        }
        (CheckBoardRevealed, promptOnce) = (true, false);
        AllowAnswerSubmission();
        this.ContinueAt(afterDragContinueTiming[opportunityCount]);
        ShowSideAvatar();
    }

    /// <summary>The child may have been quicker.</summary>
    private void AutomaticInput()
    {
        if (isTutorial)
            SubmitAnswer();
    }

    private void WrongAnswerSequence()
    {
        // Each kind keeps the towel on which most of it lies.
        List<(int Towel, TowelShell.TYPE Kind)> sorted = [];
        foreach (
            var kind in Towels
                .SelectMany((towel, side) => towel.GroupBy(shell => (Towel: side, Kind: shell.type)))
                .OrderByDescending(kind => kind.Count())
                .ToList()
        )
            if (sorted.Exists(kept => kept.Towel == kind.Key.Towel || kept.Kind == kind.Key.Kind))
                SendBack(Towels[kind.Key.Towel], [.. kind]);
            else
                sorted.Add(kind.Key);
        CheckForCorrectAnswer(1);
    }

    private void SendBack(List<TowelShell> towel, TowelShell[] shells)
    {
        towel.RemoveAll(shells.Contains);
        FadeEach(shells.Select(shell => shell.Owner), 0, QuickFade);
        After(DeactivateDelay, () => Array.ForEach(shells, shell => shell.Owner.Active = false));
        var onSand = opp_Objects[opportunityCount]
            .Where(shell => !shell.Active && shell.Require<TowelShell>().type == shells[0].type)
            .TakeLast(shells.Length)
            .ToArray();
        Array.ForEach(onSand, shell => shell.Active = true);
        FadeEach(onSand, 1, QuickFade);
    }

    private void ClearTowels()
    {
        Array.ForEach(Towels, towel => towel.Clear());
        FadeEach(Slots, 0, QuickFade);
        FadeEach(opp_Objects[opportunityCount], 1, QuickFade);
        Array.ForEach(opp_Objects[opportunityCount], shell => shell.Active = true);
        After(DeactivateDelay, DeactivateObjects);
    }

    private void DeactivateObjects()
    {
        foreach (var slot in Slots)
            slot.Active = false;
    }
}
