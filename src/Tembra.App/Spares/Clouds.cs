namespace Tembra.App.Spares;

/// <summary>A cloud that drifts across the sky and comes back in at the other side.</summary>
public abstract class DriftingCloud : Component
{
    /// <summary>A moving camera that the cloud reacts to, if there is one.</summary>
    public SceneObject? mainCameraTransform;

    /// <summary>Units a second.</summary>
    public float speed;

    private Vector2 lastCamPos;

    /// <summary>Where the right edge of the view lay when the scene began.</summary>
    protected float screenWidth;

    protected override void OnStart()
    {
        screenWidth = Camera.Main.View.Max.X;
        lastCamPos = mainCameraTransform?.Position ?? default;
    }

    protected sealed override void OnFixedUpdate()
    {
        var cameraPosition = mainCameraTransform?.Position ?? default;
        Owner.LocalPosition = Drift(Owner.LocalPosition, cameraPosition - lastCamPos, (float)Clock.FixedDelta);
        lastCamPos = cameraPosition;
    }

    protected abstract Vector2 Drift(Vector2 position, Vector2 cameraStep, float seconds);
}

/// <summary>Drifts either way, bobbing gently, and slides against the camera.</summary>
public sealed class CloudAnimation : DriftingCloud
{
    private const float Margin = 3;

    public float floatCycleTime = 4;
    public float cloudFloatAmplitude = 0.3f;

    protected override Vector2 Drift(Vector2 position, Vector2 cameraStep, float seconds)
    {
        float turnsPerSecond = MathF.Tau / floatCycleTime;
        float climb = cloudFloatAmplitude * turnsPerSecond * (float)Math.Cos(turnsPerSecond * Clock.Time);
        position += new Vector2(speed, climb) * seconds - cameraStep;
        float edge = screenWidth + Margin;
        if (Math.Abs(position.X) > edge)
            position.X = -edge * Math.Sign(position.X);
        return position;
    }
}

/// <summary>Drifts to the left, and faster while the camera travels.</summary>
public sealed class CloudMove : DriftingCloud
{
    private const float Margin = 2;
    private const float Bob = 0.3f;
    private const float FastestCamera = 10;

    /// <summary>The seconds of half a bob.</summary>
    public float time = 2;

    private Vector2 initialPos;

    protected override void OnStart()
    {
        base.OnStart();
        initialPos = Owner.Position;
    }

    protected override Vector2 Drift(Vector2 position, Vector2 cameraStep, float seconds)
    {
        float cameraSpeed = Math.Min(cameraStep.Length() / seconds, FastestCamera);
        float x = position.X - seconds * (speed + cameraSpeed);
        float edge = screenWidth + Margin;
        return new Vector2(x < -edge ? edge : x, initialPos.Y + Bob * (float)Math.Sin(Math.PI / time * Clock.Time));
    }
}
