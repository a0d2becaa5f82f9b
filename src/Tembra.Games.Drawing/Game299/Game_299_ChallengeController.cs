namespace Tembra.Games.Drawing.Game299;

/// <summary>
/// The green button is spoken of once the child rests from her drawing, and presses itself if she never does.
/// </summary>
public sealed class Game_299_ChallengeController : DrawingChallengeController
{
    /// <summary>In seconds. Who rests for less is still drawing.</summary>
    private const double ButtonDelay = 5;

    /// <summary>In seconds since the first line.</summary>
    private const double AutoConfirmDelay = 45;

    private double drawnAt;
    private bool isToldOfButton;

    /// <summary>For each opportunity, the section that tells of the green button.</summary>
    public required double[] buttonPromptTime;

    public override PlayRules PlayRules => PlayRules.Plain;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            WidensInput = false,
            ButtonWakes = ButtonWakes.OnceShown,
            Reward = DrawingReward.None,
            ReturnsToPencil = true,
        };

    public override void CheckForGreenButton() => FadeGreenButton(greenbutton.Interactable ? 1 : DimAlpha, FadeTime);

    protected override void OnEnable()
    {
        base.OnEnable();
        ScreenCameraController.OnCanvasTouched += BeginDrawing;
        InputController.onDisableDrawing += GoOutOverEmptyPage;
        PaintToggleHandler.OnToggleSelected += RemindAgain;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ScreenCameraController.OnCanvasTouched -= BeginDrawing;
        InputController.onDisableDrawing -= GoOutOverEmptyPage;
        PaintToggleHandler.OnToggleSelected -= RemindAgain;
    }

    protected override void OnUpdate()
    {
        if (!IsDrawn)
            base.OnUpdate();
        else if (!IsWaiting || IdleTime < ButtonDelay)
            return;
        else if (!isToldOfButton)
            TellOfButton();
        else if (Clock.Time - drawnAt > AutoConfirmDelay && !IsAtWork)
            CheckForCorrectAnswer(0);
        else
            RemindIfIdle();
    }

    protected override void Reprompt()
    {
        if (greenbutton.Interactable)
            JumpToSpecificTime(buttonPromptTime[Index]);
        else
            base.Reprompt();
    }

    protected override void DrawingStarted()
    {
        promptOnce = false;
        base.DrawingStarted();
    }

    /// <summary>A child who has chosen a tool or a colour has got on, and may need another reminder.</summary>
    private void RemindAgain(PaintToggleHandler.ToggleType type, Color color, float size) => promptOnce = false;

    private void BeginDrawing() => (drawnAt, isToldOfButton) = (Clock.Time, false);

    private void TellOfButton()
    {
        isToldOfButton = true;
        PlayHint(buttonPromptTime[Index]);
        AcceptOptionInput();
        OfferGreenButton(FadeTime);
    }

    private void GoOutOverEmptyPage()
    {
        if (World.Find<PaintManager>()?.HasRubbedOut(screenCameraController) != true)
            return;
        screenCameraController.isDrawnOnCanvas = _isDrawingStarted = greenbutton.Interactable = false;
        FadeGreenButton(DimAlpha, FadeTime);
    }
}

/// <summary>Opens the canvas with each opportunity.</summary>
public sealed class Game_299_DrawingGameManager : OpportunityDrawingManager
{
    protected override bool HidesDrawingAtEnd => true;
    protected override bool ReleasesIdleExit => true;

    public override void UpdateChallenge()
    {
        var finished = currentChallengeId;
        base.UpdateChallenge();
        screenCameraController.shouldDetectPaintCanvasInput = currentChallengeId > finished;
    }
}

public sealed class Game_299_ScreenshotHandler : StageScreenshotHandler;
