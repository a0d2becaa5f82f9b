namespace Tembra.Games.Named.CarRace;

/// <summary>
/// A car that drives up to its stop point, brakes there once, and drives on when it is started again.
/// </summary>
public sealed class CarController : Component
{
    private const float RunUp = 30;
    private const float BeyondTheEdge = 3;
    private const float WheelDegreesPerSecond = 270;
    private const double BrakeTime = 1.2;
    private const float IdleSmoke = 0.5f;
    private const float EngineLevel = 0.2f;

    /// <summary>In units a second.</summary>
    public float speed = 10;

    public required float StopPoint;

    /// <summary>How much further away than usual it sets off.</summary>
    public required float StartPoint;
    public required bool leftToRight;
    public required SpriteRenderer spriteObj;
    public required SpriteRenderer helmetObj;
    public required SceneObject glowObj;
    public required SceneObject lineObj;
    public required SceneObject frontWheel;
    public required SceneObject backWheel;
    public required SceneObject SmokeObject;
    public required AudioSource CarAudioSource;

    public bool readyToMove;

    private CarGameManager carGameManager = null!;
    private bool targetHit;

    /// <param name="screenWidth">The x of the screen's right edge.</param>
    public void UpdateMyPos(float screenWidth)
    {
        Shine(false);
        Owner.Require<Animator>().VaryIdleSpeed();
        PutAt(leftToRight ? StopPoint - RunUp - StartPoint : screenWidth + BeyondTheEdge + StartPoint);
    }

    public void StartCar()
    {
        CarAudioSource.Volume = EngineLevel * GameVolume.Level;
        CarAudioSource.Play();
        readyToMove = SmokeObject.Active = true;
        SmokeObject.Scale = Vector2.One;
    }

    public void StopCar() => StartRoutine(CarStoped);

    /// <summary>Stops at once and in silence, for a car that is out of sight.</summary>
    public void Halt()
    {
        readyToMove = false;
        CarAudioSource.Pause();
    }

    public void Shine(bool shines) => glowObj.Active = lineObj.Active = shines;

    protected override void OnCreate() => carGameManager = World.Find<CarGameManager>()!;

    protected override void OnUpdate()
    {
        if (!readyToMove)
            return;
        var heading = leftToRight ? 1 : -1;
        PutAt(Owner.Position.X + heading * speed * Clock.Delta);
        frontWheel.Rotation = backWheel.Rotation += WheelDegreesPerSecond * Clock.Delta;
        if (targetHit || heading * (Owner.Position.X - StopPoint) < 0)
            return;

        // A slow frame must not carry it over the line, where it would look longer than it is.
        PutAt(StopPoint);
        targetHit = true;
        StopCar();
    }

    private async Task CarStoped()
    {
        readyToMove = false;
        CarAudioSource.PlayOneShot(carGameManager.BreakAudio);
        await Wait.Seconds(BrakeTime);
        CarAudioSource.Pause();
        SmokeObject.Scale = new Vector2(IdleSmoke);
    }

    private void PutAt(float x) => Owner.Position = Owner.Position with { X = x };
}
