namespace Tembra.Games.Mechanics.Pulse;

/// <summary>A quicker wiggle than the framework's: once to the left, to the right and upright again.</summary>
public static class Swing
{
    private const float Tilt = 6;
    private const double Duration = 0.2;

    /// <summary>The option takes no touch while it swings.</summary>
    public static async Task Once(SceneObject option)
    {
        var collider = option.Require<Collider>();
        collider.TakesPointer = false;
        await option.RotateTo(Tilt, Duration / 4).Ease(Ease.Linear);
        await option.RotateTo(-Tilt, Duration / 2).Ease(Ease.Linear);
        await option.RotateTo(0, Duration / 4).Ease(Ease.Linear);
        collider.TakesPointer = true;
    }
}
