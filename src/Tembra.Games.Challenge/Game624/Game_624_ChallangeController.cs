/*
 * Runs each challenge as jumps on a timeline whose sections hold the books' pages. A tap sets the
 * region flags and the entry number and then calls in here, where Leaf stops any speech, blocks
 * further book taps and jumps to a section of the current Entry; WaitForInputOnBook, at that
 * section's end, lifts the block. An answer stops speech too and goes to the time FeedbackTime
 * picks, and a wrong one has its correction spoken by the narrator. OnOptionsShown resets the book
 * state, so no choice carries over to the next challenge.
 */
namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// Questions about two books, through which the child may leaf before answering. Prompts and corrections are spoken
/// from code, so that an open book stays as it is. The purple book's members are called blue.
/// </summary>
public sealed class Game_624_ChallangeController : ChallengeTapController
{
    /// <summary>Where the timeline stands while a wrong answer is corrected and no book is chosen.</summary>
    public const double HoldingTime = 1060;

    /// <summary>Its correction names the choices itself, so no prompt follows it.</summary>
    public const int SelfPromptingChallenge = 4;

    public const float Dim = 0.3f;

    /// <summary>Seconds for which nobody speaks to a child who has a book.</summary>
    private const double ReadingTime = 20;

    private const double QuickTime = 0.2;
    private const double ShrinkTime = 1;
    private const double RevealTime = 0.25;
    private const double RevealMargin = 0.01;
    private const double LastFadeTime = 0.3;

    public required VoiceClip choicesClip;
    public required VoiceClip tapPrompt;

    // By challenge.
    public required VoiceClip[] opportunityPrompt;
    public required VoiceClip[] incorrectAudioClips;

    public required BooksData[] redBooksData;
    public required BooksData[] blueBooksData;

    // What repeats the invitation to open the first and the second book of the intro.
    public required double introRedRepeatTime;
    public required double introBlueRepeatTime;

    public required Game_624_KeyboardAccessibility game_624_KeyboardAccessibility;

    /// <summary>Clears the open book off the stage.</summary>
    public required Action putBookAway;

    /// <summary>
    /// Picks which invitation OnUpdate repeats: the first book's until one has been opened, then
    /// the second's.
    /// </summary>
    private bool introRedInteractionDone;

    public required SceneObject LeftPage { get; init; }
    public required SceneObject RightPage { get; init; }
    public required SceneObject RedBook { get; init; }
    public required SceneObject BlueBook { get; init; }
    public required SceneObject ClosedBook { get; init; }

    public bool RedBookRegionActive { get; set; }
    public bool BlueBookRegionActive { get; set; }
    /// <summary>
    /// -1 stands for no book and fits no entry, so Entry may be read only once a book is chosen and
    /// the number set.
    /// </summary>
    public int ActiveBookPageIndexNumber { get; set; } = -1;

    /// <summary>A book has been chosen in this challenge.</summary>
    public bool CanClickBookRegions { get; set; }

    /// <summary>A book is being opened, turned or read, and takes no tap.</summary>
    public bool BookTransitionRegionActive { get; private set; }

    /// <summary>The intro waits for a tap on the closed book.</summary>
    public bool IntroBookInteractionBool { get; private set; }

