using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game553;

/// <summary>At the market, the child compares price tags, and each right one buys a fruit from the stall.</summary>
public sealed class Game553Scene() : GuidedScene(553, Setting.Market, new GreatestAndLeast(level: 2))
{
    private const float TableTop = -2.4f;
    private const float BasketSize = 2.2f;
    private static readonly Vector2 Basket = new(3, TableTop + 0.85f);
    private static readonly Thing[] Fruit =
    [
        Pictures.Apple,
        Pictures.Pear,
        Pictures.Pineapple,
        Pictures.Orange,
        Pictures.Watermelon,
    ];

    public override Sprite Icon => Pictures.Tag;

    protected override Line Story =>
        new("Let's look at the prices, and buy some fruit!", "¡Vamos a mirar los precios y a comprar fruta!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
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

        stage.Prop(stage.Furniture.Table(720, 110).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        stage.Prop(stage.Furniture.DeepBasket, Basket, BasketSize, order: 1).OnShadow(0);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, BasketSize, order: 3);
        foreach (var round in stage.Rounds)
        {
            var fruit = stage.Standing(
                Fruit[round.Index],
                new Vector2(stage.InRow(round, step: 1.2f) - 1.25f, TableTop),
                size: 1.15f,
                order: 2
            );
            round
                .Correct.Before.Sound(Sounds.Coin)
                .Move(fruit, Basket + new Vector2(stage.InRow(round, step: 0.2f), -0.4f), seconds: 0.8, hop: 1.2f);
        }
    }
}
