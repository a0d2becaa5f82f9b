/*
 * Runs a game of sorting six shells onto two towels, with spoken prompts and a pointing hand.
 * CheckForButton drives it: the first shell starts a delayed hint, and the sixth reveals the check
 * board. SubmitAnswer then judges the sorting, and SortShells puts the shells right when the
 * answer has to be shown. The flags firstShell, wrongOnce and CheckBoardRevealed decide which
 * prompt comes next and how soon. The timing arrays are indexed by opportunityCount, so each needs
 * an entry for every round.
 */
using Tembra.Games.Sets.ShellSorting;
using static Tembra.Games.Sets.ShellSorting.TowelShell;

namespace Tembra.Games.Guided.Game117;

/// <summary>
/// The first shell on a towel brings a hint. A child who is stuck is shown how the shells belong together.
/// </summary>
public sealed class GP_Game_117_OverrideController : TowelController
{
    public const int Shells = 6;
    private const int RoundThatHintsAgain = 2;
    private const double HintDelay = 3;
    private const float Dimmed = 0.5f;

    // By round.
    public required double[] beforeDragAPromptTiming;
    public required double[] afterDragAContinueTiming;
    public required double[] beforeDragBPromptTiming;
    public required double[] afterDragBContinueTiming;

    public required SpriteRenderer leftTowelPointer;
    public required SpriteRenderer rightTowelPointer;

    /// <summary>The next shell that is placed starts the hint.</summary>
    private bool firstShell = true;
    private bool wrongOnce;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    /// <summary>
    /// Before the first shell there is activity even if the board is already revealed, as it is in
    /// the opening round.
    /// </summary>
    protected override bool HasActivity => canDrag && !challengeCompleted && (firstShell || !CheckBoardRevealed);

    public void ShowTutorialHand() => Fade(leftTowelPointer, 1, QuickFade);

    public void SubmitAnswer()
    {
        CloseBoard();
        (submitButton.Picture().Sprite, submitButton.Picture().Alpha) = (button_Pressed, 1);
        if (IsSorted)
            CorrectAnswerSequence();
        else
            WrongAnswerSequence();
    }

    public override void QuestionFinished()
    {
        // In the opening round the button is revealed as soon as the question ends, not after the
        // sixth shell.
        if (opportunityCount == 0)
        {
            CheckBoardRevealed = true;
            submitButton.Require<ObjPulse>().StartPulsing();
        }
        base.QuestionFinished();
    }

    /// <summary>
    /// The base prompt serves once the board is revealed and a shell has been placed. Before that
    /// the state of the towels decides: with no shell yet it is the first prompt, with three sorted
    /// shells all on the left it is the one for the other towel, and with shells on both it is the
    /// later one.
    /// </summary>
    protected override double PromptTime =>
        CheckBoardRevealed && !firstShell ? base.PromptTime
        : firstShell ? beforeDragAPromptTiming[opportunityCount]
        : (NeedsOtherTowel ? afterDragAContinueTiming : beforeDragBPromptTiming)[opportunityCount];

    /// <summary>All that lie on one towel are alike, and the child may think that the others can stay on the sand.</summary>
    private bool NeedsOtherTowel => IsSorted && Towels.Count(towel => towel.Count > 0) == 1;

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        wrongOnce = false;
        // The flag is only ever raised here, so a hint not yet used carries over into the next
        // round.
        firstShell |= opportunityCount == RoundThatHintsAgain;
        SetButton(isOpen: false);
    }

    /// <summary>A child who is putting a mistake right gets longer to think.</summary>
    protected override double PromptDelay => wrongOnce ? Rules.maxDurationForChallenge : base.PromptDelay;

    protected override void OnLost(int challenge) => CloseBoard();

    protected override Task ShowAnswer()
    {
        SortShells();
        return base.ShowAnswer();
    }

    protected override string PlacesOn(TOWEL side) => $"{side}";

    protected override void CheckForButton()
    {
        if (IsLost)
            return;
        PointAt(null);
        if (firstShell)
        {
            // Cleared before the hint starts, so that the next shell cannot start a second one.
            firstShell = false;
            Run(FirstShellDrag);
        }
        if (CheckBoardRevealed)
            AllowAnswerSubmission();
        else if (Towels.Sum(towel => towel.Count) == Shells)
        {
            // From now on each call goes to AllowAnswerSubmission instead, and a hint still
            // waiting gives up.
            CheckBoardRevealed = true;
            GoOn(afterDragBContinueTiming);
            ShowSideAvatar();
        }
    }

    protected override void SetButton(bool isOpen)
    {
        base.SetButton(isOpen);
        submitButton.Picture().Alpha = isOpen ? 1 : Dimmed;
        if (!isOpen)
            submitButton.Require<ObjPulse>().StopPulsing();
    }

    /// <summary>A child who has placed every shell meanwhile needs no hint.</summary>
    private async Task FirstShellDrag()
    {
        await WaitForSecondAsync(HintDelay);
        // Waiting for the timeline to pause keeps the hint from cutting off speech. The child may
        // have gone on in the meantime, so the board is checked afterwards.
        await Wait.Until(() => timeLineControllerInstance.isTimelinePaused);
        if (CheckBoardRevealed)
            return;
        GoOn(afterDragAContinueTiming);
        // The index of the empty towel is read as a TOWEL, so the array must keep that order. If
        // both hold shells, FindIndex gives -1 and no hand is shown.
        PointAt(
            Array.FindIndex(Towels, towel => towel.Count == 0) switch
            {
                (int)TOWEL.LEFT => leftTowelPointer,
                (int)TOWEL.RIGHT => rightTowelPointer,
                _ => null,
            }
        );
    }

    private void GoOn(double[] timings)
    {
        timeLineControllerInstance.Pause();
        this.ContinueAt(timings[opportunityCount]);
    }

    private void PointAt(SpriteRenderer? pointer)
    {
        // With null neither hand matches, and both fade out.
        foreach (var hand in new[] { leftTowelPointer, rightTowelPointer })
            Fade(hand, hand == pointer ? 1 : 0, QuickFade);
    }

    private void WrongAnswerSequence()
    {
        wrongOnce = true;
        CheckForCorrectAnswer(1);
    }

    private void SortShells()
    {
        if (IsSorted)
            return;
        // The misplaced shells are listed first, so that moving them cannot disturb the search. A
        // shell stays active only if DropOn returns false.
        foreach (
            var shell in Towels.SelectMany((towel, side) => towel.Where(shell => (int)shell.towel != side)).ToList()
        )
            shell.Owner.Active = !DropOn(shell.towel, shell);
    }
}
