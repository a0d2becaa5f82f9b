namespace Tembra.App.Framework.Effects;

/// <summary>Swells and shrinks its object to draw the child's eye.</summary>
public sealed class ObjPulse : Component
{
    /// <summary>The seconds of one pulse.</summary>
    public required float invOmega;

    public required float amplitude;
    public bool shouldPulseOnAwake = true;

    /// <summary>Clearing it leaves the object at the size that it has just then.</summary>
    public bool pulse
    {
        get => Enabled;
        set => Enabled = value;
    }

    private Vector2 referenceScale;
    private double startTime;

    public ObjPulse() => pulse = false;

    public void StartPulsing() => (startTime, pulse) = (Clock.Time, true);

    public void StopPulsing() => (Owner.Scale, pulse) = (referenceScale, false);

    protected override void OnCreate()
    {
        referenceScale = Owner.Scale;
        if (shouldPulseOnAwake)
            StartPulsing();
    }

    protected override void OnFixedUpdate()
    {
        Owner.Scale =
            referenceScale + new Vector2(amplitude * (float)Math.Sin(Math.Tau * (Clock.Time - startTime) / invOmega));
    }
}
