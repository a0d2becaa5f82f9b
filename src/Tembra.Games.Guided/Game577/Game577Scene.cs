namespace Tembra.Games.Guided.Game577;

/// <summary>
/// At the tree house, the child finds solids on presents, and a balloon goes up for the bear's party.
/// </summary>
public sealed class Game577Scene() : GuidedScene(577, Setting.TreeHouse, new SolidShapes(level: 3))
{
    public override Sprite Icon => Pictures.Gift;

    protected override Line Story =>
        new("The bear is having a party. Let's find the presents!", "El oso hace una fiesta. ¡Busquemos los regalos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_577_ChallengeController());
        game.GreenSprites = stage.WholeOptions(
            game.HintedOption!.Value,
            FrameProps.Present,
            new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f) }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);

        var bear = stage.Standing(Pictures.TeddyBear, new Vector2(0, -1.2f), size: 2);
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Pictures.Balloon,
                        new Vector2(stage.InRow(round, step: 1.5f), 2.2f + round.Index % 2 * 0.7f),
                        size: 1.7f,
                        order: 30
                    )
                    .Animated(Motions.Bob),
            Sounds.SlideUp
        );
        stage.Every(round => round.Correct.Before).Play(bear, Motions.Hop);
    }
}
