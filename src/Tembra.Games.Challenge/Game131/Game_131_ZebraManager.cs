using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game131;

/// <summary>
/// The numbers come once all that are to swim are in the water, and in later rounds not before the child has had a while
/// since the first. After a mistake everything stays as she has made it.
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

    public void AllowToDragZebra()
    {
        timeLineControllerInstance.Pause();
        AllowZebraDrag();
        tutorialHand.Active = opportunityCount == 0 && !optionsReveal;
    }

    public override void StartChallenge()
    {
        ZebraSetupForOpportunity();
        Reveal(false);
        base.StartChallenge();
    }

    public override void QuestionFinished()
    {
        (isShowingOptions, canDragZebra) = (false, true);
        base.QuestionFinished();
    }

    /// <summary>Who has led some out again, and counts those on the bank, has made no mistake. The others are missing.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (HasEnoughZebras || Options[itemSeqId].IsCorrect)
            base.CheckForCorrectAnswer(itemSeqId);
        else
            PromptDragging();
    }

    public override void PlayMessagePrompt()
    {
        if (optionsReveal && HasEnoughZebras)
            base.PlayMessagePrompt();
        else
            PromptDragging();
    }

    protected override void OnZebraInPond()
    {
        tutorialHand.Active = false;
        if (opportunityCount != 0)
        {
            if (firstZebra)
                StartRoutine(ShowOptions);
            firstZebra = false;
        }
        else if (HasEnoughZebras && !optionsReveal)
        {
            FinishDragging();
            Reveal(true);
        }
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
        await Wait.Until(() => HasEnoughZebras);
        isShowingOptions = true;
        this.ContinueAt(afterDragContinueTimings[opportunityCount]);
        Reveal(true);
    }
}
