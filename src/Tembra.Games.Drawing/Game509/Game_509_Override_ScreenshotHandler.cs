namespace Tembra.Games.Drawing.Game509;

/// <summary>Takes one of the two canvases.</summary>
public sealed class Game_509_Override_ScreenshotHandler : ScreenshotHandler;

/// <summary>Takes the results board, which is its own object and lies off the stage.</summary>
public sealed class Game_509_Override_ScreenshotHandler_2 : StageScreenshotHandler
{
    /// <summary>The picture is white wherever nothing covers it.</summary>
    public bool changeCameraProperty;

    protected override SKImage TakePicture()
    {
        using var board = RenderTarget.Capture(
            Bounds.Around(Owner.Position, Screen.Bounds.Size),
            Screen.Width,
            Screen.Height,
            Owner
        );
        using var picture = new RenderTarget(board.Width, board.Height);
        picture.Clear(changeCameraProperty ? Color.White : Color.Clear);
        picture.Paint(canvas => canvas.DrawImage(board, 0, 0, SKSamplingOptions.Default));
        return picture.Snapshot();
    }
}
