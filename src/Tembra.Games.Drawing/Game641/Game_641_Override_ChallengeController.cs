/*
 * Runs the oval-of-sand game: it picks which section of the timeline to play, shows the guide
 * while the hint plays, and smooths the sand after each round. The scene's timeline calls most of
 * the public methods, and the trigger component on the hint object reports presses and releases.
 * The hint can be used only when the prompt has finished and its collider is on; a press or a
 * confirmed drawing turns that collider off. Timers and routines are kept in fields so that a new
 * run can stop the one before.
 */
namespace Tembra.Games.Drawing.Game641;

/// <summary>The sections of one opportunity, by their times.</summary>
public sealed record Game_641_Opportunity(
    double hasNotMadeMarkNorTakenHintPromptTime,
    double repeatInstructionPromptTime,
    double hasMadeMarkGreenButtonPromptTime,
    double hintButtonClickedPromptTime
);

/// <summary>
/// Read by the controller's index, so the list needs one entry for each round, in the order of the
/// rounds.
/// </summary>
public sealed record Game_641_OpportunityTimestamps(IReadOnlyList<Game_641_Opportunity> opportunities);

/// <summary>Drawing in an oval of sand whose rim pulses. A button shows what to draw.</summary>
public sealed class Game_641_Override_ChallengeController : DrawingChallengeController
{
    private const double ShortWait = 0.25;

    public required Game_641_OpportunityTimestamps GameOpportunityTimestamps;

    /// <summary>The guide of each opportunity.</summary>
    public required SpriteRenderer[] opportunitySprites;

    public required SceneObject hintGameObject;
    public required SceneObject hintGameObjectHighlight;

    /// <summary>The oval's rim.</summary>
    public required SpriteRenderer ovalDrawingCanvs;

    /// <summary>Smooth sand over the drawing.</summary>
    public required SpriteRenderer drawingFaderGo;

