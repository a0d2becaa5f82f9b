namespace Tembra.App.Framework.Challenges;

// The course of a game along its timeline: intro, questions, prompts, time-outs, the ends of feedback sections and the
// ending. Operations named …Finished are the timeline's signals.
public partial class ChallengeController : IGameCourse
{
    private const double OptionRevealDelay = 0.05;

    /// <summary>The intro or a challenge is over.</summary>
    public static event Action? OnChallengeUpdate;

    /// <summary>The challenge has been explained, won or lost, and its things leave within that many seconds.</summary>
    public static event Action<double>? OnChallengeClosing;

    /// <summary>The options of the new challenge are to be shown.</summary>
    public static event Action? OnInitNextChallenge;

    /// <summary>The options are to be shown or hidden by their visibility flags.</summary>
    public static event Action? OnOptionVisibilitySet;

    bool IGameCourse.AwaitsAnswer =>
        StaticGameValues.CanClickGameOptions && timeLineControllerInstance.isTimelinePaused && !challengeCompleted;
    bool IGameCourse.IsChallengeOver => challengeCompleted;
    bool IGameCourse.HasLongBeenSilent =>
        IsUnderWay
        && canStartWaitForAnswer
        && Clock.Time - timeLineControllerInstance.PausedSince > Rules.firstPromptDuration;
    IEnumerable<SceneObject> IGameCourse.Answers => Options.Select(option => option.interactionObject);

    /// <summary>The end of the game is cheered even where a right answer is not, or only later.</summary>
    void IGameCourse.Celebrate() => LetAvatarCheer();

    /// <summary>The child has not been idle, so this does not use up the reminder before the time-out.</summary>
    void IGameCourse.AskAgain()
    {
        var isAnswered = HasAnswerInHand;
        timeLineControllerInstance.Pause();
        if (isAnswered)
            return;
        AskAgain();
        promptOnce = false;
    }

    protected virtual void AskAgain() => PromptIdleChild();

    protected virtual bool TimesOut => PlayRules.TimesOut;

    /// <summary>The section with which a challenge starts.</summary>
    protected virtual double OpeningTime => Times.challangeStartTime;

    protected virtual int HostReplaysPerChallenge => 2;
    protected double SkipFadeTime => PlayRules.SkipFadeTime ?? FadeSpeed;

    protected override void OnEnable()
    {
        GameController.OnStartIntro += StartIntro;
        GameController.OnUpdateChallengeData += UpdateChallengeData;
        GameController.OnChallengeStart += StartChallenge;
        GameController.OnEndAnimStart += StartEndGameAnimation;
        GameController.OnAvatarSwitch += AvatarSwitch;
        HostController.OnHostInteraction += PlayHostPrompt;
        AvatarController.OnPlayPrompt += PlayHostPrompt;
        PulsatingBtn.OnPBtnPauseGame += PauseTimeline;
    }

    protected override void OnDisable()
    {
        GameController.OnStartIntro -= StartIntro;
        GameController.OnUpdateChallengeData -= UpdateChallengeData;
        GameController.OnChallengeStart -= StartChallenge;
        GameController.OnEndAnimStart -= StartEndGameAnimation;
        GameController.OnAvatarSwitch -= AvatarSwitch;
        HostController.OnHostInteraction -= PlayHostPrompt;
        AvatarController.OnPlayPrompt -= PlayHostPrompt;
        PulsatingBtn.OnPBtnPauseGame -= PauseTimeline;
    }

    protected override void OnStart() => StaticGameValues.ChallengeCount = challengeInfoHolder.Count;

    /// <summary>
    /// The one clock for a child who is waited for, be it for an answer or, at any time of the game, in an activity.
    /// </summary>
    protected override void OnUpdate()
    {
        if (!IsWaiting)
            return;
        bool wasLastPrompt = HasActivity ? promptOnce : (promptOnce || !PlayRules.RemindsIdleChild) && TimesOut;
        if (!wasLastPrompt && IdleTime > PromptDelay)
            PromptIdleChild();
        else if (wasLastPrompt && IdleTime > Rules.maxDurationForChallenge && !IsPointing)
            (HasActivity ? GoOnWithoutChild ?? PromptIdleChild : TimeOut)();
    }

