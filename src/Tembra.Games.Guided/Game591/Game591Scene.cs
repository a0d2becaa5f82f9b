/*
 * Sets up an adding game in the orchard, in which the fruit won is heaped in one basket. The
 * basket's back, its front and the fruit all share one parent object, so moving and scaling that
 * parent at the ending carries the whole heap along. The round's index picks both the kind of
 * fruit and its place.
 */
namespace Tembra.Games.Guided.Game591;

/// <summary>
/// In the orchard, the child adds up peaches, and each sum puts other fruit into the basket, which nobody adds by
/// mistake.
/// </summary>
public sealed class Game591Scene() : GuidedScene(591, Setting.Orchard, new Adding(level: 4, Pictures.Peach))
{
    private const float BasketSize = 1.7f;
    private const double ShowingTime = 0.7;
    private static readonly Vector2 Basket = new(4.4f, -3.15f);

    /// <summary>
    /// Looked up by the round's index, so five entries serve indices 0 to 4, and a round beyond
    /// that would need another entry.
    /// </summary>
    private static readonly Thing[] Fruit =
    [
        Pictures.Apple,
        Pictures.Pear,
        Pictures.Orange,
        Pictures.Banana,
        Pictures.Apple,
    ];

    public override Sprite Icon => Pictures.Peach;

    protected override Line Story =>
        new("Every answer wins us fruit for the basket!", "¡Cada respuesta nos da fruta para la canasta!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Override_GP_Game_591_ChallengeController { tutorialId = 0, continuouslyOptionRotationId = 2 }
        );
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new() { Size = new(2.9f), Layout = Layout.Row(-3.7f, width: 7.8f, x: -0.75f) with { Anchor = 0 } }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Subjects(new() { Area = new(new(-4.4f, 0.6f), new(4.4f, 3.7f)), OnLine = true });

        stage.Reunites(stage.Found(), level: -1.7f, size: 1.7f);

        var basket = new SceneObject("Basket", stage.Play) { Position = Basket };
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: BasketSize, basket);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: BasketSize, basket, order: 31);
        // Only X is replaced, so the basket keeps its height of -3.15 and goes sideways to the
        // middle.
        stage.Ending.Before.Move(basket, Basket with { X = 0 }, ShowingTime).Scale(basket, 1.5f, ShowingTime);
        // The heap has three to a row, and whole-number division gives the row. Before scaling by
        // BasketSize, indices 0 to 2 lie at x -0.23, 0 and 0.23 and y 0.04; index 3 starts the
        // next row at (-0.115, 0.21), half a step in. Orders run down from 30, just below the
        // basket front's 31.
        stage.Gathers(
            round =>
                stage.Prop(
                    Fruit[round.Index],
                    Basket
                        + BasketSize
                            * new Vector2(
                                round.Index % 3 * 0.23f - 0.23f + round.Index / 3 * 0.115f,
                                0.04f + round.Index / 3 * 0.17f
                            ),
                    size: 0.3f * BasketSize,
                    basket,
                    order: 30 - round.Index
                ),
            Sounds.Drop
        );
    }
}
