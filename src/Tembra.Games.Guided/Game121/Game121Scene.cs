/*
 * Builds the market counter, two baskets and one piece of food per round. Each round has its food
 * twice: one to drag, which starts at the crate, and a hidden copy at its final place in a basket.
 * The copies and their sparkles are made before the controller, which takes both and flies the
 * food to its copy when the answer is shown. SortsInto ties food, baskets and copy to the round.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game121;

/// <summary>
/// At the market, the child sorts what a delivery drops on the counter into the fruit and the vegetable basket.
/// </summary>
public sealed class Game121Scene() : GuidedScene(121, Setting.Market, new TwoGroups(level: 2))
{
    private const float BasketSize = 3.7f;
    /// <summary>
    /// Table, crate and food are all placed from this height, so they move together when it
    /// changes.
    /// </summary>
    private const float CounterTop = 0.5f;
    /// <summary>
    /// Left, then right. The lesson's groups are paired with these in order, and SideOf indexes the
    /// array too, so groups and feet must keep the same order.
    /// </summary>
    private static readonly Vector2[] Feet = [new(-2.9f, -3.85f), new(2.9f, -3.85f)];

    /// <summary>Whatever lies in it leans on its sides, and so nothing has to balance on a tip.</summary>
    private static readonly Sprite Crate = Drawn.Sprite(
        "front of a market crate",
        s =>
        {
            s.Bold(Forms.Box(-88, -26, 176, 28, 5), Paints.Timber.Light(0.2f), 4);
            s.Bold(Forms.Box(76, -32, 16, 36, 4).Paired, Paints.Timber, 3);
        }
    );

    public override Sprite Icon => Pictures.Basket;
    protected override Line Story => new("Fresh food has come to the market!", "¡Llegó comida fresca al mercado!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.Prop(stage.Furniture.Table(500, 150).WithPivot(0.5f, 0.93f), new Vector2(0, CounterTop), order: -8);
        stage.Prop(Crate, new Vector2(0, CounterTop), order: 11);
        SceneObject[] baskets = [.. ((TwoGroups)Lesson).Both.Zip(Feet, (group, feet) => Basket(stage, group, feet))];
        // The side picks the basket and the place picks the spot in it: places 0, 1 and 2 lie at
        // -0.95, 0 and 0.95 from its middle. Draw order 1 keeps the copy behind the basket's
        // front, which has 2.
        var placed = stage.Each(round =>
            stage
                .Prop(
                    round.Lesson.Shown[0],
                    Feet[stage.SideOf(round)] + new Vector2(0.95f * (stage.PlaceOnSide(round) - 1), 1.85f),
                    size: 1.3f,
                    order: 1
                )
                .Hidden()
        );
        var sparkles = placed.Select(food => Fx.Sparkle.Create(food)).ToList();
        stage.Controller(new GP_Game_121_ChallengeController { objectBasketPositions = placed, sparkles = sparkles });
        foreach (var round in stage.Rounds)
        {
            var food = stage
                .Prop(round.Lesson.Shown[0], new Vector2(0, CounterTop + 0.95f), size: 1.8f, round.Group)
                .AsOption(
                    new GP_Game_121_InteractionManager
                    {
                        lBasketCollider = baskets[0].Require<Collider>(),
                        rBasketCollider = baskets[1].Require<Collider>(),
                    }
                );
            stage.SortsInto(round, food, baskets, placed[round.Index]);
            round.Question.Before.Play(food, Motions.Hop).Sound(Sounds.Thud);
            round
                .Correct.Before.Signal(() => sparkles[round.Index].Play(), "sparkle")
                .Play(placed[round.Index], Motions.Hop);
        }
    }

    private static SceneObject Basket(Stage stage, SortedGroup group, Vector2 feet)
    {
        stage.Prop(stage.Furniture.DeepBasketFront.OnItsFeet(), feet, BasketSize, order: 2);
        stage.Prop(Cards.Picture(group.Sign, Hue.Green), feet + Vector2.UnitY * 0.7f, size: 1.2f, order: 3);
        return stage.StandingZone(stage.Furniture.DeepBasket, feet, BasketSize);
    }
}
