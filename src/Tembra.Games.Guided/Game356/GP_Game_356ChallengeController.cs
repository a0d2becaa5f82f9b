namespace Tembra.Games.Guided.Game356;

/// <summary>
/// Where the sections start that come before one challenge's question. Each waits for a tap on the book.
/// </summary>
/// <param name="reminders">The sections that ask for that tap again.</param>
public sealed record BookIntro(IReadOnlyList<double> timings, IReadOnlyList<double> reminders);

/// <summary>A card game in which the child leafs through a book before every question.</summary>
public sealed class GP_Game_356ChallengeController : GuidedController
{
    private const double bookMaxTime = 20;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<BookIntro> bookIntro;
    public required AudioSource introPromptAudioSource;

    private int bookIntroIndex;
    private double bookTimer;

    /// <summary>The game waits for a tap on the book.</summary>
    public bool StartIntroTimer { get; private set; }

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.BySignal,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
        };
    protected override bool HasActivity => StartIntroTimer;
    protected override double PromptTime =>
        StartIntroTimer ? bookIntro[ChallengeId - 1].reminders[bookIntroIndex] : base.PromptTime;
    private IReadOnlyList<double> Timings => bookIntro[ChallengeId - 1].timings;

    public void StartBookTimer()
    {
        (StartIntroTimer, bookTimer) = (true, 0);
        timeLineControllerInstance.Pause();
    }

    /// <summary>The child has been reminded of the book, or has tapped it meanwhile.</summary>
    public void WaitForBookAgain()
    {
        if (StartIntroTimer)
            PauseTimeline();
    }

    public void PressedOnBook()
    {
        StartIntroTimer = false;
        if (++bookIntroIndex < Timings.Count)
        {
            JumpToSpecificTime(Timings[bookIntroIndex]);
            return;
        }

        introPromptAudioSource.Stop();
        JumpToSpecificTime(Times.challangeStartTime);
    }

    public void WiggleOption(int optionId) => OptionWiggle(optionId);

    protected override void OnChallengeStarting(int challenge)
    {
        (bookIntroIndex, StartIntroTimer) = (0, false);
        if (Timings is [var first, ..])
            JumpToSpecificTime(first);
    }

    protected override void OnUpdate()
    {
        if (StartIntroTimer && (bookTimer += Clock.Delta) >= bookMaxTime && StandsOpen)
            PressedOnBook();
        base.OnUpdate();
    }
}
