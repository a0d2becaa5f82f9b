namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Leads a game of several drawings, each an "opportunity". It keeps each one for the gallery, saves the gallery as
/// the game's picture, and scores the share that were drawn.
/// </summary>
public abstract class OpportunityDrawingManager : DrawingGameManager
{
    private const double SetUpDelay = 0.5;
    private const double ClearFadeTime = 0.35;

    private DrawingRules? rules;

    /// <summary>The file of each opportunity's drawing, until the gallery has taken it.</summary>
    public string?[] oppWiseScreenshotPath = [];

    /// <summary>The gallery's frames.</summary>
    public DrawingSlot[] oppWiseDrawingResult = [];

    /// <summary>Takes the game's picture.</summary>
    public StageScreenshotHandler? ssHandler;

    public ScreenCameraConfigurationParams screenCameraConfigurationParams = new();

    public CanvasController canvasController => screenCameraController.Canvas;

    /// <summary>Drawings that are done count as much as the one on the canvas.</summary>
    protected override bool HasDrawing => successfullCompleteChallenges > 0 || base.HasDrawing;

    protected override PictureCapture? FinalCapture => ssHandler ??= World.Find<StageScreenshotHandler>();
    protected override double EndDelay => 0.1;
    protected override bool HidesDrawingAtEnd => false;
    protected override bool ReleasesIdleExit => false;

    private DrawingRules Rules => rules ??= World.Find<DrawingChallengeController>()!.DrawingRules;

    private bool HasKeptDrawings => oppWiseDrawingResult.Any(slot => slot.Picture is not null);

    public override int PerCalculation() =>
        StaticGameValues.ChallengeCount == 0
            ? 0
            : successfullCompleteChallenges * FullMarks / StaticGameValues.ChallengeCount;

    /// <summary>Closes the canvas and keeps its drawing.</summary>
    public void OppEnd() =>
        Run(async () =>
        {
            screenCameraController.shouldDetectPaintCanvasInput = false;
            if (ssHandlerInstance is null || !screenCameraController.isDrawnOnCanvas)
                return;
            screenCameraController.isDrawnOnCanvas = false;
            await KeepDrawing(ssHandlerInstance);
            if (Rules.LoadsResultsAtOnce)
                LoadDrawingResults();
        });

    /// <summary>Hangs every drawing that has been kept in the gallery, and deletes its file.</summary>
    public void LoadDrawingResults()
    {
        foreach (var (index, path) in oppWiseScreenshotPath.Index())
        {
            if (!File.Exists(path))
                continue;
            oppWiseDrawingResult[index].Show(ImageCodec.Decode(File.ReadAllBytes(path)));
            GameLog.Write($"File number : {index} is done");
            AtomicFile.Delete(path);
        }
    }

    /// <summary>The last drawing stays there until it is hung up.</summary>
    public void ClearCanvasAndBlockInput() =>
        Run(async () =>
        {
            var paint = canvasController.BackLayerController;
            screenCameraController.shouldDetectPaintCanvasInput = screenCameraController.isDrawnOnCanvas = false;
            if (currentChallengeId == StaticGameValues.ChallengeCount)
                return;
            if (Rules.ReturnsToPencil)
                canvasController.paintMgr?.ToggleToPencilSelection();
            if (Rules.ClearsWithFade)
                await paint.FadeTo(0, ClearFadeTime);
            canvasController.CanvasCameraController.ClearRenderTexture(() =>
            {
                Log.Info("Canvas Cleared");
                if (Rules.ClearsWithFade)
                    paint.Alpha = 1;
            });
        });

    /// <summary>
    /// A child who leaves before the ending has not seen the gallery, but what they drew is kept in it.
    /// </summary>
    protected override async Task SavePicture()
    {
        var game = World.Find<DrawingChallengeController>()!;
        if (!game.resultCamera.Owner.Active)
        {
            if (screenCameraController.isDrawnOnCanvas && ssHandlerInstance is not null)
                await KeepDrawing(ssHandlerInstance);
            LoadDrawingResults();
            if (HasKeptDrawings)
                game.ShowGalleryAlone();
        }
        // Those that are still to be hung up are in it, too.
        Array.ForEach(oppWiseDrawingResult, drawing => drawing.Owner.Parent!.Active = true);
        await base.SavePicture();
    }

    protected void ConfigureDrawingParameters()
    {
        screenCameraConfigurationParams.ApplyTo(screenCameraController.Camera);
        screenCameraController.LineConfig.Scale = Rules.LineScale ?? screenCameraController.LineConfig.Scale;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ChallengeController.OnChallengeUpdate += UpdateChallenge;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ChallengeController.OnChallengeUpdate -= UpdateChallenge;
    }

    protected override void OnStart()
    {
        base.OnStart();
        inactivityControllerInstance?.shouldSaveGameData = true;
        if (Rules.LineScale is not null)
            After(SetUpDelay, ConfigureDrawingParameters);
    }

    private async Task KeepDrawing(ScreenshotHandler canvas)
    {
        // The path is noted only afterwards, so that a file left by another child's game is never shown.
        var opportunity = currentChallengeId;
        var path = Path.Combine(Host.Current.DataFolder, $"DrawingImage_ScreenShot_{opportunity}.png");
        if (await Capture(canvas, path))
            oppWiseScreenshotPath[opportunity - 1] = path;
    }
}
