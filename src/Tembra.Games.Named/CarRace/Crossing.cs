/*
 * Sets up a stop line, a traffic light and a row of cars, all within the constructor, and
 * afterwards only holds them for the scene. A racer's place in the given array decides everything
 * about its car: the index in Cars, the myID that a tap reports, the lane and the rank. Build
 * reads line, heading and Row, so these must be set before the cars are made. The row and the
 * green lamp start hidden, and the red lamp starts lit.
 */
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Games.Named.CarRace;

/// <summary>A traffic light with its stop line, and the cars that will wait there, in ranks of three.</summary>
internal sealed class Crossing
{
    public const float Pavement = 1;

    private const float RankGap = 0.9f;
    private const float CarSpeed = 7;

    /// <summary>Lets a car and its driver fit into a lane.</summary>
    private const float CarScale = 0.8f;

    private static readonly IReadOnlyList<Bounds> Lanes = Setting.Avenue.Place.Lanes;

    /// <summary>
    /// Finds its parts by name below the car's root, so renaming the chassis or the body would stop
    /// the shaking. First and last keys are equal, which lets the loop close without a jump.
    /// </summary>
    private static readonly AnimationClip Rumble = new AnimationClip("rumble", 0.4f, ClipEnd.Loop)
        .Move("Chassis/Body", (0, 0, 0), (0.2f, 0, 0.025f), (0.4f, 0, 0))
        .Scale("Chassis/Smoke", (0, 0.85f), (0.2f, 1.1f), (0.4f, 0.85f));

    private readonly Stage stage;
    private readonly float line;
    /// <summary>
    /// 1 for cars that drive to the right, -1 to the left. It gives the sign to distances along the
    /// road.
    /// </summary>
    private readonly int heading;

    /// <param name="line">The x of the stop line.</param>
    public Crossing(Stage stage, Racer[] racers, float line, bool leftToRight)
    {
        (this.stage, this.line, heading, Racers) = (stage, line, leftToRight ? 1 : -1, racers);
        stage.Prop(CarArt.StopLine, new Vector2(line, Lanes[0].Max.Y), order: -10);
        var foot = new Vector2(line, Pavement);
        stage.Prop(CarArt.TrafficLight, foot);
        Red = stage.Prop(CarArt.Lamp(0xFF4040), foot + CarArt.RedLamp, order: 1);
        Green = stage.Prop(CarArt.Lamp(Grass), foot + CarArt.GreenLamp, order: 1).Hidden();
        Row = new SceneObject("Cars", stage.Play).Hidden();
        Cars = [.. racers.Select(Build)];
    }

    public Racer[] Racers { get; }
    public CarController[] Cars { get; }
    public SceneObject Row { get; }
    public SceneObject Red { get; }
    public SceneObject Green { get; }

    private CarController Build(Racer racer, int id)
    {
        // Fills the lanes of one rank before it starts the next: with three lanes, id 4 gives rank
        // 1 and lane 1.
        var (rank, lane) = Math.DivRem(id, Lanes.Count);
        var root = new SceneObject($"Car {id + 1}", Row);
        root.Add(new SortingGroup { SortingLayer = SortingLayer.Foreground, Order = lane });
        var chassis = new SceneObject("Chassis", root);
        SceneObject Part(Sprite picture, Vector2 at, int order) =>
            stage.Prop(picture, at, parent: chassis, order: order);

        var body = Part(racer.Body, Vector2.Zero, order: 0);
        body.Name = "Body";
        body.Add(BoxCollider.Over(new(Vector2.Zero, new(racer.Length, CarArt.Height))));
        body.Add(new CarInteraction { myID = id });
        // Hangs on the body, not on the chassis, so that it shakes with the body while the wheels
        // keep still.
        var helmet = stage.Prop(CarArt.Helmet, CarArt.Seat(racer), parent: body, order: 1).Picture();
        helmet.Color = racer.Helmet;
        SceneObject[] wheels = [Part(CarArt.Wheel, CarArt.FrontAxle, 2), Part(CarArt.Wheel, CarArt.BackAxle(racer), 2)];
        var badge = racer.Badge is { } shape
            ? stage.Prop(shape.In(Hue.Black), CarArt.Door(racer), size: 0.68f, body, order: 1)
            : null;
        // A racer without a badge appends null here, which the loop skips.
        foreach (var part in wheels.Append(badge))
            part?.Add(new FadesWith { Leader = body.Picture() });

        // How far the car's front stays behind the line. Rank 0 keeps 0.45; in rank 1 a racer 3
        // long keeps 0.45 + 2.4 + 0.9 = 3.75, which leaves room for a car of its own length in
        // front.
        var setBack = 0.45f + rank * (racer.Length * CarScale + RankGap);

        // The nearer a car, the nearer it keeps to the edge of its lane, which leaves a child's finger more room.
        var road = Lanes[lane].Min.Y + 0.4f - 0.1f * lane;
        var car = new CarController
        {
            speed = CarSpeed,
            StopPoint = line - heading * setBack,
            StartPoint = 1.5f * lane,
            leftToRight = heading > 0,
            spriteObj = body.Picture(),
            helmetObj = helmet,
            glowObj = Part(CarArt.Glow(racer), Vector2.Zero, -2),
            lineObj = Part(CarArt.Streaks(racer), Vector2.Zero, -1),
            frontWheel = wheels[0],
            backWheel = wheels[1],
            SmokeObject = Part(CarArt.Smoke, new Vector2(racer.Length, 0.3f), -1),
            CarAudioSource = root.Add(new AudioSource { Clip = Sounds.Motor, Loop = true }),
        };
        // The pictures have the front at x 0 and the tail towards positive x, so they face left. A
        // car that heads right is therefore mirrored, with an x scale of -0.8.
        root.Scale = new Vector2(-heading, 1) * CarScale;
        root.Position = new Vector2(car.StopPoint, road);
        root.Idles(Rumble);
        return root.Add(car);
    }
}
