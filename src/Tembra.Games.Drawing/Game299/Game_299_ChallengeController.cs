namespace Tembra.Games.Drawing.Game299;

/// <summary>
/// The green button comes a while after the first line, and presses itself for a child who never does.
/// </summary>
public sealed class Game_299_ChallengeController : DrawingChallengeController
{
    private const double ButtonDelay = 5;
    private const double AutoConfirmDelay = 40;

    /// <summary>For each opportunity, the section that tells of the green button.</summary>
    public required double[] buttonPromptTime;

    public override PlayRules PlayRules => PlayRules.Plain;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            WidensInput = false,
            ButtonWakes = ButtonWakes.Never,
            Reward = DrawingReward.None,
            ReturnsToPencil = true,
        };

    public override void CheckForGreenButton() => FadeGreenButton(greenbutton.Interactable ? 1 : DimAlpha, FadeTime);

    protected override void OnEnable()
    {
        base.OnEnable();
        ScreenCameraController.OnCanvasTouched += AwaitButton;
        PaintToggleHandler.OnToggleSelected += RemindAgain;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ScreenCameraController.OnCanvasTouched -= AwaitButton;
        PaintToggleHandler.OnToggleSelected -= RemindAgain;
    }

    protected override void OnUpdate()
    {
        if (!IsDrawn)
            base.OnUpdate();
        else if (greenbutton.Interactable)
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

    private void AwaitButton() =>
        Run(async () =>
        {
            var opportunity = ChallengeId;
            await WaitForSecondAsync(ButtonDelay);
            await Wait.While(() => IsOpen() && !timeLineControllerInstance.isTimelinePaused);
            if (!IsOpen())
                return;
            // Who has drawn during the first task has just been told.
            if (!greenbutton.Interactable)
                PlayHint(buttonPromptTime[Index]);
            AcceptOptionInput();
            OfferGreenButton(FadeTime);

            await WaitForSecondAsync(AutoConfirmDelay);
            await Wait.While(() => IsOpen() && IsAtWork);
            if (IsOpen())
                CheckForCorrectAnswer(0);

            bool IsOpen() => ChallengeId == opportunity && !challengeCompleted;
        });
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