    /// <summary>For a game with a time limit of its own, which reminds an idle child as usual.</summary>
    protected void RemindIfIdle()
    {
        if (IsWaiting && !promptOnce && IdleTime > PromptDelay)
            PromptIdleChild();
    }

    /// <summary>Plays the section that starts at the given time.</summary>
    public void JumpToSpecificTime(double time) => timeLineControllerInstance.PauseAndJumpToTime(time);

    /// <summary>Stands still for the child.</summary>
    public void PauseTimeline()
    {
        StaticGameValues.StampTouch();
        timeLineControllerInstance.Pause();
    }

    public async Task WaitForSecondAsync(double seconds)
    {
        await Delay(seconds);
        GameLog.Write("Finished waiting.");
    }

    /// <summary>
    /// Goes on to the next challenge or to the ending, recording the current challenge first if asked.
    /// </summary>
    public virtual void CallChallengeUpdateDelgate(bool record)
    {
        if (record)
            RecordChallenge();
        OnChallengeUpdate?.Invoke();
    }

    public void CallOptionVisibilityDelegate() => OnOptionVisibilitySet?.Invoke();

    public void CallInitNextChallengeDelegate() => OnInitNextChallenge?.Invoke();

    public void StartIntro() => PlayOn();

    /// <summary>Plays the timeline from where it stands.</summary>
    public void PlayOn() => timeLineControllerInstance.Play();

    /// <summary>Keeps the section that is playing still for a while, as for a reward to be seen.</summary>
    protected async Task HoldTimeline(double seconds)
    {
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(seconds);
        PlayOn();
    }

    public virtual void IntroFinished()
    {
        PauseTimeline();
        CallChallengeUpdateDelgate(record: false);
        challengeStartTime = GameLog.Now;
    }

    public virtual void UpdateChallengeData()
    {
        timeLineControllerInstance.Pause();
        ResetValuesBeforeChallengeStarted();
        if (!Rules.overrideCorrectIncorrectOptionCount)
            return;
        Rules.totalCorrectOptionsInEachChallenge = Options.Count(option => option.IsCorrect);
        Rules.totalIncorrectOptionsInEachChallenge = Options.Count - Rules.totalCorrectOptionsInEachChallenge;
    }

    public virtual void StartChallenge() =>
        Run(async () =>
        {
            JumpToSpecificTime(OpeningTime);
            OnChallengeStarting(ChallengeId);
            await WaitForSecondAsync(OptionRevealDelay);
            CallInitNextChallengeDelegate();
            RevealOptions();
            OnOptionsShown(ChallengeId);
        });

    protected virtual void RevealOptions()
    {
        if (effectManagerInstance.shouldOptionsFadeInOnStart)
            FadeInAllOptionSprites();
    }

    public virtual void QuestionFinished()
    {
        OpenTurn();
        OnQuestionAsked(ChallengeId);
    }

    /// <summary>The child may answer from now on.</summary>
    protected virtual void OnQuestionAsked(int challenge) { }

    private void OpenTurn()
    {
        ShowFrontAvatar();
        if (Rules.isPromptSameAsQustion)
        {
            if (!questionNotPrompt)
            {
                PromptFinished();
                return;
            }
            questionNotPrompt = false;
        }
        OpenChallenge(ChallengeId);
    }

    protected virtual bool ShowsTutorialHand => PlayRules.Demonstration == Demonstration.None;

    /// <summary>The question has been asked: it is the child's turn.</summary>
    protected virtual void OpenChallenge(int challenge)
    {
        PauseTimeline();
        WaitForAnswer();
        if (ShowsTutorialHand)
            TutHandSwitch(true);
    }

