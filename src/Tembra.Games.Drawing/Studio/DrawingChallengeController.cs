namespace Tembra.Games.Drawing.Studio;

/// <summary>
/// A game of several drawings. Each opportunity is a task, a drawing and a press of the green button; no drawing is
/// wrong. An idle child is reminded for as long as it takes.
/// </summary>
public abstract class DrawingChallengeController : ChallengeController
{
    /// <summary>A button or helper that is there but cannot be used yet.</summary>
    public const float DimAlpha = 0.4f;

    public const float FaintAlpha = 0.25f;

    protected const double FadeTime = 0.35;
    protected const double SlowFadeTime = 0.65;

    private const double ReactionDelay = 0.25;
    private const double SkipReactionDelay = 0.1;
    private const double QuickFadeTime = 0.1;
    private const double PressFadeTime = 0.5;
    private const float HiddenBelow = 0.09f;

    private static readonly Vector2 WideInput = new(4000, 2000);

    // Given by the easel's staging.
    public StageButton greenbutton = null!;
    public SpriteRenderer whiteOverlayToShowImage = null!;
    public ResultView resultCamera = null!;

    public Sprite buttonOriginalSprite = Controls.GreenButton;
    public Sprite? buttonClickedSprite;

    /// <summary>The host's mouth beside the canvas; the scene's only one, unless given.</summary>
    public SpriteResolver? mouth_HostUI;

    /// <summary>The host's mouth in the intro and the ending; the scene's only one, unless given.</summary>
    public SpriteResolver? mouth_Host;

    /// <summary>The child has begun a line in this opportunity.</summary>
    protected bool _isDrawingStarted;

    /// <summary>This opportunity's task has been spoken.</summary>
    protected bool isPromptFinished;

    private bool isRemindingOfButton;

    public OpportunityDrawingManager drawingGameManager => (OpportunityDrawingManager)uniGameControllerInstance;
    public ScreenCameraController screenCameraController => drawingGameManager.screenCameraController;
    public CanvasController canvasController => screenCameraController.Canvas;

    protected int Index => ChallengeId - 1;

    protected bool IsDrawn => screenCameraController.isDrawnOnCanvas;

    protected bool IsGreenButtonShown => greenbutton.Picture.Alpha >= HiddenBelow;

    protected static readonly PlayRules DrawingRules = PlayRules.Plain with { TimesOut = false };

    public override PlayRules PlayRules => DrawingRules;

    /// <summary>A line that runs off the canvas is not cut, and is there again when the hand comes back.</summary>
    protected virtual bool WidensInput => true;

    /// <summary>Whether a line begun now makes the green button work at once. If not, the end of the task does.</summary>
    protected virtual bool LineWakesButton => isPromptFinished;

    protected virtual double ButtonWakeTime => FadeTime;

    /// <summary>The green button's opacity while it waits for a drawing.</summary>
    protected virtual float WaitingAlpha => DimAlpha;

    /// <summary>The green button's opacity after its press.</summary>
    protected virtual float SpentAlpha => DimAlpha;

    /// <summary>Where a drawing's reward plays; null for none.</summary>
    protected virtual Vector2? RewardPlace => Vector2.Zero;

    protected virtual ResultTimes ResultTiming => new(FadeIn: 1, Blank: 1.25, Shown: 2.75, FadeOut: SlowFadeTime);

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
    public virtual void CheckIfDrawnOnCanvas()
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
    public virtual void OnPulsatingButtonInterrupted()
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
        StaticGameValues.StampTouch();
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
    public override void PlaySkipAnimation()
    {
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

    /// <summary>Fades to white, shows the gallery on it, and fades back to the scene.</summary>
    public void ShowDrawingImages() =>
        Run(async () =>
        {
            var times = ResultTiming;
            Fade(whiteOverlayToShowImage, 1, times.FadeIn);
            await WaitForSecondAsync(times.Blank);
            resultCamera.Show(inFront: true);
            await WaitForSecondAsync(times.Shown);
            await whiteOverlayToShowImage.FadeTo(0, times.FadeOut);
            resultCamera.Show(inFront: false);
        });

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
            FadeGreenButton(WaitingAlpha, FadeTime);
    }

    /// <summary>Brings the green button to the eye, as it is first spoken of. It works already if the child has drawn.</summary>
    public virtual void ActivateButton()
    {
        FadeGreenButton(1, FadeTime);
        greenbutton.Interactable |= _isDrawingStarted;
    }

    public void FadeGreenButton(float alpha, double seconds) =>
        greenbutton.Picture.FadeTo(alpha, seconds).Ease(Ease.Linear);

    public void FadeOutButtonPostClick() => FadeGreenButton(SpentAlpha, PressFadeTime);

    public void SetSelectedColor() => greenbutton.Picture.Sprite = buttonClickedSprite ?? buttonOriginalSprite;

    public void ResetGreenButtonSprite() => greenbutton.Picture.Sprite = buttonOriginalSprite;

    protected void OfferGreenButton(double seconds)
    {
        greenbutton.Interactable = true;
        FadeGreenButton(1, seconds);
    }

    protected override void AnswerHostTap() => PlayHostCharacterPrompt();

    protected virtual void OnPulsatingButtonClick()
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

    protected virtual void DrawingContinue() { }

    protected virtual void EnableGreenButton()
    {
        if (!challengeCompleted && LineWakesButton)
            OfferGreenButton(ButtonWakeTime);
    }

    /// <summary>Plays the reminder for an idle child.</summary>
    protected virtual void Reprompt()
    {
        PlayMessagePrompt();
        PulsatingButtonClick(isCalledFromInactivity: true);
    }

    protected sealed override void PromptIdleChild()
    {
        StaticGameValues.StampTouch();
        SetVariablesForPromptTime();
        CallOptionVisibilityDelegate();
        isRemindingOfButton = _isDrawingStarted;
        Reprompt();
    }

    /// <summary>Leaves for a hint's section, which ends like a prompt.</summary>
    protected void PlayHint(double time)
    {
        StaticGameValues.StampTouch();
        canStartWaitForAnswer = isRemindingOfButton = false;
        JumpToSpecificTime(time);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        InputController.onEnableDrawing += DrawingStarted;
        InputController.onUpdateDrawing += DrawingContinue;
        GameInactivityController.userTimeoutDelegate += FallSilent;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        InputController.onEnableDrawing -= DrawingStarted;
        InputController.onUpdateDrawing -= DrawingContinue;
        GameInactivityController.userTimeoutDelegate -= FallSilent;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (WidensInput)
            canvasController.inputBounds = Bounds.Around(Vector2.Zero, WideInput);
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
        if (RewardPlace is { } place)
            PlayRewardAt(place);
    }

    /// <summary>The seconds of the gallery's entrance.</summary>
    /// <param name="Blank">From the start of the fade until the gallery appears.</param>
    protected readonly record struct ResultTimes(double FadeIn, double Blank, double Shown, double FadeOut);
}
