namespace Tembra.Games.Challenge.Sets.Asteroids;

/// <summary>
/// Flies what carries a challenge's options from right to left, and skips the challenge once it has passed.
/// </summary>
public abstract class AsteroidFlight : Component
{
    // The names of the two areas: in which the options can be tapped, and in which they vanish.
    public const string Interactive = "Interactive";
    public const string ExitArea = "ExitArea";

    public const float Start = 28;

    private const float LeavingSpeed = 7;

    public required float speed;

    // It comes into view fast, and slows down on its way, so that a child has time to think.
    public required float arrivalSpeed;
    public required float slowsAt;

    private AsteroidController thisManager => field ??= World.Find<AsteroidController>()!;

    public static void Area(Stage stage, string name, float left, float right) =>
        new SceneObject(name, stage.Play).Add(BoxCollider.Over(new Bounds(new(left, -5), new(right, 5)))).TakesPointer =
            false;

    protected override void OnEnable() => Owner.LocalPosition = new Vector2(Start, 0);

    protected override void OnUpdate()
    {
        // Once in view they wait while the host speaks, or the right one could be gone by then.
        var isArriving = Owner.LocalPosition.X > slowsAt;
        if (thisManager.IsMoving && (isArriving || thisManager.timeLineControllerInstance.isTimelinePaused))
            Owner.LocalPosition -= (isArriving ? arrivalSpeed : speed) * Clock.Delta * Vector2.UnitX;
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name == Interactive)
            StaticGameValues.StampTouch();
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (other.Owner.Name == ExitArea)
            Owner.Active = false;
        if (other.Owner.Name != Interactive || !Owner.IsActive)
            return;
        thisManager.OnPassed();
        speed = LeavingSpeed;
    }
}

/// <summary>An option on an asteroid, which takes taps once it has come into view.</summary>
public abstract class AsteroidOption : InteractionManager
{
    public bool canClickAsteroids
    {
        get;
        set => Owner.Require<Collider>().TakesPointer = field = value;
    }

    public override void Tap()
    {
        if (canClickAsteroids)
            base.Tap();
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name == AsteroidFlight.Interactive)
            canClickAsteroids = true;
    }
}
