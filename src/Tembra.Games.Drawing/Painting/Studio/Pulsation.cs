namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>A ratio that swells and shrinks at an even pace, to draw the eye.</summary>
public sealed class Pulsation
{
    private const float approachSpeed = 0.75f;
    private const float growthBound = 1.1f;
    private const float shrinkBound = 0.7f;

    private float currentRatio = 1;
    private bool isShrinking;

    /// <returns>The ratio, one frame further on.</returns>
    public float Step()
    {
        var step = approachSpeed * (float)Clock.Delta;
        currentRatio = Math.Clamp(currentRatio + (isShrinking ? -step : step), shrinkBound, growthBound);
        isShrinking ^= currentRatio == (isShrinking ? shrinkBound : growthBound);
        return currentRatio;
    }
}