    public bool IsHostInteractable { get; private set; } = true;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            TimesOut = false,
            Cheer = Cheer.Sparkle | Cheer.Reward,
        };

    protected override bool RunsIdleClock => !IsReading;
    protected override bool TakesHostTap => base.TakesHostTap && IsHostInteractable;
    protected override bool PromptsAfterWrongAnswer =>
        base.PromptsAfterWrongAnswer && ChallengeId != SelfPromptingChallenge;

    private BookNarrator Narrator => field ??= new(this);
    private GameInactivityController inactivityController => field ??= World.Find<GameInactivityController>()!;
    private bool HasBook => RedBookRegionActive || BlueBookRegionActive;
    /// <summary>
    /// With a book chosen, 19 seconds of idling still count as reading, and from 20 on the idle
    /// clock is allowed again.
    /// </summary>
    private bool IsReading => HasBook && IdleTime < ReadingTime;
    private BooksData Entry => (RedBookRegionActive ? redBooksData : blueBooksData)[ActiveBookPageIndexNumber];

    public void WaitforIntroBookInteraction()
    {
        SetInactivityTrueAfterBookPrompt();
        PauseTimeline();
        IntroBookInteractionBool = true;
        Wiggles.Rock(ClosedBook, Wiggler.ShakeTime);
    }

    public void IntroBookInteraction()
    {
        PlayOn();
        (IntroBookInteractionBool, introRedInteractionDone) = (false, true);
        Wiggles.Stop(ClosedBook);
    }

    public void Red_PurpleBookClicked(SceneObject Book)
    {
        // The last entry is the closed book, so opening it again counts one past the end. With
        // five entries, 4 becomes 5 and wraps to 1, the first page, not to the cover. The red
        // book's length serves for both, so the two arrays must be equally long.
        if (ActiveBookPageIndexNumber >= redBooksData.Length)
            ActiveBookPageIndexNumber = 1;
        OfferPages(Book == ClosedBook);
        OfferBooks();
        Leaf(Entry.StartBookOrOpenBookJump);
    }

    public void PagesClicked(SceneObject Page)
    {
        // The number is already that of the entry being turned to. With five entries, the halves
        // take taps on 1 to 3; on 0 and 4 the closed book does.
        OfferPages(ActiveBookPageIndexNumber > 0 && ActiveBookPageIndexNumber < redBooksData.Length - 1);
        Leaf(Page == LeftPage ? Entry.ReverseStartBook : Entry.StartBookOrOpenBookJump);
    }

    public void PageTextClicked()
    {
        Leaf(Entry.ReadBookTextJump);
        // Inactivity stays off while the words are read; the closing signal of the section turns
        // it on again.
        inactivityController.ActivateInactivity(false);
    }

    /// <summary>Refits the focus frames for the page that is being turned to, and opens its text.</summary>
    public void ReattachCollidersForTextObject(SceneObject? ObjToCompair)
    {
        game_624_KeyboardAccessibility.UpdateBorderMethod();
        EnableCollider(ObjToCompair);
    }

    /// <summary>Lets just this text be tapped.</summary>
    public void EnableCollider(SceneObject? TextObject)
    {
        // A null argument matches none of the texts, so on a cover they are all shut.
        foreach (var text in redBooksData.Concat(blueBooksData).Select(entry => entry.TextRegion))
            text?.Require<Collider>().Enabled = text == TextObject;
    }

    /// <summary>A child who is reading is not hurried by a prompt.</summary>
    public void WaitForInputOnBook()
    {
        PauseTimeline();
        BookTransitionRegionActive = false;
        AcceptOptionInput();
    }

    public void WaitForInput()
    {
        timeLineControllerInstance.Pause();
        BookTransitionRegionActive = false;
        CloseOptions();
    }

    public void SetInactivityTrueAfterBookPrompt()
    {
        if (!inactivityController.isInactivityActivated)
            inactivityController.ActivateInactivity(true);
    }

    public void WiggleOption(int seqId)
    {
        Wiggles.StopAll();
        WiggleOption(OptionObject(seqId));
    }

    public void FadeInAllOptions() => ShowOptionsBeforePlayingOn(RevealTime);

    public void ShowSpritesWithDelay() => ShowOptionsBeforePlayingOn(QuickTime);

    public void FadeSprites(SceneObject ObjectToFade, double fadeTime, float fadeValue) =>
        Fade(ObjectToFade, fadeValue, fadeTime);

    public void FadeAllObjects()
    {
        FadeAllOptions(LastFadeTime);
        FadeEach([RedBook, BlueBook], 0, LastFadeTime);
    }

    public override void PlayMessagePrompt()
    {
        IsHostInteractable = false;
        // If an answer or a book tap stops this prompt, QuestionFinished is not called.
        Narrator.PlayQuestionPrompts(opportunityPrompt[ChallengeId - 1], QuestionFinished);
    }

    protected override void OnQuestionAsked(int challenge) => IsHostInteractable = true;

    protected override void OnMistakeExplained(int challenge)
    {
        (BookTransitionRegionActive, IsHostInteractable) = (false, true);
    }

    public void AfterFadeJumpToCorrectAnswer() =>
        JumpToSpecificTime(Options.First(option => option.IsCorrect).interactionOptionData.interactionTimeOnTimeline);

    /// <summary>An open book hides what the question is about.</summary>
    protected override void OnLost(int challenge)
    {
        if (HasBook)
            putBookAway();
        FadeEach([RedBook, BlueBook], 1, QuickTime);
    }

    protected override void ClearOptions() => FadeOptions(_ => true, SkipFadeTime, Dim);

    protected override void OnUpdate()
    {
        // A repeat ends in WaitforIntroBookInteraction again, so the invitation can come back for
        // as long as the book stays shut.
        if (IntroBookInteractionBool && IdleTime > Rules.firstPromptDuration)
            JumpToSpecificTime(introRedInteractionDone ? introBlueRepeatTime : introRedRepeatTime);
        base.OnUpdate();
    }

    protected override void OnOptionsShown(int challenge)
    {
        // The flags must be cleared before OfferBooks, which sets the colliders from them.
        RedBookRegionActive = BlueBookRegionActive = CanClickBookRegions = BookTransitionRegionActive = false;
        ActiveBookPageIndexNumber = -1;
        OfferBooks();
        inactivityController.ActivateInactivity(true);
    }

    protected override void OnAnswer(Answer answer)
    {
        IsHostInteractable = false;
        SetInactivityTrueAfterBookPrompt();
        Wiggles.StopAll();
        // A prompt left speaking would otherwise reach its continuation in the middle of the
        // feedback.
        Narrator.Stop();
    }

    protected override void OnCorrect(Answer answer)
    {
        // Choosing a book dims it to 0.3, so both are brought back to full.
        FadeEach([RedBook, BlueBook], 1, QuickTime);
        Resize(answer.Object, Grown, QuickTime);
    }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, 0);

    /// <summary>
    /// A right answer with a book out first plays the section that puts it away, whose end jumps on
    /// to the correct option's time. HasBook is tested before Entry is read, as there is no entry
    /// without a book.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? (HasBook ? Entry.FadeBookJump : base.FeedbackTime(answer))
        : HasBook ? Entry.IdleAnimationJump
        : HoldingTime;

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        if (answer.IsCorrect)
            return;
        // With a book, the resting section pauses the timeline at its end. The holding place is
        // given no such end, and the narrator waits 0.15 seconds before it pauses, so the pause is
        // made here.
        if (!HasBook)
            timeLineControllerInstance.Pause();
        Narrator.PlayIncorrectClip(incorrectAudioClips[ChallengeId - 1], IncorrectAnswerFinished);
    }

    protected override void FadeCorrectOptions()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            Resize(option.interactionObject, 1, ShrinkTime);
            FadeOutOptionSprites(option, FadeSpeed, Dim);
        }
    }

    private void Leaf(double section)
    {
        Narrator.Stop();
        // Stopping the narrator skips its continuation, so the host is opened again here rather
        // than in OnQuestionAsked. The transition flag stays set until the section ends, which
        // keeps a second tap from moving the entry number during a turn.
        BookTransitionRegionActive = IsHostInteractable = true;
        ReattachCollidersForTextObject(Entry.TextRegion);
        JumpToSpecificTime(section);
    }

    /// <summary>
    /// The chosen book shuts and the other stays open for a change of mind; with none chosen, both
    /// take taps.
    /// </summary>
    private void OfferBooks() =>
        (RedBook.Require<Collider>().Enabled, BlueBook.Require<Collider>().Enabled) = (
            !RedBookRegionActive,
            !BlueBookRegionActive
        );

    private void OfferPages(bool isOpen)
    {
        LeftPage.Require<Collider>().Enabled = RightPage.Require<Collider>().Enabled = isOpen;
        ClosedBook.Require<Collider>().Enabled = !isOpen;
    }

    private void ShowOptionsBeforePlayingOn(double seconds)
    {
        ShowSpriteImmediately(seconds);
        // The timeline is held a hundredth of a second longer than the fade: 0.26 seconds for
        // 0.25, and 0.21 for 0.2.
        Run(() => HoldTimeline(seconds + RevealMargin));
    }
}
