namespace Tembra.Games.Guided.Sets.BookIntros;

/// <summary>
/// A card game that opens with a book. The book waits for a tap, the instruction is repeated for an idle child, and in
/// the end the page turns by itself.
/// </summary>
public abstract class BookIntroController : GuidedController
{
    /// <summary>Seconds after which a waiting page turns by itself.</summary>
    public const double timer = 20;

    /// <summary>Enabled only while the book waits.</summary>
    public required BoxCollider book;

    public int count;
    protected bool notIntroFinished = true;

    /// <summary>The instruction may be repeated at the next idle spell.</summary>
    protected bool notPrompt = true;

    /// <summary>The game time from which <see cref="timer"/> runs.</summary>
    protected abstract double WaitingSince { get; }

    public override PlayRules PlayRules => PlayRules.FramedCards;

    protected override bool HasActivity => notIntroFinished && book.Enabled;

    protected abstract double PageTurnTime { get; }
    protected abstract double InstructionTime { get; }

    public virtual void LoadNextPage()
    {
        if (!book.Enabled)
            return;
        book.Enabled = false;
        hostTouchCount = 0;
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(PageTurnTime);
    }

    public virtual void RepeatInstruction()
    {
        JumpToSpecificTime(InstructionTime);
        notPrompt = false;
    }

    public override void PlayHostCharacterPrompt()
    {
        if (notIntroFinished)
            JumpToSpecificTime(InstructionTime);
        else
            base.PlayHostCharacterPrompt();
    }

    public override void IntroFinished()
    {
        notIntroFinished = false;
        SetVariablesBeforeAnswerCheck();
        base.IntroFinished();
    }

    protected void WaitForBook()
    {
        book.Enabled = true;
        PauseTimeline();
        WaitForAnswer();
    }

    protected override void OnUpdate()
    {
        if (!notIntroFinished)
            base.OnUpdate();
        else if (!canStartWaitForAnswer)
            return;
        else if (Clock.Time - WaitingSince > timer)
            LoadNextPage();
        else if (notPrompt && IdleTime > Rules.firstPromptDuration)
            RepeatInstruction();
    }
}