    protected virtual void PromptIdleChild()
    {
        StaticGameValues.StampTouch();
        SetVariablesForPromptTime();
        CallOptionVisibilityDelegate();
        PlayIdlePrompt();
        if (!HasActivity)
            ShowSideAvatar();
    }

    protected virtual void PlayIdlePrompt() => PlayMessagePrompt();

    /// <summary>Where the prompt is for what the child has to do next.</summary>
    protected virtual double PromptTime => Times.challangePromptTime;

    public virtual void PlayMessagePrompt() => JumpToSpecificTime(PromptTime);

    public virtual void PlayFailedOptionPrompt() => JumpToSpecificTime(Times.challangeFailedPromptTime);

    public virtual void PlayHostCharacterPrompt()
    {
        if (ChallengeId > 0 && Challenge.guidedPracticeData.hostPromptTime is not 0 and var hostPrompt)
            JumpToSpecificTime(hostPrompt);
        else
            PlayMessagePrompt();
    }

    public bool ListensToHostTap => TakesHostTap;

    /// <summary>Whether a tap on the host is answered.</summary>
    protected virtual bool TakesHostTap => StandsOpen && (ChallengeId > 0 || HasActivity);

    /// <summary>The child has tapped the host or the avatar to hear the prompt again.</summary>
    public virtual void PlayHostPrompt()
    {
        if (TakesHostTap && ++hostTouchCount <= HostReplaysPerChallenge)
            AnswerHostTap();
    }

    protected virtual void AnswerHostTap()
    {
        if (Rules.IsGuidedPractice)
            PlayHostCharacterPrompt();
        else
            PlayMessagePrompt();
    }

    public void PromptFinished()
    {
        if (HasAnswerInHand)
            timeLineControllerInstance.Pause();
        else
            OnPromptFinished();
    }

    /// <summary>The prompt has been heard: it is the child's turn again.</summary>
    protected virtual void OnPromptFinished()
    {
        ShowFrontAvatar();
        PauseTimeline();
        CallOptionVisibilityDelegate();
        WaitForAnswer();
    }

    public void IncorrectAnswerFinished()
    {
        if (HasAnswerInHand)
            timeLineControllerInstance.Pause();
        else
            OnIncorrectAnswerFinished();
    }

    /// <summary>The wrong answer has been explained: the child may try again.</summary>
    protected virtual void OnIncorrectAnswerFinished()
    {
        BringOptionsBack();
        OnMistakeExplained(ChallengeId);
        if (PromptsAfterWrongAnswer)
        {
            AcceptOptionInput();
            PromptAfterWrongAnswer();
            return;
        }
        ShowFrontAvatar();
        timeLineControllerInstance.Pause();
        WaitForAnswer();
    }

    /// <summary>A wrong answer has been explained, and the child gets another try.</summary>
    protected virtual void OnMistakeExplained(int challenge) { }

    protected virtual bool PromptsAfterWrongAnswer =>
        Rules.isPromptAfterWrongAnswer && PromptsAfterMistakesIn(ChallengeId);

    /// <summary>Whether this challenge is like the others in a game that prompts after mistakes.</summary>
    public virtual bool PromptsAfterMistakesIn(int challenge) => true;

    protected virtual void PromptAfterWrongAnswer()
    {
        if (Rules.uniqueWrongAnswerPrompt)
            PlayFailedOptionPrompt();
        else
            PlayMessagePrompt();
    }

    /// <summary>Undoes the fading of wrong answers, where the game asks for that, and refreshes visibility.</summary>
    protected virtual void BringOptionsBack()
    {
        if (effectManagerInstance.shouldWrongAnswerFade)
            FadeInAllOptionSprites();
        CallOptionVisibilityDelegate();
    }

    /// <summary>A part of the answer has been praised, unless the child has gone on meanwhile.</summary>
    public void PartFinished()
    {
        if (HasAnswerInHand)
            timeLineControllerInstance.Pause();
        else
            CorrectAnswerFinished();
    }

