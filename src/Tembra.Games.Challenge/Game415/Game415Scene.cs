/*
 * Stages rounds in which one of two signs is tapped and the thing bought drops into a basket. The
 * sign of the first stall is the right one when that stall's thing is the round's answer, and
 * otherwise the second is. The controller keeps the signs unseen until the timeline signals it,
 * and each solved round adds its purchase to those already in the basket.
 */
namespace Tembra.Games.Challenge.Game415;

/// <summary>
/// At the market, the child compares what two stalls have, and buys one of the right kind for the basket.
/// </summary>
public sealed class Game415Scene() : ChallengeScene(415, Setting.Market, new CompareGroups(level: 2))
{
    private static readonly Vector2 BasketPlace = new(0, -3);

    /// <summary>By round. Those in front stand between those behind.</summary>
    private static readonly Vector2[] InBasket =
    [
        new(-0.58f, 0.45f),
        new(-0.3f, 0.13f),
        new(0, 0.5f),
        new(0.32f, 0.13f),
        new(0.58f, 0.45f),
    ];

    public override Sprite Icon => Pictures.Basket;

    protected override Line Story => new("You can find anything at our market!", "¡En nuestro mercado hay de todo!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_415ChallangeController
            {
                sparkle = Fx.Sparkle.Create(),
                firstMoutResolver = stage.Cast.Guest.Mouth,
                secondMoutResolver = stage.Cast.Host.Mouth,
            }
        );
        // The signs must not appear by themselves, since the signal before each question brings
        // them in after half a second.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.EndsWith(Kept.Question);
        stage.Subjects(new() { On = Stalls.WithBoard, Area = Bounds.Around(new(0, 1.35f), new(10, 5)) });

        // Each sign stands in front of its own stall.
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Sign(),
                Size = new(2.4f),
                Layout = Layout.At(new(-2.9f, -2.65f), new(2.9f, -2.65f)),
                RightAt = number => Rounds[number - 1].Quantities[0].Thing == Rounds[number - 1].Right[0].Value ? 0 : 1,
            }
        );
        stage.Every(round => round.Question.Before).Wait(0.5).Signal(game.FadeInAllOptions);

        stage.Prop(stage.Furniture.DeepBasket, BasketPlace, size: 2.3f);
        stage.Prop(stage.Furniture.DeepBasketFront, BasketPlace, size: 2.3f, order: 3);
        // The round's index picks the place in InBasket, so there can be no more rounds than
        // places. Orders alternate between 1 for indexes 0, 2 and 4 and 2 for indexes 1 and 3,
        // which keeps the things below the basket's front at order 3.
        foreach (var round in stage.Rounds)
            stage.Toss(
                round.Solved.Story.Sound(Sounds.Coin),
                round.Right,
                BasketPlace + InBasket[round.Index],
                size: 0.72f,
                order: round.Index % 2 + 1
            );
    }
}
