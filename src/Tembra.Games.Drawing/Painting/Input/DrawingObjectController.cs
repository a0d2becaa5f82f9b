namespace Tembra.Games.Drawing.Painting.Input;

/// <summary>Makes its object leave a line on the canvas wherever it goes.</summary>
public sealed class DrawingObjectController : Component
{
    /// <summary>The canvas and its camera have settled by then.</summary>
    private const int FirstFrame = 20;

    public required int LineId;
    public required LineConfig LineConfig;
    public required InputController ScreenCameraController;
    public bool IsEnabled = true;

    private bool _previousStatus;

    public void SetStatus(bool isEnabled) => IsEnabled = isEnabled;

    protected override void OnUpdate()
    {
        if (Clock.Frame < FirstFrame)
            return;
        var position = ScreenCameraController.Canvas.Owner.ToLocal(Owner.Position);
        if (IsEnabled && _previousStatus)
            ScreenCameraController.ContinueLine(LineId, checkBounds: true, position);
        else if (IsEnabled)
            ScreenCameraController.BeginLine(LineConfig, LineId, checkInteraction: false, position);
        else if (_previousStatus)
            ScreenCameraController.EndLine(LineId, position);
        _previousStatus = IsEnabled;
    }
}
