namespace Tembra.Games.Drawing.Painting.Hints;

/// <summary>
/// A drawing game with a helper that fades in beside the canvas, and that shows a guide when it is tapped.
/// </summary>
public abstract class HintObjectController : DrawingChallengeController
{
    private const double GlowTime = 2.5;

    // Given by the staging.
    public SceneObject hintObject = null!;
    public SceneObject hintHighlight = null!;

    /// <summary>Holds the guide of the first opportunity, and one for every later one.</summary>
    public SceneObject hintsParent = null!;

    public double opp1HintJumpTime;
    public double opp2HintJumpTime;
    public double[] greenCheckBtnTime = [];
    public double[] inactivityClipTime = [];

    /// <summary>Where the line is heard: the page itself, although input reaches further.</summary>
    private Bounds drawingAudioBounds;

    private DrawingSound sound = null!;
    private Routine? glowBeeCoroutinelonger;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            LineScale = 0.93f,
            ButtonWakes = ButtonWakes.OnceShown,
            Reward = DrawingReward.OnCanvas,
            ClearsWithFade = true,
            LoadsResultsAtOnce = true,
        };

    /// <summary>The helper comes back at the end of every task, and not only of the first.</summary>
    protected virtual bool ShowsHintAfterEveryQuestion => false;

    protected virtual bool HintGlows => true;

    /// <summary>The helper fades out together with the green button.</summary>
    protected virtual bool HidesHintWithButton => true;

    private Collider HintCollider => hintObject.Require<Collider>();
    private SceneObject HintPicture => hintsParent.InRound(ChallengeId == 1 ? 1 : 2)!;

    protected override void OnChallengeStarting(int challenge)
    {
        isPromptFinished = false;
        EnableBrushInputOnCanvas();
        if (ChallengeId == 2)
            EnableHintObject();
    }

    public override void QuestionFinished()
    {
        if (ChallengeId == 1 || ShowsHintAfterEveryQuestion)
            EnableHintObject();
        base.QuestionFinished();
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        HintCollider.Enabled = true;
    }

    /// <summary>Offers the helper and the green button while the host is still speaking.</summary>
    public void FadeInHintAndGreenBtn()
    {
        if (ChallengeId == 1)
            EnableHintObject();
        CheckForGreenButton();
        isPromptFinished = true;
        AcceptOptionInput();
    }

    public void EnableHintObject() => ShowHintObject(1);

    public void DisableHintObject() => HintCollider.Enabled = false;

    public void DisableHintObjectInEnd() => ShowHintObject(0);

    public void FadeOutGreenButtonAndHint()
    {
        FadeGreenButton(0, FadeTime);
        if (HidesHintWithButton)
            DisableHintObjectInEnd();
    }

    public void PlayHintPrompt() => PlayHint(ChallengeId == 1 ? opp1HintJumpTime : opp2HintJumpTime);

    public void FadeInHints()
    {
        Fade(HintPicture, 1, FadeTime);
        if (HintGlows)
            StartGlowBeeLonger();
    }

    public void FadeOutHints() => Fade(HintPicture, 0, FadeTime);

    public void StartGlowBeeLonger()
    {
        StopGlowBeeLonger();
        glowBeeCoroutinelonger = StartRoutine(GlowBeeLonger);
    }

    public void StopGlowBeeLonger()
    {
        glowBeeCoroutinelonger?.Stop();
        hintHighlight.Active = false;
    }

    public void PlayClips()
    {
        if (_isDrawingStarted)
            PlayGreenBtnClip();
        else
            PlayInactivityClip();
    }

    public void PlayGreenBtnClip() => JumpToSpecificTime(greenCheckBtnTime[Index]);

    public void PlayInactivityClip() => JumpToSpecificTime(inactivityClipTime[Index]);

    protected override void Reprompt() => PlayClips();

    protected override void OnConfirmed()
    {
        StopGlowBeeLonger();
        DisableHintObject();
        FadeOutHints();
    }

    protected override void DrawingStarted()
    {
        base.DrawingStarted();
        sound.playAudio = true;
    }

    protected override void DrawingContinue() => ShouldPlayAudio(screenCameraController.previousPosition);

    protected override void OnStart()
    {
        (drawingAudioBounds, sound) = (canvasController.BackLayerController.LocalBounds, World.Find<DrawingSound>()!);
        base.OnStart();
    }

    private async Task GlowBeeLonger()
    {
        hintHighlight.Active = true;
        await Wait.RealSeconds(GlowTime);
        hintHighlight.Active = false;
    }

    private void ShouldPlayAudio(Vector2 point)
    {
        if (drawingAudioBounds.Contains(point) || !isPromptFinished)
            sound.playAudio = drawingAudioBounds.Contains(point);
    }

    private void ShowHintObject(float opacity)
    {
        HintCollider.Enabled = opacity == 1;
        hintObject.FadeTo(opacity, FadeTime);
    }
}
