namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>
/// An animal that comes up the arm of a stream, waits before the closed bridge, and joins the others through the open
/// one.
/// </summary>
public sealed class Swimmer : Component
{
    private const float LapTime = 8;

    // Shares of a lap.
    private const float AtBridge = 0.2f;
    private const float Under = 0.55f;
    private const float Through = 0.7f;

    // From the middle of the bridge.
    private static readonly Vector2 Gap = new(0, 0.2f);
    private static readonly Vector2 Mouth = new(-0.6f, 1.2f);
    private static readonly Vector2 BehindCar = new(-5.7f, 1.25f);

    /// <summary>From where it waits to below the stage.</summary>
    private static readonly Vector2 Start = new(0, -2.8f);

    private float lap = AtBridge;

    public required Drawbridge Bridge { get; init; }

    /// <summary>The water before it. In the stream there are waves already, and behind the road.</summary>
    public required SceneObject Wave { get; init; }

    /// <summary>Where it waits.</summary>
    public required Vector2 Place { get; init; }

    public bool IsPassing => lap is > AtBridge and < Through;

    protected override void OnUpdate()
    {
        var next = lap + Clock.Delta / LapTime;
        lap = lap <= AtBridge && next > AtBridge && !Bridge.LetsPass ? AtBridge : next % 1;
        (Owner.Picture().Order, Wave.Active) = lap < Through ? (Drawbridge.InFront, true) : (Causeway.InStream, false);
        Owner.LocalPosition =
            lap <= AtBridge ? Vector2.Lerp(Place + Start, Place, lap / AtBridge)
            : lap < Under ? Vector2.Lerp(Place, Gap, (lap - AtBridge) / (Under - AtBridge))
            : lap < Through ? Vector2.Lerp(Gap, Mouth, (lap - Under) / (Through - Under))
            : Vector2.Lerp(Mouth, BehindCar, (lap - Through) / (1 - Through));
    }
}
