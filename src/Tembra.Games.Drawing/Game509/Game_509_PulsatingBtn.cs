namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// The green button of one canvas. It grows into view, gets a golden ring when handed in, and leaves in a puff.
/// </summary>
public sealed class Game_509_PulsatingBtn : DrawingDoneButton
{
    private const double PuffTime = 0.1;
    private const float LeaveTime = 0.35f;

    public required ScreenCameraController canvas;

    protected override ScreenCameraController Canvas => canvas;

    /// <summary>On its parent, which is hidden until the button is due.</summary>
    public required Game_509_FadeInManager fade;

    public Sprite yellowHighlightedSprite = StudioProps.GreenButtonPressed;
    public Poof poofObj = new(StudioProps.GreenPlace);

    private bool isGone;

    public bool isClicked { get; private set; }

    protected override bool IsLit => base.IsLit || isClicked;

    public void Appear() => fade.Owner.Active = true;

    public override void DisableGreenButton()
    {
        if (isGone)
            return;
        isGone = true;
        Button.Pulsating(false);
        base.DisableGreenButton();
        poofObj.Play();
        World.Find<Game_509_DrawingAudioManager>()!.PlayPoofAudio();
        fade.FadeImage(LeaveTime, fadeValue: 0, PuffTime);
    }

    protected override void OnCreate() => Button.poofObj = null;

    protected override void OnEnable()
    {
        base.OnEnable();
        PulsatingBtn.OnPBtnEndGame += MarkClicked;

        // The child may have begun to draw before the button came.
        if (canvas.isDrawnOnCanvas)
            Button.EnableInteraction();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PulsatingBtn.OnPBtnEndGame -= MarkClicked;
    }

    private void MarkClicked() => (isClicked, Button.button.Picture.Sprite) = (true, yellowHighlightedSprite);
}

/// <summary>Grows its object into view when that is shown, and shrinks it away when asked.</summary>
public sealed class Game_509_FadeInManager : Component
{
    /// <summary>A thing of no size at all could not be asked whether it was touched.</summary>
    private const float SmallestScale = 0.01f;

    public float waitTime;
    public float fadeInTime = 0.4f;

    /// <summary>Null for a thing that appears in silence.</summary>
    public AudioClip? sparkleAudioClip;

    /// <param name="fadeValue">Both the opacity and the scale to reach. At 0 the object is hidden.</param>
    public void FadeImage(float duration, float fadeValue, double waitBeforeStartingFadeEffect) =>
        StartRoutine(async () =>
        {
            await Delay(waitBeforeStartingFadeEffect);
            if (sparkleAudioClip is not null)
                World.Find<Game_509_DrawingAudioManager>()!.PlaySFXWithoutWait(sparkleAudioClip);
            _ = Owner.ScaleTo(Math.Max(fadeValue, SmallestScale), duration);
            await Owner.FadeTo(fadeValue, duration).Ease(Ease.Linear);
            Owner.Active = fadeValue > 0;
        });

    protected override void OnEnable()
    {
        (Owner.Opacity, Owner.Scale) = (0, new Vector2(SmallestScale));
        FadeImage(fadeInTime, fadeValue: 1, waitTime);
    }
}

/// <summary>
/// Sweeps its object across the stage when that is shown, and swaps the canvases for the main scene behind it.
/// </summary>
public sealed class Game_509_TransitionBackManager : Component
{
    public static void ToggleDrawingActivation()
    {
        var drawingGamectrl = World.Find<DrawingGameManager>()!;
        drawingGamectrl.drawingGameObject?.Active = false;
        drawingGamectrl.introAnimObject?.Active = true;
    }

    protected override void OnStart()
    {
        Owner.MoveTo(-Owner.Position, SingleDrawingStaging.SweepTime);
        After(SingleDrawingStaging.SweepTime / 2, ToggleDrawingActivation);
    }
}
