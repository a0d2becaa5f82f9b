/*
 * Runs a drawing game on two canvases and joins their pictures into one.
 * UpdateTheParamsForRightSide hands brush, input and keyboard from the left canvas to the right
 * one. Capturing the right canvas then starts a chain that fills the results board, photographs it
 * and puts the result into targetImage. That chain is kept in `compiling`, so MoveBacktoMainScreen
 * can wait for it and has to be called after the right capture has begun. compiledScreenshotPath
 * carries the finished picture on to SavePicture.
 */
namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// Leads from the left canvas to the right one, makes one picture of the two, and brings it back to the main scene.
/// </summary>
public sealed class Game_509_Override_DrawingGameManager : OpportunityDrawingManager
{
    private const double ResultDelay = 0.25;
    private const double BoardTime = 1;
    private const double TransitionTime = 2;
    private const double ReturnRest = 1;
    private const double VeilTime = 0.5;
    private const float FinishedVeil = 0.25f;

    public required ScreenCameraController leftScreenCameraController;
    public required ScreenCameraController rightScreenCameraController;
    public required Game_509_Override_ScreenshotHandler leftScreenShotHandler;
    public required Game_509_Override_ScreenshotHandler rightScreenShotHandler;
    public required PaintManager paintManagerInstance;

    // Each veils its canvas while the other one is drawn on.
    public required SpriteRenderer blockingUIPanelLeft;
    public required SpriteRenderer blockingUIPanelRight;

    /// <summary>The main scene's frame. Its first picture says how large the compiled one is to be.</summary>
    public required SpriteRenderer targetImage;

    public required SceneObject TransitionBack;

    private string compiledScreenshotPath = "";
    private Routine? compiling;
    /// <summary>
    /// Held in a field because the sprite in targetImage is built from it; it is released in
    /// OnDestroy and not straight after framing.
    /// </summary>
    private SKImage? framed;

    /// <summary>Only both pictures earn an absent child the star.</summary>
    protected override bool HasDrawing => PerCalculation() == FullMarks;

    protected override double EndDelay => 0.5;
    protected override bool HidesDrawingAtEnd => true;
    protected override bool ReleasesIdleExit => true;

    /// <summary>
    /// No drawn side gives 0, one gives half of FullMarks, both give FullMarks. Multiplying before
    /// the integer division keeps two sides at exactly FullMarks, which HasDrawing compares
    /// against.
    /// </summary>
    public override int PerCalculation() =>
        ((ScreenCameraController[])[leftScreenCameraController, rightScreenCameraController]).Count(side =>
            side.isDrawnOnCanvas
        )
        * FullMarks
        / 2;

    public void StartDrawingSegment() => OnDrawingStart();

    public void CaptureLeftCanvasScreenshot() =>
        Run(() => CaptureCanvas(0, leftScreenCameraController, leftScreenShotHandler, "Drawing_ScreenShot_Left.png"));

    /// <summary>Goes on to make the compiled picture and to frame it.</summary>
    public void CaptureRightCanvasScreenshot() =>
        compiling = Run(async () =>
        {
            // Awaited so that slot 1 of the picture paths is settled before the results are
            // loaded.
            await CaptureCanvas(1, rightScreenCameraController, rightScreenShotHandler, "Drawing_ScreenShot_Right.png");
            await WaitForSecondAsync(ResultDelay);
            await LoadDrawingResultsOverResultCamera();
        });

    /// <summary>Opens the right canvas, with the brush and the colour last used on the left.</summary>
    public void UpdateTheParamsForRightSide()
    {
        var (leftLineConfig, rightLineConfig) = (
            leftScreenCameraController.LineConfig,
            rightScreenCameraController.LineConfig
        );
        (rightLineConfig.Scale, rightLineConfig.Color.Color) = (leftLineConfig.Scale, leftLineConfig.Color.Color);
        (paintManagerInstance.lineConfig, screenCameraController) = (rightLineConfig, rightScreenCameraController);
        // Reads screenCameraController after the switch above, so the eraser takes the background
        // colour of the right canvas and not of the left.
        paintManagerInstance.ErasesTo(screenCameraController.Canvas.DefaultBGColor);
        (screenCameraController.shouldDetectPaintCanvasInput, screenCameraController.isDrawnOnCanvas) = (true, false);
        blockingUIPanelLeft.FadeTo(FinishedVeil, VeilTime);
        blockingUIPanelRight.FadeTo(0, VeilTime);

        var keyboard = World.Find<DrawingScriptReferenceHandler>()!;
        (keyboard.ScreenCameraController, keyboard.brush.Position) = (
            screenCameraController,
            screenCameraController.Owner.Position
        );
        UpdateChallenge();
    }

    public static void UpdateHostMouthSprite() => HostedPaintManager.ChangeMouthSprite(0);

    public void MoveBacktoMainScreen() =>
        Run(async () =>
        {
            // If the right canvas was never captured, `compiling` is null, the pattern does not
            // match and the return starts at once.
            await Wait.While(() => compiling is { IsRunning: true });
            TransitionBack.Active = true;
            // Two seconds of transition and one of rest: the end is announced 3 seconds after the
            // transition is shown.
            await Delay(TransitionTime + ReturnRest);
            CallOnEndAnimStartDelegate();
        });

    /// <summary>The picture was taken before the return to the main scene, if both canvases were reached.</summary>
    protected override Task SavePicture()
    {
        // The path is set before the capture is tried, so the file itself is what proves that
        // there is a picture.
        if (File.Exists(compiledScreenshotPath))
            Upload(compiledScreenshotPath);
        return Task.CompletedTask;
    }

    protected override void OnDestroy() => framed?.Dispose();

    private async Task CaptureCanvas(int slot, ScreenCameraController side, PictureCapture capture, string name)
    {
        // Input stops before the capture, so that no new stroke can get into the picture while it
        // is taken.
        side.shouldDetectPaintCanvasInput = false;
        var path = Path.Combine(Host.Current.DataFolder, name);
        // A failed capture leaves the slot as it was, so no path is recorded for a picture that
        // was not taken.
        if (await Capture(capture, path))
            oppWiseScreenshotPath[slot] = path;
    }

    private async Task LoadDrawingResultsOverResultCamera()
    {
        LoadDrawingResults();
        // LoadDrawingResults is not awaited, so this second is the time the board gets before it
        // is photographed.
        await WaitForSecondAsync(BoardTime);
        await TakeCompiledScreenshot();
    }

    private async Task TakeCompiledScreenshot()
    {
        compiledScreenshotPath = NewPicturePath();
        if (!await Capture(ssHandler!, compiledScreenshotPath))
            return;
        await WaitForSecondAsync(ResultDelay);
        WriteDataIntoResultSpriteRenderer();
    }

    private void WriteDataIntoResultSpriteRenderer()
    {
        try
        {
            // The full-size picture is disposed on leaving the block; the resized copy lives on in
            // `framed`. A null from the decoder becomes an IOException, so that it reaches the
            // same catch as a failed read.
            using var whole =
                ImageCodec.Decode(File.ReadAllBytes(compiledScreenshotPath))
                ?? throw new IOException("It is no picture.");
            // Has to be read before the sprite is replaced, as the old sprite sets the size. The
            // casts below drop fractions: 300.8 pixels become 300.
            var size = targetImage.Sprite!.PixelSize;
            targetImage.Sprite = Sprite.FromImage(
                "compiled picture",
                framed = ImageCodec.Resize(whole, (int)size.X, (int)size.Y)
            );
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"LOG :: Exception caught while writing the compiled screenshot to image {failure}");
        }
    }
}
