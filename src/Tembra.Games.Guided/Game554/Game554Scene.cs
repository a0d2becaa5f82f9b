namespace Tembra.Games.Guided.Game554;

/// <summary>On the farm, the child finds the crate that goes with a group, and the tractor hauls it a stretch further.</summary>
public sealed class Game554Scene() : GuidedScene(554, Setting.Farm, new Sorting(level: 3))
{
    protected override Line Story => new("The tractor has a lot to deliver!", "¡El tractor tiene mucho que repartir!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_554_ChallangeController());
        stage.Subjects(new() { Area = new(new(-4.2f, 1), new(4.2f, 3.5f)), OnLine = true });
        stage.FramedOptions(game, FrameProps.Crate, new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        stage.Travels(
            stage.Standing(Pictures.Tractor, new Vector2(4.4f, -1.3f), size: 1.9f),
            new Vector2(-4.4f, -1.3f),
            Sounds.Chug
        );
    }
}
