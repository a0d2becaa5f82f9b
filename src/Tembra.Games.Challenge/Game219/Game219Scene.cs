/*
 * Builds the stage for an addition game: two heaps of apples in a basket with a plus between them,
 * and number options on clouds above. Heap makes the fruit of a round and PlusPlace centres the
 * sum; both depend on the same row width, so they must change together. The controller receives
 * the fruit by round, and the scene then reads it back from there to script the jumps after a
 * right answer.
 */
namespace Tembra.Games.Challenge.Game219;

/// <summary>
/// On the farm, the child adds the red and the green apples of a basket, which are then baked into a pie.
/// </summary>
public sealed class Game219Scene()
    : ChallengeScene(219, Setting.Farm.WithoutLookalikes([Pictures.Cloud]), new Adding(level: 3, Pictures.Apple))
{
    private const int PerRow = 3;
    /// <summary>
    /// Serves both as the size of an apple and as the distance between neighbours.
    /// </summary>
    private const float Cell = 0.82f;
    private const float FromPlus = 0.5f;
    private const float BasketLevel = -2.3f;
    private const float ShelfLevel = 0.1f;

    /// <summary>
    /// Both tracks end at zero, so a fruit comes to rest just as it began and can jump again.
    /// </summary>
    private static readonly AnimationClip Jump = new AnimationClip(Game219_FruitInteraction.Trigger, 0.5f)
        .Move("", (0, 0, 0), (0.2f, 0, 0.4f), (0.5f, 0, 0))
        .Rotate("", (0, 0), (0.2f, 16), (0.5f, 0));

    public override Sprite Icon => Pictures.Pie;

    protected override Character Host => Character.Sovi;

    protected override Line Story =>
        new("Every basket of apples makes a pie!", "¡Con cada canasta de manzanas se hace un pay!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cloud,
                Layout = Layout.Row(y: 2.3f),
            }
        );
        stage.Prop(stage.Furniture.Basket(600, 250), new Vector2(0, BasketLevel), order: -6).OnlyHolds(stage);
        var game = stage.Controller(
            new Game219_OverrideScript
            {
                hostHelper = stage.Cast.Host.Owner.Require<HostController>(),
                oppWiseParentBasketFruit = stage.Each(round => new Game219_OverrideScript.FadeBasketFruit([
                    .. Heap(stage, round, Pictures.Apple, round.Lesson.Quantities[0].Count, side: -1),
                    .. Heap(stage, round, Pictures.GreenApple, round.Lesson.Quantities[1].Count, side: 1),
                ])),
            }
        );
        stage.Exhibits(stage.Rounds.Select(round => round.Answer), new Vector2(0, 2.4f), step: 2);
        foreach (var round in stage.Rounds)
            stage.Prop(Controls.Plus, PlusPlace(round), size: 0.7f, round.Group);
        // The fruit jumps one after another, 0.08 seconds apart, the left heap first because it
        // was listed first.
        foreach (var (round, basket) in stage.Rounds.Zip(game.oppWiseParentBasketFruit))
        foreach (var fruit in basket.fruitBasket)
            round.Correct.After.Trigger(fruit, Game219_FruitInteraction.Trigger).Wait(0.08);
        // The posts of the table stand on both sides of the basket.
        stage.Prop(stage.Furniture.Table(780, 36).WithPivot(0.5f, 0.86f), new Vector2(0, ShelfLevel), order: -9);
        foreach (var side in (int[])[-1, 1])
            stage.Prop(stage.Furniture.Post(126), new Vector2(4.3f * side, -1.4f), order: -10);
        stage.Earns(
            round =>
                stage.Standing(Pictures.Pie, new Vector2(stage.InRow(round, 1.3f), ShelfLevel), size: 1.15f, order: -7),
            Sounds.Bell
        );
    }

    /// <summary>Beside the middle where one heap is wider, so that the whole sum lies in the middle.</summary>
    private static Vector2 PlusPlace(StagedRound round)
    {
        // For heaps of 5 and 2 the widths are 3 and 2, so the plus moves 0.82 * 1 / 2 = 0.41 to
        // the right. The sum then reaches from -2.55 to 2.55.
        int[] widths = [.. round.Lesson.Quantities.Select(heap => Math.Min(heap.Count, PerRow))];
        return new(Cell * (widths[0] - widths[1]) / 2, BasketLevel);
    }

    private static IEnumerable<SceneObject> Heap(Stage stage, StagedRound round, Sprite apple, int count, int side)
    {
        // Five apples give rows of 3 and 2. The count must be at least 1, since the first row, the
        // widest, sets the heap's distance from the plus.
        var rows = Enumerable.Range(0, count).Chunk(PerRow).ToArray();
        var x = side * (FromPlus + Cell * rows[0].Length / 2);
        foreach (var (row, inRow) in rows.Index())
            for (var column = 0; column < inRow.Length; column++)
            {
                // Centres each row and the whole heap: with rows of 3 and 2, the upper row lies at
                // 0.41 and the lower at -0.41, its apples at -0.41 and 0.41 across.
                var offset = Cell * new Vector2(column - (inRow.Length - 1) / 2f, (rows.Length - 1) / 2f - row);
                var fruit = stage
                    .Prop(apple, PlusPlace(round) + Vector2.UnitX * x + offset, Cell, round.Group)
                    .Animated(null, Jump);
                fruit.Add(new Game219_FruitInteraction { fruit = fruit });
                yield return fruit;
            }
    }
}
