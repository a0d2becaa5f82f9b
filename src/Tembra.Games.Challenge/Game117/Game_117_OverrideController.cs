/*
 * Leads each round from dragging to judging. When all shells lie on towels, CheckForButton sets
 * CheckBoardRevealed, opens the button and jumps to the request to press it. SubmitAnswer then
 * closes the board and either ends the tutorial, accepts the sorting or reports a mistake. After a
 * mistake the script calls ClearTowels, and OnMistakeExplained lowers the flag so that the board
 * can fill again.
 */
using Tembra.Games.Sets.ShellSorting;

namespace Tembra.Games.Challenge.Game117;

/// <summary>
/// The shells go onto two towels, and later three. If they are mixed up, every one goes back to the sand.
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

    /// <summary>
    /// True until the first press, whether by the child or by AutomaticInput, and not set again.
    /// </summary>
    private bool isTutorial = true;

    protected override bool TimesOut => CheckBoardRevealed;
    protected override bool LiesRightly => CheckBoardRevealed && IsSorted;

    protected override bool HasActivity => (isTutorial || canDrag) && !CheckBoardRevealed;

    private IEnumerable<SceneObject> Slots => opp_Towel[opportunityCount].Children.SelectMany(towel => towel.Children);

    /// <summary>
    /// The button opens before the timer starts, so the child has half a second to press it first.
    /// </summary>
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
            CheckForCorrectAnswer(1);
    }

    /// <summary>
    /// The slots fade out as the loose shells fade in. They are switched off after a delay, since
    /// doing it at once would cut the fade short.
    /// </summary>
    public void ClearTowels()
    {
        Array.ForEach(Towels, towel => towel.Clear());
        FadeEach(Slots, 0, QuickFade);
        FadeEach(opp_Objects[opportunityCount], 1, QuickFade);
        Array.ForEach(opp_Objects[opportunityCount], shell => shell.Active = true);
        After(DeactivateDelay, DeactivateObjects);
    }

    public void ButtonEffect(SceneObject button) => StartRoutine(() => VisualEffetManager.MouseOverEffect(button));

    protected override void OnMistakeExplained(int challenge)
    {
        base.OnMistakeExplained(challenge);
        CheckBoardRevealed = false;
    }

    /// <summary>
    /// Repeats what is needed now: the request to press on a full board or in the tutorial,
    /// otherwise the sorting task.
    /// </summary>
    protected override double PromptTime =>
        CheckBoardRevealed ? base.PromptTime
        : isTutorial ? tutorialPromptTiming
        : beforeDragPromptTiming[opportunityCount];

    /// <summary>A press during the skip would end the challenge a second time.</summary>
    protected override void OnLost(int challenge) => CloseBoard();

    /// <summary>The shells go back to the sand, and from there each to the towel of its kind.</summary>
    protected override async Task ShowAnswer()
    {
        ClearTowels();
        // ClearTowels still has a delayed call pending that switches off every slot. Filling the
        // towels before it has run would hide shells again.
        await WaitForSecondAsync(DeactivateDelay + QuickFade);
        // With the flag up, CheckForButton returns at once, so the demonstration does not open the
        // button.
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
        // This counts shells and not whether they are sorted: of six, the fifth returns here and
        // the sixth goes on.
        if (CheckBoardRevealed || Towels.Sum(towel => towel.Count) < opp_Objects[opportunityCount].Length)
            return;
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

    private void DeactivateObjects()
    {
        foreach (var slot in Slots)
            slot.Active = false;
    }
}
