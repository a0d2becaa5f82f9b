/*
 * Hangs shirts on a washing line and has each round's right one delivered to a shared basket. The
 * options are staged before the controller, which takes the sparkles placed at them, and the loop
 * in turn needs the controller for the delivery's signal. Each round gets its own spot in the
 * basket.
 */
namespace Tembra.Games.Guided.Game057;

/// <summary>At the campsite, the child finds the shirt with the odd one out, and it drops into the basket.</summary>
public sealed class Game057Scene() : GuidedScene(57, Setting.Campsite, new OddOneOut(level: 1))
{
    private static readonly Vector2 Basket = new(0, -2.75f);

    public override Sprite Icon => Pictures.Shirt;

    protected override Line Story =>
        new("The shirts are dry. Let's fill the basket!", "La ropa está seca. ¡Hay que llenar la canasta!");

    protected override void Build(Stage stage)
    {
        var laundry = new Delivery(stage);
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: 3.8f, order: -3);
        // The back at order -3 and the front at 2 leave room between them for what lies in the
        // basket.
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: 3.8f, order: 2);
        // Round 1 puts the right shirt at index 1, which is also the controller's DemoOption; the
        // two must agree.
        stage.Options(
            new()
            {
                OnHue = Holders.LooseShirt,
                Size = new(3.2f),
                Layout = Layout.WashingLine(y: 1.7f),
                Motion = Motions.Sway,
                Children = OptionStyle.Cards,
                RightAt = round => round == 1 ? 1 : null,
            }
        );
        var game = stage.Controller(
            new GP_Game_057_ChallengeController { birdOption = laundry.Load, sparkles = stage.SparklesAtOptions() }
        );
        foreach (var round in stage.Rounds)
        {
            foreach (var shirt in round.Options)
            {
                var size = shirt.Look!.Whole.Size;
                // The pegs are fitted to this shirt's own size and belong to the round's group,
                // not to the shirt.
                stage.Prop(Holders.Pegs.Fitted(size.X, size.Y), shirt.Home, parent: round.Group, order: 15);
            }
            round.Right.Data.optionSprite = round.Answer;
            laundry.Keeps(
                round,
                game.DeactivateCorrectOption,
                Basket + new Vector2(stage.InRow(round, step: 0.68f), 0.5f),
                size: 1.5f
            );
        }
        stage.Every(round => round.Correct.After).Sound(Sounds.Rustle);
    }
}
