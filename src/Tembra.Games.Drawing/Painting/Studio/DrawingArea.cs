namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// The area of the canvas in use in which a line is heard, and counts as drawing: its input box as the scene made it.
/// </summary>
internal sealed class DrawingArea(DrawingSound sound)
{
    /// <summary>In page units.</summary>
    private Bounds drawingAudioBounds;

    /// <summary>The canvas of that area. One that is hidden at first is made only when it is shown.</summary>
    private CanvasController? measuredCanvas;

    public void Measure(CanvasController canvas)
    {
        if (measuredCanvas != canvas && canvas.inputBounds.Width > 0)
            (measuredCanvas, drawingAudioBounds) = (canvas, canvas.inputBounds);
    }

    /// <returns>Whether the line now ends in the area. If it does not, it falls silent.</returns>
    public bool Holds(ScreenCameraController line)
    {
        Measure(line.Canvas);
        return sound.playAudio = drawingAudioBounds.Contains(line.previousPosition);
    }
}
