/*
 * Stages three addition rounds, each with two heaps of carrots, answers on clouds and a basket to
 * count into. Build sets out the basket, the green frames for the controller and the closing
 * exhibits, and HeapCarrots then lays each round's carrots and scripts their hops. After a right
 * answer the carrots are counted aloud as they hop; after a skip they hop without counting.
 */
namespace Tembra.Games.Guided.Game219;

/// <summary>On the farm, the child adds two heaps of carrots, which then hop into the basket to be counted.</summary>
public sealed class Game219Scene() : GuidedScene(219, Setting.Farm, new Adding(level: 2, Pictures.Carrot))
{
    private const int PerRow = 3;
    private const float Size = 1.15f;
    private const double HopTime = 0.6;

    private static readonly Vector2 BasketPlace = new(0, -2.4f);

    public override Sprite Icon => Pictures.Carrot;

    protected override Line Story =>
        new("The carrots are ready for the basket!", "¡Las zanahorias están listas para la canasta!");

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Options(new() { On = Holders.Cloud, Layout = Layout.Row(y: 2.3f) });
        stage.Prop(stage.Furniture.DeepBasket, BasketPlace, size: 2.9f);
        // Drawn over the carrots, which have order 4, so that they seem to sink into the basket.
        stage.Prop(stage.Furniture.DeepBasketFront, BasketPlace, size: 2.9f, order: 6);
        var game = stage.Controller(
            new GP_Game_219_ChallengeController
            {
                GreenFrames = stage.Each(round =>
                    stage
                        .Prop(Marks.Around(round.Answer.Size), round.Right.Home, parent: round.Group, order: 20)
                        .Hidden()
                ),
            }
        );
        // Each sum is over as many carrots.
        int[] sums = stage.Each(round => round.Lesson.Quantities.Sum(heap => heap.Count));
        stage.Exhibits(stage.Rounds.Select(round => round.Answer), new Vector2(0, 1.6f), step: 2.7f);
        stage.Exhibits(
            sums.Select(sum => Groups.Of(Pictures.Carrot, sum, roomFor: sums.Max())),
            new Vector2(0, -2.2f),
            step: 2.7f
        );
        foreach (var round in stage.Rounds)
            HeapCarrots(stage, round);
        stage.Ending.Before.Hide(game.GreenFrames[^1]).Signal(game.ChangeMouthSprite);
    }

    private static void HeapCarrots(Stage stage, StagedRound round)
    {
        // Runs on through both heaps, so that the spoken count ends at the sum.
        var counted = 0;
        foreach (var (heap, side) in round.Lesson.Quantities.Zip([-1, 1]))
        foreach (var (row, inRow) in Enumerable.Range(0, heap.Count).Chunk(PerRow).Index())
        foreach (var column in Enumerable.Range(0, inRow.Length))
        {
            // Each row is centred by its own length. A heap of 5 has rows of 3 and 2 at heights
            // -1.9 and -3.05, while up to 3 carrots lie in one row at -2.5.
            var place = new Vector2(
                3.4f * side + Size * (column - (inRow.Length - 1) / 2f),
                (heap.Count > PerRow ? -1.9f : -2.5f) - Size * row
            );
            // The hop moves this carrier and the wiggle moves the carrot within it. On a single
            // object, the wiggle would pull the carrot back to its rest.
            var carrier = new SceneObject("Carrot", round.Group) { Position = place };
            var carrot = stage.Prop(heap.Thing, place, Size, carrier, order: 4).Touchable();
            carrot.Add(new GP_Game_219_VegetableWiggle());
            counted++;
            var inBasket = BasketPlace + new Vector2(0.22f * counted - 0.8f, 0.2f);
            round.Correct.After.Move(carrier, inBasket, HopTime, hop: 1.8f).Say(Patter.Count(counted));
            round.Skip.After.Move(carrier, inBasket, HopTime, hop: 1.8f);
        }
    }
}
