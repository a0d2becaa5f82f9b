namespace Tembra.Games.Guided.Game261;

/// <summary>At the lagoon, the child solves riddles, and each answer hops out of its bubble into a treasure chest.</summary>
public sealed class Game261Scene() : GuidedScene(261, Setting.Lagoon, new Riddles(level: 1))
{
    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new(
            "Every riddle hides something for our treasure chest!",
            "¡Cada adivinanza esconde un tesoro para el cofre!"
        );

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var chest = stage.Prop(Chests.OfGold, new Vector2(0, -3.7f), size: 3);
        var game = stage.Controller(
            new GP_Game_261_ChallengeController { introObj = stage.Cast.Guest.Owner, birdOption = delivery.Load }
        );
        var style = new OptionStyle
        {
            On = Holders.Bubble,
            Layout = Layout.Row(y: 1.8f),
            Motion = Motions.Bob,
            Children = OptionStyle.Cards,
        };
        stage.Options(style with { In = round => round.Number == 1 });
        stage.Options(style with { Count = 2, In = round => round.Number > 1 });
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        Steps
            .Together(stage.Each(round => round.Number == 1 ? round.Question.After : round.Prompt.After))
            .Signal(game.WiggleLeftOption)
            .Wait(0.5)
            .Signal(game.WiggleMiddleOption)
            .Wait(0.5)
            .Signal(game.WiggleRightOption)
            .Wait(0.5);
        delivery.Into(new Vector2(0, -2));
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Coin)
            .Play(chest, Motions.Hop)
            .Effect(Fx.StarBurst, new Vector2(0, -1.6f));
    }
}
