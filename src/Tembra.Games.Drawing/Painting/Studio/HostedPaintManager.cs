namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// A paint manager that also tells the host when to keep their hands still, so as not to distract from the canvas.
/// </summary>
public abstract class HostedPaintManager : PaintManager
{
    /// <param name="id">1 for the host beside the canvas, who makes no gestures.</param>
    public static void ChangeMouthSprite(int id) => World.Find<CharacterAnimator>()!.IsHandGestureRequired = id != 1;
}
