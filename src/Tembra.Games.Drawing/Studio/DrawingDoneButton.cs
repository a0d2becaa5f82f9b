namespace Tembra.Games.Drawing.Studio;

/// <summary>Ties the pulsing green button to the canvas: a drawing wakes it, more drawing calms it, and the end removes it.</summary>
public sealed class DrawingDoneButton : Component
{
    private PulsatingBtn Button => Owner.Require<PulsatingBtn>();

    protected override void OnEnable()
    {
        ScreenCameraController.OnCanvasTouched += Button.EnableInteraction;
        InputController.onEnableDrawing += Interrupt;
        DrawingAudioManager.onDrawingGameEnd += Button.DisableGreenButton;
    }

    protected override void OnDisable()
    {
        ScreenCameraController.OnCanvasTouched -= Button.EnableInteraction;
        InputController.onEnableDrawing -= Interrupt;
        DrawingAudioManager.onDrawingGameEnd -= Button.DisableGreenButton;
    }

    protected override void OnUpdate() =>
        Button.button.Picture.Alpha = Button.button.Interactable ? 1 : DrawingChallengeController.DimAlpha;

    private void Interrupt()
    {
        if (Button.isPulsating)
            Button.OnPulsatingBtnInterrupted();
    }
}
