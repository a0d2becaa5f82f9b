/*
 * Runs both drawings from the first word to the return to the main screen. The left side goes
 * through setup, prompt, button and countdown; handing in calls SwitchToSegmentTwo, which captures
 * the picture and speaks the closing clip before the right side starts. The right side ends in
 * CloseDrawing. gameOpportunity tells which prompt and which way of handing in apply, while the
 * inherited screenCameraControllerInstance and pulsatingBtn point at the current canvas and button
 * and must be changed over together.
 */
namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// Speaks and keeps the time for two drawings in a row, each with its prompt, its hand and its green button.
/// </summary>
public sealed class Game_509_DrawingAudioManager : DrawingAudioManager
{
    private const int ShortestWarning = 70;

    public required AudioClip setupClip;
    public required AudioClip buttonPrompt;
    public required AudioClip oppr1AudioClip;
    public required AudioClip oppr2AudioClip;
    public required AudioClip oppr1EndClip;
    public required AudioClip oppr2EndClip;
    public required DemonstrationHand soviLeftHandParent;
    public required DemonstrationHand soviRightHandParent;
    public required Game_509_PulsatingBtn leftPulsatingButton;
    public required Game_509_PulsatingBtn rightPulsatingButton;
    public required Poof leftGreenButtonPoof;
    public Sprite DisabledGreenButtonSprite = Controls.GreenButtonOff;
    public AudioClip PoofAudioClip = Sounds.Poof;

    public enum CurrentOpportunity
    {
        opprtunity1,
        opprtunity2,
    }

    /// <summary>
    /// Starts as opprtunity1, the enum's default, and is moved on once, in SwitchToSegmentTwo.
    /// </summary>
    public CurrentOpportunity gameOpportunity { get; private set; }

    private static Game_509_Override_DrawingGameManager drawingGameManager =>
        World.Find<Game_509_Override_DrawingGameManager>()!;

    private bool IsOnTheLeft => gameOpportunity == CurrentOpportunity.opprtunity1;

    public override AudioClip GetGamePromptClip() => IsOnTheLeft ? oppr1AudioClip : oppr2AudioClip;

    public void PlaySFXWithoutWait(AudioClip clip) => sfxAudioSource?.PlayOneShot(clip);

    public void PlayPoofAudio() => PlaySfxAudio(PoofAudioClip);

    /// <summary>An interruption drops what is still to be said, but never the green button or the time limit.</summary>
    public void PlaySetupAndOpportunity1() =>
        StartRoutine(async () =>
        {
            OfferPrompt(true);
            // If the setup is cut short, && skips the prompt and its hand too. The button and the
            // countdown below come in either case; only the spoken button prompt depends on
            // goesOn.
            var goesOn = await Narrate(setupClip) && await PromptAndGuide(soviLeftHandParent);
            leftGreenButtonPoof.Play();
            leftPulsatingButton.Appear();
            if (goesOn)
                await Narrate(buttonPrompt);
            StartCountDownTimer();
        });

    /// <summary>
    /// Routines and sound are stopped first, or the setup could go on talking and start its
    /// countdown during the change. The buttons are locked before the left picture is captured, and
    /// the closing clip then runs as a new routine.
    /// </summary>
    public void SwitchToSegmentTwo()
    {
        StopAllRoutines();
        StopAllAudio();
        LockButtons();
        gameOpportunity = CurrentOpportunity.opprtunity2;
        drawingGameManager.CaptureLeftCanvasScreenshot();
        StartRoutine(PlayOpportunity1EndClip);
    }

    /// <summary>
    /// Seconds from 70 upwards count as a warning; 69 does not.
    /// </summary>
    protected override bool IsWarning(int seconds) => seconds >= ShortestWarning;

    /// <summary>
    /// Acts on whichever button is current, so it relies on StartSegmentTwo having switched
    /// pulsatingBtn to the right side.
    /// </summary>
    protected override void OnTimeUp()
    {
        base.OnTimeUp();
        pulsatingBtn!.DisableGreenButton();
        pulsatingBtn.button.Picture.Sprite = DisabledGreenButtonSprite;
    }

    protected override void HandIn()
    {
        if (IsOnTheLeft)
            SwitchToSegmentTwo();
        else
            GameEndHandler();
    }

    /// <summary>
    /// Sends both hands away, which does nothing visible for a hand already hidden. With nothing
    /// drawn on the right canvas the end is announced at once, without a capture or the closing
    /// clip.
    /// </summary>
    protected override void CloseDrawing()
    {
        soviLeftHandParent.Leave();
        soviRightHandParent.Leave();
        if (!drawingGameManager.rightScreenCameraController.isDrawnOnCanvas)
        {
            AnnounceEnd();
            return;
        }
        drawingGameManager.CaptureRightCanvasScreenshot();
        StartRoutine(PlayOpportunity2EndClip);
    }

    /// <summary>
    /// Points the inherited fields at the left side before anything is played, and holds the prompt
    /// back until the setup routine offers it.
    /// </summary>
    protected override void OnCreate()
    {
        (screenCameraControllerInstance, pulsatingBtn) = (leftPulsatingButton.canvas, leftPulsatingButton.Button);
        OfferPrompt(false);
    }

    /// <summary>
    /// The hand is started but not awaited, so it moves while the prompt is spoken. The result is
    /// that of the narration alone.
    /// </summary>
    private Task<bool> PromptAndGuide(DemonstrationHand hand)
    {
        hand.PoofInAndGuide();
        return Narrate(GetGamePromptClip());
    }

    /// <summary>
    /// The hand may still be guiding if the child hands in early, so it is sent away before the
    /// clip. The left button is disabled while it is still the current one, and only then does the
    /// right side take over.
    /// </summary>
    private async Task PlayOpportunity1EndClip()
    {
        soviLeftHandParent.Leave();
        await Narrate(oppr1EndClip);
        leftPulsatingButton.DisableGreenButton();
        StartSegmentTwo();
    }

    private void StartSegmentTwo()
    {
        drawingGameManager.UpdateTheParamsForRightSide();
        (screenCameraControllerInstance, pulsatingBtn) = (rightPulsatingButton.canvas, rightPulsatingButton.Button);
        StartRoutine(PlayOpportunity2Clip);
    }

    /// <summary>
    /// Unlike the first drawing, the button is there before the prompt, and the result of the
    /// prompt is ignored, so the countdown starts even after an interruption. The repeat count goes
    /// back to 0 so that the left side's reminders don't count here.
    /// </summary>
    private async Task PlayOpportunity2Clip()
    {
        rightPulsatingButton.Appear();
        await PromptAndGuide(soviRightHandParent);
        StartCountDownTimer();
        promptRepeat = 0;
        OfferPrompt(true);
    }

    /// <summary>
    /// A button that was clicked is left as it is; one that was not is disabled here, before the
    /// view moves back.
    /// </summary>
    private async Task PlayOpportunity2EndClip()
    {
        await Narrate(oppr2EndClip);
        if (!rightPulsatingButton.isClicked)
            rightPulsatingButton.DisableGreenButton();
        drawingGameManager.MoveBacktoMainScreen();
    }
}
