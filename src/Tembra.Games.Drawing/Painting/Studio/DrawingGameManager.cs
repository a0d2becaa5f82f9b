namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Leads a drawing game from its intro to the canvas, and at the end saves the picture, scores and awards the star.
/// </summary>
public class DrawingGameManager : GameController
{
    protected const int FullMarks = 100;

    private const int PassMark = 80;
    private const double CapturePoll = 0.1;

    /// <summary>The white of the cross-fade is whole after a second, and rests for a moment.</summary>
    private const double WhiteTime = 1;
    private const double WhiteRest = 0.2;
    private const double NightfallTime = 0.9;

    public SceneObject? introAnimObject;

    /// <summary>Holds the canvas with its tools and buttons.</summary>
    public SceneObject? drawingGameObject;

    public SceneObject? starSet;

    /// <summary>Shown at the change to the new drawing screen.</summary>
    public SceneObject? transitionUiObject;

    /// <summary>The white sheet of the older screen's cross-fade.</summary>
    public Renderer? fadeInImage;

    /// <summary>The host's mouth on the new drawing screen.</summary>
    public SpriteResolver? hostMouthSprite;

    /// <summary>The screen with a transition and animated tools, in place of the one with a cross-fade.</summary>
    public bool isDrawingGameWithNewUI;

    // Found in the scene, unless it gives them.
    public ScreenCameraController screenCameraController = null!;
    public ScreenshotHandler? ssHandlerInstance;

    protected GameInactivityController? inactivityControllerInstance;
    protected bool gameEndCalled;

    protected virtual bool HasDrawing => screenCameraController.isDrawnOnCanvas;

    /// <summary>What takes the game's picture; null when there is to be none.</summary>
    protected virtual PictureCapture? FinalCapture => HasDrawing ? ssHandlerInstance : null;

    /// <summary>Seconds between the picture and the star.</summary>
    protected virtual double EndDelay => 0.8;

    protected virtual bool HidesDrawingAtEnd => true;

    /// <summary>Whether an absent child's game is left as soon as it is saved, without waiting for the star.</summary>
    protected virtual bool ReleasesIdleExit => true;

    private string Status => ChallengeRecorder.Status(PerCalculation() >= PassMark);

    /// <summary>A child who has gone without drawing anything has not played.</summary>
    private bool EarnsStar => inactivityControllerInstance is not { isUserTimeout: true } || HasDrawing;

    /// <summary>The signal that changes from the intro to the canvas.</summary>
    public void OnDrawingStart() => StartRoutine(FadeImage);

    public virtual void DrawingGameEnd()
    {
        if (gameEndCalled)
            return;
        gameEndCalled = true;
        Run(async () =>
        {
            KeepResult();
            await SavePicture();
            await WaitForSecondAsync(EndDelay);

            var earnsStar = EarnsStar;
            if (earnsStar)
                AwardStar();
            RecordResult();
            if (ReleasesIdleExit || !earnsStar)
                inactivityControllerInstance?.isDataSaveCompleted = true;
        });
    }

    /// <summary>Anything drawn passes.</summary>
    public virtual int PerCalculation() => HasDrawing ? FullMarks : 0;

    /// <summary>In real time, so that a paused game is still saved.</summary>
    public static async Task WaitForSecondAsync(double waitValue)
    {
        await Wait.RealSeconds(waitValue);
        GameLog.Write("Finished waiting.");
    }

    /// <returns>Whether the picture is on the disk.</returns>
    protected static async Task<bool> Capture(PictureCapture capture, string path)
    {
        capture.CaptureScreenshot(path);
        GameLog.Write($"ScreenShotCapture0000 : {path}");
        while (capture is { takeScreenshotOnNextFrame: true, IsLive: true })
            await WaitForSecondAsync(CapturePoll);
        return capture.fileName != "" && File.Exists(path);
    }

