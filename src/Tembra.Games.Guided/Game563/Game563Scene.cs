/*
 * Builds a seasons game with kites as answers and a basket that fills with apples. One controller
 * serves the framed options, the reveal and the hints. Basket is the shared anchor: the two halves
 * of the basket stand on it, and the apples are placed by offsets from it.
 */
namespace Tembra.Games.Guided.Game563;

/// <summary>
/// Kites fly over the orchard with pictures of the seasons, and each right one puts an apple in the basket.
/// </summary>
public sealed class Game563Scene() : GuidedScene(563, Setting.Orchard, new Seasons(level: 3))
{
    private static readonly Vector2 Basket = new(0, -2.6f);
    private const float BasketSize = 3;

    /// <summary>From the basket's mouth.</summary>
    private static readonly Vector2[] Apples =
    [
        new(0, 0.12f),
        new(-0.7f, 0.12f),
        new(0.7f, 0.12f),
        new(-0.36f, 0.6f),
        new(0.36f, 0.6f),
    ];

    protected override Line Story =>
        new("Let's fill the basket with apples!", "¡Hay que llenar la canasta de manzanas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_563_ChallengeController());
        stage.FramedOptions(
            game,
            FrameProps.Kite,
            new()
            {
                Layout = Layout.Arc(y: 1.5f, rise: 0.9f),
                Size = new(3.8f),
                Motion = Motions.Sway,
            }
        );
        stage.RevealsAndHints(game);
        stage.Reunites(round => round.Answer, level: 1.2f, step: 2.2f, size: 2.5f);
        stage.Prop(stage.Furniture.DeepBasket, Basket, BasketSize, order: 1);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, BasketSize, order: 3);
        // Order 2 puts the apple between the basket's back at 1 and its front at 3, so it looks as
        // if it lies inside. The round's index picks the offset and must stay within the five
        // entries of Apples: index 3 gives (-0.36, -2).
        stage.Earns(
            round => stage.Prop(Pictures.Apple, Basket + Apples[round.Index], size: 0.85f, order: 2),
            Sounds.Pop
        );
    }
}
