namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// A game of several drawings. Each opportunity is a task, a drawing and a press of the green button; no drawing is
/// wrong. An idle child is reminded for as long as it takes.
/// </summary>
public abstract class DrawingChallengeController : ChallengeController
{
    /// <summary>A button or helper that is there but cannot be used yet.</summary>
    public const float DimAlpha = 0.4f;

    public const float FaintAlpha = 0.25f;

    public const double FadeTime = 0.35;
    public const double SlowFadeTime = 0.65;

    private const double ReactionDelay = 0.25;
    private const double SkipReactionDelay = 0.1;
    private const double QuickFadeTime = 0.1;
    private const double PressFadeTime = 0.5;
    private const float HiddenBelow = 0.09f;

    /// <summary>How white the stage turns behind the gallery. Scenery, host and child can still be seen.</summary>
    private const float VeilAlpha = 0.55f;

    private static readonly Vector2 WideInput = new(4000, 2000);
    private static readonly PlayRules RemindsForever = PlayRules.Plain with { TimesOut = false };

    // Given by the easel's staging.
    public StageButton greenbutton = null!;
    public SpriteRenderer whiteOverlayToShowImage = null!;
    public ResultView resultCamera = null!;

    public Sprite buttonOriginalSprite = Controls.GreenButton;
    public Sprite? buttonClickedSprite;

    /// <summary>Shells that close the game, if it has any.</summary>
    public SpriteRenderer? seaShells;

    /// <summary>The host's mouth beside the canvas; the scene's only one, unless given.</summary>
    public SpriteResolver? mouth_HostUI;

    /// <summary>The host's mouth in the intro and the ending; the scene's only one, unless given.</summary>
    public SpriteResolver? mouth_Host;

    /// <summary>The child has begun a line in this opportunity.</summary>
    protected bool _isDrawingStarted;

    /// <summary>This opportunity's task has been spoken.</summary>
    protected bool isPromptFinished;

    private bool isRemindingOfButton;

    /// <summary>Where a line counts, if that is not everywhere.</summary>
    private DrawingArea? area;

    public override PlayRules PlayRules => RemindsForever;

    public virtual DrawingRules DrawingRules => DrawingRules.Plain;

    public OpportunityDrawingManager drawingGameManager => (OpportunityDrawingManager)uniGameControllerInstance;
    public ScreenCameraController screenCameraController => drawingGameManager.screenCameraController;
    public CanvasController canvasController => screenCameraController.Canvas;

    protected int Index => ChallengeId - 1;

    protected bool IsDrawn => screenCameraController.isDrawnOnCanvas;

    /// <summary>Seconds in which the green button comes into view.</summary>
    protected virtual double ButtonComesIn => FadeTime;

    private bool LineWakesButton =>
        DrawingRules.ButtonWakes switch
        {
            ButtonWakes.AfterQuestion => isPromptFinished,
            ButtonWakes.AfterFirstQuestion => isPromptFinished || ChallengeId > 1,
            ButtonWakes.OnceShown => IsGreenButtonShown,
            _ => false,
        };

    private bool IsGreenButtonShown => greenbutton.Picture.Alpha >= HiddenBelow;

    public void EnableBrushInputOnCanvas() => screenCameraController.shouldDetectPaintCanvasInput = true;

    public override void QuestionFinished()
    {
        CheckForGreenButton();
        isPromptFinished = true;

        // After a reminder the task is not opened afresh, but the timeline must still stop.
        if (promptOnce)
            PromptFinished();
        else
            base.QuestionFinished();
    }

    protected override void OnPromptFinished()
    {
        isRemindingOfButton = false;
        base.OnPromptFinished();
    }

    /// <summary>Ends a reminder, for a child who has drawn.</summary>
    public void isAlreadyDone()
    {
        if (_isDrawingStarted)
            QuestionFinished();
    }

    /// <summary>Ends a reminder, for a child who has not.</summary>
    public void CheckIfDrawnOnCanvas()
    {
        if (!_isDrawingStarted)
            PromptFinished();
    }

    /// <param name="isCalledFromInactivity">It only draws an idle child's eye to the button.</param>
    public virtual void PulsatingButtonClick(bool isCalledFromInactivity)
    {
        if (!isCalledFromInactivity)
            OnPulsatingButtonClick();
        else if (_isDrawingStarted)
            FadeGreenButton(1, FadeTime);
    }

