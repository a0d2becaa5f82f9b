using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Roads;

/// <summary>One round's map with its road, its landmark, and the bus that is the round's only option.</summary>
public sealed class RoadMap
{
    /// <summary>What the child drags. The bus on the road follows it.</summary>
    private static readonly Sprite Handle = Composed.Drawn("handle of the bus", 120, 120, _ => { });

    private static readonly Sprite Halo = Drawn.Sprite(
        "bus halo",
        s => s.Edge(Forms.Disc(0, 0, 62), Ink.White.Alpha(0.8f), 5)
    );

    private const int MaskOrder = -3;

    /// <summary>The spacing of the points by which the bus is steered.</summary>
    private const float Stretch = 0.5f;

    /// <param name="driver">The bus's script.</param>
    /// <param name="trail">The colour of the road behind the bus.</param>
    public RoadMap(Stage stage, StagedRound round, InteractionManager driver, Ink trail)
    {
        var route = (Route)round.Lesson.Right[0].Value;
        Road = route.Road;
        var map = Lay(route.Map, -8).Touchable();
        map.Require<Collider>().TakesPointer = false;
        Landmark = Lay(route.Landmark, route.CoversRoad ? 20 : -6);
        if (route.CoversRoad)
            Landmark.Picture().SortingLayer = SortingLayer.Foreground;
        (Trail, Dashes) = (Lay(route.Line(trail), MaskOrder - 1).Picture(), Lay(route.Dashes, MaskOrder + 1).Picture());
        Trail.Alpha = Dashes.Alpha = 0;

        Start = new SceneObject("Start", round.Group) { Position = Road.Points[0] };
        Checkpoint = new SceneObject("Checkpoint", round.Group) { Position = Road.Points[^1] };
        Checkpoint.Add(new CircleCollider { Radius = 0.1f, TakesPointer = false });

        var bus = stage.Prop(Handle, Start.Position, parent: round.Group);
        bus.AsOption(driver);
        if (route.CoversRoad)
            Landmark.Add(new ClearRoof { Bus = bus });
        Ring = stage.Prop(Halo, Start.Position, parent: bus);
        round.Solved.Before.Hide(Ring);
        round.Offer(bus, round.Lesson.Right[0], isRight: true).Record.targetObjData =
        [
            new() { targetObject = map },
            new() { targetObject = Checkpoint, isCorrectTarget = true },
        ];

        var offRoad = Start.Position + new Vector2(-0.3f, Start.Position.Y < 0 ? 2.5f : -2.5f);
        round.Turns.Add(
            new Turn(new Move(bus, () => WayOn(bus.Position)), Move.Drag(bus, offRoad)) { WrongIsRecorded = false }
        );

        SceneObject Lay(Sprite picture, int order) =>
            stage.Prop(picture, Vector2.Zero, parent: round.Group, order: order);
    }

    public BezierPath Road { get; }
    public SceneObject Landmark { get; }
    public SpriteRenderer Trail { get; }
    public SpriteRenderer Dashes { get; }
    public SceneObject Start { get; }
    public SceneObject Checkpoint { get; }

    /// <summary>Shows where the child holds the bus.</summary>
    public SceneObject Ring { get; }

    /// <summary>The masks for all of a game's roads.</summary>
    public static RoadCover Cover(Stage stage)
    {
        var asphalt = Composed.Drawn("asphalt", 74, 74, s => s.Flat(Forms.Disc(0, 0, 36), Route.Asphalt));
        return new(stage.Prop(asphalt, Vector2.Zero, order: MaskOrder).Hidden(), new SceneObject("Masks", stage.Play));
    }

    /// <summary>The rest of the road, from the point of it that is nearest.</summary>
    public List<Vector2> WayOn(Vector2 from)
    {
        var done = Road.ClosestDistance(from);
        var steps = (int)MathF.Ceiling((Road.Length - done) / Stretch);
        return [.. Enumerable.Range(1, steps).Select(step => Road.PointAt(done + step * Stretch))];
    }
}
