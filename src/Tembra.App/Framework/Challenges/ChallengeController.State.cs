namespace Tembra.App.Framework.Challenges;

// Where the current challenge stands, and the records and the score that follow from it.
public partial class ChallengeController
{
    /// <summary>The idle clocks run.</summary>
    public bool canStartWaitForAnswer => RunsIdleClock && StandsOpen;

    /// <summary>The game stands still, and the child has something to do.</summary>
    public bool StandsOpen =>
        timeLineControllerInstance.isTimelinePaused && (StaticGameValues.CanClickGameOptions || HasActivity);

    /// <summary>
    /// Something other than the options is open to the child, as to count, to carry or to turn a page.
    /// </summary>
    protected virtual bool HasActivity => false;

    /// <summary>
    /// What follows an activity that the child leaves alone even after the reminder; null where the game goes on asking.
    /// </summary>
    protected virtual Action? GoOnWithoutChild => null;

    /// <summary>Seconds without a touch after which the child is reminded.</summary>
    protected virtual double PromptDelay => Rules.firstPromptDuration;

    /// <summary>False while the child goes at its own pace, as with a book.</summary>
    protected virtual bool RunsIdleClock => true;

    /// <summary>The idle prompt has played, so the next idle spell ends in the time-out.</summary>
    public bool promptOnce;

    /// <summary>A wrong answer is held against the child: the challenge will be recorded as failed.</summary>
    public bool wrongSelectedOnce;

    public bool challengeCompleted;
    public bool isChallengeTimeOut;

    /// <summary>The next end of the question section closes the question, not a replay of it.</summary>
    public bool questionNotPrompt = true;

    public int correctAnsGivenForCurrentChallenge;
    public int wrongAnsGivenCount;
    public int hostTouchCount;

    /// <summary>The game time at which the current wait for an answer began.</summary>
    public double currentChallengeStartTime;

    /// <summary>The local time at which the challenge began, as its record will give it.</summary>
    public string challengeStartTime = "";

    /// <summary>Seconds by which pointing at things can put off a time-out.</summary>
    private const double LongestPointing = 20;

    /// <summary>Seconds in which whoever counts has touched the next thing, or given the answer.</summary>
    private const double LongestLook = 10;

    /// <summary>The jump after which the last answer was given.</summary>
    private int jumpBeforeAnswer = -1;

    /// <summary>The avatar view that was shown last.</summary>
    public SceneObject? activeAvatar;

    public virtual bool HasAllCorrectAnswers =>
        correctAnsGivenForCurrentChallenge >= Rules.totalCorrectOptionsInEachChallenge;

    protected bool IsUnderWay => ChallengeId > 0 && !challengeCompleted;

    /// <summary>The game waits for the child, and the idle clocks run.</summary>
    protected bool IsWaiting => (IsUnderWay || HasActivity) && canStartWaitForAnswer;

    public double IdleTime => timeLineControllerInstance.IdleTime;

    /// <summary>
    /// The child counts with a finger what answers no touch, and has time for that. Yet no round stays open for ever.
    /// </summary>
    private bool IsPointing =>
        IdleTime < Rules.maxDurationForChallenge + LongestPointing
        && World.Find<GameInactivityController>()?.TimeUntouched < LongestLook;

    /// <summary>No time limit of a game's own cuts off a child who is in the middle of something.</summary>
    protected static bool IsAtWork => World.Find<GameInactivityController>() is { IsAtWork: true };

    /// <summary>A time limit of the game's own, counted from then, has run out on a child who is waited for.</summary>
    protected bool IsTimeUp(double? since) =>
        IsWaiting && !IsAtWork && Clock.Time - since > Rules.maxDurationForChallenge;

    /// <summary>Whether enough wrong answers end the current challenge, so that idleness need not.</summary>
    protected virtual bool MistakesEndChallenge => Rules.shouldSkipAfter3WrongAns && PlayRules.WrongAnswers.Counts;

    /// <summary>
    /// The child has answered, and what was playing meanwhile has not yet given way to the answer's section.
    /// </summary>
    protected bool HasAnswerInHand =>
        !StaticGameValues.CanClickGameOptions
        && !timeLineControllerInstance.isTimelinePaused
        && timeLineControllerInstance.Jumps == jumpBeforeAnswer;

    /// <summary>The number under which the challenge is recorded; 0 for a demonstration, which never is.</summary>
    public virtual int QuestionId => Math.Max(0, Rules.isFirstOppTutorial ? ChallengeId - 1 : ChallengeId);

    public void ResetValuesBeforeChallengeStarted()
    {
        RestWatch(false);
        questionNotPrompt = true;
        promptOnce = wrongSelectedOnce = challengeCompleted = isChallengeTimeOut = IsLost = false;
        wrongAnsGivenCount = correctAnsGivenForCurrentChallenge = hostTouchCount = 0;
        UpdateInteractionOptionData();
    }

