/*
 * Lays out everything the cars drive past and wires up the cars themselves. The constructor builds
 * the scenery, the host's car, the avatar's car that follows it, the camera and the intro mark, in
 * an order where each finds what it refers to. Stop is then called for each round and adds two
 * marks, which TazloCarController tells apart by tag when the host's collider meets them. Each car
 * is a root that travels, with a Body inside it that the clips shake and tilt.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Games.Sets.Travelling;
using static Tembra.Games.Named.Balloons.TazloCarController;

namespace Tembra.Games.Named.Balloons;

/// <summary>Builds the road with its marks, the two cars and the camera that goes with them.</summary>
internal sealed class Road
{
    private const float FarLane = -2.75f;
    private const float NearLane = -3.6f;
    private const float StopSpacing = 24;

    /// <summary>How far the camera rests ahead of the stopped car, which leaves the sky to the balloons.</summary>
    private const float LookAhead = 3.1f;

    /// <summary>The car rolls a little past each mark before it notices.</summary>
    private const float Overrun = 0.2f;
    /// <summary>
    /// The clips find the part by this name, so they move the body and driver but leave the shadow,
    /// which hangs from the car itself.
    /// </summary>
    private const string Body = "Body";

    private static readonly Bounds CarArea = new(new(-1.4f, 0), new(1.4f, 2.7f));

    private readonly Stage stage;

    public Road(Stage stage)
    {
        // Set before anything else, since the helpers called below read it.
        this.stage = stage;
        Wayside.LayOut(stage, -9, StopSpacing * (stage.Rounds.Count + 2), RoadArt.Road, -2.3f, RoadArt.Sights);
        // Comes before the avatar's car and the camera, which take it as leader and target.
        HostCar = BuildHostCar();
        stage.Cast.AvatarSide.Destroy();
        AvatarCar = Car("Avatar's car", stage.Cast.AvatarFront, RoadArt.Car("blue car", Paints.Cobalt), NearLane);
        AvatarCar.Add(
            new AvatarCarController
            {
                leader = HostCar.Require<Car>(),
                speed = 4,
                frontWheel = Wheel(AvatarCar, 1),
                backWheel = Wheel(AvatarCar, -1),
            }
        );
        // The height cancels the lane: -2.75 + 2.75 puts the following camera at 0, the same
        // height as the resting points that Stop returns. TazloCarController looks this component
        // up in OnCreate, so it must be on the main camera by then.
        Camera.Main.Owner.Add(new CarSmoothFollow { target = HostCar, height = -FarLane });
        Mark("Intro", 0).Tag = IntroTag;
        ShowFirstBalloons(stage.Rounds);
    }

    public SceneObject HostCar { get; }
    public SceneObject AvatarCar { get; }

    /// <summary>
    /// Lays a round's stop, and the mark after it at which the car draws level with the resting camera.
    /// </summary>
    /// <returns>Where the camera rests.</returns>
    public SceneObject Stop(int round)
    {
        float x = StopSpacing * round;
        // Left without a tag, which is what makes the car stop here.
        Mark($"Stop {round}", x);
        // Set back by the distance the car covers during CatchUpDelay, so that the camera starts
        // to follow just as the car comes under it and does not jump.
        Mark("Catch up", x + LookAhead - BalloonGameManager.CruisingSpeed * (float)CatchUpDelay).Tag = CatchUpTag;
        return new SceneObject("Camera rest", stage.Play) { Position = new Vector2(x + LookAhead, 0) };
    }

    /// <summary>Some balloons are in sight already while the host speaks of them.</summary>
    private void ShowFirstBalloons(IReadOnlyList<StagedRound> rounds)
    {
        // They hang at x 4, 5.6 and 7.2, the middle one higher; fewer rounds give fewer balloons.
        foreach (var (index, round) in rounds.Take(3).Index())
            stage
                .Prop(
                    Holders.Balloon(Hue.At(index + 1)).With(round.Lesson.Right[0].Picture),
                    new Vector2(4 + 1.6f * index, index == 1 ? 2.1f : 1.3f),
                    size: 2.4f,
                    order: -8
                )
                .Animated(Motions.Sway);
    }

    /// <summary>
    /// Tilts one way, swings back a third as far and levels out: 5 degrees gives 5, about -1.7,
    /// then 0.
    /// </summary>
    private static AnimationClip Lurch(string trigger, float degrees) =>
        new AnimationClip(trigger, 0.6f).Rotate(Body, (0, 0), (0.2f, degrees), (0.45f, -degrees / 3), (0.6f, 0));

    private SceneObject BuildHostCar()
    {
        var host = stage.Cast.Host;
        var car = Car("Tazlo's car", host.Owner, RoadArt.Car("red car", Paints.Cherry), FarLane);
        // The rumble loops, while the others answer triggers. The wave also sets off the host's
        // own animator, since the clip itself only tilts the car.
        car.Animated(
            new AnimationClip("rumble", 0.4f, ClipEnd.Loop).Move(Body, (0, 0, 0), (0.2f, 0, 0.025f), (0.4f, 0, 0)),
            Lurch(StartTrigger, 5),
            Lurch(StopTrigger, -5),
            Lurch(BalloonGameManager.WaveTrigger, 1).Cue(0, _ => host.Animator.SetTrigger(Gestures.Wave))
        );
        car.Add(BoxCollider.Over(CarArea));
        car.Add(new HostController());
        car.Add(new AudioSource { Loop = true });
        car.Add(
            new TazloCarController
            {
                frontWheel = Wheel(car, 1),
                backWheel = Wheel(car, -1),
                SmokeObject = Vehicles.Smoke("Smoke", car, new Vector2(-1.6f, 0.45f), direction: 165, size: 0.25f),
                carAudio = Sounds.Motor,
                carIdleAudio = Sounds.IdlingMotor,
                breakAudio = Sounds.Squeak,
            }
        );
        return car;
    }

    private SceneObject Car(string name, SceneObject driver, Sprite picture, float lane)
    {
        var car = new SceneObject(name, stage.Play) { Position = new Vector2(-11, lane) };
        // The nearer lane is drawn in front when the cars overlap.
        car.Add(new SortingGroup { Order = lane == NearLane ? 1 : 0 });
        stage.Prop(RoadArt.CarShadow, car.Position, parent: car, order: -10);
        var body = new SceneObject(Body, car);
        stage.Prop(picture, car.Position, parent: body, order: 10);
        driver.Board(body, new Vector2(-0.2f, 0.42f), 0.74f);
        return car;
    }

    private SceneObject Wheel(SceneObject car, int end) => stage.Wheel(car, 0.82f * end, 0.72f);

    /// <summary>What the host's car meets as it gets to that place.</summary>
    private SceneObject Mark(string name, float carX)
    {
        var mark = new SceneObject(name, stage.Play);
        // Measured from the car's front edge, because that is what touches first: for a car at 24
        // the mark's middle is at 24 + 1.4 + 0.5 - 0.2 = 25.7.
        mark.Position = new Vector2(carX + CarArea.Max.X + 0.5f - Overrun, FarLane);
        mark.Add(new BoxCollider { TakesPointer = false });
        return mark;
    }
}
