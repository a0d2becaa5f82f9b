using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game131;

/// <summary>
/// The numbers come only after some dragging: with the exact count in the first round and after a mistake, and
/// otherwise a while after the first zebra.
/// </summary>
public sealed class Game_131_ZebraManager : PondQuestionManager
{
    private const double RevealDelay = 3;

    /// <summary>
    /// The question is being asked after the wait, and a zebra that is picked up does not cut it short.
    /// </summary>
    public bool isShowingOptions;

    private bool firstZebra = true;
    private bool optionsReveal;

    protected override bool TimesOut => optionsReveal;

    protected override bool HasActivity => canDragZebra && !optionsReveal;

    private bool NeedsExactCount => wrongOnce || opportunityCount == 0;

    public void AllowToDragZebra()
    {
        timeLineControllerInstance.Pause();
        AllowZebraDrag();
        tutorialHand.Active = NeedsExactCount;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ZebraSetupForOpportunity();
        Reveal(false);
    }

    public override void QuestionFinished()
    {
        (isShowingOptions, canDragZebra) = (false, true);
        base.QuestionFinished();
    }

    public override void ResetZebraCount()
    {
        base.ResetZebraCount();
        Reveal(false);
    }

    public override void PlayMessagePrompt()
    {
        if (optionsReveal)
        {
            base.PlayMessagePrompt();
            return;
        }
        PromptDragging();
    }

    protected override void OnZebraInPond()
    {
        tutorialHand.Active = false;
        if (firstZebra && opportunityCount != 0)
        {
            firstZebra = false;
            StartRoutine(ShowOptions);
        }
        if (!NeedsExactCount || !HasEnoughZebras)
            return;
        FinishDragging();
        Reveal(true);
    }

    protected override void CloseOpportunity()
    {
        base.CloseOpportunity();
        firstZebra = true;
    }

    private void Reveal(bool areShown) => SetOptions(optionsReveal = areShown);

    private async Task ShowOptions()
    {
        await Delay(RevealDelay);
        isShowingOptions = true;
        this.ContinueAt(afterDragContinueTimings[opportunityCount]);
        Reveal(true);
    }
}