    /// <summary>
    /// Made at the first pulse and then kept, because it remembers whether the rim is pulsing.
    /// </summary>
    private PulsingRim? rim;
    private Routine? _clearOpportunitySpriteAndResetGreenButtonCoroutine;
    private Routine? _fadeDrawingCoroutine;
    private Routine? _disableObjectCoroutine;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            LineScale = 0.7f,
            ButtonWakes = ButtonWakes.AfterFirstQuestion,
            ButtonWakeTime = SlowFadeTime,
            SpentAlpha = FaintAlpha,
            Reward = DrawingReward.OnCanvas,
            ReturnsToPencil = true,
        };

    private Game_641_Opportunity Opportunity => GameOpportunityTimestamps.opportunities[Index];
    /// <summary>
    /// The hint object must carry a collider, as this is required at each use.
    /// </summary>
    private Collider HintCollider => hintGameObject.Require<Collider>();

    /// <summary>
    /// A child who has not begun is asked to draw, and one who has is told of the green button.
    /// </summary>
    protected override double PromptTime =>
        _isDrawingStarted
            ? Opportunity.hasMadeMarkGreenButtonPromptTime
            : Opportunity.hasNotMadeMarkNorTakenHintPromptTime;

    public override void PlayHostCharacterPrompt() => JumpToSpecificTime(Opportunity.repeatInstructionPromptTime);

    /// <summary>
    /// Also opens the hint, which refuses presses while this flag is unset.
    /// </summary>
    public void SetIsPromptFinished()
    {
        isPromptFinished = true;
        CheckForGreenButton();
    }

    /// <summary>
    /// Turns the collider off at once, so one press plays the hint once. The glow stays on until
    /// the release, and the guide of the current round fades in meanwhile.
    /// </summary>
    public void OnClickOnHintSprite()
    {
        if (!isPromptFinished)
            return;
        (HintCollider.Enabled, hintGameObjectHighlight.Active) = (false, true);
        PlayHint(Opportunity.hintButtonClickedPromptTime);
        Fade(opportunitySprites[Index], 1, 0.45);
    }

    /// <summary>
    /// Leaves the glow on for another 0.25 seconds, so that even a short tap can be seen. Stopping
    /// the earlier timer keeps no more than one pending. After a refused press this merely turns
    /// off a glow that is already off.
    /// </summary>
    public void OnReleaseHintSprite()
    {
        _disableObjectCoroutine?.Stop();
        _disableObjectCoroutine = After(ShortWait, () => hintGameObjectHighlight.Active = false);
    }

    public void EnableTheHintPromptSpriteButton() => HintCollider.Enabled = true;

    /// <summary>
    /// The collider comes on only when the fade has ended, so a half-faded hint is not opened by
    /// this call.
    /// </summary>
    public void ResetHintPromptSpriteAndItsFunctionality() =>
        hintGameObject.Picture().FadeTo(1, 0.4).Then(EnableTheHintPromptSpriteButton);

    /// <summary>
    /// Full strength is for a button that can already be pressed; otherwise it comes in dimmed.
    /// </summary>
    public void FadeInGreenButtonAtOpportunityStart() =>
        FadeGreenButton(greenbutton.Interactable ? 1 : DimAlpha, SlowFadeTime);

    /// <summary>Smooths the drawing away, and puts the guide, the hint and the green button back.</summary>
    public void CleanUpPostSegmentEnd()
    {
        // With a ChallengeId above 1 the button fades out fully in 0.5 seconds and the hint goes
        // to full strength. Otherwise both are only dimmed, in 0.25 and 0.2 seconds.
        FadeGreenButton(ChallengeId > 1 ? 0 : DimAlpha, ChallengeId > 1 ? 0.5 : ShortWait);
        Fade(hintGameObject, ChallengeId > 1 ? 1 : DimAlpha, 0.2);
        _clearOpportunitySpriteAndResetGreenButtonCoroutine?.Stop();
        _clearOpportunitySpriteAndResetGreenButtonCoroutine = StartRoutine(
            ClearOpportunitySpriteAndResetTheGreenButtonSprite
        );
        // An older run must not go on beside the new one, or it could drop the cover while the new
        // one is still raising it.
        _fadeDrawingCoroutine?.Stop();
        _fadeDrawingCoroutine = StartRoutine(FadeOutDrawing);
    }

    public void FadeOutOpportunitySprites() => Array.ForEach(opportunitySprites, guide => Fade(guide, 0, 0.55));

    /// <summary>Starts the rim's pulse, or ends it.</summary>
    public void OvalCanvasPulse() => (rim ??= new PulsingRim(this, ovalDrawingCanvs)).Toggle();

    protected override void OnConfirmed() => HintCollider.Enabled = false;

    /// <summary>
    /// Waits 0.25 seconds, starts the fade of all guides, and resets the button's sprite after a
    /// further FadeTime.
    /// </summary>
    private async Task ClearOpportunitySpriteAndResetTheGreenButtonSprite()
    {
        await Delay(ShortWait);
        FadeOutOpportunitySprites();
        await Delay(FadeTime);
        ResetGreenButtonSprite();
    }

    /// <summary>
    /// The drawing is wiped while the sand covers it, so the child sees it smoothed over and not
    /// vanishing. The cover goes only 0.1 seconds after the wipe, when there is nothing left to
    /// reveal. Delays and fade add up to about 1.7 seconds.
    /// </summary>
    private async Task FadeOutDrawing()
    {
        await drawingFaderGo.FadeTo(1, 0.75).After(0.6);
        await Delay(ShortWait);
        ClearDirtOnGreenButtonClick();
        await Delay(0.1);
        drawingFaderGo.Alpha = 0;
    }
}

/// <summary>Tells of the hint button going down and coming up. Enter does both.</summary>
public sealed class Game_641_HintButtonTrigger : Component, IKeyboardTarget
{
    public Action? onPressDown;
    public Action? onPressUp;

    /// <summary>
    /// A key gives one event, so press and release follow each other directly, and the glow lasts
    /// just for the release's short wait.
    /// </summary>
    public void Tap()
    {
        OnPress();
        OnRelease();
    }

    protected override void OnPress() => onPressDown?.Invoke();

    protected override void OnRelease() => onPressUp?.Invoke();

    /// <summary>
    /// A press that is broken off counts as released; without this the glow would stay on.
    /// </summary>
    protected override void OnCancel() => OnRelease();
}

public sealed class Game_641_Override_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_641_Override_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_641_Override_PaintManger() : LineOnlyPaintManager(0.35f);
