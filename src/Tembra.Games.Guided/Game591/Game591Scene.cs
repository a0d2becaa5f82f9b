namespace Tembra.Games.Guided.Game591;

/// <summary>In the orchard, the child adds up peaches, and each sum puts an apple into the basket, which nobody adds by mistake.</summary>
public sealed class Game591Scene() : GuidedScene(591, Setting.Orchard, new Adding(level: 4, Pictures.Peach))
{
    private static readonly Vector2 Basket = new(3.9f, -2.7f);

    public override Sprite Icon => Pictures.Peach;

    protected override Line Story =>
        new("Let's fill the basket with apples!", "¡Vamos a llenar la canasta de manzanas!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(
            new Override_GP_Game_591_ChallengeController { tutorialId = 0, continuouslyOptionRotationId = 2 }
        );
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new() { Size = new(2.9f), Layout = Layout.Row(-3.7f, width: 7.5f, x: -1.4f) with { Anchor = 0 } }
        );
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectOption);
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Subjects(new() { Area = new(new(-4.4f, 0.6f), new(4.4f, 4)) });

        stage.Prop(stage.Furniture.DeepBasket, Basket, size: 2.6f);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: 2.6f, order: 31);
        stage.Gathers(
            round =>
                stage.Prop(
                    Pictures.Apple,
                    Basket
                        + new Vector2(
                            round.Index % 3 * 0.6f - 0.6f + round.Index / 3 * 0.3f,
                            0.1f + round.Index / 3 * 0.45f
                        ),
                    size: 0.8f,
                    order: 30 - round.Index
                ),
            Sounds.Drop
        );
    }
}
