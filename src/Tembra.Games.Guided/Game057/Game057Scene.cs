namespace Tembra.Games.Guided.Game057;

/// <summary>At the campsite, the child finds the shirt with the odd one out, and an eagle takes it away.</summary>
public sealed class Game057Scene() : GuidedScene(57, Setting.Campsite, new OddOneOut(level: 1))
{
    private static readonly Vector2 Basket = new(0, -2.5f);

    public override Sprite Icon => Pictures.Shirt;

    protected override Line Story => new("The laundry is hanging out to dry.", "La ropa está tendida al sol.");

    protected override void Build(Stage stage)
    {
        var eagle = new Courier(stage, Pictures.Eagle, perch: new Vector2(10, 3.4f));
        stage.Prop(stage.Furniture.DeepBasket, Basket, order: -3);
        stage.Prop(Pictures.Shorts, Basket + new Vector2(-0.45f, 0.3f), size: 1.1f, order: -2);
        stage.Prop(Pictures.Dress, Basket + new Vector2(0.5f, 0.25f), size: 1.2f, order: -2);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, order: -1);
        stage.Options(
            new()
            {
                OnHue = Holders.Shirt,
                Size = new(3.2f),
                Layout = Layout.WashingLine(y: 1.7f),
                Motion = Motions.Sway,
                Children = OptionStyle.Cards,
                RightAt = round => round == 1 ? 1 : null,
            }
        );
        var game = stage.Controller(
            new GP_Game_057_ChallengeController { birdOption = eagle.Load, sparkles = stage.SparklesAtOptions() }
        );
        eagle.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
