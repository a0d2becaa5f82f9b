namespace Tembra.Games.Templates;

/// <summary>
/// A game with no challenge controller, which runs its opportunities itself. This is what all such games share: the
/// answer gate, the idle clock, the host's replays and the records.
/// </summary>
public abstract class LoopGameController : GameController, IGameCourse
{
    private const int HostReplays = 2;

    /// <summary>The index of the running opportunity, from 0.</summary>
    public int currentChallenge;

    /// <summary>The answer gate: taps, prompts and time-outs act only while it is open.</summary>
    public bool readyForAnswer;

    /// <summary>The idle prompt has played, so the next idle spell ends in the time-out.</summary>
    public bool promptOnce;

    /// <summary>A wrong answer is held against the child: the opportunity will be recorded as failed.</summary>
    public bool wrongSelectedOnce;
    public bool isChallengeCompleted;
    public int hostTouchCount;

    /// <summary>The place of the thing answered last, from 0; -1 before any.</summary>
    public int ansId = -1;

    protected AudioManager audioManager = null!;
    protected string _challengeStartTime = "";

    public int ChallengeId => currentChallengeId;
    public int QuestionId => currentChallengeId;
    public virtual bool AwaitsAnswer => readyForAnswer && timeLineControllerInstance.isTimelinePaused;
    public bool IsChallengeOver => isChallengeCompleted;
    public bool HasLongBeenSilent =>
        AwaitsAnswer && Clock.Time - timeLineControllerInstance.PausedSince > gameData.firstPromptDuration;
    public abstract IEnumerable<SceneObject> Answers { get; }

    protected abstract int OpportunityCount { get; }

    /// <summary>Where the running opportunity's prompt starts on the timeline.</summary>
    protected abstract double PromptTime { get; }

    /// <summary>Whether the idle prompt and the time-out are being watched for.</summary>
    protected virtual bool WatchesIdleClock => readyForAnswer;

    /// <summary>
    /// The child has tapped the host to hear the prompt again. A game subscribes it to whom it likes.
    /// </summary>
    public virtual void PlayHostPrompt()
    {
        if (AwaitsAnswer && ++hostTouchCount <= HostReplays)
            ReplayPrompt();
    }

    public void AskAgain() => ReplayPrompt();

    public virtual void Celebrate() =>
        gameData.avatarFront?.Get<AvatarController>()?.PlayAnimation(StageCharacter.Celebration);

    public virtual void AddGameProgress(ChallangeProgress progress) => gameProgressData.AddItem(progress);

    public EventNameValues QuestionAnswerResult(int questionId, string passFailedNoAnswer, string answerSubmitted) =>
        ChallengeRecorder.AddAnswer(gameProgressData, questionId, passFailedNoAnswer, answerSubmitted);

    protected override void OnCreate()
    {
        base.OnCreate();
        audioManager = Owner.Require<AudioManager>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        StaticGameValues.ChallengeCount = OpportunityCount;
        timeLineControllerInstance.Play();
    }

    protected override void OnUpdate()
    {
        if (!WatchesIdleClock)
            return;
        double idle = timeLineControllerInstance.IdleTime;
        if (!promptOnce && idle > gameData.firstPromptDuration)
        {
            promptOnce = true;
            ReplayPrompt();
        }
        else if (promptOnce && idle > gameData.maxDurationForChallenge)
            TimeOut();
    }

    /// <summary>The child has not answered, even after the idle prompt. It must close the gate.</summary>
    protected abstract void TimeOut();

    protected virtual void ReplayPrompt() => PlayFrom(PromptTime);

    /// <summary>Starts the running opportunity afresh, and has the stage dressed for it.</summary>
    protected void BeginOpportunity()
    {
        readyForAnswer = promptOnce = wrongSelectedOnce = isChallengeCompleted = false;
        (hostTouchCount, _challengeStartTime, currentChallengeId) = (0, GameLog.Now, currentChallenge + 1);
        CallOnUpdateChallengeDataDelegate();
    }

    /// <summary>Plays the section that starts at the given time.</summary>
    protected void PlayFrom(double time) => timeLineControllerInstance.PauseAndJumpToTime(time);

    protected void StandStill() => timeLineControllerInstance.Pause();

    /// <summary>Stands still, opens the gate and starts the idle clock from now.</summary>
    protected void WaitForAnswer()
    {
        StandStill();
        readyForAnswer = true;
    }

    /// <param name="place">Of the thing that was tapped, from 0.</param>
    protected void RecordAnswer(bool isCorrect, int place) =>
        QuestionAnswerResult(
            currentChallenge + 1,
            isCorrect ? ChallengeRecorder.Right : ChallengeRecorder.Wrong,
            $"{place + 1}"
        );

    /// <summary>Records an answered opportunity, which is a success unless a wrong answer is held against it.</summary>
    protected void RecordOpportunity()
    {
        if (!wrongSelectedOnce)
            successfullCompleteChallenges++;
        RecordOpportunity(ChallengeRecorder.Status(!wrongSelectedOnce));
    }

    protected void RecordOpportunity(string status) =>
        AddGameProgress(
            new ChallangeProgress
            {
                ChallangeID = currentChallenge + 1,
                ChallengeStatus = status,
                ChallengeStartTime = _challengeStartTime,
                ChallengeEndTime = GameLog.Now,
            }
        );
}
