using Tembra.Games.Guided.Sets.BookIntros;

namespace Tembra.Games.Guided.Game322;

/// <summary>
/// The child turns a book's pages one by one. Each repeats its instruction once, and has its own time to wait.
/// </summary>
public sealed class GP_Game_322_ChallangeController : BookIntroController
{
    private int instructionCount;
    private double timeWhenNextPageOpened;

    protected override double WaitingSince => timeWhenNextPageOpened;
    protected override double PageTurnTime => PageTimeIn(challengeInfoHolder[0]);
    protected override double InstructionTime => PageTimeIn(challengeInfoHolder[1]);

    public void NextPageOpenedWaitingForAns()
    {
        WaitForBook();
        if (instructionCount == 0)
            (notPrompt, timeWhenNextPageOpened) = (true, Clock.Time);
    }

    public void PromptAfterOpeningNewPage()
    {
        count++;
        (hostTouchCount, book.Enabled) = (0, false);
    }

    public override void LoadNextPage()
    {
        instructionCount = 0;
        base.LoadNextPage();
    }

    public override void RepeatInstruction()
    {
        instructionCount++;
        base.RepeatInstruction();
    }

    /// <summary>The pages borrow times that the first two challenges have no use for.</summary>
    private double PageTimeIn(ChallengeDataContainer record) =>
        count switch
        {
            0 => record.challangeData.challangeSkiptTime,
            1 => record.challangeData.challangeAutoCompleteTime,
            _ => record.challangeData.challengeSpecialAnimTime,
        };
}

/// <summary>The book, which a tap turns to its next page.</summary>
public sealed class GP_Game_322_InteractionManager : GameOption<GP_Game_322_ChallangeController>
{
    public GP_Game_322_InteractionManager() => instead = game => game.LoadNextPage();
}
