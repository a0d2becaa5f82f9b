/*
 * Runs the practice drag and then the questions over one shared pond. opportunityCount tells the
 * two apart: it starts at Tutorial and becomes 0 with the first zebra in the water.
 * PauseForTutorial opens dragging and starts a timer that repeats the prompt, OnZebraInPond ends
 * the practice, and OnQuestionAsked opens dragging again together with the options.
 */
using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game096;

/// <summary>
/// One zebra is led in for practice. The numbers come with the question, and leading more in is only a help.
/// </summary>
public sealed class Game_096_ZebraManager : PondQuestionManager
{
    /// <summary>
    /// Lies below the 0 that is set when practice ends, so it cannot be taken for that state.
    /// </summary>
    private const int Tutorial = -1;
    private const double TutorialPromptDelay = 6;

    public required double tutorialPrompt;
    public required double tutorialCompletedTiming;

    private Routine? tutorialPromptRoutine;

    public Game_096_ZebraManager() => opportunityCount = Tutorial;

    protected override bool TakesHostTap => StaticGameValues.CanClickGameOptions;

    /// <summary>Once the numbers are there, it is the question that waits for the child.</summary>
    protected override bool HasActivity => canDragZebra && opportunityCount == Tutorial;

    public void PauseForTutorial()
    {
        timeLineControllerInstance.Pause();
        tutorialHand.Active = canDragZebra = true;
        foreach (var zebra in zebraStanding)
            zebra.Require<Collider>().Enabled = true;
        // The pause comes again after each repeated prompt; stopping the old routine keeps one
        // timer at a time.
        tutorialPromptRoutine?.Stop();
        tutorialPromptRoutine = StartRoutine(WaitForTutorialPrompt);
    }

    protected override void OnChallengeStarting(int challenge) => ZebraSetupForOpportunity();

    protected override void OnQuestionAsked(int challenge)
    {
        canDragZebra = true;
        ShowOptions();
    }

    protected override void OnMistakeExplained(int challenge)
    {
        base.OnMistakeExplained(challenge);
        tutorialHand.Active = true;
    }

    /// <summary>
    /// In practice the first zebra closes dragging until the question is asked. Later, a zebra
    /// matters to the flow only after a mistake, once enough are in.
    /// </summary>
    protected override void OnZebraInPond()
    {
        tutorialHand.Active = false;
        if (opportunityCount == Tutorial)
        {
            (opportunityCount, canDragZebra) = (0, false);
            this.PlayFrom(tutorialCompletedTiming);
            tutorialPromptRoutine?.Stop();
        }
        else if (wrongOnce && HasEnoughZebras)
            FinishDragging();
    }

    private void ShowOptions() => SetOptions(areShown: true);

    private async Task WaitForTutorialPrompt()
    {
        await Delay(TutorialPromptDelay);
        this.PlayFrom(tutorialPrompt);
    }
}