    /// <summary>The child has gone on drawing while being told of the button.</summary>
    public void OnPulsatingButtonInterrupted()
    {
        Log.Info("Stopping Pulsating button and effect");
        PromptFinished();
    }

    /// <summary>Confirms the drawing. Without one nothing is recorded, and the opportunity stays open.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (challengeCompleted)
            return;
        isPromptFinished = _isDrawingStarted = isRemindingOfButton = greenbutton.Interactable = false;
        SetVariablesBeforeAnswerCheck();
        timeLineControllerInstance.Pause();
        if (IsDrawn)
            CountDrawing();
        OnConfirmed();
        FadeOutButtonPostClick();
        After(ReactionDelay, JumpToReactionTime);
    }

    public override void CorrectAnswerFinished()
    {
        if (challengeCompleted && !HasAllCorrectAnswers)
        {
            SkipAnimFinished();
            return;
        }
        if (!challengeCompleted)
            isPromptFinished = screenCameraController.shouldDetectPaintCanvasInput = true;
        base.CorrectAnswerFinished();
    }

    /// <summary>Confirms what has been drawn, or else goes on without a drawing.</summary>
    protected override void TimeOut()
    {
        Score(GiveUpRule.TimedOut);
        ShowSideAvatar();
        if (IsDrawn)
            CheckForCorrectAnswer(0);
        else
        {
            SetVariablesForSkipTime();
            CallOptionVisibilityDelegate();
            After(SkipReactionDelay, JumpToReactionTime);
        }
        screenCameraController.shouldDetectPaintCanvasInput = screenCameraController.isDrawnOnCanvas = false;
        greenbutton.Interactable = _isDrawingStarted = false;
    }

    public void JumpToReactionTime() => JumpToSpecificTime(Options[0].interactionOptionData.interactionTimeOnTimeline);

    /// <summary>Pales the scene, shows the gallery's lines before it, and brings the scene back.</summary>
    public void ShowDrawingImages() =>
        Run(async () =>
        {
            var times = DrawingRules.ResultTimes;
            Fade(whiteOverlayToShowImage, VeilAlpha, times.FadeIn);
            resultCamera.HangUp();
            await WaitForSecondAsync(times.Shown);
            await whiteOverlayToShowImage.FadeTo(0, times.FadeOut);
            resultCamera.Show(inFront: false);
        });

    /// <summary>Shows the gallery on white at once, for a picture of it.</summary>
    public void ShowGalleryAlone()
    {
        var sheet = whiteOverlayToShowImage;
        (sheet.Alpha, sheet.SortingLayer, sheet.Order) = (1, SortingLayer.Foreground, ResultView.SheetOrder);
        resultCamera.Show(inFront: true);
    }

    /// <param name="id">1 for the host beside the canvas, who makes no gestures.</param>
    public void ChangeMouthSprite(int id)
    {
        var characterAnimator = Owner.Require<CharacterAnimator>();
        characterAnimator.ChangeMouthSprite(id == 1 ? mouth_HostUI : mouth_Host);
        characterAnimator.IsHandGestureRequired = id != 1;
    }

    public void ClearDirtOnGreenButtonClick() =>
        canvasController.CanvasCameraController.ClearRenderTexture(static () => Log.Info("Canvas Cleared"));

    /// <summary>Shows the green button: working if the child has drawn, and dim if not.</summary>
    public virtual void CheckForGreenButton()
    {
        if (_isDrawingStarted)
            OfferGreenButton(QuickFadeTime);
        else
            FadeGreenButton(DrawingRules.WaitingAlpha, FadeTime);
    }

    /// <summary>
    /// Brings the green button into view, as it is first spoken of. It is lit, and works, if the child has drawn.
    /// </summary>
    public void ActivateButton()
    {
        greenbutton.Interactable |= _isDrawingStarted;
        FadeGreenButton(greenbutton.Interactable ? 1 : DimAlpha, ButtonComesIn);
    }

    public void FadeGreenButton(float alpha, double seconds) =>
        greenbutton.Picture.FadeTo(alpha, seconds).Ease(Ease.Linear);

    public void FadeOutButtonPostClick() => FadeGreenButton(DrawingRules.SpentAlpha, PressFadeTime);

    /// <summary>The shells that close the game take the green button's turn.</summary>
    public void ShowSeaShells()
    {
        Fade(seaShells, 1, 0.2);
        FadeGreenButton(0, 0.5);
    }

    public void SetSelectedColor() => greenbutton.Picture.Sprite = buttonClickedSprite ?? buttonOriginalSprite;

    public void ResetGreenButtonSprite() => greenbutton.Picture.Sprite = buttonOriginalSprite;

    protected void OfferGreenButton(double seconds)
    {
        greenbutton.Interactable = true;
        FadeGreenButton(1, seconds);
    }

    protected override void AnswerHostTap() => PlayHostCharacterPrompt();

    protected void OnPulsatingButtonClick()
    {
        screenCameraController.shouldDetectPaintCanvasInput = false;
        CheckForCorrectAnswer(0);
    }

    /// <summary>The green button has been pressed, and the drawing, if there was one, counted.</summary>
    protected virtual void OnConfirmed() { }

    /// <summary>The child has begun a line.</summary>
    protected virtual void DrawingStarted()
    {
        Log.Info("Drawing Started");
        if (isRemindingOfButton)
            OnPulsatingButtonInterrupted();
        _isDrawingStarted = true;
        EnableGreenButton();
    }

    /// <summary>The line goes on. One that comes into the area from outside begins there.</summary>
    protected virtual void DrawingContinue()
    {
        if (area?.Holds(screenCameraController) == true && !_isDrawingStarted)
            DrawingStarted();
    }

    private void EnableGreenButton()
    {
        if (!challengeCompleted && LineWakesButton)
            OfferGreenButton(DrawingRules.ButtonWakeTime);
    }

    /// <summary>Plays the reminder for an idle child.</summary>
    protected virtual void Reprompt()
    {
        PlayMessagePrompt();
        PulsatingButtonClick(isCalledFromInactivity: true);
    }

    /// <summary>Whoever draws has not touched things to no purpose, and is reminded only once she rests.</summary>
    protected override void AskAgain()
    {
        if (!IsDrawn)
            base.AskAgain();
    }

    protected sealed override void PromptIdleChild()
    {
        SetVariablesForPromptTime();
        CallOptionVisibilityDelegate();
        isRemindingOfButton = _isDrawingStarted;
        Reprompt();
    }

    /// <summary>Leaves for a hint's section, which ends like a prompt.</summary>
    protected void PlayHint(double time)
    {
        isRemindingOfButton = false;
        JumpToSpecificTime(time);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        InputController.onEnableDrawing += BeginLine;
        InputController.onUpdateDrawing += DrawingContinue;
        GameInactivityController.userTimeoutDelegate += FallSilent;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        InputController.onEnableDrawing -= BeginLine;
        InputController.onUpdateDrawing -= DrawingContinue;
        GameInactivityController.userTimeoutDelegate -= FallSilent;
    }

    protected override void OnStart()
    {
        if (DrawingRules.CountsOnlyInArea)
        {
            area = new DrawingArea(Owner.Require<DrawingSound>());
            area.Measure(canvasController);
        }
        base.OnStart();
        if (DrawingRules.WidensInput)
            canvasController.inputBounds = Bounds.Around(Vector2.Zero, WideInput);
    }

    private void BeginLine()
    {
        if (area?.Holds(screenCameraController) ?? true)
            DrawingStarted();
    }

    /// <summary>The child has gone, and no reminder may speak over the clip that closes the game.</summary>
    private void FallSilent()
    {
        SetVariablesForSkipTime();
        timeLineControllerInstance.Pause();
    }

    private void CountDrawing()
    {
        drawingGameManager.OppEnd();
        QuestionAnswerResult(ChallengeId, "1", "1");
        correctAnsGivenForCurrentChallenge++;
        challengeCompleted = HasAllCorrectAnswers;
        CountSuccess();
        if (DrawingRules.Reward != DrawingReward.None)
            PlayRewardAt(
                DrawingRules.Reward == DrawingReward.OnCanvas ? screenCameraController.Owner.Position : Vector2.Zero
            );
    }
}
