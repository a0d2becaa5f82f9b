namespace Tembra.Engine.Animation;

/// <summary>A value over time, eased from key to key and level before the first and after the last.</summary>
public sealed class Curve(params (float Time, float Value)[] keys)
{
    public Ease Ease { get; init; } = Ease.InOutSine;

    public float this[float time]
    {
        get
        {
            var next = 0;
            while (next < keys.Length && keys[next].Time <= time)
                next++;
            if (next == 0 || next == keys.Length)
                return next == 0 ? keys[0].Value : keys[^1].Value;

            var (from, to) = (keys[next - 1], keys[next]);
            return float.Lerp(from.Value, to.Value, Ease.At((time - from.Time) / (to.Time - from.Time)));
        }
    }

    /// <summary>The value when the curve is played forwards and backwards without end.</summary>
    public float PingPong(double time)
    {
        var length = keys[^1].Time;
        return this[length > 0 ? length - Math.Abs((float)(time % (2 * length)) - length) : 0];
    }
}
