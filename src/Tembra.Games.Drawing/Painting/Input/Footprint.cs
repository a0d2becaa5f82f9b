namespace Tembra.Games.Drawing.Painting.Input;

/// <summary>
/// The page before a finger touched it, and where that finger has painted, so that a touch that was none leaves
/// nothing.
/// </summary>
public sealed class Footprint(CanvasController canvas) : IDisposable
{
    /// <summary>For the soft edge of a mark, in page units.</summary>
    private const float Edge = 2;

    private readonly SKImage before = canvas.Snapshot();
    private readonly SKPathBuilder area = new();

    public void Add(in Mark mark)
    {
        // However it is turned, a mark lies within its diagonal.
        var side = mark.Size.Length() + Edge;
        area.AddRect(Composed.Around(mark.Center.X, mark.Center.Y, side, side));
    }

    public void RubOut()
    {
        using var path = area.Detach();
        canvas.CanvasCameraController.Restore(before, path);
    }

    public void Dispose()
    {
        before.Dispose();
        area.Dispose();
    }
}