    public void SetVariablesForPromptTime()
    {
        // An activity is no question: its reminder opens no options.
        promptOnce = HasActivity
            ? GoOnWithoutChild is not null
            : Rules.timeoutType != TimeoutCategory.NoTimeout && !MistakesEndChallenge;
        if (!HasActivity)
            AcceptOptionInput();
    }

    /// <summary>The child has made a move, which earns it a new reminder before the time-out.</summary>
    public void SetVariablesBeforeAnswerCheck()
    {
        promptOnce = false;
        if (StaticGameValues.CanClickGameOptions)
            jumpBeforeAnswer = timeLineControllerInstance.Jumps;
        CloseOptions();
        TutHandSwitch(false);
    }

    /// <summary>
    /// The move was no answer after all, so whatever is playing gives the child the next turn at its end.
    /// </summary>
    protected void ForgetMove() => jumpBeforeAnswer = -1;

    public void SetVariablesForSkipTime()
    {
        challengeCompleted = true;
        SetVariablesBeforeAnswerCheck();
    }

    public void AcceptOptionInput() => StaticGameValues.CanClickGameOptions = true;

    public void CloseOptions() => StaticGameValues.CanClickGameOptions = false;

    /// <summary>Opens the options to the child and starts the idle clocks from now.</summary>
    public void WaitForAnswer()
    {
        AcceptOptionInput();
        currentChallengeStartTime = Clock.Time;
        StaticGameValues.StampTouch();
    }

    /// <summary>Shows or hides the pointing hand, which belongs to challenge 1 alone.</summary>
    public void TutHandSwitch(bool show)
    {
        if (ChallengeId == 1 && Rules.tutorialHandObject.IsAlive())
            Rules.tutorialHandObject.Active = show;
    }

    public virtual void AvatarSwitch(SceneObject avatar) => activeAvatar = avatar;

    public void ShowFrontAvatar() => uniGameControllerInstance.SwitchAvatar(true);

    public virtual void ShowSideAvatar() => uniGameControllerInstance.SwitchAvatar(false);

    /// <summary>What the avatar does at a right answer.</summary>
    public virtual void Celebrate()
    {
        if (PlayRules.AvatarCheers)
            LetAvatarCheer();
        else
            ShowFrontAvatar();
    }

    /// <summary>The avatar turns to the child and cheers.</summary>
    protected void LetAvatarCheer()
    {
        ShowFrontAvatar();
        PlayAvatarAnimation(CelebrationTrigger);
    }

    protected string CelebrationTrigger => PlayRules.CelebrationTrigger;

    /// <summary>Plays an animation on whichever view of the avatar is shown.</summary>
    public void PlayAvatarAnimation(string name)
    {
        if (activeAvatar.IsAlive())
            activeAvatar.Get<AvatarController>()?.PlayAnimation(name);
    }

    /// <summary>
    /// Counts the challenge as a success once it is complete, unless it was failed or a demonstration.
    /// </summary>
    protected virtual void CountSuccess()
    {
        if (challengeCompleted && !wrongSelectedOnce && QuestionId > 0)
            uniGameControllerInstance.successfullCompleteChallenges++;
    }

    public EventNameValues QuestionAnswerResult(int questionId, string result, string answer) =>
        ChallengeRecorder.AddAnswer(gameProgressData, questionId, result, answer);

    public virtual void RecordAnswer(Answer answer) =>
        Record(answer.IsCorrect ? ChallengeRecorder.Right : ChallengeRecorder.Wrong, $"{answer.Index + 1}");

    /// <summary>Records that the challenge ended without an answer.</summary>
    public void RecordNoAnswer() => Record("", "");

    private void Record(string result, string answer)
    {
        if (QuestionId > 0)
            QuestionAnswerResult(QuestionId, result, answer);
    }

    /// <summary>Records the challenge as ending now.</summary>
    public void RecordChallenge() => AddChallengeProgressData(challengeStartTime, GameLog.Now);

    public virtual void AddChallengeProgressData(string startTime, string endTime)
    {
        if (QuestionId > 0 && (isChallengeTimeOut || challengeCompleted))
            AddGameProgress(
                new ChallangeProgress
                {
                    ChallangeID = QuestionId,
                    ChallengeStatus = isChallengeTimeOut
                        ? Rules.timeoutType.ToString()
                        : ChallengeRecorder.Status(!wrongSelectedOnce),
                    ChallengeStartTime = startTime,
                    ChallengeEndTime = endTime,
                }
            );
        challengeStartTime = GameLog.Now;
    }

    public virtual void AddGameProgress(ChallangeProgress progress) => gameProgressData.AddItem(progress);
}
