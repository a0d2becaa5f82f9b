namespace Tembra.Games.Named.Train;

/// <summary>Drives the train, whose place is its nose, until it meets a stop mark.</summary>
public sealed class TrainController : Component
{
    /// <summary>How far left of the first stretch's right edge a mirrored train sets out.</summary>
    private const float MirroredSetBack = 25;
    private const float RunningSmoke = 1.5f;
    private const float StandingSmoke = 0.75f;
    private const double WaveDelay = 2.5;

    /// <summary>Units a second.</summary>
    public required float speed;

    /// <summary>How far beyond the edge of the view the train sets out.</summary>
    public required float correctionFactor;
    public required AudioSource trainAudioSource;
    public required SceneObject smokeObject;
    public bool readyToMove;

    private Vector2 velocity;
    private ConveyorBeltGearHandler wheelHandler = null!;
    private TrainGameManager trainGameManager = null!;

    private Collider trainCollider => Owner.Require<Collider>();

    /// <param name="rotate">The train is mirrored, and comes into the second stretch from the right.</param>
    public void UpdateTrain(bool rotate, float screenWidth)
    {
        Owner.Scale = new Vector2(rotate ? -1 : 1, 1);
        velocity = new Vector2(speed, 0) * Owner.Scale;
        Owner.Position = Owner.Position with
        {
            X = rotate ? correctionFactor + screenWidth - MirroredSetBack : -screenWidth - correctionFactor,
        };
    }

    public void StartTrain()
    {
        trainAudioSource.Play();
        SetRunning(true);
        StartRoutine(TrainRunning);
    }

    public void StopTrain()
    {
        trainAudioSource.Pause();
        SetRunning(false);
    }

    protected override void OnCreate() =>
        (wheelHandler, trainGameManager) = (World.Find<ConveyorBeltGearHandler>()!, World.Find<TrainGameManager>()!);

    protected override void OnUpdate()
    {
        trainAudioSource.Volume = Clock.Scale > 0 ? GameVolume.Level : 0;
        if (readyToMove)
            Owner.Position += velocity * Clock.Delta;
    }

    protected override void OnOverlapBegin(Collider other)
    {
        other.Owner.Active = false;
        StopTrain();
    }

    // The last train is still running as the game ends, and the switch of the gears outlives the scene.
    protected override void OnDestroy() => wheelHandler.GearMovement(false);

    private void SetRunning(bool runs)
    {
        wheelHandler.GearMovement(runs);
        readyToMove = trainCollider.Enabled = runs;
        smokeObject.Scale = new Vector2(runs ? RunningSmoke : StandingSmoke);
    }

    private async Task TrainRunning()
    {
        await Delay(WaveDelay);
        trainGameManager.WaveFromTrain();
    }
}
