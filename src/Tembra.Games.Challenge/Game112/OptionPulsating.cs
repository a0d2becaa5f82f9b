namespace Tembra.Games.Challenge.Game112;

/// <summary>
/// Makes an option swell and shrink while it waits. It rests from a drag until the pointer leaves it.
/// </summary>
public sealed class OptionPulsating : Component
{
    private const float Swell = 0.1f;

    /// <summary>In parts of the full size, each second.</summary>
    public float pulseSpeed = 0.1f;

    private bool readyToPulsate = true;
    private float minValue;
    private float maxValue;

    protected override void OnStart() =>
        (minValue, maxValue) = ((1 - Swell) * Owner.Scale.X, (1 + Swell) * Owner.Scale.X);

    protected override void OnUpdate()
    {
        readyToPulsate |= Pointer.Hovered != Owner;

        // An option that has been placed keeps the size of its place.
        if (!readyToPulsate || !Owner.Require<Collider>().Enabled)
            return;
        var span = maxValue - minValue;
        Owner.Scale = new Vector2(maxValue - Math.Abs((float)(Clock.Time * pulseSpeed % (2 * span)) - span));
    }

    protected override void OnDrag() => readyToPulsate &= !StaticGameValues.CanClickGameOptions;
}
