namespace Tembra.App.Framework.Stars;

/// <summary>The golden star that rises to the middle of the sky, sparkles, and flies into its slot.</summary>
public sealed class FlyingStar : Component
{
    private const float RiseRate = 6.3f;
    private const float FlightRate = 10;
    private const float RisenWithin = 0.1f;
    private const float LandedWithin = 0.05f;
    private const float LandingTrailWidth = 0.4f;
    private const double BeforeSparkle = 0.4;
    private const double AfterSparkle = 1.2;

    /// <summary>In the middle, six tenths of the way up the screen.</summary>
    private static readonly Vector2 Summit = new(0, Screen.Bounds.Height / 10);

    public required ParticleEmitter particleSystemObj;

    public async Task Rise()
    {
        Owner.Active = true;
        await Approach(Summit, RiseRate, RisenWithin, null);
        await Delay(BeforeSparkle);
        particleSystemObj.PlayAt(Owner.Position);
        await Delay(AfterSparkle);
    }

    public async Task FlyInto(SpriteRenderer slot)
    {
        var landingScale = Owner.Scale * slot.Bounds.Width / Owner.Require<SpriteRenderer>().Bounds.Width;
        var trail = Get<TrailRenderer>();
        await Approach(
            slot.Owner.Position,
            FlightRate,
            LandedWithin,
            part =>
            {
                Owner.Scale = Vector2.Lerp(Owner.Scale, landingScale, part);
                trail?.Width = float.Lerp(trail.Width, LandingTrailWidth, part);
            }
        );
        Owner.Active = false;
    }

    /// <summary>Closes a share of the remaining distance every frame.</summary>
    private async Task Approach(Vector2 targetPosition, float rate, float within, Action<float>? along)
    {
        while (Vector2.Distance(Owner.Position, targetPosition) > within)
        {
            await Wait.NextFrame;
            float part = Math.Min(1, rate * Clock.Delta);
            Owner.Position = Vector2.Lerp(Owner.Position, targetPosition, part);
            along?.Invoke(part);
        }
    }
}
