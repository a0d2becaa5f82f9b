namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Ties the pulsing green button to the canvas: a drawing wakes it, more drawing calms it, and the end removes it.
/// </summary>
public class DrawingDoneButton : Component
{
    public PulsatingBtn Button => Owner.Require<PulsatingBtn>();

    public virtual void DisableGreenButton() => Button.DisableGreenButton();

    protected virtual ScreenCameraController? Canvas => World.Find<ScreenCameraController>();

    protected virtual bool IsLit => Button.button.Interactable;

    protected override void OnEnable()
    {
        ScreenCameraController.OnCanvasTouched += Button.EnableInteraction;
        InputController.onEnableDrawing += Interrupt;
        InputController.onDisableDrawing += GoOutOverEmptyPage;
        DrawingAudioManager.onDrawingGameEnd += DisableGreenButton;
    }

    protected override void OnDisable()
    {
        ScreenCameraController.OnCanvasTouched -= Button.EnableInteraction;
        InputController.onEnableDrawing -= Interrupt;
        InputController.onDisableDrawing -= GoOutOverEmptyPage;
        DrawingAudioManager.onDrawingGameEnd -= DisableGreenButton;
    }

    protected override void OnLateUpdate() =>
        Button.button.Picture.Alpha = IsLit ? 1 : DrawingChallengeController.DimAlpha;

    /// <summary>What has all been rubbed out is no picture to hand in.</summary>
    private void GoOutOverEmptyPage()
    {
        if (
            World.Find<PaintManager>() is not { isEraser: true } paint
            || Canvas is not { isDrawnOnCanvas: true, ContextByLineId.Count: 0 } page
            || !page.Canvas.IsBlank(paint.lineConfig.Color.Color)
        )
            return;
        page.isDrawnOnCanvas = Button.button.Interactable = false;
    }

    private void Interrupt()
    {
        if (Button.isPulsating)
            Button.OnPulsatingBtnInterrupted();
    }
}
