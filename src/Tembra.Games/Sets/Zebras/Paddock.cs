using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Zebras;

/// <summary>The zebras' pond on the savanna, with the bank to its left. The sky is left free for the answers.</summary>
public sealed class Paddock
{
    public const string PondName = "Pond";
    public const string BarnName = "Barn";
    public const float ZebraSize = 1.7f;

    /// <summary>The middles of the zebras on the bank, in the order in which they are used.</summary>
    public static readonly IReadOnlyList<Vector2> Bank =
    [
        new(-2.4f, -1.25f),
        new(-4.3f, -1.25f),
        new(-2.4f, -3),
        new(-4.3f, -3),
        new(-2.4f, 0.5f),
        new(-4.3f, 0.5f),
    ];

    /// <summary>The middles of the zebras in the water, in the order in which the pond fills.</summary>
    public static readonly IReadOnlyList<Vector2> Water =
    [
        new(0.35f, -1.6f),
        new(2.2f, -1.6f),
        new(4.05f, -1.6f),
        new(1.7f, -2.8f),
        new(3.5f, -2.8f),
        new(0.9f, -0.65f),
        new(2.7f, -0.65f),
    ];

    public static readonly Sprite StandingZebra = Composed.Painted(
        "standing zebra",
        136,
        140,
        canvas =>
        {
            new Sketch(canvas).Shadow(8, 58, 58);
            canvas.DrawFitted(Pictures.Zebra, Composed.Around(0, -2, 136, 136));
        }
    );

    /// <summary>A zebra up to its belly in the water.</summary>
    public static readonly Sprite WadingZebra = Composed.Painted(
        "wading zebra",
        150,
        136,
        canvas =>
        {
            const float WaterLine = 40;
            var s = new Sketch(canvas);
            s.Flat(Forms.Oval(0, WaterLine, 70, 15), Paints.Water.Dark(0.12f));
            s.Edge(Forms.Oval(0, WaterLine, 70, 15), Ink.White.Alpha(0.8f), 4);
            using (s.Within(Forms.Box(-75, -68, 150, 68 + WaterLine)))
                canvas.DrawFitted(Pictures.Zebra, Composed.Around(0, 0, 132, 132));
        },
        Posture.Floats
    );

    private static readonly Sprite PondPicture = Drawn.Sprite(
        "zebra pond",
        s =>
        {
            s.Pool(0, 22, 262, 126, 0x62D0F0);
            s.Reeds(-238, -30, 0.5f);
            s.Reeds(242, -28, -0.55f);
        }
    );

    private static readonly Sprite BarnPicture = Drawn.Sprite("zebra barn", s => s.Barn(0, 0, 1.1f, boards: 0xBF7B48));

    private readonly Stage stage;

    public Paddock(Stage stage)
    {
        this.stage = stage;
        stage.OwnSubjects();
        Pond = Zone(PondName, PondPicture, new Vector2(2.2f, -1.9f), Bounds.Around(Vector2.Zero, new(5.6f, 3.2f)));
    }

    /// <summary>A drop zone, which stays through intro and ending.</summary>
    public SceneObject Pond { get; }

    /// <summary>For a pond that has zebras in it already.</summary>
    public static Line LeadMore(int count) =>
        new(
            $"Drag {Wording.English(count)} more {(count == 1 ? "zebra" : "zebras")} into the pond.",
            $"Arrastra {Wording.Counted(count, Pictures.Zebra).Spanish} más al estanque."
        );

    /// <summary>Adds a second drop zone, standing behind the pond.</summary>
    public SceneObject Barn(float x = 3.4f) =>
        Zone(BarnName, BarnPicture, new Vector2(x, 0.55f), new Bounds(new(-1.8f, 0.4f), new(1.8f, 3.4f)));

    /// <summary>
    /// Hidden zebras on the bank, facing the pond, each with its picture, a collider and the given script.
    /// </summary>
    public SceneObject[] Standing(int count, Func<Component> script) =>
        [
            .. Bank.Take(count)
                .Select(place =>
                {
                    var zebra = stage.Prop(StandingZebra, place, order: 4).Touchable();
                    zebra.Picture().FlipX = true;
                    zebra.Add(script());
                    return zebra.Animated(Motions.Breathe).Hidden();
                }),
        ];

    /// <summary>Hidden zebras in the pond. A game adds to each what else it needs.</summary>
    public SceneObject[] Wading(int count) =>
        [
            .. Water
                .Take(count)
                .Select(place =>
                {
                    var zebra = new SceneObject("Wading zebra", stage.Play) { Position = place };
                    stage
                        .Prop(WadingZebra, place, parent: zebra, order: place.Y > -1 ? 1 : 2)
                        .AsFigure()
                        .Animated(Motions.Breathe);
                    zebra.Add(new BoxCollider { Size = new Vector2(ZebraSize, Scenery.SmallestTarget) });
                    return zebra.Hidden();
                }),
        ];

    private SceneObject Zone(string name, Sprite picture, Vector2 at, Bounds reach)
    {
        var zone = stage.Prop(picture, at, parent: stage.Backdrop, order: -15);
        zone.Name = name;
        zone.Add(BoxCollider.Over(reach)).TakesPointer = false;
        return zone;
    }
}
