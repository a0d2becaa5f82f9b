using Tembra.Art.Speech;

namespace Tembra.App.Framework;

/// <summary>Leads a game from its intro through its challenges to its score, and turns the avatar on the way.</summary>
public class GameController : Component
{
    private const int PassMark = 80;
    private const int FullMarks = 100;

    /// <summary>Guided practice starts to watch for an absent child once the demonstration is over.</summary>
    private const int FirstWatchedGuidedChallenge = 2;

    public required GameData gameData;

    /// <summary>The current challenge, counted from 1; 0 during the intro.</summary>
    public int currentChallengeId;

    public int successfullCompleteChallenges;

    protected GameProgressData gameProgressData = null!;
    protected TimeLineManager timeLineControllerInstance = null!;
    protected int gamePercentage;

    private bool isClosed;

    public static event Action? OnStartIntro;

    /// <summary>Switches the watch for an absent child on or off.</summary>
    public static event Action<bool>? OnInactivityStart;

    public static event Action? OnUpdateChallengeData;
    public static event Action? OnChallengeStart;

    /// <summary>Carries the avatar view that is now shown.</summary>
    public static event Action<SceneObject>? OnAvatarSwitch;

    public static event Action? OnEndAnimStart;
    public static event Action? OnEndAniFinished;

    /// <summary>The language of the game on the stage; English where there is none.</summary>
    public static Language CurrentLanguage =>
        World.Find<GameController>()?.gameData.gameLangauge
        ?? (SceneLoader.Active.Name.StartsWith("ESP_", StringComparison.Ordinal) ? Language.Spanish : Language.English);

    public static void CallOnStartIntroDelegate() => OnStartIntro?.Invoke();

    public static void CallOnInactivityStartDelegate(bool isActive) => OnInactivityStart?.Invoke(isActive);

    public static void CallOnUpdateChallengeDataDelegate() => OnUpdateChallengeData?.Invoke();

    public static void CallOnChallengeStartDelegate() => OnChallengeStart?.Invoke();

    public static void CallOnAvatarSwitchDelegate(SceneObject avatar) => OnAvatarSwitch?.Invoke(avatar);

    /// <summary>The last answer has been given, and the ending begins.</summary>
    public static void CallOnEndAnimStartDelegate()
    {
        OnEndAnimStart?.Invoke();
        World.Find<GameController>()?.KeepResult();
    }

    public static void CallOnEndAniFinishedDelegate() => OnEndAniFinished?.Invoke();

    public static void ResetStaticGameValues() => StaticGameValues.Reset();

    protected override void OnCreate()
    {
        gameProgressData = Owner.Require<GameProgressData>();
        timeLineControllerInstance = Owner.Require<TimeLineManager>();
        Shell.KeepAwake();
    }

    protected override void OnEnable()
    {
        ChallengeController.OnChallengeUpdate += UpdateChallenge;
        PulsatingBtn.OnPBtnEndGame += EndGameAnimFinished;
    }

    protected override void OnDisable()
    {
        ChallengeController.OnChallengeUpdate -= UpdateChallenge;
        PulsatingBtn.OnPBtnEndGame -= EndGameAnimFinished;
    }

    protected override void OnStart()
    {
        CallOnStartIntroDelegate();
        if (gameData.IsGuidedPractice && !gameData.guidedPracticeHasCompulsoryInactivity)
            CallOnInactivityStartDelegate(false);
        gameProgressData.gameID = $"{gameData.experianceSet}_{gameData.gameLangauge}_{gameData.gameNumber}";
        gameProgressData.startTime = GameLog.Now;
    }

    /// <summary>Opens the next challenge, or the ending after the last.</summary>
    public virtual void UpdateChallenge()
    {
        if (isClosed)
            return;
        if (currentChallengeId >= StaticGameValues.ChallengeCount)
        {
            SwitchAvatar(true);
            CallOnEndAnimStartDelegate();
            return;
        }
        currentChallengeId++;
        SwitchAvatar(false);
        CallOnUpdateChallengeDataDelegate();
        CallOnChallengeStartDelegate();
        if (gameData.IsGuidedPractice && currentChallengeId == FirstWatchedGuidedChallenge)
            CallOnInactivityStartDelegate(true);
    }

    public void SwitchAvatar(bool setFrontAvatarVisible)
    {
        var (shown, hidden) = setFrontAvatarVisible
            ? (gameData.avatarFront, gameData.avatarSide)
            : (gameData.avatarSide, gameData.avatarFront);
        if (!shown.IsAlive() || !hidden.IsAlive())
            GameLog.Write("Please, assign character avatar from inspector window");
        if (!shown.IsAlive())
            return;
        shown.Active = true;
        if (hidden.IsAlive())
            hidden.Active = false;
        CallOnAvatarSwitchDelegate(shown);
    }

    /// <summary>The signal at the end of the ending: scores the game and awards its star.</summary>
    public void EndGameAnimFinished() => Close(CallOnEndAniFinishedDelegate, stars => stars.StartStarSequence());

    /// <summary>The signal at the end of the welcome game, which earns no star.</summary>
    public void WelcomeToTembraEndGameAnimFinished() => Close(null, stars => stars.WelcomeToTembraEndSequence());

    public virtual int PercentageCalculation()
    {
        int graded = StaticGameValues.ChallengeCount - (gameData.isFirstOppTutorial ? 1 : 0);
        return gamePercentage = graded > 0 ? successfullCompleteChallenges * FullMarks / graded : 0;
    }

    /// <summary>Whether the percentage that was calculated last is a pass.</summary>
    public virtual bool GameCompletedStatus() =>
        gameData.gameNeedsToPassAllOpportunities ? gamePercentage == FullMarks : gamePercentage >= PassMark;

    /// <summary>Saves the score before the ending is played, since the window may be closed by its end.</summary>
    protected virtual void KeepResult()
    {
        if (!isClosed)
            Keep(PercentageCalculation(), ChallengeRecorder.Status(GameCompletedStatus()));
    }

    protected void Keep(int percentage, string status)
    {
        if (GameDataController.Instance is not { } keeper || !keeper.IsAlive())
            return;
        var progress = keeper.OnGameEnd(percentage, gameProgressData).progressData;
        (progress.endTime, progress.percentage, progress.gameStatus) = (GameLog.Now, $"{percentage}%", status);
        if (TembraGameController.Instance.IsAlive())
            TembraGameController.Instance.Keep(keeper);
    }

    private void Close(Action? announce, Action<StarProgressionManager> leave)
    {
        // A second close would find the challenge count reset, and overwrite the score with 0.
        if (isClosed)
            return;
        isClosed = true;
        timeLineControllerInstance.Pause();
        announce?.Invoke();
        RecordResult();
        if (StopButtonController.Instance.IsAlive())
            StopButtonController.Instance.StopStopButtonAnimation(shoulDisableObject: true);
        if (World.Find<StarProgressionManager>() is { } stars)
            leave(stars);
        ResetStaticGameValues();
    }

    private void RecordResult()
    {
        int percentage = PercentageCalculation();
        gameProgressData.endTime = GameLog.Now;
        gameProgressData.percentage = $"{percentage}%";
        gameProgressData.gameStatus = ChallengeRecorder.Status(GameCompletedStatus());
        if (BuildSettings.Load().buildTypeTarget != BuildTypeTarget.PRODUCTION)
            DataSaver.SaveData(gameProgressData, gameProgressData.gameID, ".json");
        Keep(percentage, gameProgressData.gameStatus);
    }
}
