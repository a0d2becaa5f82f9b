using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game624;

/// <summary>
/// The child may look an answer up in one of two books of three pages. While a book is chosen, prompts and corrections
/// keep to the section of the page that is shown, and the controller speaks the host's lines by itself.
/// </summary>
public sealed class Override_GP_Game_624_ChallengeController : HandLedController
{
    public const int Pages = 3;

    /// <summary>Seconds for which nobody speaks to a child who has a book.</summary>
    private const double ReadingTime = 20;

    public required SceneObject redBookSmall;
    public required SceneObject purpleBookSmall;
    public required SceneObject closedBookRef;
    public required SceneObject leftRightPagesPRef;

    /// <summary>By page.</summary>
    public required SceneObject[] textGameobjects;

    /// <summary>By challenge, the picture in whose place the large book lies.</summary>
    public required SceneObject[] subjects;

    /// <summary>The red book chosen, the purple one chosen, and then each of them opened.</summary>
    public required double[] bookInTime;

    // Back from pages 1 to 3, and then on from them.
    public required double[] redBookPagesTime;

    public required double[] purpleBookPagesTime;

    /// <summary>The pages of the red book, and then those of the purple one.</summary>
    public required double[] textPlayTime;

    /// <summary>As above, with each book's cover before its pages.</summary>
    public required double[] incorrectTime;

    // For challenge 2, and for the others.
    public required AudioClip[] opportunityAudioClips;

    public required AudioClip[] incorrectAudioClips;

    /// <summary>0 while the book is closed.</summary>
    public int activePageIndex;

    public bool isRedBookActive;
    public bool isPurpleBookActive;

    public override PlayRules PlayRules { get; } = HandLedRules with { StopsWiggles = StopsWiggles.All };

    protected override bool RunsIdleClock => !IsInBookMode || IdleTime > ReadingTime;
    protected override bool TakesHostTap => (base.TakesHostTap || IsReadAloud) && !Speech.IsSpeaking;

    private bool isBookOpened => activePageIndex > 0;

    /// <summary>The child may answer while a page is read.</summary>
    private bool IsReadAloud => isBookOpened && StaticGameValues.CanClickGameOptions;

    private bool IsInBookMode => isRedBookActive || isPurpleBookActive;

    private int Book => isRedBookActive ? 0 : 1;

    private int Place => Book * (Pages + 1) + activePageIndex;

    private int ClipIndex => ChallengeId == HintedChallenge ? 0 : 1;

    private BookSpeech Speech => field ??= new(this);

    public void ChangeBook(bool isRed)
    {
        (isRedBookActive, isPurpleBookActive) = (isRed, !isRed);
        // The one that has been taken is not in its place.
        Offer(redBookSmall, !isRed, isThere: !isRed);
        Offer(purpleBookSmall, isRed, isThere: isRed);
        Show(page: 0, bookInTime[Book]);
    }

    public void OpenBook() => Show(page: 1, bookInTime[2 + Book]);

    /// <summary>Turning past the first or the last page closes the book.</summary>
    public void TurnPage(bool forwards)
    {
        var time = (isRedBookActive ? redBookPagesTime : purpleBookPagesTime)[
            activePageIndex - 1 + (forwards ? Pages : 0)
        ];
        Show((activePageIndex + (forwards ? 1 : -1)) % (Pages + 1), time);
    }

    public void PlayText()
    {
        if (Speech.IsSpeaking || !isBookOpened)
            return;
        JumpToSpecificTime(textPlayTime[Book * Pages + activePageIndex - 1]);
    }

    /// <summary>A child who is reading is not hurried by a prompt.</summary>
    public void WaitForInputAfterText()
    {
        GameController.CallOnInactivityStartDelegate(true);
        PauseTimeline();
        AcceptOptionInput();
    }

    public void EnableBothBooks() => OfferBoth(true);

    /// <summary>Locks the small books, and puts the large one away.</summary>
    public void DisableBothBooks()
    {
        isRedBookActive = isPurpleBookActive = false;
        OfferBoth(false);
        ResetBookValues(page: 0);
    }

    public void StopIncorrectAudioPlaying() => Speech.Stop();

    public override void PlayMessagePrompt()
    {
        if (IsInBookMode)
            HostPromptJumps();
        else
            base.PlayMessagePrompt();
    }

    /// <summary>A tap on the host also ends the reading of a page.</summary>
    public override void PlayHostPrompt()
    {
        if (isBookOpened && TakesHostTap && hostTouchCount < HostReplaysPerChallenge)
            timeLineControllerInstance.Pause();
        base.PlayHostPrompt();
    }

    protected override void OnQuestionAsked(int challenge) { }

    /// <summary>The books are put away, so that the answer is seen.</summary>
    protected override void OnLost(int challenge)
    {
        Speech.Stop();
        DisableBothBooks();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        CloseOptions();
        ResetBookValues(page: 0);
    }

    protected override void OnAnswer(Answer answer) => StopIncorrectAudioPlaying();

    protected override void OnCorrect(Answer answer)
    {
        DisableBothBooks();
        base.OnCorrect(answer);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (!IsInBookMode)
            return base.PlayFeedback(answer);
        IncorrectAnswerJumps();
        return Task.CompletedTask;
    }

    private void IncorrectAnswerJumps() => Speech.Say(incorrectTime[Place], incorrectAudioClips[ClipIndex], PlayOn);

    private void HostPromptJumps()
    {
        Speech.Say(incorrectTime[Place], opportunityAudioClips[ClipIndex], QuestionFinished);
        if (ChallengeId == HintedChallenge)
            InfiniteWiggle(OptionObject(0));
    }

    private void Show(int page, double section)
    {
        ResetBookValues(page);
        JumpToSpecificTime(section);
    }

    private void ResetBookValues(int page)
    {
        activePageIndex = page;
        (closedBookRef.Active, leftRightPagesPRef.Active) = (IsInBookMode && !isBookOpened, isBookOpened);
        subjects[ChallengeId - 1].Active = !IsInBookMode;
        foreach (var (index, text) in textGameobjects.Index())
            text.Active = index + 1 == page;
    }

    /// <summary>They stay in their places all the time, or they would come and go with each question.</summary>
    private void OfferBoth(bool areOffered)
    {
        Offer(redBookSmall, areOffered, isThere: true);
        Offer(purpleBookSmall, areOffered, isThere: true);
    }

    private void Offer(SceneObject smallBook, bool isOffered, bool isThere)
    {
        smallBook.Require<Collider>().Enabled = isOffered;
        Fade(smallBook, isThere ? 1 : 0);
    }
}
