namespace Tembra.Games.Guided.Game592;

/// <summary>By the waterfall, the child finishes patterns with the right flower, and butterflies come to visit.</summary>
public sealed class Game592Scene() : GuidedScene(592, Setting.Waterfall, new Patterns(level: 2))
{
    public override Sprite Icon => Pictures.Butterfly;

    protected override Line Story =>
        new(
            "Butterflies love flowers that finish a pattern!",
            "¡A las mariposas les encantan las flores con patrones!"
        );
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new Override_GP_Game_592_ChallengeController());
        stage.FramedOptions(
            game,
            Holders.Flower,
            new()
            {
                Size = new(3),
                Layout = Layout.Ground(-3.8f),
                Motion = Motions.Sway,
            }
        );
        stage.DemonstratesBySignal(game);
        stage.Subjects(new() { Area = new(new(-5, 1.7f), new(5, 3.7f)) });
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Pictures.Butterfly,
                        new Vector2(stage.InRow(round, step: 2.2f), 0.3f + round.Index % 2 * 0.4f),
                        size: 1.1f,
                        order: 30
                    )
                    .Animated(Motions.Bob),
            Sounds.Magic
        );
    }
}
