namespace Tembra.Games.Guided.Game551;

/// <summary>On the avenue, the child finds the helper for each job, and a fire truck drives across town.</summary>
public sealed class Game551Scene() : GuidedScene(551, Setting.Avenue, new CommunityHelpers(level: 3))
{
    protected override Line Story => new("It is a busy day in town!", "¡Hoy hay mucho trabajo en la ciudad!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new Override_GP_Game_551_ChallangeController());
        stage.OwnSubjects();
        stage.FramedOptions(game, FrameProps.Billboard, new() { Size = new(3), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        var lane = Setting.Place.Lanes[0].Center.Y;
        stage.Travels(
            stage.Standing(Pictures.FireTruck, new Vector2(3.8f, lane), size: 2.2f),
            new Vector2(-3.6f, lane),
            Sounds.Horn
        );
    }
}
