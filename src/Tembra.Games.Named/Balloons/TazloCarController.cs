/*
 * Drives the host's car from stop to stop and tells listeners where it has got to. StartCar sets
 * it rolling, and the base class moves it until Brake clears readyToMove. OnOverlapBegin sorts
 * what it meets by tag: the intro mark raises an event, the catch-up mark releases the camera
 * after a delay, and anything else halts the car. StopCar brakes at once but announces the stop
 * only after BrakingTime, through CarStop.
 */
namespace Tembra.Games.Named.Balloons;

/// <summary>
/// The host's car, which reports the marks that it meets on the road. A mark without a tag is a stop.
/// </summary>
public sealed class TazloCarController : Car
{
    public const string IntroTag = "Player";
    public const string CatchUpTag = "Finish";

    /// <summary>The name of the one object that stops the car without starting an opportunity.</summary>
    public const string ManagerName = "GameManager";
    public const string StartTrigger = "CarStart";
    public const string StopTrigger = "CarStop";
    /// <summary>
    /// Road.Stop places the catch-up mark by this delay too, so the two stay in step.
    /// </summary>
    public const double CatchUpDelay = 0.2;

    private const float DrivingVolume = 0.54f;
    private const float IdleVolume = 0.3f;
    private const float DrivingSmoke = 2;
    private const float SetBack = 3;
    private const double BrakingTime = 1.2;

    public required SceneObject SmokeObject;
    public required AudioClip carAudio;
    public required AudioClip carIdleAudio;
    public required AudioClip breakAudio;

    /// <summary>
    /// Kept apart from the source's volume, which OnUpdate recomputes each frame so that a change
    /// of GameVolume is heard at once.
    /// </summary>
    private float engineLevel = DrivingVolume;
    private CarSmoothFollow carSmoothFollow = null!;
    private AudioManager audioManager = null!;

    /// <summary>The car has come to rest at that stop.</summary>
    public static event Action<SceneObject>? OnCollisionDetection;
    public static event Action? OnStartIntro;

    public AudioSource Engine => Owner.Require<AudioSource>();

    public void StartCar()
    {
        readyToMove = true;
        Owner.Require<Animator>().SetTrigger(StartTrigger);
        engineLevel = DrivingVolume;
        Engine.Play(carAudio);
        SmokeObject.Scale = new Vector2(DrivingSmoke);
    }

    public void StopCar(SceneObject stop)
    {
        Brake();
        // Brake has only swapped in the idling clip, so it must be started here.
        Engine.Play();
        After(BrakingTime, () => CarStop(stop));
    }

    /// <summary>Halts it with the engine silent.</summary>
    public void Brake()
    {
        (Engine.Clip, engineLevel, readyToMove) = (carIdleAudio, IdleVolume, false);
        audioManager.PlayAudioClip(breakAudio);
        Owner.Require<Animator>().SetTrigger(StopTrigger);
    }

    public void DisableSmoke() => SmokeObject.Active = false;

    protected override void OnCreate() =>
        (carSmoothFollow, audioManager) = (Camera.Main.Owner.Require<CarSmoothFollow>(), World.Find<AudioManager>()!);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Engine.Volume = engineLevel * GameVolume.Level;
    }

    /// <summary>
    /// Replaces the X given by Road and keeps the lane. With the view's right edge at 10 the car
    /// starts at -13.
    /// </summary>
    protected override void OnStart() => Owner.Position = Owner.Position with { X = -SetBack - Camera.Main.View.Max.X };

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Tag == CatchUpTag)
            StartRoutine(WaitforStart);
        else if (other.Owner.Tag == IntroTag)
            OnStartIntro?.Invoke();
        else
        {
            // Switched off so that the car cannot meet the same stop again when it drives on.
            other.Owner.Active = false;
            StopCar(other.Owner);
        }
    }

    private void CarStop(SceneObject stop)
    {
        SmokeObject.Scale = Vector2.One;
        if (stop.Name != ManagerName)
            OnCollisionDetection?.Invoke(stop);
    }

    private async Task WaitforStart()
    {
        await Delay(CatchUpDelay);
        carSmoothFollow.readyToFollow = true;
    }
}