    public virtual void CorrectAnswerFinished() =>
        Run(async () =>
        {
            OnFeedbackOver(ChallengeId);
            StandStillAfterFeedback(PlayRules.RefreshesOptionsAfterCorrect);
            if (!HasAllCorrectAnswers)
            {
                WaitForAnswer();
                return;
            }
            ClearStage();
            await WindDownChallenge();
            LeaveChallenge();
        });

    /// <summary>A right answer has been praised and explained, and perhaps more are to be found.</summary>
    protected virtual void OnFeedbackOver(int challenge) { }

    /// <summary>The end of any answer's feedback in a skill check-up.</summary>
    public virtual void EECorrectAnswerFinished() =>
        Run(async () =>
        {
            StandStillAfterFeedback(refreshOptions: true);
            ManageOptionColliderActivation(false);
            if (!Rules.isSpecialAnimAfterChallenge)
            {
                ClearStage();
                await WindDownChallenge();
                challengeCompleted = true;
            }
            LeaveChallenge();
        });

    private void StandStillAfterFeedback(bool refreshOptions)
    {
        timeLineControllerInstance.Pause();
        if (refreshOptions)
            CallOptionVisibilityDelegate();
    }

    /// <summary>
    /// What the question was about goes, unless a special animation follows, which may still need it.
    /// </summary>
    private void ClearStage()
    {
        if (IsLost || !Rules.isSpecialAnimAfterChallenge)
            OnChallengeClosing?.Invoke(SkipFadeTime);
    }

    protected virtual async Task WindDownChallenge()
    {
        if (!Challenge.keepsOptions)
            FadeCorrectOptions();
        EndChallenge();
        await WaitForSecondAsync(PlayRules.ChallengeEndDelay);
    }

    private void EndChallenge()
    {
        if (!Challenge.keepsQuestion)
            OnQuestionClearing(ChallengeId);
        OnChallengeEnding(ChallengeId);
    }

    protected virtual void FadeCorrectOptions()
    {
        if (!effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            return;
        if (PlayRules.ClearsMarks)
            HideMarks(option => option.IsCorrect);
        if (PlayRules.WrongReturnTime is { } seconds)
            FadeOptions(option => !option.IsCorrect, seconds, 1);
        else
            FadeOptions(option => option.IsCorrect || OthersBesideAnswer > 0 || Rules.IsCheckUp, FadeSpeed, 0);
    }

    /// <summary>Goes on from an answered challenge: to its special section, or recorded to the next one.</summary>
    protected virtual void LeaveChallenge()
    {
        if (!Rules.isSpecialAnimAfterChallenge)
            CallChallengeUpdateDelgate(record: true);
        else if (Rules.isInputRequiredForSpecialAnimation)
            PauseTimeline();
        else
            PlaySpecialAnimation();
    }

    public virtual void PlaySpecialAnimation()
    {
        SetVariablesForSkipTime();
        CallOptionVisibilityDelegate();
        JumpToSpecificTime(Rules.isSpecialAnimSameAsSkip ? Times.challangeSkiptTime : Times.challengeSpecialAnimTime);
    }

    public void SpecialAnimationFinished() => CloseChallenge();

    private void CloseChallenge()
    {
        CloseOptions();
        ManageOptionColliderActivation(false);
        CallChallengeUpdateDelgate(record: true);
    }

    public virtual void StartEndGameAnimation()
    {
        if (PlayRules.RefreshesOptionsAtEnd)
            CallOptionVisibilityDelegate();
        JumpToSpecificTime(Rules.endGameStartTimeOnTimeline);
    }

    /// <summary>The question has just begun to play; its options are not shown yet.</summary>
    protected virtual void OnChallengeStarting(int challenge) { }

    /// <summary>The options of the new challenge have been activated.</summary>
    protected virtual void OnOptionsShown(int challenge) { }

    /// <summary>What the game has put up for the question goes, unless the ending keeps it.</summary>
    protected virtual void OnQuestionClearing(int challenge) { }

    /// <summary>The challenge has been explained, won or lost, and nothing of it is needed any more.</summary>
    protected virtual void OnChallengeEnding(int challenge) { }
}
