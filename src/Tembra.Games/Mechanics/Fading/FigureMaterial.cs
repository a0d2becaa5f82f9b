namespace Tembra.Games.Mechanics;

/// <summary>Fades a figure as a whole, in whichever of its views it is shown.</summary>
public sealed class FigureMaterial(params SceneObject[] views)
{
    private const double FadeTime = 0.3;

    /// <summary>Starts fading figures out of the picture, or back into it.</summary>
    public static void Fade(Component game, bool fadeout, params FigureMaterial[] figures)
    {
        foreach (var figure in figures)
            game.StartRoutine(() => figure.FadeSprite(FadeTime, fadeout ? 0 : 1));
    }

    private Task FadeSprite(double duration, float targetAlpha)
    {
        float from = views[0].Opacity;
        return VisualEffetManager.Blend(
            views[0],
            duration,
            part => Array.ForEach(views, view => view.Opacity = float.Lerp(from, targetAlpha, part))
        );
    }
}
