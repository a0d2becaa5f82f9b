namespace Tembra.Games.Drawing.Painting.Input;

/// <summary>The ways in which the view can ease: after the even one, ten curves in four forms each.</summary>
// csharpier-ignore
public enum TweenType
{
    Linear,
    EaseInQuad,
    EaseOutQuad,
    EaseInOutQuad,
    EaseOutInQuad,
    EaseInCubic,
    EaseOutCubic,
    EaseInOutCubic,
    EaseOutInCubic,
    EaseInQuart,
    EaseOutQuart,
    EaseInOutQuart,
    EaseOutInQuart,
    EaseInQuint,
    EaseOutQuint,
    EaseInOutQuint,
    EaseOutInQuint,
    EaseInSine,
    EaseOutSine,
    EaseInOutSine,
    EaseOutInSine,
    EaseInExpo,
    EaseOutExpo,
    EaseInOutExpo,
    EaseOutInExpo,
    EaseInCirc,
    EaseOutCirc,
    EaseInOutCirc,
    EaseOutInCirc,
    EaseInElastic,
    EaseOutElastic,
    EaseInOutElastic,
    EaseOutInElastic,
    EaseInBack,
    EaseOutBack,
    EaseInOutBack,
    EaseOutInBack,
    EaseInBounce,
    EaseOutBounce,
    EaseInOutBounce,
    EaseOutInBounce,
}

/// <summary>Each curve is written once as it eases in; its other forms are that one turned round or joined.</summary>
public static class TweenCurves
{
    private const int Forms = 4;
    private const int InOut = 2;
    private const float Overshoot = 1.70158f;

    public static Vector2 ChangeVector(
        this TweenType type,
        float time,
        Vector2 start,
        Vector2 change,
        float duration
    ) => start + change * (time >= duration ? 1 : type.Share(time / duration));

    private static float Share(this TweenType type, float t)
    {
        if (type == TweenType.Linear)
            return t;
        var (curve, form) = Math.DivRem((int)type - 1, Forms);
        return form switch
        {
            0 => In(t),
            1 => Out(t),
            InOut => t < 0.5f ? In(2 * t) / 2 : (1 + Out(2 * t - 1)) / 2,
            _ => t < 0.5f ? Out(2 * t) / 2 : (1 + In(2 * t - 1)) / 2,
        };

        float In(float x) =>
            x is <= 0 or >= 1 ? Math.Clamp(x, 0, 1) : EaseIn((TweenType)(1 + curve * Forms), x, form == InOut);
        float Out(float x) => 1 - In(1 - x);
    }

    /// <param name="isHalf">The curve is half of a move in and out, and swings wider to look the same.</param>
    private static float EaseIn(TweenType curve, float t, bool isHalf)
    {
        var (overshoot, period) = isHalf ? (Overshoot * 1.525f, 0.45f) : (Overshoot, 0.3f);
        return curve switch
        {
            TweenType.EaseInQuad => t * t,
            TweenType.EaseInCubic => MathF.Pow(t, 3),
            TweenType.EaseInQuart => MathF.Pow(t, 4),
            TweenType.EaseInQuint => MathF.Pow(t, 5),
            TweenType.EaseInSine => 1 - float.CosPi(t / 2),
            TweenType.EaseInExpo => MathF.Pow(2, 10 * (t - 1)),
            TweenType.EaseInCirc => 1 - MathF.Sqrt(1 - t * t),
            TweenType.EaseInElastic => MathF.Pow(2, 10 * (t - 1)) * float.CosPi(2 * (t - 1) / period),
            TweenType.EaseInBack => t * t * ((overshoot + 1) * t - overshoot),
            _ => 1 - Bounce(1 - t),
        };
    }

    /// <summary>A ball that is dropped, each of whose hops is half as long as the one before.</summary>
    private static float Bounce(float t)
    {
        const float FallsInAll = 2.75f;
        var time = t * FallsInAll;
        var (top, half) = time switch
        {
            < 1 => (0f, 1f),
            < 2 => (1.5f, 0.5f),
            < 2.5f => (2.25f, 0.25f),
            _ => (2.625f, 0.125f),
        };
        return 1 - half * half + (time - top) * (time - top);
    }
}