    protected static string NewPicturePath() =>
        Path.Combine(
            Settings.LocalDataPath,
            $"DrawingImage{dataController?.play_child_id_login ?? 0}_{PlayContext.CurrentGame?.id ?? 0}_{Guid.NewGuid()}.png"
        );

    /// <summary>
    /// Queues the game's picture for the teacher, and names it in the game's record. A trial leaves none.
    /// </summary>
    protected static void Upload(string path)
    {
        if (PlayContext.IsExploring)
        {
            CommonUtils.DeleteFile(path);
            return;
        }

        dataController?.transactionControllerGameFiles.AddAndSave(path);
        dataController?.transactionControllerGameFiles.FlushData();
        GameDataController.Instance?.RecordData("DrawingImage", [Path.GetFileName(path), ""]);
    }

    protected virtual async Task SavePicture()
    {
        var path = NewPicturePath();
        if (FinalCapture is { } capture && await Capture(capture, path))
            Upload(path);
    }

    protected override void KeepResult()
    {
        if (EarnsStar)
            Keep(PerCalculation(), Status);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        screenCameraController ??= World.Find<ScreenCameraController>(includeInactive: true)!;
        ssHandlerInstance ??= World.Find<ScreenshotHandler>(includeInactive: true);
        inactivityControllerInstance = World.Find<GameInactivityController>();
        starSet ??= World.FindByTag(GameTags.StarSet);
    }

    protected override void OnEnable() => DrawingAudioManager.onDrawingGameEnd += DrawingGameEnd;

    protected override void OnDisable() => DrawingAudioManager.onDrawingGameEnd -= DrawingGameEnd;

    private async Task FadeImage()
    {
        const double SettleTime = 2;
        await (isDrawingGameWithNewUI ? Transition() : CrossFade());
        inactivityControllerInstance?.shouldSaveGameData = true;
        if (!isDrawingGameWithNewUI)
            return;
        await Delay(SettleTime);
        screenCameraController.shouldDetectPaintCanvasInput = true;
    }

    private async Task Transition()
    {
        const double ZoomTime = 2;
        const double RestTime = 1;
        if (transitionUiObject is not null)
        {
            transitionUiObject.Active = true;
            World.Find<CharacterAnimator>()?.ChangeMouthSprite(hostMouthSprite);
            timeLineControllerInstance.isTimelinePaused = true;
        }
        await Delay(ZoomTime);
        if (Camera.Main.Get<Animator>() is { } zoom)
            (zoom.Enabled, zoom.Owner.Position, Camera.Main.HalfHeight) = (
                false,
                Vector2.Zero,
                Screen.Bounds.Height / 2
            );
        await Delay(RestTime);
    }

    private async Task CrossFade()
    {
        var white = fadeInImage ?? throw new InvalidOperationException($"{this} has no sheet to fade through.");
        white.Color = Color.White.WithAlpha(0);
        await white.FadeTo(1, WhiteTime).Ease(Ease.Linear);
        await Delay(WhiteRest);
        starSet?.Active = false;
        introAnimObject?.Active = false;
        drawingGameObject?.Active = true;
        await white.FadeTo(0, WhiteTime).Ease(Ease.Linear).After(WhiteRest);
        white.Owner.Active = false;
    }

    private void AwardStar()
    {
        // The drawing can be seen until the night sky has closed over it.
        if (HidesDrawingAtEnd)
            After(NightfallTime, () => drawingGameObject?.Active = false);
        starSet?.Active = true;
        CallOnEndAniFinishedDelegate();
        if (StopButtonController.Instance.IsAlive())
            StopButtonController.Instance.StopStopButtonAnimation(shoulDisableObject: true);
        World.Find<StarProgressionManager>()?.StartStarSequence();
    }

    private void RecordResult()
    {
        var percentage = PerCalculation();
        gameProgressData.endTime = GameLog.Now;
        gameProgressData.percentage = $"{percentage}%";
        gameProgressData.gameStatus = Status;
        KeepResult();
        DataSaver.SaveData(gameProgressData, gameProgressData.gameID);
    }
}
