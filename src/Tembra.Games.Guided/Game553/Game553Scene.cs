/*
 * Hangs price tags on a line above a market table and lays fruit beneath them. In a round the
 * wrong prices get fruit from Unsold, which belongs to the round's group, while the right price
 * gets the round's entry in Fruit. That one is built hidden, appears when its round is prepared,
 * and hops into the basket once the round is solved.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game553;

/// <summary>At the market, the child compares the prices of fruit, and puts one in the basket each time.</summary>
public sealed class Game553Scene() : GuidedScene(553, Setting.Market, new GreatestAndLeast(level: 2))
{
    private const float TableTop = -2.4f;
    private const float BasketSize = 1.9f;
    /// <summary>
    /// Tied to TableTop, so that moving the table moves the basket too: -2.4 + 0.75 = -1.65.
    /// </summary>
    private static readonly Vector2 Basket = new(1.65f, TableTop + 0.75f);
    /// <summary>
    /// Read by round index, so there must be at least as many entries as rounds; a sixth round
    /// would run past the end.
    /// </summary>
    private static readonly (Thing Kind, float Size)[] Fruit =
    [
        (Pictures.Apple, 1.1f),
        (Pictures.Pear, 1.25f),
        (Pictures.Pineapple, 1.5f),
        (Pictures.Orange, 1.1f),
        (Pictures.Watermelon, 1.25f),
    ];
    /// <summary>
    /// Paired with the wrong options in order. Zip stops at the shorter list, so a third wrong
    /// option would have no fruit under its price.
    /// </summary>
    private static readonly (Thing Kind, float Size)[] Unsold = [(Pictures.Lemon, 0.95f), (Pictures.Strawberry, 0.8f)];

    public override Sprite Icon => Pictures.Tag;

    protected override Line Story =>
        new("Let's look at the prices, and buy some fruit!", "¡Vamos a mirar los precios y a comprar fruta!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var frames = new Frames(
            stage,
            FrameShapes.PriceTag,
            new() { Size = new(2.8f, 3.7f), Layout = Layout.WashingLine(3.1f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_553_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        stage.Reunites(stage.Found().Select(price => price.Resting(Posture.Floats)), level: 1.1f, step: 1.9f, size: 2);
        stage.Prop(stage.Furniture.Table(720, 110).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        // The basket is drawn in two layers, 1 and 3, and the fruit has order 2, so a bought fruit
        // sits behind the front and before the back.
        stage.Prop(stage.Furniture.DeepBasket, Basket, BasketSize, order: 1).OnShadow(0);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, BasketSize, order: 3);
        foreach (var round in stage.Rounds)
        {
            // Each lies under its own price.
            foreach (var (other, unsold) in round.Options.Where(option => !option.IsRight).Zip(Unsold))
                stage.Standing(unsold.Kind, new Vector2(other.Home.X, TableTop), unsold.Size, round.Group, order: 2);
            var (kind, size) = Fruit[round.Index];
            // It is given no round group, unlike the unsold fruit, because it has to stay in the
            // basket after its round.
            var fruit = stage.Standing(kind, new Vector2(round.Right.Home.X, TableTop), size, order: 2).Hidden();
            round.Prepare(() => fruit.Active = true);
            // The fruits land 0.2 apart in round order, 0.4 below the basket's own point.
            round
                .Solved.Story.Sound(Sounds.Coin)
                .Move(fruit, Basket + new Vector2(stage.InRow(round, step: 0.2f), -0.4f), seconds: 0.8, hop: 1.2f);
        }
    }
}
