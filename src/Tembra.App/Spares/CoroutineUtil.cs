namespace Tembra.App.Spares;

public static class CoroutineUtil
{
    /// <summary>Reports a value that runs from 0 to 1, or back, once a frame for the duration.</summary>
    /// <param name="curve">Shapes the value, and wins over <paramref name="smooth"/>.</param>
    public static async Task Lerp(
        float duration,
        Action<float> action,
        bool fixedStep = false,
        bool smooth = false,
        Curve? curve = null,
        bool inverse = false
    )
    {
        void Report(float progress)
        {
            var t = inverse ? 1 - progress : progress;
            action(curve?[t] ?? (smooth ? t * t * (3 - 2 * t) : t));
        }

        for (var elapsed = 0f; elapsed < duration; )
        {
            var step = fixedStep ? Clock.FixedDelta : Clock.Delta;
            Report(elapsed + step > duration ? 1 : elapsed / duration);
            await Wait.NextFrame;
            elapsed += step;
        }
        Report(1);
    }

    public static Routine Lerp(Component runner, float duration, Action<float> action) =>
        runner.StartRoutine(() => Lerp(duration, action));
}
