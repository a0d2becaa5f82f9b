namespace Tembra.Games.Guided.Game571;

/// <summary>In the kitchen, the child finds what keeps us healthy, and a hippo collects the pictures on its table.</summary>
public sealed class Game571Scene() : GuidedScene(571, Setting.Kitchen, new Health(level: 3))
{
    private const float TableTop = -2.2f;

    protected override Line Story => new("The hippo wants to stay healthy!", "¡El hipopótamo quiere estar sano!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new Override_GP_Game_571_ChallangeController());
        stage.FramedOptions(game, FrameShapes.Card, new() { Layout = Layout.Shelf(0.8f) });
        stage.DemonstratesBySignal(game);
        stage.Prop(stage.Furniture.Table(440, 120).WithPivot(0.5f, 0.93f), new Vector2(-1.6f, TableTop), order: -3);
        var hippo = stage.Standing(Pictures.Hippo, new Vector2(3.1f, -3.7f), size: 2.8f).Animated(Motions.Breathe);
        stage.Every(round => round.Correct.Before).Play(hippo, Motions.Hop);
        stage.Earns(
            round =>
                stage.Prop(
                    FrameShapes.Card(Hue.Pink).With(round.Right.Choice.Picture),
                    new Vector2(1.2f * round.Index - 3.4f, TableTop + 0.55f),
                    size: 1.1f
                ),
            Sounds.Drop
        );
    }
}
