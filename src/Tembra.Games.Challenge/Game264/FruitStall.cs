using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game264;

/// <summary>A market stall with a row of crates under its awning, and a counter in front.</summary>
internal sealed class FruitStall
{
    public const float CounterTop = -3.3f;

    private const float CrateLevel = 1.2f;
    private const float CrateStep = 2.02f;
    private const float FruitSize = 0.78f;

    /// <summary>Where fruit lies in a crate: first what is there from the start, then what the child adds.</summary>
    private static readonly Vector2[] Heap =
    [
        new(-0.55f, 0.34f),
        new(0.55f, 0.34f),
        new(0, 0.34f),
        new(-0.3f, 0.84f),
        new(0.3f, 0.84f),
    ];

    private readonly Stage stage;

    public FruitStall(Stage stage)
    {
        this.stage = stage;
        stage.Prop(Frame, new Vector2(0, CrateLevel), order: -14);
        stage
            .Prop(stage.Furniture.Table(820, 70).WithPivot(0.5f, 0.93f), new Vector2(0, CounterTop), order: -8)
            .OnlyHolds(stage);
    }

    private static Sprite Frame =>
        Drawn.Sprite("fruit stall", s => s.MarketStall(0, 240, 860, height: 456, Paints.Leaves, 194, 22));

    private static Sprite CrateFront =>
        Drawn.Sprite(
            "front of a crate",
            s =>
            {
                s.Bold(Box(-76, -4, 152, 48, 5), Paints.Timber, 4);
                s.Line("M-74 20H74M-58-2V42M58-2V42", Paints.Bark, 3);
            }
        );

    /// <summary>A crate that takes drops, at one of five places from the left, and the fruit that lies in it.</summary>
    public (SceneObject Crate, SceneObject[] Fruit) Crate(int place, Thing fruit, int count = 2)
    {
        var crate = stage.Prop(CrateFront, At(place), order: -4);
        crate.Add(
            new BoxCollider
            {
                Size = new(1.5f),
                Offset = new(0, 0.2f),
                TakesPointer = false,
            }
        );
        return (crate, [.. Enumerable.Range(0, count).Select(_ => Lay(crate, fruit))]);
    }

    private static Vector2 At(int place) => new((place - 2) * CrateStep, CrateLevel);

    /// <summary>Adds a fruit to a crate's heap.</summary>
    public SceneObject Lay(SceneObject crate, Thing fruit)
    {
        int spot = crate.Children.Count;
        return stage.Prop(fruit, crate.Position + Heap[spot], FruitSize, crate, order: -5 - spot);
    }
}
